import { useState } from 'react';
import { getLocalizedValueFor } from '../../../localization/localize';
import { CustomHeightModal } from '../../../ui/components/sheets/CustomHeightModal';
import { useFullScreenModalHeight } from '../../../ui/components/sheets/useFullScreenModalHeight';
import type { FlightFilters } from '../flightFilters';
import type { FilterType } from '../flightFilterVocabulary';
import type { SearchOptions, TripCities } from '../flightRecords';
import { FilteredResultsCount } from './FilteredResultsCount';
import { FiltersModalHeader } from './FiltersModalHeader';
import { SelectedFilter } from './SelectedFilter';
import { TextLink } from './TextLink';

type FlightFiltersModalProps = {
  isVisible: boolean;
  /** Whether the results of the last change are still on their way. */
  isLoading?: boolean;
  tripCities?: TripCities;
  searchOptions?: SearchOptions;
  selectedFilterType: FilterType | null;
  onTabPress: (type: FilterType) => void;
  /** Gets the tab that made the change and whether the choice is complete with it. */
  onFlightFiltersChange: (flightFilters: FlightFilters, type: FilterType, shouldClose: boolean) => void;
  onFlightFilterClear: () => void;
  onClose: () => void;
};

/** Sorts and filters the results behind it, with every change at once. */
export function FlightFiltersModal({
  isVisible,
  isLoading = false,
  tripCities,
  searchOptions,
  selectedFilterType,
  onTabPress,
  onFlightFiltersChange,
  onFlightFilterClear,
  onClose,
}: FlightFiltersModalProps) {
  const height = useFullScreenModalHeight();
  const shownType = useShownType(isVisible, selectedFilterType);
  const filters = searchOptions?.filters;
  return (
    <CustomHeightModal
      isVisible={isVisible}
      height={height}
      headerTitle={getLocalizedValueFor('app.flight.results.filters.title')}
      headerRightItem={
        filters?.isEdited() && (
          <TextLink
            title={getLocalizedValueFor('app.flight.results.filters.clear_all')}
            testID="FlightFiltersModalClearAllPressableTestID"
            onPress={onFlightFilterClear}
          />
        )
      }
      headerAdditionalElement={
        <FiltersModalHeader
          searchOptions={searchOptions}
          selectedFilterType={shownType}
          onTabPress={onTabPress}
        />
      }
      bottomAnchoredElement={
        searchOptions?.results !== undefined && (
          <FilteredResultsCount searchOptions={searchOptions} isLoading={isLoading} />
        )
      }
      contentKey={shownType ?? undefined}
      close={onClose}
    >
      {shownType && filters && (
        <SelectedFilter
          type={shownType}
          tripCities={tripCities}
          flightFilters={filters}
          onFlightFiltersChange={onFlightFiltersChange}
        />
      )}
    </CustomHeightModal>
  );
}

/** The tab is given up as the sheet closes, but stays until it has slid out. */
function useShownType(isVisible: boolean, selectedType: FilterType | null): FilterType | null {
  const [shownType, setShownType] = useState(selectedType);
  if (isVisible && shownType !== selectedType) {
    setShownType(selectedType);
  }
  return isVisible ? selectedType : shownType;
}
