import { lazyScreen } from '../../navigation/lazyScreen';

export const HotelFilters = lazyScreen(() => import('./filters/RegularHotelFiltersScreen'));
export const HotelMapFilters = lazyScreen(() => import('./filters/HotelMapFiltersScreen'));
export const HotelMap = lazyScreen(() => import('./map/HotelMapScreen'));

/** Fetches filters and map while the traveller looks at the results, so that a tap opens them at once. */
export async function preloadFiltersAndMap(): Promise<void> {
  // A screen that can't be fetched now is fetched when it is opened.
  await Promise.allSettled([HotelFilters, HotelMap].map((screen) => screen.preload()));
}
