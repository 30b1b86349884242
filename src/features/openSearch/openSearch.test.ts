import '../../app/registrationRoot';
import { FirebaseDefaultRemoteConfig } from '../../core/config/firebaseDefaultRemoteConfig';
import { diContainer } from '../../core/di/container';
import { ServiceKeys } from '../../core/di/serviceKeys';
import { AnalyticsTrackerApi } from '../../core/services/analytics/analyticsTrackerApi';
import { dpStore } from '../../core/stores/dpStore';
import { hotelStore } from '../../core/stores/hotelStore';
import { searchStore } from '../../core/stores/searchStore';
import { navigationService } from '../../navigation/navigationService';
import { remoteConfiguration } from '../../platform/remoteConfiguration';
import { FlightClass } from '../flights/flightClass';
import { aHotelProduct } from '../hotels/hotelBuilders';
import type { HotelProduct } from '../hotels/hotelProduct';
import type { SearchKind } from '../hotels/search/liveSearch/liveSearchKind';
import { aPlace, aRoom } from '../search/model/searchBuilders';
import type { DpSearchPreferences } from '../search/model/searchRecords';
import { DatesSelectionType, SearchLocationType } from '../search/model/searchVocabulary';
import { dpOpenSearch } from './dpOpenSearch';
import { hotelOpenSearch } from './hotelOpenSearch';
import type { OpenSearch } from './openSearch';
import {
  changeOpenSearchPreferences,
  getSearchLocationFromProduct,
  onOpenSearchPreferencesUpdate,
  resetOpenSearchResource,
  searchOpen,
  searchSelectedDestination,
  updateOpenSearch,
} from './openSearchActions';

const routes: string[] = [];
const navigate = jest.fn();
const replace = jest.fn();
diContainer.register(ServiceKeys.NavigationService, () => ({
  ...navigationService,
  navigate,
  replace,
  getState: () => ({ routes: routes.map((name) => ({ name })) }) as never,
}));
const log = jest.spyOn(AnalyticsTrackerApi.getInstance(), 'log').mockResolvedValue();

const search = jest.fn();
const addPictures = jest.fn();
diContainer.register(ServiceKeys.DpSearchResultsAndFiltersRepository, () => search);
diContainer.register(ServiceKeys.HotelSearchResultsAndFiltersRepository, () => search);
diContainer.register(ServiceKeys.AdaptDpOpenSearchImages, () => addPictures);
diContainer.register(ServiceKeys.AdaptHotelOpenSearchImages, () => addPictures);

const found = (items: unknown[], totalNumberOfProducts = items.length) => ({
  productsData: {
    items,
    points: [],
    metadata: { counters: { totalNumberOfProducts } },
    trackingFields: { appSearchId: 'abcdef', searchId: '99' },
  },
  filters: { commonFilters: { price: { from: 0, to: 3000, diagram: [] }, freeCancellation: 0 } },
});

const nextYear = new Date().getFullYear() + 1;
const italy = aPlace({ code: 'IT', name: 'Italy', type: SearchLocationType.Country });
const preferences: DpSearchPreferences = {
  origin: aPlace({ code: 'LHR' }),
  destinationCity: italy,
  datesSelectionType: DatesSelectionType.Calendar,
  regularDates: {
    departureDate: new Date(nextYear, 5, 12).getTime() / 1000,
    returnDate: new Date(nextYear, 5, 15).getTime() / 1000,
  },
  rooms: [aRoom(2, 7)],
  flightClass: FlightClass.Any,
  vtSubSource: 'home',
};

beforeAll(() => remoteConfiguration.setDefaults(FirebaseDefaultRemoteConfig));
beforeEach(() => {
  jest.clearAllMocks();
  routes.length = 0;
  addPictures.mockImplementation(async (products) => products);
});

type Case = {
  openSearch: OpenSearch<SearchKind>;
  wrap: (hotel: HotelProduct) => unknown;
  results: string;
  regularStore: { getState(): { searchPreferences?: { destinationCity?: { code: string } } } };
};
const cases = [
  [
    'packages',
    {
      openSearch: dpOpenSearch,
      wrap: (hotel: HotelProduct) => ({ hotel }),
      results: 'DpResults',
      regularStore: dpStore,
    },
  ],
  [
    'hotels',
    {
      openSearch: hotelOpenSearch,
      wrap: (hotel: HotelProduct) => hotel,
      results: 'HotelResults',
      regularStore: hotelStore,
    },
  ],
] as unknown as [string, Case][];

describe.each(cases)('an open search of %s', (_, { openSearch, wrap, results, regularStore }) => {
  const { productType, useStore } = openSearch;
  const city = (id: number, geo: Partial<HotelProduct['geo']> = {}) => wrap(aHotelProduct({ id, geo }));
  const idsInList = () =>
    useStore
      .getState()
      .productsResource.data?.products?.map((product) => openSearch.describeList().getHotel(product).id);

  test('grows page by page, and keeps what it shows when a page fails', async () => {
    search.mockResolvedValueOnce(found([city(1), city(2)], 40));
    await searchOpen(openSearch, preferences);
    expect(search.mock.lastCall[1]).toMatchObject({ sort: 'recommended', pagination: { offset: 0 } });
    expect(log).toHaveBeenCalledWith(
      'hdp_result_shown',
      expect.objectContaining({ product_category: productType }),
    );
    log.mockClear();

    search.mockResolvedValueOnce(found([city(3)], 40));
    const page = { offset: 16, totalNumberOfResults: 40 };
    await updateOpenSearch(openSearch, preferences, { pagination: page });
    expect(idsInList()).toEqual([1, 2, 3]);

    search.mockRejectedValueOnce({ status: 500 });
    await updateOpenSearch(openSearch, preferences, { sort: 'price_asc' });
    expect(idsInList()).toEqual([1, 2, 3]);
    expect(useStore.getState()).toMatchObject({
      productsResource: { error: { status: 500 } },
      searchOptions: { sort: 'recommended', pagination: page },
    });
    expect(log).not.toHaveBeenCalled();
  });

  test('writes nothing when its screen closes while the pictures still load', async () => {
    let finish = () => {};
    search.mockResolvedValueOnce(found([city(1)]));
    addPictures.mockReturnValueOnce(
      new Promise((resolve) => {
        finish = () => resolve([city(1)]);
      }),
    );
    const searching = searchOpen(openSearch, preferences);
    await new Promise(setImmediate);
    openSearch.cleanOngoingRequests();
    resetOpenSearchResource(openSearch);
    finish();
    await searching;
    expect(useStore.getState().productsResource).toMatchObject({ data: undefined, isLoading: false });
  });

  test('leads from a city of the list to its results, with the same stay', async () => {
    search.mockResolvedValueOnce(found([city(1), city(2, { tagId: '123', cityName: 'Tuscany' })]));
    await searchOpen(openSearch, preferences);
    searchSelectedDestination(openSearch, 3, preferences);
    expect(navigate).not.toHaveBeenCalled();

    searchSelectedDestination(openSearch, 2, preferences);
    expect(navigate).toHaveBeenCalledWith(results);
    const search123 = {
      destinationCity: { code: '123', type: 'tag', displayTitle: 'Tuscany' },
      regularDates: preferences.regularDates,
      rooms: preferences.rooms,
    };
    expect(regularStore.getState().searchPreferences).toMatchObject(search123);
    expect(searchStore.getState().mainSearchPreferences?.[productType]).toMatchObject(search123);
  });

  test('gives way to the results of a city that was chosen in its header', () => {
    const rome = aPlace({ code: '1001', type: SearchLocationType.HotelCity });
    onOpenSearchPreferencesUpdate(openSearch, { ...preferences, destinationCity: rome });
    expect(search).not.toHaveBeenCalled();
    expect(regularStore.getState().searchPreferences?.destinationCity).toBe(rome);
    expect(replace).toHaveBeenCalledWith(results);
  });

  test('changes the search form, but not while results of one city belong to it', () => {
    const formDestination = () =>
      searchStore.getState().mainSearchPreferences?.[productType]?.destinationCity;
    changeOpenSearchPreferences(openSearch, preferences);
    expect(formDestination()).toBe(italy);
    routes.push(results);
    const spain = aPlace({ code: 'ES', type: SearchLocationType.Country });
    changeOpenSearchPreferences(openSearch, { ...preferences, destinationCity: spain });
    expect(formDestination()).toBe(italy);
    expect(useStore.getState().searchPreferences?.destinationCity).toBe(spain);
  });
});

test('a destination without a tag is its city', () => {
  const { geo } = aHotelProduct({ geo: { cityDisplayName: 'Rome, Lazio' } });
  expect(getSearchLocationFromProduct({ geo })).toMatchObject({
    code: '1001',
    type: 'hotelCity',
    displayTitle: 'Rome, Lazio',
    displaySubtitle: 'Italy',
  });
});
