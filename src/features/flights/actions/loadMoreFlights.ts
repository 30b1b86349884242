import { atomicAction } from '../../../core/di/atomicAction';
import { withDependencies } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import type { flightStore } from '../../../core/stores/flightStore';
import type { SearchTrackingHelper } from '../../search/tracking/searchTrackingHelper';
import type { FlightAvailabilityRepository } from '../backEnd/flightAvailabilityRepository';
import { describeShownFlights } from '../tracking/describeShownFlights';
import type { FlightFunnelTrackingHelper } from '../tracking/flightFunnelTrackingHelper';
import { FlightFunnelTrackingAppScreen } from '../tracking/flightFunnelTrackingVocabulary';
import type { FlightLuggageCounter } from '../tracking/flightLuggageCounter';
import { trackShownTrips } from '../tracking/trackShownTrips';
import type { FlightErrorParser } from './flightErrorParser';
import { loadBesideList } from './loadBesideList';

export const _loadMoreFlights = async function loadMoreFlights(
  store: Pick<typeof flightStore, 'getState' | 'setState'>,
  loadPage: FlightAvailabilityRepository,
  parseError: FlightErrorParser,
  searchTracking: Pick<SearchTrackingHelper, 'trackTripIds'>,
  funnelTracking: Pick<FlightFunnelTrackingHelper, 'logPageShown'>,
  countLuggage: FlightLuggageCounter,
): Promise<void> {
  const { searchOptions, searchId, appSearchId, searchResource } = store.getState();
  // A list that is being replaced doesn't grow: its pages would mix.
  if (!searchId || !searchOptions || searchResource.isLoading) {
    return;
  }
  const { currentPage = 1 } = searchOptions;
  const page = await loadBesideList(store, parseError, () =>
    loadPage(searchId, { ...searchOptions, currentPage: currentPage + 1 }),
  );
  if (!page) {
    return;
  }
  store.setState({
    searchOptions: page.searchOptions,
    searchResource: searchResource.success([...(searchResource.data ?? []), ...page.flights]),
    tripCities: page.tripCities,
  });
  funnelTracking.logPageShown(
    FlightFunnelTrackingAppScreen.FlightResults,
    searchId,
    appSearchId,
    describeShownFlights(searchOptions.results, countLuggage(page.flights)),
  );
  trackShownTrips(searchTracking, page);
};

/** Adds the next page to the list. */
export const loadMoreFlights = withDependencies(
  atomicAction(_loadMoreFlights),
  ServiceKeys.FlightStore,
  ServiceKeys.FlightAvailabilityRepository,
  ServiceKeys.FlightErrorParser,
  ServiceKeys.SearchTrackingHelper,
  ServiceKeys.FlightFunnelTrackingHelper,
  ServiceKeys.FlightLuggageCounter,
);
