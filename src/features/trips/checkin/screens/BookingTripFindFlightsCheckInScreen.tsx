import type { StackScreenProps } from '@react-navigation/stack';
import { bookingsStore } from '../../../../core/stores/bookingsStore';
import { getLocalizedValueFor } from '../../../../localization/localize';
import { BookingNavigationHelper } from '../../../../navigation/helpers/bookingNavigationHelper';
import { HeaderBackType } from '../../../../ui/components/header/headerBackType';
import { useOnFirstShow } from '../../details/useOnFirstShow';
import type { BookingDetailsRoutes } from '../../routes';
import { webCheckInAnalyticsHelper } from '../webCheckInAnalyticsHelper';
import { WebCheckInScreenName } from '../webCheckInTracking';
import { BookingDisplayHopsListContainer } from './BookingDisplayHopsListContainer';
import { describeCheckIn } from './describeCheckIn';

type Props = StackScreenProps<BookingDetailsRoutes, 'BookingsFindFlightCheckInScreen'>;

/** Each flight of the leg has a check-in of its own: the traveller chooses one. */
export default function BookingTripFindFlightsCheckInScreen({ route }: Props) {
  const { bookingId, legId } = route.params;
  useOnFirstShow(() =>
    webCheckInAnalyticsHelper.trackWebCheckInShown(
      WebCheckInScreenName.AirlineChoice,
      describeCheckIn(bookingsStore.getState(), bookingId, legId),
    ),
  );
  return (
    <BookingDisplayHopsListContainer
      bookingId={bookingId}
      legId={legId}
      description={getLocalizedValueFor('mobile_app.trip_details.webcheckin.multi_pnr.description')}
      image="passport"
      onPress={(item) => {
        webCheckInAnalyticsHelper.trackWebCheckInHopSelection(item.procedureHopId, item.airlineCode);
        BookingNavigationHelper.navigateToBookingCheckIn(
          bookingId,
          item.legId,
          HeaderBackType.arrow,
          item.procedureHopId,
        );
      }}
    />
  );
}
