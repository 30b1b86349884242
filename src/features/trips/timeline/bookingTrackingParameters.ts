import { type Booking, type BookingFlightLeg, BookingProductType } from '../bookingRecords';
import {
  BookingTrackingAppScreen,
  BookingTrackingEventAction,
  BookingTrackingEventLabel,
  BookingTrackingProductCategory,
} from '../bookingTracking';
import { isReturnLegOf } from '../data/bookingFlightLegHelpers';
import type { TripListItem } from '../tripRecords';

// What most events about a booking tell analytics.

const productCategories: Readonly<Partial<Record<string, BookingTrackingProductCategory>>> = {
  [BookingProductType.Flight]: BookingTrackingProductCategory.Flight,
  [BookingProductType.Hotel]: BookingTrackingProductCategory.Hotel,
  [BookingProductType.DynamicPackage]: BookingTrackingProductCategory.Dp,
  [BookingProductType.Train]: BookingTrackingProductCategory.Train,
};

export const getBookingTrackingProductCategory = (
  booking: Pick<Booking, 'productType'> | undefined,
): BookingTrackingProductCategory =>
  productCategories[booking?.productType ?? ''] ?? BookingTrackingProductCategory.Dp;

export const getBookingListItemTrackingProductCategory = ({
  legacy,
}: TripListItem): BookingTrackingProductCategory | undefined => productCategories[legacy.productType];

/** Goes with everything that is logged about the timeline of a trip. */
export const getBookingScreenParams = (
  bookingId: number,
  booking: Pick<Booking, 'productType'> | undefined,
) => ({
  booking_id: String(bookingId),
  app_screen_name: BookingTrackingAppScreen.BookingDetails,
  product_category: getBookingTrackingProductCategory(booking),
});

export const getBookingTapEventAction = ({ isUpcoming }: Pick<Booking, 'isUpcoming'>) =>
  isUpcoming ? BookingTrackingEventAction.BookingUpcoming : BookingTrackingEventAction.BookingPast;

/** The trip's own word counts, not its booking's. */
export const getBookingListItemTapEventAction = (trip: TripListItem) => getBookingTapEventAction(trip);

export const getBookingFlightEventLabel = ({ flight }: Booking, leg: BookingFlightLeg) =>
  flight && isReturnLegOf(leg, flight)
    ? BookingTrackingEventLabel.Inbound
    : BookingTrackingEventLabel.Outbound;

export function getBookingFlightCheckInDefaultParams(booking: Booking, leg: BookingFlightLeg) {
  const [flightId, legId] = leg.legId.split('-');
  return {
    booking_id: String(booking.id),
    airline: leg.segments.map(({ airline }) => airline.code).join(','),
    pnr: leg.checkIn.manualCheckInfo.pnr,
    flight_detail: getBookingFlightEventLabel(booking, leg),
    flight_id: flightId,
    leg_id: legId,
  };
}
