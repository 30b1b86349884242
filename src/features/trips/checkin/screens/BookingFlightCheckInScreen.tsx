import type { StackScreenProps } from '@react-navigation/stack';
import { useMemo } from 'react';
import { View } from 'react-native';
import { bookingsStore } from '../../../../core/stores/bookingsStore';
import { getLocalizedValueFor } from '../../../../localization/localize';
import { AlertBox } from '../../../../ui/components/alerts/AlertBox';
import { AlertHeaderSize, AlertType } from '../../../../ui/components/alerts/alertType';
import { InfoBox } from '../../../../ui/components/alerts/InfoBox';
import type { HeaderBackType } from '../../../../ui/components/header/headerBackType';
import { BookingTrackingEventLabel } from '../../bookingTracking';
import { useOnFirstShow } from '../../details/useOnFirstShow';
import type { BookingDetailsRoutes } from '../../routes';
import { tripDetailsSelectorById } from '../../timeline/tripSelectors';
import {
  type CheckInProcedure,
  type CheckInStatusContent,
  CheckInStatusStatus,
  type PlaceholderText,
  type TripDetailsItem,
} from '../../tripRecords';
import { localizePlaceholderText } from '../getLocalizedValueForPlaceholderMap';
import { getTripDetailCheckInDefaultParams } from '../getTripDetailCheckInDefaultParams';
import { webCheckInAnalyticsHelper } from '../webCheckInAnalyticsHelper';
import { WebCheckInScreenName } from '../webCheckInTracking';
import { BookingFlightCredentialsContainer } from './BookingFlightCredentialsContainer';
import {
  checkInInfoSelector,
  getCheckInInfoProcedure,
  getProcedureOfBooking,
  getTripDetailCheckInStatusEventAction,
} from './checkInInfo';
import { useTrackWebCheckInBackButton } from './useTrackWebCheckInBackButton';

type Parameters = BookingDetailsRoutes['BookingsFlightCheckInScreen'];
type Props = StackScreenProps<BookingDetailsRoutes, 'BookingsFlightCheckInScreen'>;

export default function BookingFlightCheckInScreen({ route }: Props) {
  return <BookingFlightCheckInContainer {...route.params} />;
}

function BookingFlightCheckInContainer({ bookingId, legId, hopId, headerBackType }: Parameters) {
  const tripDetails = bookingsStore(tripDetailsSelectorById(bookingId));
  const checkInInfo = bookingsStore(checkInInfoSelector(bookingId, legId));
  const ofBooking = useMemo(
    () => tripDetails && getProcedureOfBooking(tripDetails, legId),
    [tripDetails, legId],
  );
  const procedure = checkInInfo?.procedures.length ? getCheckInInfoProcedure(checkInInfo, hopId) : ofBooking;
  return tripDetails && procedure ? (
    <BookingFlightCheckInContentContainer
      tripDetails={tripDetails}
      procedure={procedure}
      legId={legId}
      headerBackType={headerBackType}
      checkInStatus={checkInInfo?.checkInStatus}
    />
  ) : null;
}

type ContentProps = {
  tripDetails: TripDetailsItem;
  procedure: CheckInProcedure;
  legId: string;
  headerBackType?: HeaderBackType;
  checkInStatus?: CheckInStatusContent;
};

/** How to check in with the airline. */
export function BookingFlightCheckInContentContainer({
  tripDetails,
  procedure,
  legId,
  headerBackType,
  checkInStatus,
}: ContentProps) {
  const { instruction, checkInUrl, feeInfo } = procedure;
  const trackingParams = {
    ...getTripDetailCheckInDefaultParams(tripDetails, legId),
    event_action: getTripDetailCheckInStatusEventAction(tripDetails, legId),
  };
  useOnFirstShow(() =>
    webCheckInAnalyticsHelper.trackWebCheckInShown(WebCheckInScreenName.FlightCheckIn, trackingParams),
  );
  useTrackWebCheckInBackButton(headerBackType, WebCheckInScreenName.FlightCheckIn);

  return (
    <BookingFlightCredentialsContainer
      procedure={procedure}
      title={instruction ? localizePlaceholderText(instruction) : ''}
      cta={checkInUrl && localizePlaceholderText(checkInUrl.label)}
      topDisclaimer={
        checkInStatus?.status === CheckInStatusStatus.BOARDING_PASS_FAILED && <WebCheckInErrorDisclaimer />
      }
      bottomDisclaimer={<CheckInFeeInfoDisclaimer feeInfo={feeInfo} />}
      onCTAPressTracking={() =>
        webCheckInAnalyticsHelper.trackWebCheckOpenSiteCta(WebCheckInScreenName.FlightCheckIn, {
          ...trackingParams,
          event_label: BookingTrackingEventLabel.GoToWebOperated,
        })
      }
    />
  );
}

/** The automatic check-in failed. */
export function WebCheckInErrorDisclaimer() {
  return (
    <AlertBox
      type={AlertType.informativeError}
      headerSize={AlertHeaderSize.Big}
      title={getLocalizedValueFor('mobile_app.bookings.details.flight.check_in.actions.check_failed.title')}
      body={getLocalizedValueFor(
        'mobile_app.bookings.details.flight.check_in.manual.disclaimer.check_failed',
      )}
      testID="WCIZorvellErrorAlert"
    />
  );
}

export function CheckInFeeInfoDisclaimer({ feeInfo }: { feeInfo?: PlaceholderText }) {
  return feeInfo ? (
    <View testID="CheckInFeeInfoDisclaimer">
      <InfoBox borderless warning text={localizePlaceholderText(feeInfo)} />
    </View>
  ) : null;
}
