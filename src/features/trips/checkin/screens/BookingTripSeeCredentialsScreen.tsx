import type { StackScreenProps } from '@react-navigation/stack';
import { bookingsStore } from '../../../../core/stores/bookingsStore';
import { HeaderBackType } from '../../../../ui/components/header/headerBackType';
import { useOnFirstShow } from '../../details/useOnFirstShow';
import type { BookingDetailsRoutes } from '../../routes';
import { getLocalizedValueForPlaceholderMap } from '../getLocalizedValueForPlaceholderMap';
import { webCheckInAnalyticsHelper } from '../webCheckInAnalyticsHelper';
import { WebCheckInScreenName } from '../webCheckInTracking';
import { BookingFlightCredentialsContainer } from './BookingFlightCredentialsContainer';
import { checkInInfoSelector, getCheckInInfoProcedure } from './checkInInfo';
import { describeCheckIn } from './describeCheckIn';
import { useTrackWebCheckInBackButton } from './useTrackWebCheckInBackButton';

type Props = StackScreenProps<BookingDetailsRoutes, 'BookingsFlightSeeCredentialsScreenGeneric'>;

/** What finds a flight on its airline's site. */
export default function BookingTripSeeCredentialsScreen({ route }: Props) {
  const { bookingId, legId, hopId, airlineName } = route.params;
  const procedure = getCheckInInfoProcedure(bookingsStore(checkInInfoSelector(bookingId, legId)), hopId);
  useOnFirstShow(() =>
    webCheckInAnalyticsHelper.trackWebCheckInShown(
      WebCheckInScreenName.FlightCheckIn,
      describeCheckIn(bookingsStore.getState(), bookingId, legId),
    ),
  );
  useTrackWebCheckInBackButton(HeaderBackType.arrow, WebCheckInScreenName.FlightCheckIn);
  const getText = (part: 'description' | 'cta') =>
    getLocalizedValueForPlaceholderMap(`mobile_app.trip_details.webcheckin.see_credentials.${part}`, {
      airline: airlineName,
    });
  return procedure ? (
    <BookingFlightCredentialsContainer
      procedure={procedure}
      image="bookingsUnauthenticated"
      title={getText('description')}
      cta={getText('cta')}
    />
  ) : null;
}
