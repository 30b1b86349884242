import type { SearchMask } from '../model/searchRecords';
import type { SearchProductType } from '../model/searchVocabulary';
import { getTravellersDisplay } from './getTravellersDisplay';
import { SearchScreenSingleFieldSelectorCard } from './SearchScreenSingleFieldSelectorCard';
import { useNavigationToTravellersPicker } from './useNavigationToTravellersPicker';
import { useVtSubSource } from './useVtSubSource';

type Props = {
  searchMask: SearchMask;
  productType: SearchProductType;
  onUpdateSearchMask: (part: SearchMask) => void;
};

export function SearchScreenTravellersSelectorCard({ searchMask, productType, onUpdateSearchMask }: Props) {
  const { travellers, datesSelectionType } = searchMask;
  const openPicker = useNavigationToTravellersPicker({
    productType,
    travellers,
    datesSelectionType,
    vtSubSource: useVtSubSource(searchMask, productType),
    onUpdateTravellers: (chosen, vtSubSource) => onUpdateSearchMask({ travellers: chosen, vtSubSource }),
  });
  const display = getTravellersDisplay(productType, travellers);
  if (!display) {
    return null;
  }
  return (
    <SearchScreenSingleFieldSelectorCard
      titleKey="flights_app.trip_search.travellers"
      value={display}
      onPress={openPicker}
      testID="SearchScreenTravellersSelectorCardTestID"
    />
  );
}
