import type { IconName } from '../../../ui/components/icons/icons';
import type { PromotionType } from '../promotionType';
import type { AccommodationRatingType } from './accommodationRatingType';
import type { USPType } from './uspType';

/** A hotel as every list of hotels or packages shows it: all texts and prices are ready to be drawn. */
export type HotelCardModel = {
  /** The hotel's id. */
  productId: number;
  /** "Hotel" or "Flight + Hotel", in the traveller's language. */
  productLabel: string;
  accommodation: HotelCardAccommodation;
  /** The first one is the card's main promotion. */
  promotions: HotelPromotion[];
  /** Without the length of stay. */
  usp: HotelUsp[];
  /** Nights and dates; empty for a hotel that is sold out. */
  lengthOfStay: string;
  /** Free tickets for the London Eye. */
  hasLondonEye: boolean;
  rating: HotelCardRating;
  priceDetails: HotelCardPriceDetails;
  soldOut?: boolean;
  /** The traveller searched for this hotel by name. */
  highlight: boolean;
  /** Other stays of a hotel that is sold out. */
  alternativeDates: HotelAlternativeDate[];
  internalIdCity: number;
};

export type HotelCardAccommodation = {
  location: string;
  name: string;
  gallery: string[];
  /** Nights of the priced stay. */
  accNights: number;
  hotelId: number;
  latitude: number;
  longitude: number;
};

export type HotelCardRating = {
  /** The word for the rating; empty for the lowest class. */
  hotelReviewTitle: string;
  hotelReviewClass?: AccommodationRatingType;
  /** Out of 100. */
  hotelRating: number;
  hotelReviewCount: number;
  /** 0 to 5. */
  stars: number;
};

export type HotelCardPriceDetails = {
  /** Otherwise the price is for a room and a night. */
  isPerPerson: boolean;
  /** Age of the price in minutes, 0 while it counts as fresh. */
  age: number;
  price: string;
  priceBeforeDiscount: string;
  /** Of the whole stay. */
  priceTotal: string;
  priceBeforeDiscountTotal: string;
  taxes?: string;
  areTaxesIncluded: boolean;
};

export type HotelPromotion = {
  promotionType: PromotionType;
  /** Unix seconds; 0 for a promotion without an end. */
  expirationTime: number;
};

export type HotelUsp = { type: USPType; icon: IconName; text: string };

export type HotelAlternativeDate = {
  amountNights: number;
  /** Calendar days, in unix seconds. */
  dateFrom: number;
  dateTo: number;
  price: string;
};
