import { atomicAction } from '../../../../core/di/atomicAction';
import type { BookingsState } from '../../../../core/stores/bookingsStore';
import { BookingTrackingEventAction } from '../../bookingTracking';
import { tripDetailsSelectorById } from '../../timeline/tripSelectors';
import {
  type CheckInProcedure,
  CheckInStatusStatus,
  type PlaceholderText,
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

const TEXTS = 'mobile_app.trip_details.webcheckin';
const toText = (key: string, placeholders: PlaceholderText['placeholders'] = {}): PlaceholderText => ({
  key: `${TEXTS}.${key}`,
  placeholders,
});
const toField = (name: 'pnr' | 'email' | 'last_name', value: string | undefined) =>
  value ? { title: toText(`check_in_data.${name}.title`), value } : undefined;

/**
 * What the booking itself knows of the airline's check-in, for a leg of which the trip tells no procedure: who is sent
 * there, most of all after the automatic check-in has failed, must not find an empty screen.
 */
export function getProcedureOfBooking(
  { legacy }: Pick<TripDetailsItem, 'legacy'>,
  legId: string,
): CheckInProcedure | undefined {
  const leg = legacy.flight?.legs.find((candidate) => candidate.legId === legId);
  const { airline, operatorAirline, pnr, surname, email } = leg?.checkIn.manualCheckInfo ?? {};
  const { name, url } = (operatorAirline?.url ? operatorAirline : airline) ?? {};
  if (!pnr && !url) {
    return undefined;
  }
  return {
    instruction: toText('instruction.content'),
    reservationData: {
      pnr: toField('pnr', pnr),
      email: toField('email', email),
      lastName: toField('last_name', surname),
    },
    checkInUrl: url
      ? {
          label: name
            ? toText('check_in_url.label.airline', { airline: name })
            : toText('check_in_url.label'),
          url,
        }
      : undefined,
  };
}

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
