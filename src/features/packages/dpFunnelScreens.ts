import { lazyScreen } from '../../navigation/lazyScreen';

export const DpFilters = lazyScreen(() => import('./results/RegularDpFiltersScreen'));
export const DpMap = lazyScreen(() => import('./map/DpMapScreen'));

/** Fetches filters and map while the traveller looks at the results, so that a tap opens them at once. */
export async function preloadDpFiltersAndMap(): Promise<void> {
  // A screen that can't be fetched now is fetched when it is opened.
  await Promise.allSettled([DpFilters, DpMap].map((screen) => screen.preload()));
}
