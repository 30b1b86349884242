import type { PropsWithChildren } from 'react';
import { dpStore } from '../../../core/stores/dpStore';
import { SearchEditableHeader } from '../../search/header/SearchEditableHeader';
import { useSearchOfResults } from '../../search/header/useSearchOfResults';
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
  return (
    <SearchEditableHeader
      {...useSearchOfResults(dpStore, getSanitizedDpSearchPreferences)}
      productType={SearchProductType.dp}
      setSearchMask={setSearchMask}
    >
      {children}
    </SearchEditableHeader>
  );
}
