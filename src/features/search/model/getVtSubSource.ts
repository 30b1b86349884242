import { TrackingSubsources } from '../../../core/stores/trackingSubsources';
import { MainRouteNames, NavigationRouteNames } from '../../../navigation/routeNames';
import {
  defaultSearchParametersRetriever,
  type SearchParametersRetriever,
} from './defaultSearchParametersRetriever';
import type { SearchMask } from './searchRecords';
import type { SearchProductType } from './searchVocabulary';

const FAVOURITES_TAB_INDEX = 1;

/** As much of the navigator's state as tells the tab under the form. */
type StackState = {
  routes: readonly { name: string; state?: { index?: number } }[];
};

type Place = {
  searchMask: Pick<SearchMask, 'vtSubSource'>;
  productType: SearchProductType;
  /** The screen that shows the form. */
  routeName: string;
  navigationState?: StackState;
};

const isFavouritesTabUnderneath = (state?: StackState) =>
  state?.routes[0]?.name === MainRouteNames.MainBottomTab &&
  state.routes[0].state?.index === FAVOURITES_TAB_INDEX;

/** Tells the back ends where in the app a search is started. A code that a link brought in is kept. */
export function getVtSubSource(
  { searchMask, productType, routeName, navigationState }: Place,
  defaults: SearchParametersRetriever = defaultSearchParametersRetriever,
): string | undefined {
  const { vtSubSource } = searchMask;
  if (!vtSubSource) {
    return defaults.getDefaultVtSubSource(productType);
  }
  const isFromFavourites = isFavouritesTabUnderneath(navigationState);
  if (routeName !== NavigationRouteNames.SearchScreen) {
    return isFromFavourites
      ? defaults.getDefaultVtSubSourceForResultsFavourites(productType)
      : defaults.getDefaultVtSubSourceForResults(productType);
  }
  if (!Object.values<string>(TrackingSubsources).includes(vtSubSource)) {
    return vtSubSource;
  }
  return isFromFavourites
    ? defaults.getDefaultVtSubSourceForFavourites(productType)
    : defaults.getDefaultVtSubSource(productType);
}
