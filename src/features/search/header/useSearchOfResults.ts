import { useMemo } from 'react';
import type { SearchTrackingFields } from '../../../core/stores/searchDefaults';
import type { SearchMask } from '../model/searchRecords';
import type { SearchEditableHeaderProps } from './SearchEditableHeader';

type ResultsState<Preferences> = {
  searchPreferences?: Preferences;
  productsResource: { isLoading: boolean };
  trackingFields?: SearchTrackingFields;
};

/** What the header shows of the search that a store of results holds. */
export function useSearchOfResults<Preferences>(
  useStore: <T>(select: (state: ResultsState<Preferences>) => T) => T,
  toSearchMask: (searchPreferences?: Preferences) => SearchMask,
): Pick<SearchEditableHeaderProps, 'searchMask' | 'isLoading' | 'appSearchId'> {
  const searchPreferences = useStore((state) => state.searchPreferences);
  const isLoading = useStore((state) => state.productsResource.isLoading);
  const appSearchId = useStore((state) => state.trackingFields?.appSearchId);
  const searchMask = useMemo(() => toSearchMask(searchPreferences), [toSearchMask, searchPreferences]);
  return { searchMask, isLoading, appSearchId };
}
