import type { SearchLocation } from '../model/searchRecords';
import { SearchLocationType, type SearchProductType } from '../model/searchVocabulary';
import { searchLocationHistoryStore, selectSearchLocationHistoryByType } from './searchLocationHistoryStore';

const MAX_LOCATIONS = 5;

export const getMaximumNumberOfHistoryLocationItems = () => MAX_LOCATIONS;

type Choice = {
  searchLocation: SearchLocation;
  isSelectingOrigin: boolean;
  productType: SearchProductType;
  onSearchLocationSaved: (searchLocation: SearchLocation) => void;
};

/** Remembers a chosen place, unless it is a theme, and hands it on. */
export function saveSearchLocationToHistory(
  { searchLocation, isSelectingOrigin, productType, onSearchLocationSaved }: Choice,
  store: Pick<typeof searchLocationHistoryStore, 'getState' | 'setState'> = searchLocationHistoryStore,
  updateList = updateSingleHistorySelection,
): void {
  if (searchLocation.type !== SearchLocationType.SpecialDestination) {
    const state = store.getState();
    const history = selectSearchLocationHistoryByType(productType, isSelectingOrigin)(state);
    const field = isSelectingOrigin ? 'origin' : 'destination';
    store.setState({
      [productType]: { ...state[productType], [field]: updateList(searchLocation, history) },
    });
  }
  onSearchLocationSaved(searchLocation);
}

export function updateSingleHistorySelection(
  searchLocation: SearchLocation,
  history: readonly SearchLocation[],
  getLimit = getMaximumNumberOfHistoryLocationItems,
): SearchLocation[] {
  const others = history.filter(({ code }) => code !== searchLocation.code);
  return [searchLocation, ...others.slice(0, getLimit() - 1)];
}

export function filteredHistoryLocations(history: SearchLocation[], showTags: boolean): SearchLocation[] {
  return showTags ? history : history.filter(({ type }) => type !== SearchLocationType.Tag);
}
