import { withDependencies } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import type { UnixDateGenerator } from '../../../core/services/dates/unixDateGenerator';
import { type Booking, BookingFlightSupplier, BookingStatus } from '../bookingRecords';
import type { TripDetailsItem, TripItinerary } from '../tripRecords';

type WithBooking = { legacy?: Pick<Booking, 'status'> };

const pendingStatuses: readonly string[] = [
  BookingStatus.Deleted,
  BookingStatus.Cancelled,
  BookingStatus.OutboudCancelled,
  BookingStatus.InboundCancelled,
  BookingStatus.NotYetConfirmed,
  BookingStatus.PaymentNeeded,
  BookingStatus.RequestInProgress,
];

const refundStatuses: readonly string[] = Object.entries(BookingStatus)
  .filter(([name]) => name.startsWith('Refund'))
  .map(([, status]) => status);

/** Cancelled bookings count too. */
export const isPendingBooking = ({ legacy }: WithBooking): boolean =>
  legacy !== undefined && pendingStatuses.includes(legacy.status);

export const isRefundBooking = ({ legacy }: WithBooking): boolean =>
  legacy !== undefined && refundStatuses.includes(legacy.status);

/** The first leg of the offline integration that passes the filter. */
export function findRyanairItinerary(
  { itineraries, legacy }: Partial<Pick<TripDetailsItem, 'legacy'>> & Pick<TripDetailsItem, 'itineraries'>,
  filter: (itinerary: TripItinerary) => boolean = () => true,
): TripItinerary | undefined {
  const supplierOf = ({ id }: TripItinerary) =>
    legacy?.flight?.legs.find(({ legId }) => legId === id)?.supplier;
  return itineraries.find(
    (itinerary) =>
      supplierOf(itinerary) === BookingFlightSupplier.RyanairOfflineIntegration && filter(itinerary),
  );
}

export const _upcomingRyanair = (
  dates: Pick<UnixDateGenerator, 'now' | 'isAfter'>,
  trip: TripDetailsItem,
): TripItinerary | undefined =>
  findRyanairItinerary(trip, ({ checkInInfo: { checkInTimeWindow, procedures } }) => {
    const closing = checkInTimeWindow?.closingDateTimeUtc;
    return Boolean(closing) && dates.isAfter(closing, dates.now()) && procedures.length > 0;
  });

/** The first such leg whose check-in hasn't closed, also when it isn't open yet. */
export const upcomingRyanair: (trip: TripDetailsItem) => TripItinerary | undefined = withDependencies(
  _upcomingRyanair,
  ServiceKeys.UnixDateGenerator,
);
