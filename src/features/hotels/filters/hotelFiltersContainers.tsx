import { hotelFiltersStore } from '../../../core/stores/hotelFiltersStore';
import { userStore } from '../../../core/stores/userStore';
import type { HotelSearchPreferences } from '../../search/model/searchRecords';
import type { AppliedFilters } from '../hotelFilters';
import { cleanOngoingHotelFiltersRequest } from '../search/actions/cleanOngoingHotelRequests';
import { resetHotelFiltersError } from '../search/actions/hotelResultsState';
import { updateHotelFiltersSearch } from '../search/actions/hotelSearchActions';
import { FiltersActionContainer } from './FiltersActionContainer';
import { FiltersListContainer } from './FiltersListContainer';
import { HotelDealsFiltersType, type HotelFiltersToDisplay } from './filterVocabulary';

type HotelFiltersListContainerProps = {
  hotelFiltersToShow: readonly HotelFiltersToDisplay[];
  searchPreferences?: HotelSearchPreferences;
  currency?: string;
  /** Of the search that is filtered. */
  appSearchId?: string;
  showFilterCounters: boolean;
};

const { FlashSales, VelamaskHotel, Selvane, AppOnlyPrice } = HotelDealsFiltersType;
const DEALS = [FlashSales, VelamaskHotel, AppOnlyPrice];
const MEMBER_DEALS = [FlashSales, VelamaskHotel, Selvane, AppOnlyPrice];

export function HotelFiltersListContainer({
  hotelFiltersToShow,
  searchPreferences,
  appSearchId,
  ...props
}: HotelFiltersListContainerProps) {
  const isSignedIn = userStore(({ user }) => Boolean(user.data));
  return (
    <FiltersListContainer
      {...props}
      useFilters={hotelFiltersStore}
      filtersToShow={hotelFiltersToShow}
      dealsToDisplay={isSignedIn ? MEMBER_DEALS : DEALS}
      countResults={(appliedFilters) => {
        if (searchPreferences) {
          void updateHotelFiltersSearch(searchPreferences, { appliedFilters }, appSearchId);
        }
      }}
      resetError={resetHotelFiltersError}
      cleanUp={cleanOngoingHotelFiltersRequest}
    />
  );
}

type ActionProps = { applyFilters: (appliedFilters: AppliedFilters) => void };

export const HotelFiltersActionContainer = ({ applyFilters }: ActionProps) => (
  <FiltersActionContainer useFilters={hotelFiltersStore} applyFilters={applyFilters} />
);
