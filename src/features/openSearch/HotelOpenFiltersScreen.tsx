import { useState } from 'react';
import { FiltersScreen } from '../hotels/filters/FiltersScreen';
import { HotelFiltersToDisplay } from '../hotels/filters/filterVocabulary';
import {
  HotelFiltersActionContainer,
  HotelFiltersListContainer,
} from '../hotels/filters/hotelFiltersContainers';
import { getHotelMarketOptions } from '../hotels/search/query/getHotelMarketOptions';
import { hotelOpenSearch } from './hotelOpenSearch';
import { useOpenSearchFilters } from './useOpenSearchFilters';

const OpenHotelFiltersToDisplay = [HotelFiltersToDisplay.Property];

/** The filters of hotels for a theme or a country. */
export default function HotelOpenFiltersScreen() {
  const { applyFilters, ...search } = useOpenSearchFilters(hotelOpenSearch);
  const [{ currency }] = useState(getHotelMarketOptions);
  return (
    <FiltersScreen>
      <HotelFiltersListContainer
        {...search}
        hotelFiltersToShow={OpenHotelFiltersToDisplay}
        currency={currency}
        showFilterCounters={false}
      />
      <HotelFiltersActionContainer applyFilters={applyFilters} />
    </FiltersScreen>
  );
}
