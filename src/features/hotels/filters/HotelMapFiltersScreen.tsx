import { useState } from 'react';
import { updateHotelMapSearch } from '../search/actions/hotelSearchActions';
import { hotelMapStore } from '../search/hotelMapStore';
import { getHotelMarketOptions } from '../search/query/getHotelMarketOptions';
import { FiltersScreen } from './FiltersScreen';
import { filterHotelResults } from './filterHotelResults';
import { RegularHotelFiltersToDisplay } from './filterVocabulary';
import { HotelFiltersActionContainer, HotelFiltersListContainer } from './hotelFiltersContainers';

/** The filters of the map, which hold for the results below it as well. */
export default function HotelMapFiltersScreen() {
  const searchPreferences = hotelMapStore((state) => state.searchPreferences);
  const appSearchId = hotelMapStore((state) => state.trackingFields?.appSearchId);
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
      <HotelFiltersActionContainer
        applyFilters={(appliedFilters) => {
          filterHotelResults(appliedFilters);
          // The map keeps its window.
          void updateHotelMapSearch({ appliedFilters });
        }}
      />
    </FiltersScreen>
  );
}
