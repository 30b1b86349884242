import type { Booking, BookingFlightLeg } from '../bookingRecords';
import type { BookingTrackingAppScreen } from '../bookingTracking';
import {
  getBookingFlightEventLabel,
  getBookingTrackingProductCategory,
} from '../timeline/bookingTrackingParameters';

/** What every event of a screen about a booking, or about one of its flight legs, tells. */
export const getDetailsTrackingParameters = (
  booking: Booking,
  screen: BookingTrackingAppScreen,
  leg?: BookingFlightLeg,
) => ({
  booking_id: String(booking.id),
  app_screen_name: screen,
  product_category: getBookingTrackingProductCategory(booking),
  ...(leg && { event_label: getBookingFlightEventLabel(booking, leg) }),
});
