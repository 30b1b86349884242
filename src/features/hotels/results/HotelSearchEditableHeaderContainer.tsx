import type { PropsWithChildren } from 'react';
import { hotelStore } from '../../../core/stores/hotelStore';
import { SearchEditableHeader } from '../../search/header/SearchEditableHeader';
import { useSearchOfResults } from '../../search/header/useSearchOfResults';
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
  return (
    <SearchEditableHeader
      {...useSearchOfResults(hotelStore, getSanitizedHotelSearchPreferences)}
      productType={SearchProductType.hotel}
      setSearchMask={setSearchMask}
    >
      {children}
    </SearchEditableHeader>
  );
}
