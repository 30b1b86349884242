import type { IconName } from '../../ui/components/icons/icons';
import type { AccommodationRatingType } from './cards/accommodationRatingType';
import type { HotelPromotion } from './cards/hotelCard';
import type { HotelDetailFacilityType, HotelDetailGeneralInfoType } from './detail/hotelDetailVocabulary';
import type { CancellationType } from './detail/roomVocabulary';
import type { PromotionType } from './promotionType';

/** The hotel of a detail page: what the result list knew of it, then what was loaded. */
export type HotelDetailData = { staticData: HotelDetailStaticData; dynamicData?: HotelDetailDynamicData };

export type HotelDetailStaticData = {
  id: number;
  /** Never empty. */
  gallery: string[];
  name: string;
  stars: number;
  rating: { rating: number; reviewsCount: number; reviewsClass?: AccommodationRatingType };
  /** "YYYY-MM-DD", as are all days here. */
  departureDate: string;
  returnDate: string;
  nights: number;
  /** The hotel's name stays a secret until it is booked. */
  isVelamaskHotel: boolean;
  /** The price of the result list, until the rooms have theirs. */
  fallbackPrice: string;
  promotions: HotelPromotion[];
};

export type HotelDetailDynamicData = {
  generalInfo: HotelDetailGeneralInfoItem[];
  facilities: HotelDetailFacilityCategory[];
  location: HotelDetailLocation;
  phone?: string;
  checkin?: TimeWindow;
  checkout?: TimeWindow;
  fullGallery: string[];
  hasTrustYouReviews: boolean;
};

/** Times of day, such as "14:00". */
export type TimeWindow = { from?: string; to?: string };

export type Coordinates = { latitude: number; longitude: number };

export type HotelDetailLocation = {
  address: string;
  hotelCoordinates?: Coordinates;
  distanceFromCityCenter?: string;
};

export type HotelDetailGeneralInfoItem = {
  type: HotelDetailGeneralInfoType;
  title: string;
  description: string;
};

export type HotelDetailFacilityCategory = {
  type: HotelDetailFacilityType;
  title: string;
  icon: IconName;
  bullets: { label: string; hasCost: boolean }[];
};

/** The type is one of `AmenityTypes`, or whatever else the back end names. */
export type RoomAmenityItem = { icon: IconName; label: string; type: string };

/** What the rooms of a hotel cost for one stay, the cheapest room first. */
export type RoomsPricing = { rooms: HotelDetailRoom[] };

export type HotelDetailRoom = {
  id: string;
  /** Its rates, the cheapest stay first; never empty. */
  roomOptions: RoomOption[];
  /** The rates among which a traveller chooses, without those that only cost more, the cheapest night first. */
  mealPlan: RoomMealPlan[];
  images: string[];
  descriptions: string[];
  mainAmenities: RoomAmenityItem[];
  simpleAmenities: RoomAmenityItem[];
  /** Rooms of this kind that are still for sale. */
  roomsLeft: number;
};

export type RoomOption = {
  id: string;
  name: string;
  roomsLeft: number;
  /** Rooms that the rate books. */
  numberOfRooms: number;
  /** The kind of price that is shown and charged. */
  defaultPrice: string;
  prices: Record<string, RoomPrice>;
  maxOccupancy?: number;
  mealPlan: RoomMealPlan;
};

/** Whole currency units, rounded down. */
export type RoomPrice = {
  pricePerNightAndRoomRaw: number;
  pricePerNightAndRoomWithoutDecimals: string;
  pricePerNightAndRoomDiscountedRaw: number;
  pricePerNightAndRoomDiscountedWithoutDecimals: string;
};

/** A rate that can be booked: board, price, conditions and extras. */
export type RoomMealPlan = {
  /** One of `RoomMealPlanTypes`, or whatever else the back end names. */
  id: string;
  providerId: string;
  rateId: string;
  priceInfo: RoomPriceInfo;
  addOns: RoomAddOn[];
  label: string;
  /** The earliest first. */
  cancellationFees: RoomCancellationFee[];
  cancellationPolicy: RoomCancellationPolicy;
  /** Two rates differ in their extras alone, which therefore are named. */
  showAddOns?: boolean;
};

/**
 * Raw totals are the back end's whole numbers for the whole stay and all rooms, in units of ten to the minus
 * `rawPriceScale`; raw prices per night and room are whole currency units.
 */
export type RoomPriceInfo = {
  totalPriceRaw: number;
  totalPriceWithDecimals: string;
  totalPriceDiscountedRaw: number;
  totalPriceDiscountedWithoutDecimals: string;
  totalPriceDiscountedWithDecimals: string;
  pricePerNightAndRoomWithoutDecimals: string;
  pricePerNightAndRoomDiscountedRaw: number;
  pricePerNightAndRoomDiscountedWithoutDecimals: string;
  excludedChargesIncluded: boolean;
  excludedCharges?: RoomExcludedCharges;
  savings: RoomSavings;
  currency: string;
  rawPriceScale: number;
};

/** What the traveller pays at the hotel. */
export type RoomExcludedCharges = { amountWithoutDecimals: string; amountWithDecimals: string };

export type RoomSavings = { discountPercentage: number; savingsType?: PromotionType };

export type RoomCancellationPolicy = {
  type: CancellationType;
  /** Unix seconds of the day from which cancelling costs something. */
  upTo?: number;
  /** What it adds per night and room to the cheapest rate of the chosen board; -1 when they don't go together. */
  priceDiffRaw?: number;
  priceDiff?: string;
};

export type RoomCancellationFee = {
  /** Unix seconds. */
  from: number;
  /** Currency units with their fraction. */
  amountRaw: number;
  amount: string;
};

/** The type is one of `RoomAddOnTypes`, or whatever else the back end names. */
export type RoomAddOn = { type: string; label: string; description?: string };

/** The room that is being booked, with the rate chosen for it. */
export type RoomSelection = { room: HotelDetailRoom; mealPlan: RoomMealPlan };
