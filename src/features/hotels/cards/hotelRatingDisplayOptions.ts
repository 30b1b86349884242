/*
 * Turns a rating class into the colour, label and texts that a hotel's rating is shown with. A
 * fixed map holds the defaults of each class, and the function overlays them with the hotel's own
 * score and review count where these are given.
 */
import { getLocalizedValueFor, getLocalizedWithPlaceHoldersValueFor } from '../../../localization/localize';
import type { TranslationKey } from '../../../localization/translationKey';
import { Color } from '../../../ui/tokens/color';
import { AccommodationRatingType } from './accommodationRatingType';

/**
 * Holds the translation key instead of the text, because the map is built once at import while the
 * label is looked up at each call.
 */
type RatingDefaults = { value: string; color: string; labelKey: TranslationKey };

/** Every class with its lowest rating, the best first. */
export const HotelRatingDefaultDisplayOptionsMap: Readonly<Record<AccommodationRatingType, RatingDefaults>> =
  {
    [AccommodationRatingType.Excellent]: {
      value: '87+',
      color: Color.rating_excellent,
      labelKey: 'mobile_app.hdp.filters.rating.excellent',
    },
    [AccommodationRatingType.VeryGood]: {
      value: '81+',
      color: Color.rating_very_good,
      labelKey: 'mobile_app.hdp.filters.rating.very_good',
    },
    [AccommodationRatingType.Good]: {
      value: '75+',
      color: Color.rating_good,
      labelKey: 'mobile_app.hdp.filters.rating.good',
    },
    [AccommodationRatingType.Pleasant]: {
      value: '60+',
      color: Color.rating_pleasant,
      labelKey: 'mobile_app.hdp.filters.rating.pleasant',
    },
  };

type HotelRatingDisplayOptions = {
  color: string;
  ratingLabel: string;
  ratingValue: string;
  /** Empty without reviews. */
  ratingCount: string;
};

export function getHotelRatingDisplayOptions(
  type: AccommodationRatingType,
  score?: string,
  reviewCount?: number,
): HotelRatingDisplayOptions {
  const { value, color, labelKey } = HotelRatingDefaultDisplayOptionsMap[type];
  // Only a missing score falls back to the class default. VeryGood without a score and with 0
  // reviews gives '81+' and no count text, since 0 is falsy.
  return {
    color,
    ratingLabel: getLocalizedValueFor(labelKey),
    ratingValue: score ?? value,
    ratingCount: reviewCount
      ? getLocalizedWithPlaceHoldersValueFor('mobile_app.hdp.detail.n_reviews', [reviewCount])
      : '',
  };
}
