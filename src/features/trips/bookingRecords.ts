import type { PlaceImage } from '../../core/networking/images/placeImage';
import type { UnixDate } from '../../core/services/dates/timestampAdapter';

// What the app keeps of one booked order. Times hold the wall clock of the place where they count, read as UTC: show
// them with a UTC formatter and they are the same everywhere.

/** A date text as the back end sent it. */
export type DateText = string;

export const BookingStatus = {
  NotYetConfirmed: 'NOT_YET_CONFIRMED',
  Confirmed: 'CONFIRMED',
  Deleted: 'DELETED',
  PaymentNeeded: 'PAYMENT_NEEDED',
  RequestInProgress: 'REQUEST_IN_PROGRESS',
  Cancelled: 'CANCELLED',
  OutboudCancelled: 'OUTBOUND_CANCELLED',
  InboundCancelled: 'INBOUND_CANCELLED',
  RefundAccepted: 'REFUND_ACCEPTED',
  RefundAcceptedReminder: 'REFUND_ACCEPTED_REMINDER',
  RefundAcceptedWaitingAirline: 'REFUND_ACCEPTED_WAITING_AIRLINE',
  RefundAcceptedAndReceivedFromAirline: 'REFUND_ACCEPTED_AND_RECEIVED_FROM_AIRLINE',
  RefundBankActionRequired: 'REFUND_BANK_ACTION_REQUIRED',
  RefundBankDataCollected: 'REFUND_BANK_DATA_COLLECTED',
  RefundBankFinalized: 'REFUND_BANK_FINALIZED',
  RefundCommunicated: 'REFUND_COMMUNICATED',
  RefundCompleted: 'REFUND_COMPLETED',
  RefundCreated: 'REFUND_CREATED',
  RefundCreatedIntermediary: 'REFUND_CREATED_INTERMEDIARY',
  RefundCreatedIntermediaryReminder1: 'REFUND_CREATED_INTERMEDIARY_REMINDER_1',
  RefundCreatedIntermediaryReminder2: 'REFUND_CREATED_INTERMEDIARY_REMINDER_2',
  RefundCreatedOrganiser: 'REFUND_CREATED_ORGANISER',
  RefundCreatedOrganiserReminder1: 'REFUND_CREATED_ORGANISER_REMINDER_1',
  RefundDelivered: 'REFUND_DELIVERED',
  RefundDisplayed: 'REFUND_DISPLAYED',
  RefundReady: 'REFUND_READY',
  RefundRevoked: 'REFUND_REVOKED',
  RefundRevokedforWrongCancellation: 'REFUND_REVOKED_FOR_WRONG_CANCELLATION',
  RefundSent: 'REFUND_SENT',
  Other: 'OTHER',
} as const;
/** The back end may send statuses that aren't listed yet: they pass through. */
export type BookingStatus = (typeof BookingStatus)[keyof typeof BookingStatus];

export const BookingProductType = {
  Flight: 'FLIGHT',
  Hotel: 'HOTEL',
  /** Flight and hotel. */
  DynamicPackage: 'DYNAMIC_PACKAGE',
  Train: 'TRAIN',
} as const;
export type BookingProductType = (typeof BookingProductType)[keyof typeof BookingProductType];

export enum BookingFlightSupplier {
  Unknown = 0,
  /** Such a leg has its own luggage rules and credentials, and takes no more luggage. */
  RyanairOfflineIntegration = 1,
}

export enum BookingFlightETicketStatus {
  /** The leg has no e-ticket, and none is offered. */
  None = 0,
  /** The order waits for a manual check. */
  PendingManual = 1,
  PendingPayment = 2,
  Pending = 3,
  /** Tickets are issued later. */
  OnDalvique = 4,
  Ready = 5,
}

export enum BookingFlightLuggageType {
  HandBag = 1,
  CabinLuggage = 2,
  CheckedLuggage = 3,
}

export enum BookingFlightPassengerType {
  Adult = 1,
  Child = 2,
  Infant = 3,
}

/** How far the automatic check-in of a leg is. */
export enum BookingFlightBoardingPassStatus {
  None = 0,
  /** The traveller has to hand in documents. */
  MissingInfo = 1,
  Processing = 2,
  Done = 3,
  /** It failed or is late: the traveller checks in with the airline. */
  Error = 4,
}

export enum CarRentalFuelPolicy {
  MultipleOptions = 0,
  FreeTank = 1,
  PrepayNoRefund = 2,
  PrepayWithRefund = 3,
  FullToFull = 4,
}

export type BookingContact = { name: string; email: string };
export type BookingOtaVerification = { urlLink: string };

export type BookingFlightAirport = { iataCode: string; name: string; city: string; terminal?: string };
export type BookingFlightPoint = { airport: BookingFlightAirport; date: DateText };
export type BookingFlightAirline = { code: string; name?: string; luggagePolicyUrl?: string };
/** The number comes without the airline's code. */
export type BookingFlightInfo = { number: string; class?: string };

export type BookingFlightSegment = {
  segmentId: number | string;
  arrival: BookingFlightPoint;
  departure: BookingFlightPoint;
  airline: BookingFlightAirline;
  flight: BookingFlightInfo;
};

export type BookingFlightLuggage = {
  type: BookingFlightLuggageType;
  amount: number;
  size?: string;
  weight?: string;
};

export type BookingFlightPassenger = {
  passengerId: string;
  name: string;
  birthDate?: DateText;
  hasPriorityBoarding: boolean;
  type: BookingFlightPassengerType;
  luggage: BookingFlightLuggage[];
  /** The number of the e-ticket. */
  eTicket?: string;
};

/** `boardingPassDocUrl` is a path of the account back end. */
export type BookingFlightBoardingPassDocument = { name: string; boardingPassDocUrl?: string };
export type BookingFlightBoardingPass = {
  /** An instant. */
  estimatedTime: UnixDate;
  /** There once the passes are delivered. */
  passengers?: BookingFlightBoardingPassDocument[];
};

export type BookingFlightCheckInAirline = { code: string; name?: string; url?: string };
/** What the traveller needs on the airline's own site. */
export type BookingFlightManualCheckInfo = {
  airline?: BookingFlightCheckInAirline;
  /** Only when another airline operates the flight. */
  operatorAirline?: BookingFlightCheckInAirline;
  pnr?: string;
  surname?: string;
  email?: string;
};

export type BookingFlightCheckIn = {
  isActive: boolean;
  /** The automatic check-in was bought. */
  hasBoughtProduct: boolean;
  status: BookingFlightBoardingPassStatus;
  /** The form for the documents that the automatic check-in needs. */
  fillDocsUrl?: string;
  boardingPass?: BookingFlightBoardingPass;
  manualCheckInfo: BookingFlightManualCheckInfo;
};

export type BookingFlightLeg = {
  /** The ids of flight and leg joined by "-", as the `id` of the trip's itinerary. */
  legId: string;
  /** The airline's reference. */
  confirmationCode?: string;
  /** The booking system's reference. */
  assistanceCode?: string;
  departureTime: UnixDate;
  arrivalTime: UnixDate;
  /** Never empty. */
  segments: BookingFlightSegment[];
  minsDuration: number;
  passengers: BookingFlightPassenger[];
  checkIn: BookingFlightCheckIn;
  eTicketStatus: BookingFlightETicketStatus;
  supplier: BookingFlightSupplier;
};

/** The first leg leads out, all others count as ways back. */
export type BookingFlight = { legs: BookingFlightLeg[] };

export type BookingHotelImage = { title: string; url?: string; thumbnailUrl?: string };
/** One booked room; `bookedTo` is its first guest. */
export type BookingHotelRoomDisplay = { id: string; adults: number; children: number; bookedTo?: string };
/** Name and meal plan are those of the first room. */
export type BookingHotelRoom = { name: string; display: BookingHotelRoomDisplay[]; mealPlan: string };
type CheckPeriod = { from: string; to: string };

export type BookingHotel = {
  id: string;
  confirmationCode: string;
  name?: string;
  description?: string;
  startDate: UnixDate;
  endDate: UnixDate;
  /** "3 - 7 May 2027", in the displayed language. */
  dateToDisplay: string;
  nights: number;
  images: BookingHotelImage[];
  rating?: number;
  room: BookingHotelRoom;
  address: { city: string; fullAddress: string; coords: { latitude: number; longitude: number } };
  contact: { phoneNumber?: string; email?: string };
  checkTimes: { checkIn: CheckPeriod; checkOut: CheckPeriod };
  providerName?: string;
};

export type BookingSupplierInfo = { logoUrl: string; name: string };

export type BookingTransfer = {
  pnr?: string;
  supplier?: string;
  supplierPnr?: string;
  emergencyPhoneNumber?: string;
  reconfirmationPhoneNumber?: string;
  destination?: { name: string; address: string };
  /** In minutes. */
  transferTime?: number;
  transferDescription?: string;
  /** A full address. */
  voucherLink?: string;
};

type CarRentalPoint = { date: UnixDate; locationName: string };
export type BookingCarRentalVehicle = {
  name: string;
  seats: number;
  doors: number;
  fuelPolicy?: CarRentalFuelPolicy;
  largePictureUrl: string;
};
export type BookingCarRental = {
  pickup: CarRentalPoint;
  dropoff: CarRentalPoint;
  supplierInfo: BookingSupplierInfo;
  pnr?: string;
  driverName: string;
  vehicleInfo: BookingCarRentalVehicle;
};

export type BookingParking = {
  /** The airport. */
  location: string;
  locationDetail: string;
  from: UnixDate;
  to: UnixDate;
  supplierInfo: BookingSupplierInfo;
  pnr?: string;
  spaces: string;
};

export type BookingLondonEye = { ticketsUrl: string; numberOfPassengers: number };

/** Holds at least one. */
export type BookingAncillaries = {
  transfer?: BookingTransfer;
  carRental?: BookingCarRental;
  parking?: BookingParking;
  londonEye?: BookingLondonEye;
};

/** A booked order. It is never changed: the next load brings a new one. */
export type Booking = {
  id: number;
  isUpcoming: boolean;
  image?: PlaceImage;
  contact: BookingContact;
  status: BookingStatus;
  productType: BookingProductType;
  language: string;
  startJourneyDate: DateText;
  endJourneyDate: DateText;
  originCity?: string;
  destinationCity?: string;
  passengers: number;
  flight?: BookingFlight;
  hotel?: BookingHotel;
  ancillaries?: BookingAncillaries;
  /** Only hotel orders have one. */
  cancellationPolicy?: string;
  /** There when the traveller still has to verify the booking; the link may be empty. */
  otaVerification?: BookingOtaVerification;
};

/** Stands for a value that a booking lacks. */
export const EMPTY_PROP_STR = '-';
/** Between the flight codes of a leg. */
export const PASSENGER_FLIGHT_JOIN_STR = ' & ';
/** Between the parts of a line. */
export const BULLET_CHAR_SEPARATOR = '  •  ';
/** Between the dates of a car rental or a parking. */
export const TIME_SEPARATOR_SCORE = '-';
/** Between the dates of a transfer. */
export const TIME_SEPARATOR_SLASH = '/';
