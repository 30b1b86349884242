import { useEffect } from 'react';
import { bookingsStore } from '../../../core/stores/bookingsStore';
import { afterArrival } from '../../../ui/utilities/afterArrival';
import type { Booking } from '../bookingRecords';
import { tripDetailsSelectorById } from '../timeline/tripSelectors';
import { detailsScreens } from './detailsScreens';
import { PdfView } from './documents/lazyPdfView';
import { BookingDetailsNavigator } from './lazyBookingDetailsNavigator';

const hasDocuments = ({ flight, ancillaries }: Booking): boolean =>
  Boolean(ancillaries?.transfer?.voucherLink || ancillaries?.londonEye?.ticketsUrl) ||
  (flight?.legs.some(({ checkIn }) => checkIn.boardingPass?.passengers?.length) ?? false);

/** What can't be fetched now is fetched when it is opened. */
const preload = (parts: readonly { preload(): Promise<unknown> }[]) =>
  afterArrival(() => void Promise.allSettled(parts.map((part) => part.preload())));

/**
 * Fetches the screens about bookings while the traveller looks at a trip, or at the list of all: at the gate there
 * may be no network.
 */
export function usePreloadedDetails(bookingId?: number): void {
  const needsDocuments = bookingsStore((state) => {
    const trips = bookingId
      ? [tripDetailsSelectorById(bookingId)(state)]
      : state.tripList.data?.filter(({ isUpcoming }) => isUpcoming);
    return trips?.some((trip) => trip?.legacy && hasDocuments(trip.legacy)) ?? false;
  });
  useEffect(() => preload([BookingDetailsNavigator, ...Object.values(detailsScreens)]), []);
  useEffect(() => (needsDocuments ? preload([PdfView]) : undefined), [needsDocuments]);
}
