import { createStore } from '../../../core/stores/createStore';
import { type FlightState, initialState } from '../../../core/stores/flightStore';
import type { SearchMask } from '../../search/model/searchRecords';
import { aFlightOffer, someSearchOptions } from '../flightBuilders';
import { FlightAvailability, type SearchOptions, TripCities } from '../flightRecords';
import { flightLuggageCounter } from '../tracking/flightLuggageCounter';
import { flightErrorParser } from './flightErrorParser';
import { _loadMoreFlights } from './loadMoreFlights';
import { _searchFlight } from './searchFlight';
import { _updateSearchFlight } from './updateSearchFlight';

const REQUEST_CANCELED = 1001;

const aPage = (macs: string, options: Partial<SearchOptions> = {}, id = 'search-1') =>
  new FlightAvailability(
    new TripCities('Rome', 'London'),
    [...macs].map((mac) => aFlightOffer({ mac, requestId: `request-${mac}` })),
    someSearchOptions(options),
    id,
  );

/** A request that is answered when the test says so. */
function aRequest<T>() {
  const answers: { resolve: (value: T) => void; reject: (failure: unknown) => void }[] = [];
  const send = jest.fn(
    (..._args: unknown[]) => new Promise<T>((resolve, reject) => answers.push({ resolve, reject })),
  );
  return { send, answers };
}

function aFunnel(state: Partial<FlightState> = {}) {
  const store = createStore<FlightState>({ ...initialState, ...state });
  const search = aRequest<string>();
  const availability = aRequest<FlightAvailability>();
  const tracking = {
    trackFlightSearch: jest.fn(),
    trackFlightSearchResponse: jest.fn(),
    trackTripIds: jest.fn(),
  };
  const logPageShown = jest.fn();
  const trackCrm = jest.fn(async () => undefined);
  const service = {
    search: search.send,
    getSearch: ({ vtSubSource }: SearchMask) => `https://s/${vtSubSource}`,
  };
  return {
    store,
    search,
    availability,
    tracking,
    logPageShown,
    trackCrm,
    shown: () =>
      store
        .getState()
        .searchResource.data?.map(({ mac }) => mac)
        .join(''),
    searchFor: (name: string, options?: SearchOptions) =>
      _searchFlight(
        service,
        store,
        availability.send,
        flightErrorParser,
        tracking,
        { generate: () => `app-${name}` },
        trackCrm,
        { vtSubSource: name },
        options,
      ),
    update: (options: SearchOptions) =>
      _updateSearchFlight(store, availability.send, flightErrorParser, tracking, options),
    loadMore: () =>
      _loadMoreFlights(
        store,
        availability.send,
        flightErrorParser,
        tracking,
        { logPageShown },
        flightLuggageCounter,
      ),
  };
}

/** Lets everything go on that waits for an answer just given. */
const settle = () => new Promise((resolve) => setImmediate(resolve));

/** A funnel that shows the first of three pages. */
async function aShownSearch() {
  const funnel = aFunnel();
  const done = funnel.searchFor('one');
  funnel.search.answers[0].resolve('search-1');
  await settle();
  funnel.availability.answers[0].resolve(aPage('ab'));
  await done;
  return funnel;
}

describe('a new search', () => {
  test('shows its first page and tells of it', async () => {
    const preferences = { adultsNumber: 1, children: [], flightClass: 'A', vtSubSource: '' } as const;
    const funnel = aFunnel({ web2appSearchId: 'web-7', searchPreferences: { ...preferences, children: [] } });
    const options = someSearchOptions();
    const done = funnel.searchFor('one', options);
    expect(funnel.store.getState().searchResource).toMatchObject({ isLoading: true, data: undefined });
    expect(funnel.search.send).toHaveBeenCalledWith({ vtSubSource: 'one' }, 'web-7');
    funnel.search.answers[0].resolve('search-1');
    await settle();
    expect(funnel.availability.send).toHaveBeenCalledWith('search-1', options);
    funnel.availability.answers[0].resolve(aPage('ab', { results: 40 }));
    await done;

    expect(funnel.shown()).toBe('ab');
    expect(funnel.store.getState()).toMatchObject({
      searchId: 'search-1',
      appSearchId: 'app-one',
      searchUrl: 'https://s/one',
      tripCities: { origin: 'Rome' },
      searchOptions: { results: 40 },
    });
    expect(funnel.trackCrm).toHaveBeenCalledWith('search-1', expect.objectContaining(preferences));
    expect(funnel.tracking.trackFlightSearchResponse).toHaveBeenCalledWith('app-one', {
      searchID: 'search-1',
      responseCode: 200,
      totalResults: 40,
    });
    expect(funnel.tracking.trackTripIds).toHaveBeenCalledWith(expect.any(Array), 1, 'search-1', 'request-a');
  });

  test('that fails leaves nothing of the one before to ask for again', async () => {
    const funnel = await aShownSearch();
    const done = funnel.searchFor('two');
    funnel.search.answers[1].reject(404);
    await done;
    expect(funnel.store.getState()).toMatchObject({
      searchResource: { data: undefined, isLoading: false, error: 404 },
      searchOptions: undefined,
    });
    expect(funnel.tracking.trackFlightSearchResponse).toHaveBeenLastCalledWith('app-two', {
      searchID: null,
      responseCode: 404,
      totalResults: 0,
    });
  });

  test('wins over an earlier one that answers late', async () => {
    const funnel = aFunnel();
    const first = funnel.searchFor('one');
    const second = funnel.searchFor('two');
    funnel.search.answers[1].resolve('search-2');
    await settle();
    funnel.search.answers[0].resolve('search-1');
    await first;
    expect(funnel.availability.send.mock.calls.map(([searchId]) => searchId)).toEqual(['search-2']);
    funnel.availability.answers[0].resolve(aPage('z', {}, 'search-2'));
    await second;
    expect(funnel.shown()).toBe('z');
    expect(funnel.store.getState().searchId).toBe('search-2');
    // Analytics waits for an end of every search.
    const ends = funnel.tracking.trackFlightSearchResponse.mock.calls;
    expect(ends.map(([search, { responseCode }]) => [search, responseCode])).toEqual([
      ['app-one', 0],
      ['app-two', 200],
    ]);
  });

  test('wins over further pages, orders and filters of the one before', async () => {
    const funnel = await aShownSearch();
    const more = funnel.loadMore();
    const update = funnel.update(someSearchOptions());
    const second = funnel.searchFor('two');
    funnel.availability.answers[1].resolve(aPage('cd'));
    funnel.availability.answers[2].reject(500);
    await Promise.all([more, update]);
    expect(funnel.store.getState().searchResource).toMatchObject({ isLoading: true, data: undefined });
    funnel.search.answers[1].reject(410);
    await second;
    expect(funnel.store.getState().searchResource.error).toBe(410);
  });

  test('keeps its flights when analytics fails', async () => {
    const funnel = aFunnel();
    funnel.tracking.trackTripIds.mockImplementation(() => {
      throw new Error('no analytics');
    });
    const done = funnel.searchFor('one');
    funnel.search.answers[0].resolve('search-1');
    await settle();
    funnel.availability.answers[0].resolve(aPage('ab'));
    await expect(done).rejects.toThrow('no analytics');
    expect(funnel.store.getState().searchResource).toMatchObject({ error: undefined, isLoading: false });
    expect(funnel.shown()).toBe('ab');
  });

  test('that was cancelled tells nobody but analytics', async () => {
    const funnel = aFunnel();
    const done = funnel.searchFor('one');
    funnel.search.answers[0].resolve('search-1');
    await settle();
    funnel.availability.answers[0].reject(REQUEST_CANCELED);
    await done;
    expect(funnel.store.getState().searchResource).toMatchObject({ isLoading: true, error: undefined });
    expect(funnel.tracking.trackFlightSearchResponse).toHaveBeenCalledWith(
      'app-one',
      expect.objectContaining({ responseCode: 0 }),
    );
  });
});

describe('another order or choice', () => {
  test('replaces the list, from its first page', async () => {
    const funnel = await aShownSearch();
    const options = someSearchOptions({ currentPage: 3 });
    const done = funnel.update(options);
    expect(funnel.store.getState()).toMatchObject({
      searchResource: { isLoading: true },
      searchOptions: options,
    });
    expect(funnel.shown()).toBe('ab');
    expect(funnel.availability.send).toHaveBeenLastCalledWith('search-1', { ...options, currentPage: 1 });
    funnel.availability.answers[1].resolve(aPage('x'));
    await done;
    expect(funnel.shown()).toBe('x');
  });

  test('that fails keeps the list beside the failure', async () => {
    const funnel = await aShownSearch();
    const done = funnel.update(someSearchOptions());
    funnel.availability.answers[1].reject(503);
    await done;
    expect(funnel.store.getState().searchResource.error).toBe(500);
    expect(funnel.shown()).toBe('ab');
  });
});

describe('the next page', () => {
  test('is added to the list, once for a double tap', async () => {
    const funnel = await aShownSearch();
    const done = Promise.all([funnel.loadMore(), funnel.loadMore()]);
    expect(funnel.availability.send).toHaveBeenCalledTimes(2);
    expect(funnel.availability.send).toHaveBeenLastCalledWith(
      'search-1',
      expect.objectContaining({ currentPage: 2 }),
    );
    funnel.availability.answers[1].resolve(aPage('cd', { currentPage: 2 }));
    await done;
    expect(funnel.shown()).toBe('abcd');
    expect(funnel.store.getState().searchOptions?.currentPage).toBe(2);
    expect(funnel.logPageShown).toHaveBeenCalledWith('Flight_Results', 'search-1', 'app-one', {
      totalResults: 40,
      page_section: 'flight.results',
      totalFlightsShownQty: 2,
      backpackAvailabilityQty: 2,
      handLuggageAvailabilityQty: 2,
      suitcaseAvailabilityQty: 0,
    });
  });

  test('that fails leaves the page where it was', async () => {
    const funnel = await aShownSearch();
    const done = funnel.loadMore();
    funnel.availability.answers[1].reject(410);
    await done;
    expect(funnel.store.getState()).toMatchObject({
      searchResource: { error: 410 },
      searchOptions: { currentPage: 1 },
    });
    expect(funnel.shown()).toBe('ab');
  });
});

test.each([
  [404, 404],
  [400, 400],
  [503, 500],
  [undefined, 500],
  ['unreadable', 500],
  [REQUEST_CANCELED, null],
])('the failure %s is told as %s', (failure, error) => expect(flightErrorParser(failure)).toBe(error));
