import type { DateText } from '../bookingRecords';
import type { ProductTypeEnum, TripListItem, TripStatus } from '../tripRecords';
import type { BookingOrder, Id } from './bookingOrder';

// What the account back end tells of trips.

export const StatusSeverityEnum = {
  CRITICAL: 'CRITICAL',
  DEFAULT: 'DEFAULT',
  INFORMATIVE: 'INFORMATIVE',
  SUCCESS: 'SUCCESS',
  WARNING: 'WARNING',
} as const;

/** With the prefix "mobile_app." they are keys of the string tables. */
export const StatusLabelKeyEnum = {
  action_required: 'booking_status.action_required',
  cancelled: 'booking_status.cancelled',
  completed: 'booking_status.completed',
  confirmed: 'booking_status.confirmed',
  not_yet_confirmed: 'booking_status.not_yet_confirmed',
  rebooking: 'booking_status.rebooking',
} as const;

export const NotificationTypeEnum = {
  WCI_FAILED_NOTIFICATION: 'WCI_FAILED_NOTIFICATION',
  PAYMENT_NOTIFICATION: 'PAYMENT_NOTIFICATION',
  DISRUPTION_NOTIFICATION: 'DISRUPTION_NOTIFICATION',
  DELETE_NOTIFICATION: 'DELETE_NOTIFICATION',
  REQUEST_IN_PROGRESS_NOTIFICATION: 'REQUEST_IN_PROGRESS_NOTIFICATION',
  CONFIRMATION_IN_PROGRESS_NOTIFICATION: 'CONFIRMATION_IN_PROGRESS_NOTIFICATION',
  SUPPLIER_NOTIFICATION: 'SUPPLIER_NOTIFICATION',
} as const;
export const NotificationSeverityEnum = StatusSeverityEnum;
export const CtaTypeEnum = { ACTION: 'ACTION', COPY: 'COPY', LINK: 'LINK' } as const;
export const TripClassificationEnum = { ACTIVE: 'ACTIVE', NO_ACTIVE: 'NO_ACTIVE' } as const;

export const PlaceholderTypeEnum = {
  STRING: 'STRING',
  NUMBER: 'NUMBER',
  DATE: 'DATE',
  TIME: 'TIME',
  MONEY: 'MONEY',
  YEAR_MONTH: 'YEAR_MONTH',
} as const;

/** The amount of money is in major units. */
export type PlaceholderReply =
  | { type: typeof PlaceholderTypeEnum.MONEY; value: { currency: string; value: number } }
  | { type: Exclude<keyof typeof PlaceholderTypeEnum, 'MONEY'>; value: string | number };
export type PlaceholdersReply = Readonly<Record<string, PlaceholderReply>>;
export type LabelReply = { key: string; placeholders: PlaceholdersReply };

export type StatusReply = { labelKey?: string; severity?: string };

export type TripReply = {
  orderId: number;
  destinationImageUrl: string;
  departureCity?: string;
  destinationCity: string;
  status?: StatusReply;
  startJourneyDate: DateText;
  endJourneyDate?: DateText;
  infoPills?: { travellersNumber?: number; nightsNumber?: number };
  classification: string;
};
export type TripListReply = { data: { trips: TripReply[] } };

/** Ready for the list, but for the raw order. */
export type MergedTripReply = Omit<TripListItem, 'legacy' | 'status'> & {
  status?: TripStatus;
  legacy: BookingOrder;
};
export type TripMergedListReply = { response: { data: MergedTripReply[] } };

export type ReservationFieldReply = { title: LabelReply; value: string };
export type ProcedureReply = {
  /** Counted from 1; 0 or nothing stands for the whole leg. */
  hopId?: number;
  checkInInstruction?: { content: LabelReply };
  accessReservationInstruction?: { content: LabelReply };
  reservationData: Partial<Record<'pnr' | 'email' | 'firstName' | 'lastName', ReservationFieldReply>>;
  feeInfo?: { content: LabelReply };
  checkInUrl?: { label: LabelReply; url: string };
};
export type CheckInReply = {
  checkInStatus?: { status?: string; title?: LabelReply; content?: LabelReply };
  checkInTimeWindow?: { openingDateTimeUtc: string; closingDateTimeUtc: string };
  procedures: ProcedureReply[];
};

type HopPointReply = { hub: { name?: string }; dateTime: string };
export type HopReply = {
  pnr?: { value: string };
  transportation: { companyCode: string; companyName?: string };
  departure: HopPointReply;
  arrival: HopPointReply;
};
type PlaceReply = { place: { city: string } };
export type ItineraryReply = {
  flightId: Id;
  legId: Id;
  checkInInfo: CheckInReply;
  hops: HopReply[];
  departure: PlaceReply;
  arrival: PlaceReply;
};

export type SummaryReply = {
  destination: string;
  startJourneyDate: string;
  endJourneyDate?: string;
  products: { label: LabelReply; type: ProductTypeEnum }[];
  travellers: { label: LabelReply; count: number };
  bookingId: LabelReply;
};

type TextReply = { key?: string };
export type NotificationActionReply = { label?: TextReply; cta?: { type: string; value: string } };
export type NotificationReply = {
  type: string;
  usecase: string;
  title?: TextReply;
  message?: TextReply;
  action?: NotificationActionReply;
};

export type TripDetailsReply = {
  data: {
    orderId: number;
    status?: StatusReply;
    products: { itineraries: ItineraryReply[] };
    summary: SummaryReply;
    future: boolean;
    notifications: NotificationReply[];
  };
};
