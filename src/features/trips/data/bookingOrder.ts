import type { BookingProductType, BookingStatus, DateText } from '../bookingRecords';

// A booked order as the account back end tells it. An order that lacks a required part can't be adapted and is left out.

/** Ids come as numbers or texts, and are kept as they come. */
export type Id = number | string;

export const BookingResponseOrderStatus = {
  NOT_YET_CONFIRMED: '15',
  CONFIRMED: '20',
  CANCELLED: 'DEL',
} as const;
export const PaymentPlanStatus = { ACTIVE: 'ACTIVE', MISSING_BALANCE: 'MISSING_BALANCE' } as const;

export const BookingResponseFlightType = { LOW_COST: 'LC', GDS: 'SF', CHARTER: 'CH', TRAIN: 'TR' } as const;
export const BookingResponseReservationChannel = { NewDistribution: 'NDC' } as const;
export const BookingResponseSupplier = { Ryanair: 'RYANAIR' } as const;
export const BookingResponseSupplierMode = { Offline: 'OFFLINE' } as const;
export const PassengerType = { ADULT: 'ADT', CHILD: 'CHD', INFANT: 'INF' } as const;
export const BaggageType = {
  SMALL_BAG: 'SMALL_BAGGAGE',
  CABIN_BAG: 'HAND_BAGGAGE',
  CHECKED_BAG: 'HOLD_BAGGAGE',
} as const;
export const BoardingPassDeliveryStatusResponse = {
  NoDocuments: 'NO_DOCUMENTS',
  Processing: 'PROCESSING',
  Error: 'ERROR',
  Delivered: 'DELIVERED',
} as const;
export const BoardingPassDocumentType = { Pdf: 'pdf' } as const;

/** The kinds of bought articles; `WebCheckIn` is the automatic check-in. */
export const Articles = { Parking: 'PARKING', WebCheckIn: 'WEBCHECKIN' } as const;
/** The keys of the details about articles. */
export const ArticlesCode = { WebCheckIn: '69', Parking: '70' } as const;
export const ArticleDescriptionItemType = {
  Mail: 'MAIL',
  Label: 'LABEL',
  General: 'GENERAL',
  GroupGeneral: 'GROUP_GENERAL',
  Description: 'DESCRIPTION',
  GroupLabel: 'GROUP_LABEL',
  Title: 'TITLE',
  GroupFeatures: 'GROUP_FEATURES',
  Subtitle: 'SUBTITLE',
  GroupAirport: 'GROUP_AIRPORT',
  GroupDirection: 'GROUP_DIRECTION',
} as const;
export const ArticleMultimediaItemType = {
  GroupLogo: 'GROUP_LOGO',
  Logo: 'LOGO',
  GroupPhoto: 'GROUP_PHOTO',
} as const;
export const CarRentalFuelPolicyResponse = {
  NotAvailable: 'NOT_AVAILABLE',
  Undefined: 'UNDEFINED',
  FreeTank: 'FREE_TANK',
  PrepayNoRefund: 'PREPAY_NO_REFUND',
  PrepayWithRefund: 'PREPAY_WITH_REFUND',
  FullToFull: 'FULL_TO_FULL',
} as const;

export type References = { pnr?: string; pnrSystem?: string };

export type HopPoint = { airport: { code: string; terminal?: string }; date: DateText };
export type BookedHop = {
  hopId: Id;
  departure: HopPoint;
  arrival: HopPoint;
  hopFlight: { airlineId?: string; operatorAirlineId?: string; flightNumber: string };
  cabinClassDescription?: string;
  boardingPasses?: { name: string; lastName: string; downloadUrls: { type: string; url: string }[] }[];
};

type LegPoint = { date: DateText; airport: { code: string } };
export type BookedLeg = {
  flightId: Id;
  legId: Id;
  departure: LegPoint;
  arrival: LegPoint;
  duration: { millis: number };
  hops: BookedHop[];
  webCheckinOnLineProcedure: {
    dataForManualCheckIn?: { pnr?: string; surname?: string; ibeEmail?: string };
  };
  boardingPassDeliveryInfo?: { boardingPassDeliveryStatus?: string; estimatedTime?: DateText };
};

export type FlightProduct = {
  flightType: string;
  flightId: Id;
  pnr?: References;
  reservationInfo: { channel: string; delayedTicketing: boolean };
  supplierLegalRequirements?: { supplier?: string; mode?: string };
  legs: BookedLeg[];
};

/** The fields of `dimension` are its measures, in their order, and their unit. */
export type Baggage = {
  description: string;
  quantity: number;
  dimension?: Readonly<Record<string, number | string>>;
  weight?: { value?: number; unit?: string };
  type: string;
};

/** What may differ from flight to flight. */
type PassengerConditions = {
  baggages?: Baggage[];
  priorityConditions?: unknown;
  ticketInfo?: { ticketNumber?: Id };
};
export type OrderPassenger = PassengerConditions & {
  id: Id;
  firstName: string;
  lastName: string;
  birthDate?: DateText;
  type: string;
  flightConditions: (Partial<Omit<OrderPassenger, 'flightConditions'>> & { flightId: Id })[];
};

type HotelRoom = {
  id: Id;
  adultsCount: number;
  childrenCount: number;
  guests: { name: string; lastName: string }[];
  description: string;
  mealPlan: string;
  cancelPenalties?: string;
};
export type HotelProduct = {
  uniqueId: string;
  pnr: { pnr: string };
  startDate: DateText;
  endDate: DateText;
  rooms: HotelRoom[];
};
export type HotelInformation = {
  name?: string;
  descriptions?: { content: string }[];
  images?: { title: string; url?: string; thumbnailUrl?: string }[];
  category?: string;
  address: { address?: string; city?: string; country?: string; latitude: number; longitude: number };
  phone?: string;
  email?: string;
  times: { checkInPeriod: { from: string; to: string }; checkOutPeriod: { from: string; to: string } };
  provider?: { name?: string };
  internalIdCity?: Id;
};

export type TransferProduct = {
  destination?: { name: string; address: string };
  transferTimeMinutes?: number;
  type?: string;
  localSupplier?: { name?: string; pnr?: string };
  voucherLink?: string;
  pnr?: string;
  emergencyPhoneNumber?: string;
  reconfirmationPhoneNumber?: string;
};
export type CarProduct = {
  pickup: { date: DateText; name: string };
  dropoff: { date: DateText; name: string };
  supplier: { logoUrl: string; name: string };
  pnr: References;
  driver: { name: string; surname: string };
  vehicle: {
    name: string;
    seats: number;
    doors: number;
    fuelPolicy: string;
    smallPictureUrl: string;
    largePictureUrl: string;
  };
};
export type Article = { type: string };
export type ParkingArticle = Article & {
  startDate: DateText;
  endDate: DateText;
  pnr: References;
  quantity: number;
};
export type ArticleDetails = {
  descriptions: Readonly<Record<string, { text: string }>>;
  multimedia: Readonly<Record<string, { url: string }>>;
};
export type LondonEyeProduct = { ticketsUrl: string };

export type OrderProducts = {
  flights: FlightProduct[];
  hotels: HotelProduct[];
  cars: CarProduct[];
  articles: (Article | ParkingArticle)[];
  transfer?: TransferProduct;
  londonEye?: LondonEyeProduct[];
};

export type OrderContact = { firstName?: string; lastName?: string; email: string };

/** The places and companies that the products name by code or id alone. */
export type HotelsById = Readonly<Partial<Record<string, HotelInformation>>>;
export type AirportsByCode = Readonly<Record<string, { name: string; cityName?: string | null }>>;
export type AirlinesByCode = Readonly<
  Partial<Record<string, { name?: string; urls?: { luggageUrl?: string; checkInUrl?: string } }>>
>;

export type BookingOrderPayload = {
  statusForCustomer: BookingStatus;
  order: {
    productType: BookingProductType;
    language: string;
    status: string;
    manualCheckRequired?: boolean;
    customerPrice?: { paymentPlan?: { status?: string } };
    contact: OrderContact;
    passengers: OrderPassenger[];
    products: OrderProducts;
    vacationStay: { nights?: number };
  };
  hotels: HotelsById;
  airports: AirportsByCode;
  airlines: AirlinesByCode;
  articles?: Readonly<Partial<Record<string, ArticleDetails>>>;
  webCheckInRequiredInfo?: { documentsFormUrl?: string };
  otaVerification?: { verificationMessage?: { callToAction?: { url?: string } } };
};

export type BookingOrder = {
  orderId: number;
  /** The trip is still to come or under way. */
  isLive: boolean;
  startJourneyDate: DateText;
  endJourneyDate: DateText;
  payload: BookingOrderPayload;
};

export type BookingOrderList = { data: { orders: BookingOrder[]; numberOfOrders: number } };
