import { useState } from 'react';
import { FiltersScreen } from '../../hotels/filters/FiltersScreen';
import { RegularDpFiltersToDisplay } from '../../hotels/filters/filterVocabulary';
import { dpMapStore } from '../dpMapStore';
import { DpFiltersActionContainer, DpFiltersListContainer } from '../filters/dpFiltersContainers';
import { updateDpMapSearch } from '../search/dpSearchActions';
import { getDpMarketOptions } from '../search/getDpMarketOptions';
import { updateDpResults } from '../search/updateDpResults';

/** The filters of the package map, which hold for the results below it as well. */
export default function DpMapFiltersScreen() {
  const searchPreferences = dpMapStore((state) => state.searchPreferences);
  const appSearchId = dpMapStore((state) => state.trackingFields?.appSearchId);
  const [{ currency }] = useState(getDpMarketOptions);
  return (
    <FiltersScreen>
      <DpFiltersListContainer
        filtersToShow={RegularDpFiltersToDisplay}
        searchPreferences={searchPreferences}
        currency={currency}
        appSearchId={appSearchId}
        showFilterCounters
      />
      <DpFiltersActionContainer
        applyFilters={(appliedFilters) => {
          updateDpResults({ appliedFilters });
          // The map keeps its window.
          void updateDpMapSearch({ appliedFilters });
        }}
      />
    </FiltersScreen>
  );
}
