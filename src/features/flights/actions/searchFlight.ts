import { atomicAction } from '../../../core/di/atomicAction';
import { withDependencies } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import { NetworkingClientErrorCodes } from '../../../core/networking/client/networkingClientErrorCodes';
import type { UUIDGenerator } from '../../../core/services/tools/uuidGenerator';
import type { flightStore } from '../../../core/stores/flightStore';
import type { SearchMask } from '../../search/model/searchRecords';
import type { SearchTrackingHelper } from '../../search/tracking/searchTrackingHelper';
import type { AviqorFlightFunnelService } from '../backEnd/aviqorFlightFunnelService';
import type { FlightAvailabilityRepository } from '../backEnd/flightAvailabilityRepository';
import type { FlightAvailability, SearchOptions } from '../flightRecords';
import type { TrackCrmFlightSearchEvent } from '../tracking/trackCrmFlightSearchEvent';
import { trackShownTrips } from '../tracking/trackShownTrips';
import type { FlightErrorParser } from './flightErrorParser';
import { flightSearchRuns } from './flightSearchRuns';

const HTTP_OK = 200;

export const _searchFlight = async function searchFlight(
  flightService: Pick<AviqorFlightFunnelService, 'search' | 'getSearch'>,
  store: Pick<typeof flightStore, 'getState' | 'setState'>,
  loadPage: FlightAvailabilityRepository,
  parseError: FlightErrorParser,
  tracking: Pick<SearchTrackingHelper, 'trackFlightSearch' | 'trackFlightSearchResponse' | 'trackTripIds'>,
  uuidGenerator: Pick<UUIDGenerator, 'generate'>,
  trackCrmFlightSearchEvent: TrackCrmFlightSearchEvent,
  search: SearchMask,
  searchOptions?: SearchOptions,
): Promise<void> {
  const isCurrent = flightSearchRuns.begin();
  const { web2appSearchId, searchPreferences, searchResource } = store.getState();
  const appSearchId = uuidGenerator.generate();
  const loading = searchResource.load(true);
  let searchId: string | undefined;
  let page: FlightAvailability;
  // The options go too: with the id of the search before, which stays for now, they would bring back its flights.
  store.setState({ searchResource: loading, searchOptions: undefined, appSearchId });
  try {
    tracking.trackFlightSearch(search, appSearchId, web2appSearchId);
    searchId = await flightService.search(search, web2appSearchId);
    giveUpUnless(isCurrent());
    store.setState({ searchId, searchOptions });
    page = await loadPage(searchId, searchOptions);
    giveUpUnless(isCurrent());
    store.setState({
      searchResource: loading.success(page.flights),
      searchUrl: flightService.getSearch(search),
      searchOptions: page.searchOptions,
      tripCities: page.tripCities,
    });
  } catch (failure) {
    const error = parseError(failure);
    if (isCurrent() && error !== null) {
      store.setState({ searchResource: loading.failure(error) });
    }
    tracking.trackFlightSearchResponse(appSearchId, {
      searchID: searchId ?? null,
      responseCode: error ?? 0,
      totalResults: 0,
    });
    return;
  }
  void trackCrmFlightSearchEvent(searchId, searchPreferences);
  tracking.trackFlightSearchResponse(appSearchId, {
    searchID: searchId,
    responseCode: HTTP_OK,
    totalResults: page.searchOptions.results ?? 0,
  });
  trackShownTrips(tracking, page);
};

/** A search that a newer one has overtaken ends like a request that was cancelled. */
function giveUpUnless(isCurrent: boolean): void {
  if (!isCurrent) {
    throw NetworkingClientErrorCodes.RequestCanceled;
  }
}

/** Begins a search and shows its first page. */
export const searchFlight = withDependencies(
  atomicAction(_searchFlight),
  ServiceKeys.FlightFunnelService,
  ServiceKeys.FlightStore,
  ServiceKeys.FlightAvailabilityRepository,
  ServiceKeys.FlightErrorParser,
  ServiceKeys.SearchTrackingHelper,
  ServiceKeys.UUIDGenerator,
  ServiceKeys.TrackCrmFlightSearchEvent,
);
