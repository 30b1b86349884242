import { useShallow } from 'zustand/react/shallow';
import { flightStore } from '../../../core/stores/flightStore';
import { ActionPillsList } from '../../../ui/components/actions/ActionPillsList';
import { getActionPill, HotelActionPillType } from '../../../ui/components/actions/getActionPill';
import { Later } from '../../../ui/components/Later';
import { useOwnValue } from '../../../ui/utilities/useOwnValue';
import { applyFlightFilters } from '../actions/applyFlightFilters';
import type { FlightFilters } from '../flightFilters';
import { FilterType } from '../flightFilterVocabulary';
import { areFlightsOfUse } from '../results/areFlightsOfUse';
import { flightFunnelTrackingHelper } from '../tracking/flightFunnelTrackingHelper';
import { FlightFiltersModal } from './FlightFiltersModal';

type FlightResultsPillsContainerProps = {
  isModalVisible: boolean;
  /** The tab of the modal. */
  selectedFilterType: FilterType | null;
  openModal: (type: FilterType) => void;
  closeModal: () => void;
  updateFilterType: (type: FilterType) => void;
};

/** The pills below the results and the modal that they open. */
export function FlightResultsPillsContainer({
  isModalVisible,
  selectedFilterType,
  openModal,
  closeModal,
  updateFilterType,
}: FlightResultsPillsContainerProps) {
  const { searchOptions, tripCities, isLoading, flights, error, appSearchId } = flightStore(
    useShallow((state) => ({
      searchOptions: state.searchOptions,
      tripCities: state.tripCities,
      isLoading: state.searchResource.isLoading,
      flights: state.searchResource.data,
      error: state.searchResource.error,
      appSearchId: state.appSearchId,
    })),
  );
  const [shownOptions, setShownOptions] = useOwnValue(searchOptions);
  const apply = (filters: FlightFilters) => {
    if (shownOptions) {
      setShownOptions({ ...shownOptions, filters });
      // The results behind the filters take much longer to draw anew than the choice itself.
      afterPaint(() => applyFlightFilters(filters));
    }
  };
  // The first page is still on its way, or an error stands in the place of the flights.
  const isHidden = !searchOptions || !flights || (error !== undefined && !areFlightsOfUse(flights, error));

  return (
    <>
      <Later isUrgent={isLoading}>
        {!isHidden && (
          <ActionPillsList
            actionPills={[
              getActionPill(HotelActionPillType.Sort, false, isLoading, () => openModal(FilterType.sort)),
              getActionPill(HotelActionPillType.Filter, false, isLoading, () => openModal(FilterType.stops)),
            ]}
          />
        )}
      </Later>
      <FlightFiltersModal
        isVisible={isModalVisible}
        isLoading={isLoading}
        tripCities={tripCities}
        searchOptions={shownOptions}
        selectedFilterType={selectedFilterType}
        onTabPress={updateFilterType}
        onFlightFiltersChange={(filters, type, shouldClose) => {
          if (type === FilterType.sort) {
            flightFunnelTrackingHelper.logSortAction(appSearchId, filters.sortingStrategy);
          } else {
            flightFunnelTrackingHelper.logFilterAction(appSearchId, type);
          }
          if (shouldClose) {
            closeModal();
          }
          apply(filters);
        }}
        onFlightFilterClear={() => {
          if (shownOptions) {
            shownOptions.filters.cleanAll();
            apply(shownOptions.filters);
          }
        }}
        onClose={closeModal}
      />
    </>
  );
}

function afterPaint(run: () => void): void {
  requestAnimationFrame(() => setTimeout(run));
}
