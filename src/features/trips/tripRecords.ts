import type { UnixDate } from '../../core/services/dates/timestampAdapter';
import type { Booking, DateText } from './bookingRecords';

// Texts that travellers read are kept as keys of the string tables, and translated where they are shown.

/** A downloaded document; `rawData` is its content as base64 text. */
export type Base64Document = { title: string; rawData: string };

/** A text with named placeholders, "{name}", and the values for them as they are shown. */
export type PlaceholderText = { key: string; placeholders: Readonly<Record<string, string>> };

export enum StatusMessageSeverity {
  Critical = 0,
  Default = 1,
  Informative = 2,
  Success = 3,
  Warning = 4,
  None = 5,
}

/** `label` is a key of the string tables. */
export type TripStatus = { label?: string; severity?: StatusMessageSeverity };

/** A trip as the trips list shows it. */
export type TripListItem = {
  /** The order's id. */
  id: number;
  destinationImageUrl: string;
  departureCity?: string;
  arrivalCity: string;
  status: TripStatus;
  startDate: DateText;
  endDate?: DateText;
  amountOfTravellers?: number;
  nights?: number;
  legacy: Booking;
  isUpcoming: boolean;
};

export const CheckInStatusStatus = {
  BOARDING_PASS_DETAILS_REQUIRED: 'BOARDING_PASS_DETAILS_REQUIRED',
  BOARDING_PASS_DOWNLOAD: 'BOARDING_PASS_DOWNLOAD',
  BOARDING_PASS_FAILED: 'BOARDING_PASS_FAILED',
  BOARDING_PASS_WAITING: 'BOARDING_PASS_WAITING',
  BOOKING_MANUAL: 'BOOKING_MANUAL',
  BOOKING_NOT_FULLY_PAID: 'BOOKING_NOT_FULLY_PAID',
  CLOSED: 'CLOSED',
  NOT_OPEN_YET: 'NOT_OPEN_YET',
  OPEN: 'OPEN',
} as const;
export type CheckInStatusStatus = (typeof CheckInStatusStatus)[keyof typeof CheckInStatusStatus];

/** The airline's own check-in. */
export type CheckInStatusContent = {
  status?: CheckInStatusStatus;
  title?: PlaceholderText;
  content?: PlaceholderText;
};
export type CheckInTimeWindow = { openingDateTimeUtc: UnixDate; closingDateTimeUtc: UnixDate };

/** What the traveller copies into the airline's form. */
export type ReservationDataField = { title: PlaceholderText; value: string };
type ReservationData = Partial<Record<'pnr' | 'email' | 'firstName' | 'lastName', ReservationDataField>>;
export type CheckInUrl = { label: PlaceholderText; url: string };

/** One way to check in with an airline. */
export type CheckInProcedure = {
  /** The position among the itinerary's `hops`; absent when the procedure covers the whole leg. */
  hopId?: number;
  instruction?: PlaceholderText;
  reservationInstruction?: PlaceholderText;
  reservationData: ReservationData;
  /** What checking in at the airport costs. */
  feeInfo?: PlaceholderText;
  checkInUrl?: CheckInUrl;
};

export type TripCheckInInfo = {
  checkInStatus?: CheckInStatusContent;
  checkInTimeWindow?: CheckInTimeWindow;
  procedures: CheckInProcedure[];
};

export const CompanyCode = { RyanAir: 'FR' } as const;

/** `dateTime` is an instant. */
export type TripHopPoint = { hub: { name: string }; dateTime: UnixDate };
export type TripHop = {
  pnr?: string;
  transportation: { code: string; name: string };
  departure: TripHopPoint;
  arrival: TripHopPoint;
};

type TripPlace = { place: { city: string } };

/** One leg of a trip's flights. */
export type TripItinerary = {
  /** The ids of flight and leg joined by "-", as the `legId` of the booked leg. */
  id: string;
  flightId: number | string;
  legId: number | string;
  checkInInfo: TripCheckInInfo;
  hops: TripHop[];
  departure: TripPlace;
  arrival: TripPlace;
};

export const ProductTypeEnum = { FLIGHT: 'FLIGHT', HOTEL: 'HOTEL' } as const;
export type ProductTypeEnum = (typeof ProductTypeEnum)[keyof typeof ProductTypeEnum];

export type TripSummaryProduct = { label: PlaceholderText; type: ProductTypeEnum };
export type TripSummary = {
  destination: string;
  startJourneyDate: UnixDate;
  endJourneyDate?: UnixDate;
  products: TripSummaryProduct[];
  travellers: { label: PlaceholderText; count: number };
  bookingId: PlaceholderText;
};

export enum TripNotificationAction {
  None = 0,
  ShowCredentials = 1,
}

export type TripNotificationCta = { label: string; action: TripNotificationAction };
/** Title, body and label are keys of the string tables. */
export type TripNotification = { title: string; body: string; cta: TripNotificationCta };

export type TripDetailsItem = {
  orderId: number;
  status: TripStatus;
  itineraries: TripItinerary[];
  legacy: Booking;
  notification?: TripNotification;
  summary: TripSummary;
  isUpcoming: boolean;
};
