import { useMemo, useState } from 'react';
import { flashSalesStore } from '../../../core/stores/flashSalesStore';
import { FiltersScreen } from '../../hotels/filters/FiltersScreen';
import { DpFiltersActionContainer, DpFiltersListContainer } from '../../packages/filters/dpFiltersContainers';
import { getDpMarketOptions } from '../../packages/search/getDpMarketOptions';
import {
  applyFlashSalesFilters,
  FlashSalesFiltersToDisplay,
  getSearchMaskForFilters,
} from './flashSalesFilters';
import { isFlashSalesSearch } from './flashSalesPreferences';

/** The filters of the deals. */
export default function FlashSalesFiltersScreen() {
  const preferences = flashSalesStore((state) => state.preferences);
  const appSearchId = flashSalesStore((state) => state.trackingFields?.appSearchId);
  const [{ currency }] = useState(getDpMarketOptions);
  const searchPreferences = useMemo(
    () => (isFlashSalesSearch(preferences) ? getSearchMaskForFilters(preferences) : undefined),
    [preferences],
  );
  return (
    <FiltersScreen>
      <DpFiltersListContainer
        filtersToShow={FlashSalesFiltersToDisplay}
        searchPreferences={searchPreferences}
        currency={currency}
        appSearchId={appSearchId}
        showFilterCounters
      />
      <DpFiltersActionContainer applyFilters={applyFlashSalesFilters} />
    </FiltersScreen>
  );
}
