import { getLocalizedValueFor } from '../../../localization/localize';
import { getFlightClassFromAviqorKey } from '../model/flightClassKeys';
import type { SearchMask } from '../model/searchRecords';
import { SearchScreenSingleFieldSelectorCard } from './SearchScreenSingleFieldSelectorCard';

type Props = { searchMask: SearchMask; onPress: () => void };

export function SearchScreenFlightClassSelectorCard({ searchMask, onPress }: Props) {
  const { labelKey } = getFlightClassFromAviqorKey(searchMask.flightClass);
  return (
    <SearchScreenSingleFieldSelectorCard
      titleKey="flights_app.trip_search.class"
      value={getLocalizedValueFor(labelKey)}
      onPress={onPress}
      testID="SearchScreenFlightClassSelectorCardTestID"
    />
  );
}
