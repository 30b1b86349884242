import { withDependencies } from '../../../../core/di/container';
import { ServiceKeys } from '../../../../core/di/serviceKeys';
import type { DateToUnixConverter } from '../../../../core/services/dates/dateToUnixConverter';
import type { UnixDateGenerator } from '../../../../core/services/dates/unixDateGenerator';
import { BookingStatus } from '../../bookingRecords';
import type { BookedLeg, BookingOrder } from '../bookingOrder';

export type IsCheckInActive = (leg: BookedLeg, order: BookingOrder) => boolean;

/** Both services have to work in the device's time zone: the landing's wall clock is compared with today. */
export function _isCheckInActive(
  dateReader: Pick<DateToUnixConverter, 'convertFromFullDate'>,
  dates: Pick<UnixDateGenerator, 'now' | 'isAfterInDays'>,
  leg: BookedLeg,
  { isLive, payload }: BookingOrder,
): boolean {
  const arrival = dateReader.convertFromFullDate(leg.arrival.date);
  const hasArrived = Boolean(arrival) && dates.isAfterInDays(dates.now(), arrival);
  return isLive && payload.statusForCustomer === BookingStatus.Confirmed && !hasArrived;
}

/** Boarding passes are offered until the end of the day on which the leg lands. */
export const isCheckInActive: IsCheckInActive = withDependencies(
  _isCheckInActive,
  ServiceKeys.DateToUnixConverterLocal,
  ServiceKeys.UnixDateGenerator,
);
