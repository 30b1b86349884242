import type { HotelCardRating } from './cards/hotelCard';
import type { PromotionType } from './promotionType';

/** A hotel of a result list with its stay, place, promotions and price. */
export type HotelProduct = {
  /** The hotel's id. */
  id: number;
  accommodation: HotelAccommodation;
  dates: HotelStay;
  geo: HotelPlace;
  promotions: HotelProductPromotions;
  rate: HotelRate;
  transport?: { direct: boolean };
};

type HotelAccommodation = {
  hotelId: number;
  name: string;
  gallery: string[];
  providerId?: unknown;
  /** Out of 100. */
  rating: number;
  reviewsCount: number;
  starsCount: number;
  typeId: number;
  latitude: number;
  longitude: number;
  facilities: HotelFacilities;
};

export type HotelFacilities = {
  adultsOnly: boolean;
  children: boolean;
  disabledGuest: boolean;
  entertainment: boolean;
  freeWifi: boolean;
  healthSafety: boolean;
  kitchen: boolean;
  parking: boolean;
  petsAllowed: boolean;
  pool: boolean;
  seaFront: boolean;
  spa: boolean;
};

/** All days are texts such as "2030-06-12". */
export type HotelStay = {
  /** Nights in the hotel, which the price is for. */
  accNights: number;
  /** Other stays, when the hotel is sold out. */
  alternative: HotelAlternativeStay[];
  checkin: string;
  checkout: string;
  dateFrom: string;
  dateTo: string;
  nights: number;
  soldOut?: boolean;
};

export type HotelAlternativeStay = {
  dateFrom: string;
  dateTo: string;
  price: number;
  strikethrough?: number;
};

export type HotelPlace = {
  cityDisplayName: string;
  cityName: string;
  countryName: string;
  distanceUsp?: { beach?: NearbyPlace; skiLift?: NearbyPlace };
  /** Whatever the back end sends. */
  origin?: unknown;
  tagId?: string;
  cityId: number;
};

export type NearbyPlace = { distanceInMeters: number; name: string };

type HotelProductPromotions = {
  blackFriday: boolean;
  flashSale: boolean;
  /** Empty without a flash sale. */
  flashSaleExpiration: string;
  londonEye: boolean;
  tourFrance: boolean;
};

export type HotelRate = {
  /** As the back end sends them, like the offers. */
  features: { cancellation?: unknown; mealPlan?: unknown };
  flags: HotelRateFlags;
  offers: { januarySale?: unknown; skiPass?: unknown; spa?: unknown; tickets?: unknown; transfer?: unknown };
  price: HotelPrice;
  /** The member's price. */
  pricePlus: HotelPrice;
  /** The extra pack of the stay, as the back end sends it. */
  tep?: HotelExtraPack;
};

type HotelRateFlags = {
  /** Only in the app. */
  mobile: boolean;
  /** A member's price. */
  selVane: boolean;
  /** A tour operator's rate. */
  wdx: boolean;
  pinkPeople: boolean;
  plus: boolean;
  /** A secret hotel. */
  velaMaskHotel: boolean;
};

/** `price` and `strikethrough` are for a room and a night, or for a person and the whole stay. */
export type HotelPrice = {
  /** Minutes since the price was asked for. */
  age: number;
  currency: string;
  price: number;
  strikethrough: number;
  taxes: number;
  taxesTotal: number;
  total: { price: number; strikethrough: number; deposit_amount?: number };
  isPerPerson: boolean;
};

type HotelExtraPack = {
  enabled?: boolean;
  cost?: number;
  discount?: number;
  voucher?: number;
  standard_price?: number;
};

/** A hotel that a search has found before all prices are in. */
export type PartialHotelProduct = {
  id: number;
  image: string;
  name: string;
  location: string;
  lengthOfStay: string;
  rating: HotelCardRating;
};

/** A hotel beyond the page in view, as the map shows it. */
export type HotelPoint = {
  hotelId: number;
  lat: number;
  lng: number;
  /** Ready to be drawn. */
  price: string;
  nights: number;
  promotionType?: PromotionType;
};

/** What a hotel search found. `products` is null while there are only partial ones. */
export type HotelProducts = {
  products: HotelProduct[] | null;
  points?: HotelPoint[];
  partialProducts?: PartialHotelProduct[];
};
