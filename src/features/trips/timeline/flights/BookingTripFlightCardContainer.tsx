import { useAnalyticsTracker } from '../../../../core/services/analytics/useAnalyticsTracker';
import { bookingsStore } from '../../../../core/stores/bookingsStore';
import { TrackingSubsources } from '../../../../core/stores/trackingSubsources';
import { BookingNavigationHelper } from '../../../../navigation/helpers/bookingNavigationHelper';
import type { BookingFlight, BookingFlightLeg } from '../../bookingRecords';
import {
  BookingTrackingAppScreen,
  BookingTrackingEventLabel,
  BookingTrackingEventName,
} from '../../bookingTracking';
import { isReturnLegOf } from '../../data/bookingFlightLegHelpers';
import type { TripDetailsItem } from '../../tripRecords';
import {
  getBookingFlightEventLabel,
  getBookingScreenParams,
  getBookingTapEventAction,
} from '../bookingTrackingParameters';
import { CrossSellHotelCardContainer } from '../crossSell/CrossSellHotelCard';
import {
  getBookingMaxStayDuration,
  openCrossSellHotel,
  shouldShowCrossSellHotel,
} from '../crossSell/crossSellHotel';
import { tripDetailsSelectorById } from '../tripSelectors';
import { associateLegacyLegsWithItineraries } from './associateLegacyLegsWithItineraries';
import { BookingTripFlightCard } from './BookingTripFlightCard';

const crossSellOptions = {
  subsource: TrackingSubsources.CrossSellingTripDetailResults,
  screenName: BookingTrackingAppScreen.BookingDetails,
  label: BookingTrackingEventLabel.CrossSellingBanner,
};

/** The flights of a trip, and a hotel where they lead. */
export function BookingTripFlightCardContainer({ bookingId }: { bookingId: number }) {
  const tripDetails = bookingsStore(tripDetailsSelectorById(bookingId));
  const flight = tripDetails?.legacy.flight;
  return flight && tripDetails.itineraries.length > 0 ? (
    <SafeBookingTripFlightCardContainer bookingId={bookingId} tripDetails={tripDetails} flight={flight} />
  ) : null;
}

type Props = { bookingId: number; tripDetails: TripDetailsItem; flight: BookingFlight };

function SafeBookingTripFlightCardContainer({ bookingId, tripDetails, flight }: Props) {
  const analytics = useAnalyticsTracker();
  const { legacy: booking, itineraries } = tripDetails;

  const openLeg = (leg: BookingFlightLeg) => {
    void analytics.log(BookingTrackingEventName.FlightDetailsCardTap, {
      ...getBookingScreenParams(bookingId, booking),
      event_action: getBookingTapEventAction(booking),
      event_label: getBookingFlightEventLabel(booking, leg),
    });
    BookingNavigationHelper.navigateToBookingFlightLegDetails(
      bookingId,
      leg.legId,
      isReturnLegOf(leg, flight),
    );
  };

  return (
    <>
      <BookingTripFlightCard
        tripDetails={tripDetails}
        flight={flight}
        legsWithItineraries={associateLegacyLegsWithItineraries(flight, itineraries)}
        onPress={openLeg}
      />
      <CrossSellHotelCardContainer
        orderId={String(bookingId)}
        arrivalCity={booking.destinationCity}
        nights={getBookingMaxStayDuration(booking)}
        show={shouldShowCrossSellHotel(booking)}
        onPress={() => openCrossSellHotel(booking, crossSellOptions)}
      />
    </>
  );
}
