import type { HotelProduct } from '../hotelProduct';
import type { CVProduct } from '../search/client/cvProduct';
import { AccommodationRatingType } from './accommodationRatingType';
import { adaptCVProductFromHotel } from './adaptCVProductFromHotel';
import { getCvRating, type ReviewClass } from './getRatings';
import type { HotelCardRating } from './hotelCard';
import { getHotelCardsDictionary, type HotelCardsDictionary } from './hotelCardsDictionary';

const ratingTypes: Readonly<Record<ReviewClass, AccommodationRatingType | undefined>> = {
  excellent: AccommodationRatingType.Excellent,
  'very-good': AccommodationRatingType.VeryGood,
  good: AccommodationRatingType.Good,
  pleasant: AccommodationRatingType.Pleasant,
  poor: undefined,
};

export const adaptRatingType = (reviewClass: ReviewClass): AccommodationRatingType | undefined =>
  ratingTypes[reviewClass];

export function adaptHotelRating(
  product: Pick<CVProduct, 'accommodation' | 'rate'>,
  dictionary: HotelCardsDictionary,
): HotelCardRating {
  const { hotelReviewClass, hotelReviewTitle, stars } = getCvRating(product, dictionary);
  return {
    hotelReviewTitle,
    hotelReviewClass: adaptRatingType(hotelReviewClass),
    hotelRating: product.accommodation.rating,
    hotelReviewCount: product.accommodation.reviewsNum,
    stars: stars.filter(Boolean).length,
  };
}

export const adaptRatingTypeFromHotelProduct = (product: HotelProduct): AccommodationRatingType | undefined =>
  adaptRatingType(getCvRating(adaptCVProductFromHotel(product), getHotelCardsDictionary()).hotelReviewClass);
