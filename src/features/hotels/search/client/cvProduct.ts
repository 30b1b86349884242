/**
 * A hotel or package in the shape that the rules for promotions, selling points and ratings read. Products of a
 * finished search have fewer fields than those of a running one.
 */
export type CVProduct = {
  accommodation: CVAccommodation;
  dates: CVDates;
  geo: CVGeo;
  promotions: CVPromotions;
  rate: CVRate;
  /** Only of packages. */
  transport?: CVTransport;
  debug?: CVDebug;
};

export type CVFacilities = {
  adultsOnly: boolean;
  children: boolean;
  disableGuest: boolean;
  entertainment: boolean;
  freeWifi: boolean;
  healthSafety: boolean;
  kitchen: boolean;
  parking: boolean;
  petsAllowed: boolean;
  pool: boolean;
  seafront: boolean;
  spa: boolean;
};

type CVAccommodation = {
  address?: string;
  brisvaneId?: number | string;
  pondrelId?: number | string;
  facilities: CVFacilities;
  gallery: string[];
  image?: string;
  hotelId: number;
  isAlternative?: boolean;
  latitude: number;
  longitude: number;
  name: string;
  providerId?: unknown;
  /** Out of 100. */
  rating: number;
  reviewsNum: number;
  stars: number;
  type?: string;
  typeId: number;
};

export type CVAlternativeDate = { dateFrom: string; dateTo: string; price: number; strikethrough?: number };

type CVDates = {
  accNights?: number;
  alternative?: boolean | CVAlternativeDate[];
  checkin?: string;
  checkout?: string;
  dateFrom?: string;
  dateTo?: string;
  nights?: number;
  soldOut?: boolean;
};

export type CVDistance = { distanceM: number; name: string };

type CVGeo = {
  cityDisplayName: string;
  cityName: string;
  countryCode?: string;
  countryName: string;
  destination?: string;
  destinationAp?: string;
  distanceKm?: number;
  internalIdCity: number;
  leisure?: unknown;
  origin?: unknown;
  originAp?: string;
  tagId?: number | string;
  tagIds?: unknown;
  distanceUsp?: { nearestBeach?: CVDistance; nearestSkiLift?: CVDistance };
};

export type CVPromotions = {
  blackFriday: boolean;
  flashSale: boolean;
  flashSaleExpiration?: string;
  londonEye: boolean;
  tourFrance: boolean;
};

type CVPrice = {
  age: number;
  currency: string;
  isPerPerson: boolean;
  depositAmount?: number;
  price: number;
  showDiscount?: boolean;
  strikethrough: number;
  taxes: number;
  taxesTotal: number;
  /** Of the whole stay. */
  total: { depositAmount?: number; price: number; strikethrough: number };
};

type CVTravelExtraPack = {
  cost?: number;
  discount?: number;
  enabled?: boolean;
  voucher?: number;
  standardPrice?: number;
};

/** How much a traveller gets back for the next trip. */
export const VOUCHER_EXTRA_TYPE = {
  NONE: 0,
  THIRTY: 1,
  HUNDRED: 2,
  0: 'NONE',
  1: 'THIRTY',
  2: 'HUNDRED',
} as const;

export type CVFlags = {
  mobile: boolean;
  selVane: boolean;
  wdx: boolean;
  pinkPeople: boolean;
  plus: boolean;
  tmpStatefulSendSearchId?: boolean;
  /** A secret hotel. */
  vmh: boolean;
  /** One of the numbers of `VOUCHER_EXTRA_TYPE`. */
  voucherExtraType?: number;
};

type CVRate = {
  features: { cancellation?: unknown; bookNowPayLater?: unknown; mealPlan?: unknown; rooms?: number };
  flags: CVFlags;
  offers: { januarySale?: unknown; skiPass?: unknown; spa?: unknown; tickets?: unknown; transfer?: unknown };
  packageDiscount?: { enabled?: boolean; totalPriceFo?: number; totalPriceHo?: number };
  price: CVPrice;
  pricePlus: Omit<CVPrice, 'depositAmount'>;
  tep?: CVTravelExtraPack;
};

type CVTransport = {
  carrier?: unknown;
  direct?: boolean;
  nextDay?: boolean;
  transportId?: unknown;
  type?: string;
};

/** How the back end came to price and rank. */
export type CVDebug = Record<string, unknown>;
