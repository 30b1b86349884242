import { SearchMaskErrorType } from '../model/searchMaskError';
import type { SearchMask } from '../model/searchRecords';
import { SearchProductType } from '../model/searchVocabulary';
import type { SearchRoutes } from '../routes';
import { SearchScreenDoubleFieldVerticalSelectorCard } from './SearchScreenDoubleFieldVerticalSelectorCard';
import { SearchScreenSingleFieldSelectorCard } from './SearchScreenSingleFieldSelectorCard';
import type { SelectorCardValidation } from './SelectorCard';
import { usePressOriginDestinationField } from './usePressOriginDestinationField';

const TEST_ID = 'SearchScreenOriginDestinationSelectorCardTestID';

type Props = Pick<SearchMask, 'origin' | 'destination'> &
  Pick<SelectorCardValidation, 'searchMaskError'> & {
    productType: SearchProductType;
    setSearchMaskError: (error?: null) => void;
    onSwap: () => void;
    onSearchLocationSave: SearchRoutes['OriginDestinationSelector']['onSearchLocationSave'];
  };

/** From where and to where, as far as the product asks for it. */
export function SearchScreenOriginDestinationSelectorCard({
  productType,
  origin,
  destination,
  searchMaskError,
  setSearchMaskError,
  onSwap,
  onSearchLocationSave,
}: Props) {
  const { originPress, destinationPress } = usePressOriginDestinationField(
    productType,
    setSearchMaskError,
    onSearchLocationSave,
  );
  switch (productType) {
    case SearchProductType.flight:
      return (
        <SearchScreenDoubleFieldVerticalSelectorCard
          firstFieldTitleKey="flights_app.trip_search.origin"
          secondFieldTitleKey="flights_app.trip_search.destination"
          placeholderOriginKey="flights_app.trip_search.city_or_airport"
          placeholderDestinationKey="flights_app.trip_search.city_or_airport"
          firstFieldValue={origin?.displayTitle}
          secondFieldValue={destination?.displayTitle}
          onFirstFieldPress={originPress}
          onSecondFieldPress={destinationPress}
          onSwap={onSwap}
          searchMaskError={searchMaskError}
          supportedSearchMaskErrorType={SearchMaskErrorType.NoOriginOrDestinationSelected}
          testID={TEST_ID}
        />
      );
    case SearchProductType.hotel:
      return (
        <SearchScreenSingleFieldSelectorCard
          titleKey="flights_app.trip_search.destination"
          placeholderKey="app.general.city"
          value={destination?.displayTitle}
          onPress={destinationPress}
          searchMaskError={searchMaskError}
          supportedSearchMaskErrorType={SearchMaskErrorType.NoDestinationForHotelSelected}
          testID={TEST_ID}
        />
      );
    case SearchProductType.dp:
      return (
        <>
          <SearchScreenSingleFieldSelectorCard
            titleKey="flights_app.trip_search.origin"
            placeholderKey="flights_app.trip_search.city_or_airport"
            value={origin?.displayTitle}
            onPress={originPress}
            searchMaskError={searchMaskError}
            supportedSearchMaskErrorType={SearchMaskErrorType.NoOriginOrDestinationSelected}
            testID={`First${TEST_ID}`}
          />
          <SearchScreenSingleFieldSelectorCard
            titleKey="flights_app.trip_search.destination"
            placeholderKey="app.general.city"
            value={destination?.displayTitle}
            onPress={destinationPress}
            searchMaskError={searchMaskError}
            supportedSearchMaskErrorType={SearchMaskErrorType.NoDestinationForDPSelected}
            testID={`Second${TEST_ID}`}
          />
        </>
      );
    default:
      return null;
  }
}
