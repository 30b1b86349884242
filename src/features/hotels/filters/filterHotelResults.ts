import { hotelStore } from '../../../core/stores/hotelStore';
import type { AppliedFilters } from '../hotelFilters';
import { updateHotelSearch } from '../search/actions/hotelSearchActions';
import { hotelTrackingHelper } from '../search/tracking/hotelTrackingHelper';

/** Applies filters to the hotel results, which start again from their first page. */
export function filterHotelResults(appliedFilters: AppliedFilters): void {
  const { searchPreferences, trackingFields } = hotelStore.getState();
  hotelTrackingHelper.logAppliedFiltersAction(appliedFilters, trackingFields?.appSearchId);
  if (searchPreferences) {
    void updateHotelSearch(searchPreferences, { appliedFilters });
  }
}
