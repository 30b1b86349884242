import '../../../../app/registrationRoot';
import { FirebaseDefaultRemoteConfig } from '../../../../core/config/firebaseDefaultRemoteConfig';
import { FirebaseRemoteConfigKeys } from '../../../../core/config/firebaseRemoteConfigKeys';
import { diContainer } from '../../../../core/di/container';
import { ServiceKeys } from '../../../../core/di/serviceKeys';
import type { NetworkingClientOptions } from '../../../../core/networking/client/networkingClientOptions';
import type { NetworkingClientParameter } from '../../../../core/networking/endpoints/networkingClientParameter';
import type { NetworkingClientService } from '../../../../core/networking/endpoints/networkingClientService';
import { encryptedStorageMPTokenProvider } from '../../../../core/networking/tokens/encryptedStorageMPTokenProvider';
import { AnalyticsTrackerApi } from '../../../../core/services/analytics/analyticsTrackerApi';
import { defaultDpSearchOptions, defaultHotelSearchOptions } from '../../../../core/stores/searchDefaults';
import { remoteConfiguration } from '../../../../platform/remoteConfiguration';
import { FlightClass } from '../../../flights/flightClass';
import { dpSearch } from '../../../packages/search/packageLiveSearch';
import { aPlace, aRoom } from '../../../search/model/searchBuilders';
import type { DpSearchPreferences } from '../../../search/model/searchRecords';
import { DatesSelectionType, SearchLocationType } from '../../../search/model/searchVocabulary';
import { hotelSearchResultsAndFiltersRepository } from '../hotelLiveSearch';
import { aSearchReply, aWireHotel, someWireFilters } from '../searchReplyBuilders';
import { cleanOngoingSearch } from './cleanOngoingSearch';

const requestIds = { results: 'r', filters: 'f', status: 's' };
const token = `x.${Buffer.from(JSON.stringify({ uuid: 'user-1' })).toString('base64url')}.x`;

/** Asked for by the last part of the path. Every reply but the last is given once. */
const replies: Record<string, unknown[]> = {};
const asked: { path: string; query: Record<string, unknown> }[] = [];

const get = async (
  { path }: NetworkingClientService,
  pathParameters: NetworkingClientParameter[],
  query: NetworkingClientParameter[],
  { cancelToken }: NetworkingClientOptions,
) => {
  const filled = pathParameters.reduce((text, { key, value }) => text.replace(key, String(value)), path);
  const name = filled.split('/').at(-1) ?? '';
  asked.push({ path: name, query: Object.fromEntries(query.map(({ key, value }) => [key, value])) });
  await new Promise((resolve) => setTimeout(resolve, 10));
  if (cancelToken?.token.reason) {
    throw { status: 1001, errorType: 'NetworkServiceError' };
  }
  const [reply] = replies[name].length > 1 ? replies[name].splice(0, 1) : replies[name];
  if (reply instanceof Function) {
    throw reply();
  }
  return reply;
};

const log = jest.spyOn(AnalyticsTrackerApi.getInstance(), 'log').mockResolvedValue();
const countOf = (event: string) => log.mock.calls.filter(([name]) => name === event).length;
const countOfRequests = (name: string) => asked.filter(({ path }) => path === name).length;

beforeEach(async () => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  asked.length = 0;
  await remoteConfiguration.setDefaults(FirebaseDefaultRemoteConfig);
  jest.spyOn(encryptedStorageMPTokenProvider, 'get').mockResolvedValue(token);
  diContainer.registerAll({ [ServiceKeys.NetworkingClientWithCache]: () => ({ get }) });
  Object.assign(replies, {
    searchHotel: [aSearchReply()],
    filtersHotel: [{ status: 'ready', data: { filters: someWireFilters() } }],
    searchHotelFlight: [aSearchReply()],
    filtersHotelFlight: [{ status: 'ready', data: { filters: someWireFilters() } }],
    searchProgress: [{ status: 'ready' }],
  });
});
afterEach(() => jest.useRealTimers());

const preferences: DpSearchPreferences = {
  origin: aPlace(),
  destinationCity: aPlace({ code: '1001', type: SearchLocationType.HotelCity }),
  datesSelectionType: DatesSelectionType.Calendar,
  regularDates: { departureDate: 1_907_500_000, returnDate: 1_907_760_000 },
  rooms: [aRoom(2)],
  flightClass: FlightClass.Any,
  vtSubSource: '',
};

const searchHotels = (onPartialItems?: (items: unknown[]) => void, isTracked = false) =>
  hotelSearchResultsAndFiltersRepository(
    preferences,
    defaultHotelSearchOptions,
    undefined,
    'app-1',
    requestIds,
    isTracked,
    onPartialItems,
  );
const searchPackages = () =>
  dpSearch.resultsAndFiltersRepository(
    preferences,
    defaultDpSearchOptions,
    undefined,
    'app-1',
    requestIds,
    false,
  );

/** How a search ended, whenever it did. */
const follow = (search: Promise<unknown>) => {
  const end: { found?: unknown; failure?: unknown } = {};
  search.then(
    (found) => Object.assign(end, { found }),
    (failure) => Object.assign(end, { failure }),
  );
  return end;
};
const waiting = aSearchReply({ status: 'wait', counters: undefined });

test('a search that is ready at once is fetched once', async () => {
  const end = follow(searchHotels(undefined, true));
  await jest.advanceTimersByTimeAsync(50);
  expect(end.found).toMatchObject({
    productsData: {
      items: [{ id: 4711 }],
      metadata: { counters: { totalNumberOfProducts: 57 } },
      trackingFields: { appSearchId: 'app-1', searchId: '99' },
    },
    filters: { commonFilters: { price: { from: 0, to: 3000 } } },
  });
  expect(asked.map(({ path }) => path)).toEqual(['searchHotel', 'filtersHotel']);
  expect([countOf('hdp_search'), countOf('hdp_search_response')]).toEqual([1, 1]);
});

test('a search that waits shows its first hotels, asks once a second and is fetched again', async () => {
  await remoteConfiguration.setDefaults({
    ...FirebaseDefaultRemoteConfig,
    [FirebaseRemoteConfigKeys.ShowHotelPartialResults]: true,
  });
  replies.searchHotel = [waiting, aSearchReply({ products: [aWireHotel({ id: 1 }), aWireHotel({ id: 2 })] })];
  replies.searchProgress = [{ status: 'wait' }, { status: 'wait' }, { status: 'ready' }];
  const onPartialItems = jest.fn();
  const end = follow(searchHotels(onPartialItems, true));
  await jest.advanceTimersByTimeAsync(500);
  expect(onPartialItems.mock.calls).toEqual([
    [[expect.objectContaining({ id: 4711, name: 'Hotel Aurora' })]],
  ]);
  expect(countOfRequests('searchProgress')).toBe(1);
  await jest.advanceTimersByTimeAsync(1000);
  expect(countOfRequests('searchProgress')).toBe(2);
  await jest.advanceTimersByTimeAsync(1500);
  expect(end.found).toMatchObject({ productsData: { items: [{ id: 1 }, { id: 2 }] } });
  expect(asked.find(({ path }) => path === 'searchProgress')?.query).toMatchObject({ search_mode: 'HO' });
  expect(countOf('hdp_search_response')).toBe(1);
});

test('a search that still waits when it is fetched again goes back to asking', async () => {
  replies.searchHotel = [waiting, waiting, aSearchReply()];
  const end = follow(searchHotels());
  await jest.advanceTimersByTimeAsync(900);
  expect(end).toEqual({});
  await jest.advanceTimersByTimeAsync(1000);
  expect(end.found).toMatchObject({ productsData: { items: [{ id: 4711 }] } });
  expect(countOfRequests('searchProgress')).toBe(2);
});

describe.each([
  ['hotels', () => searchHotels(), 'searchHotel'],
  ['packages', searchPackages, 'searchHotelFlight'],
])('an older search of %s', (_, search, path) => {
  test.each([
    ['while it pauses between two questions', 500],
    ['while its first answer is on the way', 5],
  ])('ends when a newer one begins %s, and asks for nothing more', async (_when, delay) => {
    replies[path] = [waiting, aSearchReply({ products: [aWireHotel({ id: 2 })] })];
    replies.searchProgress = [{ status: 'wait' }, { status: 'ready' }];
    const older = follow(search());
    await jest.advanceTimersByTimeAsync(delay);
    const askedBefore = countOfRequests('searchProgress');
    replies[path] = [aSearchReply({ products: [aWireHotel({ id: 2 })] })];
    const newer = follow(search());
    await jest.advanceTimersByTimeAsync(5000);
    expect(older.failure).toMatchObject({ status: 1001 });
    expect(newer.found).toMatchObject({ productsData: { items: [expect.anything()] } });
    expect(countOfRequests('searchProgress')).toBe(askedBefore);
    expect(countOfRequests(path)).toBe(2);
  });

  test.each([
    ['between two questions', { status: 'wait' }],
    ['while it waits to ask again', { status: 'ready' }],
  ])('ends when its screen closes %s', async (_when, progress) => {
    replies[path] = [waiting];
    replies.searchProgress = [progress];
    const end = follow(search());
    await jest.advanceTimersByTimeAsync(500);
    cleanOngoingSearch(diContainer.get(ServiceKeys.CancelRequest), requestIds);
    await jest.advanceTimersByTimeAsync(5000);
    expect(end.failure).toMatchObject({ status: 1001 });
    expect(countOfRequests('searchProgress')).toBe(1);
  });
});

const headers = { 'x-token': 'secret' };

test.each<[string, () => void, object]>([
  [
    'ends without results',
    () => {
      replies.searchHotel = [waiting];
      replies.searchProgress = [{ status: 'noresults' }];
    },
    { message: 'error on products or filters', appSearchId: undefined },
  ],
  [
    'has a reply without a count',
    () => {
      replies.searchHotel = [aSearchReply({ counters: undefined })];
    },
    { message: 'error on products or filters' },
  ],
  [
    'has filters that tell of an error',
    () => {
      replies.filtersHotel = [{ status: 'error' }];
    },
    { status: 'error' },
  ],
  [
    'is refused',
    () => {
      replies.searchHotel = [() => ({ status: 503, headers, errorType: 'NetworkServiceError' })];
    },
    { status: 503, appSearchId: 'app-1', errorType: 'NetworkServiceError' },
  ],
  [
    'has hotels that nobody can read',
    () => {
      replies.searchHotel = [aSearchReply({ products: [{}] })];
    },
    { appSearchId: 'app-1', searchId: '99' },
  ],
])('a search that %s fails, and tells no secret', async (_, arrange, failure) => {
  arrange();
  const end = follow(searchHotels());
  await jest.advanceTimersByTimeAsync(2000);
  expect(end.failure).toMatchObject(failure);
  expect(JSON.stringify(end.failure)).not.toContain('secret');
});

test('no hotels at all are a result', async () => {
  replies.searchHotel = [
    aSearchReply({ status: 'noresults', products: [], counters: { products_count: 0 } }),
  ];
  const end = follow(searchHotels());
  await jest.advanceTimersByTimeAsync(50);
  expect(end.found).toMatchObject({ productsData: { items: [], points: [] } });
});
