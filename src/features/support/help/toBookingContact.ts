import type { TripListItem } from '../../trips/tripRecords';
import type { BookingIdContact } from '../routes';

/** How the chat knows the trip that it is about. */
export const toBookingContact = ({ id, legacy }: Pick<TripListItem, 'id' | 'legacy'>): BookingIdContact => ({
  bookingId: String(id ?? ''),
  contactEmail: legacy?.contact?.email ?? '',
});
