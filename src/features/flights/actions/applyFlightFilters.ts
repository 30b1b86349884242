import { flightStore } from '../../../core/stores/flightStore';
import type { FlightFilters } from '../flightFilters';
import { updateSearchFlight } from './updateSearchFlight';

/** Shows the search under way with a changed choice. */
export function applyFlightFilters(filters: FlightFilters): void {
  const { searchOptions } = flightStore.getState();
  if (searchOptions) {
    // They were changed in place: only a copy tells the screens that something is new.
    void updateSearchFlight({ ...searchOptions, filters: filters.with({}) });
  }
}
