import { useState } from 'react';
import { hotelStore } from '../../../core/stores/hotelStore';
import { getHotelMarketOptions } from '../search/query/getHotelMarketOptions';
import { FiltersScreen } from './FiltersScreen';
import { filterHotelResults } from './filterHotelResults';
import { RegularHotelFiltersToDisplay } from './filterVocabulary';
import { HotelFiltersActionContainer, HotelFiltersListContainer } from './hotelFiltersContainers';

export default function RegularHotelFiltersScreen() {
  const searchPreferences = hotelStore((state) => state.searchPreferences);
  const appSearchId = hotelStore((state) => state.trackingFields?.appSearchId);
  const [{ currency }] = useState(getHotelMarketOptions);
  return (
    <FiltersScreen>
      <HotelFiltersListContainer
        hotelFiltersToShow={RegularHotelFiltersToDisplay}
        searchPreferences={searchPreferences}
        currency={currency}
        appSearchId={appSearchId}
        showFilterCounters
      />
      <HotelFiltersActionContainer applyFilters={filterHotelResults} />
    </FiltersScreen>
  );
}
