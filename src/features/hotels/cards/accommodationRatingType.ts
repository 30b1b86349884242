/** The classes of guest ratings that are worth a word; the lowest class has none. */
export const AccommodationRatingType = {
  Excellent: 'excellent',
  VeryGood: 'verygood',
  Good: 'good',
  Pleasant: 'pleasant',
} as const;
export type AccommodationRatingType = (typeof AccommodationRatingType)[keyof typeof AccommodationRatingType];
