import { type RouteProp, useRoute } from '@react-navigation/native';
import { languageAndPlatformBusinessProfileRetriever } from '../../../../core/config/languageAndPlatformBusinessProfileRetriever';
import { targetBrandAttributesRetriever } from '../../../../core/config/targetBrandAttributesRetriever';
import { useAnalyticsTracker } from '../../../../core/services/analytics/useAnalyticsTracker';
import { BookingNavigationHelper } from '../../../../navigation/helpers/bookingNavigationHelper';
import { ChatNavigationHelper } from '../../../../navigation/helpers/chatNavigationHelper';
import { WebViewAuthRequirement } from '../../../../navigation/webViewParameters';
import { BasicStatusBarStyle } from '../../../../ui/statusBar/setStatusBarStyle';
import { useStatusBar } from '../../../../ui/statusBar/useStatusBar';
import { ChatScreenEntryPoint } from '../../../support/chatScreenEntryPoint';
import type { BookingFlightLeg } from '../../bookingRecords';
import {
  BookingTrackingAppScreen,
  BookingTrackingEventAction,
  BookingTrackingEventName,
} from '../../bookingTracking';
import { allowsAddLuggage } from '../../data/bookingFlightLegHelpers';
import { findRyanairItinerary } from '../../data/bookingStatusHelpers';
import type { BookingDetailsRoutes } from '../../routes';
import type { TripDetailsItem } from '../../tripRecords';
import { getDetailsTrackingParameters } from '../getDetailsTrackingParameters';
import { useBookedTrip } from '../useBookedTrip';
import { useOnFirstShow } from '../useOnFirstShow';
import { BookingFlightLegDetailsContent } from './BookingFlightLegDetailsContent';

/** One leg of a booked flight. */
export default function BookingFlightLegDetailsScreen() {
  const { params } = useRoute<RouteProp<BookingDetailsRoutes, 'BookingsFlightDetailsScreen'>>();
  useStatusBar(BasicStatusBarStyle.dark);
  return <BookingFlightLegDetailsContentContainer bookingId={params.bookingId} legId={params.legId} />;
}

type Ids = { bookingId: number; legId: string };

export function BookingFlightLegDetailsContentContainer({ bookingId, legId }: Ids) {
  const { trip, leg, isRefreshing } = useBookedTrip(bookingId, legId);
  return trip && leg ? (
    <SafeBookingFlightLegDetailsContentContainer
      bookingId={trip.orderId}
      legId={legId}
      tripDetail={trip}
      leg={leg}
      isRefreshing={isRefreshing}
    />
  ) : null;
}

export function SafeBookingFlightLegDetailsContentContainer({
  bookingId,
  legId,
  tripDetail,
  leg,
  isRefreshing,
}: Ids & { tripDetail: TripDetailsItem; leg: BookingFlightLeg; isRefreshing?: boolean }) {
  const analytics = useAnalyticsTracker();
  const { legacy: booking } = tripDetail;
  const trackingParams = getDetailsTrackingParameters(
    booking,
    BookingTrackingAppScreen.BookingFlightDetails,
    leg,
  );
  const log = (name: BookingTrackingEventName, event_action?: BookingTrackingEventAction) =>
    void analytics.log(name, event_action ? { ...trackingParams, event_action } : trackingParams);
  useOnFirstShow(() => log(BookingTrackingEventName.FlightDetailsShown));

  const addLuggage = () => {
    log(BookingTrackingEventName.FlightDetailsCta, BookingTrackingEventAction.AddLuggage);
    if (findRyanairItinerary(tripDetail)) {
      ChatNavigationHelper.navigateToChat(ChatScreenEntryPoint.BookingDetails, [
        { bookingId: String(bookingId), contactEmail: booking.contact.email },
      ]);
    } else {
      BookingNavigationHelper.navigateToBookingFlightAddLuggage(
        bookingId,
        languageAndPlatformBusinessProfileRetriever,
        targetBrandAttributesRetriever,
        WebViewAuthRequirement.Authenticated,
      );
    }
  };

  return (
    <BookingFlightLegDetailsContent
      bookingId={bookingId}
      isRefreshing={isRefreshing}
      contactEmail={booking.contact.email}
      leg={leg}
      trackingParams={trackingParams}
      onPnrPress={(type) => {
        log(BookingTrackingEventName.FlightPnrCtaTap, BookingTrackingEventAction.Click);
        BookingNavigationHelper.navigateToBookingFlightPnr(bookingId, legId, type);
      }}
      onEticketPress={() => {
        log(BookingTrackingEventName.FlightETicketCtaTap, BookingTrackingEventAction.Click);
        BookingNavigationHelper.navigateToBookingFlightETicket(bookingId, legId);
      }}
      onAddLuggage={booking.isUpcoming && allowsAddLuggage(leg) ? addLuggage : undefined}
    />
  );
}
