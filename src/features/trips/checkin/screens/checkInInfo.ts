import { atomicAction } from '../../../../core/di/atomicAction';
import type { BookingsState } from '../../../../core/stores/bookingsStore';
import { BookingTrackingEventAction } from '../../bookingTracking';
import { tripDetailsSelectorById } from '../../timeline/tripSelectors';
import {
  type CheckInProcedure,
  CheckInStatusStatus,
  type TripCheckInInfo,
  type TripDetailsItem,
} from '../../tripRecords';

const findItinerary = (trip: Pick<TripDetailsItem, 'itineraries'> | undefined, legId: string) =>
  trip?.itineraries.find(({ id }) => id === legId);

export const checkInInfoSelector =
  (bookingId: number, legId: string) =>
  (state: Pick<BookingsState, 'tripsDetails'>): TripCheckInInfo | undefined =>
    findItinerary(tripDetailsSelectorById(bookingId)(state), legId)?.checkInInfo;

/** Without a hop the first procedure counts, which is mostly the only one. */
export const getCheckInInfoProcedure: (
  checkInInfo: TripCheckInInfo | undefined,
  hopId?: number | null,
) => CheckInProcedure | undefined = atomicAction(function getCheckInInfoProcedure(
  checkInInfo: TripCheckInInfo | undefined,
  hopId?: number | null,
) {
  return (hopId ?? null) === null
    ? checkInInfo?.procedures[0]
    : checkInInfo?.procedures.find((procedure) => procedure.hopId === hopId);
});

export const CheckInStatusToEventActionMap: Readonly<
  Partial<Record<CheckInStatusStatus, BookingTrackingEventAction>>
> = {
  [CheckInStatusStatus.BOOKING_MANUAL]: BookingTrackingEventAction.CheckInZorvellFailed,
  [CheckInStatusStatus.NOT_OPEN_YET]: BookingTrackingEventAction.CheckInWindowNotOpen,
  [CheckInStatusStatus.CLOSED]: BookingTrackingEventAction.CheckInWindowClosed,
  [CheckInStatusStatus.OPEN]: BookingTrackingEventAction.CheckInWindowOpen,
};

export function getTripDetailCheckInStatusEventAction(
  trip: Pick<TripDetailsItem, 'itineraries'>,
  legId: string,
): BookingTrackingEventAction | undefined {
  const status = findItinerary(trip, legId)?.checkInInfo?.checkInStatus?.status;
  return status && CheckInStatusToEventActionMap[status];
}
