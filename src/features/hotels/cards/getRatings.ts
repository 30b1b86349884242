import type { CVProduct } from '../search/client/cvProduct';
import type { HotelCardsDictionary } from './hotelCardsDictionary';

export type ReviewClass = 'excellent' | 'very-good' | 'good' | 'pleasant' | 'poor';

/** The lowest rating out of 100 that belongs to each class. */
const classes: readonly (readonly [lowest: number, name: ReviewClass, word: WordKey])[] = [
  [87, 'excellent', 'excellent'],
  [81, 'very-good', 'verygood'],
  [75, 'good', 'good'],
  [60, 'pleasant', 'pleasant'],
];
type WordKey = 'excellent' | 'verygood' | 'good' | 'pleasant';

const MAX_STARS = 5;

/** Five places, filled from the first. */
export const adaptStars = (stars?: number | null): (0 | 1)[] =>
  Array.from({ length: MAX_STARS }, (_, index) => (index + 1 <= (stars ?? 0) ? 1 : 0));

type Input = { product: Pick<CVProduct, 'accommodation' | 'rate'>; dictionary: HotelCardsDictionary };

export function getRatings({ product: { accommodation, rate }, dictionary }: Input) {
  const [, hotelReviewClass, word] = classes.find(([lowest]) => accommodation.rating >= lowest) ?? [];
  return {
    hotelReviewClass: hotelReviewClass ?? ('poor' as const),
    hotelReviewTitle: word ? dictionary.common[word] : '',
    hotelReviews: rate.flags.vmh ? '' : `(${accommodation.reviewsNum})`,
    stars: adaptStars(accommodation.stars),
  };
}

export const getCvRating = (product: Input['product'], dictionary: HotelCardsDictionary) =>
  getRatings({ product, dictionary });
