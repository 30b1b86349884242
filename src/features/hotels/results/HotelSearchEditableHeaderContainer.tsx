import { type PropsWithChildren, useMemo } from 'react';
import { hotelStore } from '../../../core/stores/hotelStore';
import { SearchEditableHeader } from '../../search/header/SearchEditableHeader';
import { buildSearchPreferences } from '../../search/model/buildSearchPreferences';
import { getSanitizedHotelSearchPreferences } from '../../search/model/getSanitizedHotelSearchPreferences';
import type { SearchMask } from '../../search/model/searchRecords';
import { SearchProductType } from '../../search/model/searchVocabulary';
import { onRegularHotelSetSearchPreferences } from '../search/actions/changeHotelSearch';

/** The results screen searches anew when the stored search changes. */
const setSearchMask = (searchMask: SearchMask) =>
  onRegularHotelSetSearchPreferences(buildSearchPreferences(SearchProductType.hotel, searchMask));

/** The header of the hotel results, which are its children. */
export function HotelSearchEditableHeaderContainer({ children }: PropsWithChildren) {
  const searchPreferences = hotelStore((state) => state.searchPreferences);
  const isLoading = hotelStore((state) => state.productsResource.isLoading);
  const appSearchId = hotelStore((state) => state.trackingFields?.appSearchId);
  const searchMask = useMemo(
    () => getSanitizedHotelSearchPreferences(searchPreferences),
    [searchPreferences],
  );
  return (
    <SearchEditableHeader
      searchMask={searchMask}
      productType={SearchProductType.hotel}
      isLoading={isLoading}
      appSearchId={appSearchId}
      setSearchMask={setSearchMask}
    >
      {children}
    </SearchEditableHeader>
  );
}
