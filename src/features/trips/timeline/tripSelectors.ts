/*
 * Makes selectors that find one booking's trip in the store's list or among its loaded details.
 */
import type { BookingsState } from '../../../core/stores/bookingsStore';
import type { TripDetailsItem, TripListItem } from '../tripRecords';

/**
 * The id compared is that of `legacy`, so a trip without it never matches. Before anything is
 * loaded the result is undefined.
 */
const findByBookingId = <T extends { legacy?: { id: number } }>(trips: T[] | undefined, bookingId: number) =>
  trips?.find(({ legacy }) => legacy?.id === bookingId);

export const tripItemSelectorById =
  (bookingId: number) =>
  ({ tripList }: Pick<BookingsState, 'tripList'>): TripListItem | undefined =>
    findByBookingId(tripList.data, bookingId);

export const tripDetailsSelectorById =
  (bookingId: number) =>
  ({ tripsDetails }: Pick<BookingsState, 'tripsDetails'>): TripDetailsItem | undefined =>
    findByBookingId(tripsDetails.data, bookingId);
