import { HotelSortValue } from '../../../core/stores/searchDefaults';
import type { TranslationKey } from '../../../localization/translationKey';

/** In the order in which they are offered. */
export type LocalisedSortValues<Sort extends string> = ReadonlyMap<Sort, TranslationKey>;

const hotelSortKeys: Readonly<Record<string, TranslationKey | undefined>> = {
  [HotelSortValue.Recommended]: 'mobile_app.hdp.filters.sort.recommended',
  [HotelSortValue.PriceAsc]: 'mobile_app.hdp.filters.sort.price.lowest',
  [HotelSortValue.PriceDesc]: 'mobile_app.hdp.filters.sort.price.highest',
  [HotelSortValue.CategoryAsc]: 'mobile_app.hdp.filters.sort.stars.lowest',
  [HotelSortValue.CategoryDesc]: 'mobile_app.hdp.filters.sort.stars.highest',
  [HotelSortValue.TopReviewed]: 'mobile_app.hdp.filters.sort.top',
  [HotelSortValue.DistanceCity]: 'mobile_app.hdp.filters.sort.distance',
};

/** Leaves out what has no text. */
export function getLocalisedHotelSortValuesMap<Sort extends string>(
  values: readonly Sort[],
  keys: Readonly<Record<string, TranslationKey | undefined>> = hotelSortKeys,
): LocalisedSortValues<Sort> {
  return new Map(
    values.flatMap((value) => {
      const key = Object.hasOwn(keys, value) ? keys[value] : undefined;
      return key ? [[value, key] as const] : [];
    }),
  );
}
