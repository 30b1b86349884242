import { withDependencies } from '../../../../core/di/container';
import { ServiceKeys } from '../../../../core/di/serviceKeys';
import type { DateToUnixConverter } from '../../../../core/services/dates/dateToUnixConverter';
import type { UnixDateGenerator } from '../../../../core/services/dates/unixDateGenerator';
import {
  type CheckInProcedure,
  type CheckInStatusContent,
  CheckInStatusStatus,
  type CheckInTimeWindow,
  type PlaceholderText,
  type ReservationDataField,
  type TripCheckInInfo,
} from '../../tripRecords';
import type { CheckInReply, LabelReply, ProcedureReply, ReservationFieldReply } from '../tripReplies';
import { type AdaptPlaceholders, adaptLabel } from './adaptPlaceholdersForTripApiResponse';

export type AdaptCheckInInfo = (reply: CheckInReply) => TripCheckInInfo;

type Dates = Pick<UnixDateGenerator, 'now' | 'isAfter' | 'isBetweenCloseIntervalInMinutes'>;
type AdaptText = (label: LabelReply) => PlaceholderText;

/** What isn't sent stays absent. */
const ifSent = <T, R>(value: T | undefined, adapt: (value: T) => R): R | undefined =>
  value ? adapt(value) : undefined;

const CLOSED: CheckInStatusContent = {
  status: CheckInStatusStatus.CLOSED,
  title: { key: 'mobile_app.trip_details.webcheckin.status.title.closed', placeholders: {} },
  content: { key: 'mobile_app.trip_details.webcheckin.status.content.closed', placeholders: {} },
};

const readStatus = (status: string | undefined): CheckInStatusStatus | undefined =>
  Object.values(CheckInStatusStatus).find((member) => member === status);

/** The back end updates the status late. The time window knows better. */
function getCheckInStatusContentWithOverride(
  dates: Dates,
  adaptText: AdaptText,
  { checkInStatus, procedures }: CheckInReply,
  window: CheckInTimeWindow | undefined,
): CheckInStatusContent | undefined {
  if (!checkInStatus) {
    return undefined;
  }
  const status = readStatus(checkInStatus.status);
  const now = dates.now();
  const isWaiting = status === CheckInStatusStatus.NOT_OPEN_YET;
  const isAfterWindow = window && dates.isAfter(now, window.closingDateTimeUtc);
  if (isAfterWindow && (isWaiting || status === CheckInStatusStatus.OPEN)) {
    return CLOSED;
  }
  const isInsideWindow =
    window &&
    dates.isBetweenCloseIntervalInMinutes(now, window.openingDateTimeUtc, window.closingDateTimeUtc);
  return {
    status: isWaiting && isInsideWindow && procedures.length > 0 ? CheckInStatusStatus.OPEN : status,
    title: ifSent(checkInStatus.title, adaptText),
    content: ifSent(checkInStatus.content, adaptText),
  };
}

function adaptProcedure(adaptText: AdaptText, procedure: ProcedureReply): CheckInProcedure {
  const { hopId, reservationData } = procedure;
  const adaptField = ({ title, value }: ReservationFieldReply): ReservationDataField => ({
    title: adaptText(title),
    value,
  });
  return {
    hopId: hopId ? hopId - 1 : undefined,
    instruction: ifSent(procedure.checkInInstruction?.content, adaptText),
    reservationInstruction: ifSent(procedure.accessReservationInstruction?.content, adaptText),
    reservationData: {
      pnr: ifSent(reservationData.pnr, adaptField),
      email: ifSent(reservationData.email, adaptField),
      firstName: ifSent(reservationData.firstName, adaptField),
      lastName: ifSent(reservationData.lastName, adaptField),
    },
    feeInfo: ifSent(procedure.feeInfo?.content, adaptText),
    checkInUrl: ifSent(procedure.checkInUrl, ({ label, url }) => ({ label: adaptText(label), url })),
  };
}

export function _adaptCheckInInfo(
  adaptPlaceholders: AdaptPlaceholders,
  dateReader: Pick<DateToUnixConverter, 'convertFromFullDate'>,
  dates: Dates,
  reply: CheckInReply,
): TripCheckInInfo {
  const adaptText = (label: LabelReply) => adaptLabel(adaptPlaceholders, 'mobile_app.', label);
  const checkInTimeWindow = ifSent(reply.checkInTimeWindow, ({ openingDateTimeUtc, closingDateTimeUtc }) => ({
    openingDateTimeUtc: dateReader.convertFromFullDate(openingDateTimeUtc),
    closingDateTimeUtc: dateReader.convertFromFullDate(closingDateTimeUtc),
  }));
  return {
    checkInStatus: getCheckInStatusContentWithOverride(dates, adaptText, reply, checkInTimeWindow),
    checkInTimeWindow,
    procedures: reply.procedures.map((procedure) => adaptProcedure(adaptText, procedure)),
  };
}

/** The airline's check-in of a leg. */
export const adaptCheckInInfo: AdaptCheckInInfo = withDependencies(
  _adaptCheckInInfo,
  ServiceKeys.AdaptPlaceholdersForTripApiResponse,
  ServiceKeys.DateToUnixConverter,
  ServiceKeys.UnixDateGeneratorUtc,
);
