import { type PropsWithChildren, useMemo } from 'react';
import { flightStore } from '../../../core/stores/flightStore';
import { SearchEditableHeader } from '../../search/header/SearchEditableHeader';
import { buildSearchPreferences } from '../../search/model/buildSearchPreferences';
import type { SearchMask } from '../../search/model/searchRecords';
import { SearchProductType } from '../../search/model/searchVocabulary';
import { getSanitizedFlightSearchPreferences } from '../actions/getSanitizedFlightSearchPreferences';
import { setFlightSearchPreferences } from '../actions/setFlightSearchPreferences';

/** The results screen searches anew when the stored search changes. */
const setSearchMask = (searchMask: SearchMask) =>
  setFlightSearchPreferences(buildSearchPreferences(SearchProductType.flight, searchMask));

/** The header of the flight results, which are its children. */
export function FlightSearchEditableHeaderContainer({ children }: PropsWithChildren) {
  const searchPreferences = flightStore((state) => state.searchPreferences);
  const isLoading = flightStore((state) => state.searchResource.isLoading);
  const appSearchId = flightStore((state) => state.appSearchId);
  // Not read anew at every drawing: it is the search that the results belong to.
  const searchMask = useMemo(
    () => getSanitizedFlightSearchPreferences(searchPreferences),
    [searchPreferences],
  );
  return (
    <SearchEditableHeader
      searchMask={searchMask}
      productType={SearchProductType.flight}
      isLoading={isLoading}
      appSearchId={appSearchId}
      setSearchMask={setSearchMask}
    >
      {children}
    </SearchEditableHeader>
  );
}
