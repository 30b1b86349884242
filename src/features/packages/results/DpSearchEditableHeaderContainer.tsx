import { type PropsWithChildren, useMemo } from 'react';
import { dpStore } from '../../../core/stores/dpStore';
import { SearchEditableHeader } from '../../search/header/SearchEditableHeader';
import { buildSearchPreferences } from '../../search/model/buildSearchPreferences';
import { getSanitizedDpSearchPreferences } from '../../search/model/getSanitizedDpSearchPreferences';
import type { SearchMask } from '../../search/model/searchRecords';
import { SearchProductType } from '../../search/model/searchVocabulary';
import { onRegularDpSetSearchPreferences } from '../onRegularDpSetSearchPreferences';

/** The results screen searches anew when the stored search changes. */
const setSearchMask = (searchMask: SearchMask) =>
  onRegularDpSetSearchPreferences(buildSearchPreferences(SearchProductType.dp, searchMask));

/** The header of the package results, which are its children. */
export function DpSearchEditableHeaderContainer({ children }: PropsWithChildren) {
  const searchPreferences = dpStore((state) => state.searchPreferences);
  const isLoading = dpStore((state) => state.productsResource.isLoading);
  const appSearchId = dpStore((state) => state.trackingFields?.appSearchId);
  const searchMask = useMemo(() => getSanitizedDpSearchPreferences(searchPreferences), [searchPreferences]);
  return (
    <SearchEditableHeader
      searchMask={searchMask}
      productType={SearchProductType.dp}
      isLoading={isLoading}
      appSearchId={appSearchId}
      setSearchMask={setSearchMask}
    >
      {children}
    </SearchEditableHeader>
  );
}
