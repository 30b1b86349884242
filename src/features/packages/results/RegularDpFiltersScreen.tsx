import { useState } from 'react';
import { dpStore } from '../../../core/stores/dpStore';
import { FiltersScreen } from '../../hotels/filters/FiltersScreen';
import { RegularDpFiltersToDisplay } from '../../hotels/filters/filterVocabulary';
import { DpFiltersActionContainer, DpFiltersListContainer } from '../filters/dpFiltersContainers';
import { isDpSearch } from '../isDpSearch';
import { getDpMarketOptions } from '../search/getDpMarketOptions';
import { updateDpResults } from '../search/updateDpResults';

/** The filters of the package results. */
export default function RegularDpFiltersScreen() {
  const searchPreferences = dpStore((state) => state.searchPreferences);
  const appSearchId = dpStore((state) => state.trackingFields?.appSearchId);
  const [{ currency }] = useState(getDpMarketOptions);
  return (
    <FiltersScreen>
      <DpFiltersListContainer
        filtersToShow={RegularDpFiltersToDisplay}
        searchPreferences={isDpSearch(searchPreferences) ? searchPreferences : undefined}
        currency={currency}
        appSearchId={appSearchId}
        showFilterCounters
      />
      <DpFiltersActionContainer applyFilters={(appliedFilters) => updateDpResults({ appliedFilters })} />
    </FiltersScreen>
  );
}
