import { atomicAction } from '../../../core/di/atomicAction';
import { withDependencies } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import type { flightStore } from '../../../core/stores/flightStore';
import type { SearchTrackingHelper } from '../../search/tracking/searchTrackingHelper';
import type { FlightAvailabilityRepository } from '../backEnd/flightAvailabilityRepository';
import type { SearchOptions } from '../flightRecords';
import { trackShownTrips } from '../tracking/trackShownTrips';
import type { FlightErrorParser } from './flightErrorParser';
import { loadBesideList } from './loadBesideList';

export const _updateSearchFlight = async function updateSearchFlight(
  store: Pick<typeof flightStore, 'getState' | 'setState'>,
  loadPage: FlightAvailabilityRepository,
  parseError: FlightErrorParser,
  tracking: Pick<SearchTrackingHelper, 'trackTripIds'>,
  searchOptions: SearchOptions,
): Promise<void> {
  const { searchId, searchResource } = store.getState();
  if (!searchId) {
    return;
  }
  store.setState({ searchOptions });
  // Another order or choice begins at the top, however far the list had come.
  const page = await loadBesideList(store, parseError, () =>
    loadPage(searchId, { ...searchOptions, currentPage: 1 }),
  );
  if (!page) {
    return;
  }
  store.setState({
    searchOptions: page.searchOptions,
    searchResource: searchResource.success(page.flights),
    tripCities: page.tripCities,
  });
  trackShownTrips(tracking, page);
};

/** Shows the search under way in another order or with other filters. */
export const updateSearchFlight = withDependencies(
  atomicAction(_updateSearchFlight),
  ServiceKeys.FlightStore,
  ServiceKeys.FlightAvailabilityRepository,
  ServiceKeys.FlightErrorParser,
  ServiceKeys.SearchTrackingHelper,
);
