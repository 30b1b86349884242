import { type BookingFlightCheckIn, BookingFlightBoardingPassStatus as Status } from '../../bookingRecords';

type CheckIn = BookingFlightCheckIn | undefined;

/** What the automatic check-in of a leg offers. */
export enum CheckInZorvellAction {
  None = 0,
  SubmitInfo = 1,
  BoardingPass = 2,
  DefaultToManualCheckIn = 3,
}

/** The first document there is; not every passenger has one. */
export const getBoardingPassPdfUrl = (checkIn: CheckIn): string | undefined =>
  checkIn?.boardingPass?.passengers?.find(({ boardingPassDocUrl }) => boardingPassDocUrl)?.boardingPassDocUrl;

export function getCheckInZorvellAction(checkIn: CheckIn): CheckInZorvellAction {
  switch (checkIn?.status) {
    case Status.MissingInfo:
      return CheckInZorvellAction.SubmitInfo;
    case Status.Done:
      return getBoardingPassPdfUrl(checkIn) ? CheckInZorvellAction.BoardingPass : CheckInZorvellAction.None;
    case Status.Error:
      return CheckInZorvellAction.DefaultToManualCheckIn;
    default:
      return CheckInZorvellAction.None;
  }
}

/** The service is at work, or its documents aren't there yet. */
export const isWaitingForBoardingPass = (checkIn: CheckIn): boolean =>
  checkIn?.hasBoughtProduct === true &&
  (checkIn.status === Status.Processing || checkIn.status === Status.Done) &&
  getCheckInZorvellAction(checkIn) === CheckInZorvellAction.None;
