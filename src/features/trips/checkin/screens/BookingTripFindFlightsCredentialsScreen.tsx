import { bookingsStore } from '../../../../core/stores/bookingsStore';
import { getLocalizedValueFor } from '../../../../localization/localize';
import { BookingNavigationHelper } from '../../../../navigation/helpers/bookingNavigationHelper';
import { useOnFirstShow } from '../../details/useOnFirstShow';
import type { BookingDetailsRoutes } from '../../routes';
import { webCheckInAnalyticsHelper } from '../webCheckInAnalyticsHelper';
import { WebCheckInScreenName } from '../webCheckInTracking';
import { BookingDisplayHopsListContainer } from './BookingDisplayHopsListContainer';
import { describeCheckIn } from './describeCheckIn';
import { useTrackWebCheckInBackButton } from './useTrackWebCheckInBackButton';

/** Two routes open this screen: from the trip's notification, and from its further options. */
type Props = {
  route: {
    params: BookingDetailsRoutes[
      | 'BookingsFlightSeeCredentialsScreen'
      | 'BookingsFindFlightCredentialsScreen'];
  };
};

/** All flights of a booking, each with what finds it on its airline's site. */
export default function BookingTripFindFlightsCredentialsScreen({ route }: Props) {
  const { bookingId, headerBackType } = route.params;
  useOnFirstShow(() =>
    webCheckInAnalyticsHelper.trackWebCheckInShown(
      WebCheckInScreenName.AirlineChoice,
      describeCheckIn(bookingsStore.getState(), bookingId),
    ),
  );
  useTrackWebCheckInBackButton(headerBackType, WebCheckInScreenName.AirlineChoice);
  return (
    <BookingDisplayHopsListContainer
      bookingId={bookingId}
      description={getLocalizedValueFor('mobile_app.trip_details.booking_credentials.description')}
      image="bookingsUnauthenticated"
      onPress={({ airlineCode, airlineName, legId, procedureHopId }) => {
        webCheckInAnalyticsHelper.trackWebCheckInHopSelection(procedureHopId, airlineCode);
        BookingNavigationHelper.navigateToBookingTripSeeCredentials(
          bookingId,
          airlineName,
          legId,
          procedureHopId,
        );
      }}
    />
  );
}
