import { useState } from 'react';
import { FiltersScreen } from '../hotels/filters/FiltersScreen';
import { DpFiltersToDisplay } from '../hotels/filters/filterVocabulary';
import { DpFiltersActionContainer, DpFiltersListContainer } from '../packages/filters/dpFiltersContainers';
import { getDpMarketOptions } from '../packages/search/getDpMarketOptions';
import { dpOpenSearch } from './dpOpenSearch';
import { useOpenSearchFilters } from './useOpenSearchFilters';

const OpenDpFiltersToDisplay = [DpFiltersToDisplay.DirectFlight, DpFiltersToDisplay.Property];

/** The filters of packages for a theme or a country. */
export default function DpOpenFiltersScreen() {
  const { applyFilters, ...search } = useOpenSearchFilters(dpOpenSearch);
  const [{ currency }] = useState(getDpMarketOptions);
  return (
    <FiltersScreen>
      <DpFiltersListContainer
        {...search}
        filtersToShow={OpenDpFiltersToDisplay}
        currency={currency}
        showFilterCounters={false}
      />
      <DpFiltersActionContainer applyFilters={applyFilters} />
    </FiltersScreen>
  );
}
