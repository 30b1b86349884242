import { bookingsStore } from '../../../../core/stores/bookingsStore';
import type { Booking } from '../../bookingRecords';
import { tripDetailsSelectorById } from '../tripSelectors';
import { BookingAncillariesSectionContainer } from './BookingAncillariesSections';
import { useAncillaries } from './useAncillaries';

/** What was booked beside flights and hotel. */
export function BookingTripAncillariesCardContainer({ bookingId }: { bookingId: number }) {
  const booking = bookingsStore(tripDetailsSelectorById(bookingId))?.legacy;
  return booking ? <SafeBookingTripAncillariesCardContainer booking={booking} /> : null;
}

function SafeBookingTripAncillariesCardContainer({ booking }: { booking: Booking }) {
  const ancillaries = useAncillaries(booking);
  return ancillaries ? (
    <BookingAncillariesSectionContainer ancillaries={ancillaries} flightLegs={booking.flight?.legs} />
  ) : null;
}
