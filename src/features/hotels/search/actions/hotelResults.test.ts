import '../../../../app/registrationRoot';
import { FirebaseDefaultRemoteConfig } from '../../../../core/config/firebaseDefaultRemoteConfig';
import { diContainer } from '../../../../core/di/container';
import { ServiceKeys } from '../../../../core/di/serviceKeys';
import { Resource } from '../../../../core/resource';
import { AnalyticsTrackerApi } from '../../../../core/services/analytics/analyticsTrackerApi';
import { unixDateFormatter } from '../../../../core/services/dates/dateServices';
import { dpStore } from '../../../../core/stores/dpStore';
import { hotelDetailStore } from '../../../../core/stores/hotelDetailStore';
import { hotelFiltersStore } from '../../../../core/stores/hotelFiltersStore';
import { hotelStore, initialState } from '../../../../core/stores/hotelStore';
import { defaultHotelSearchOptions, type HotelSearchOptions } from '../../../../core/stores/searchDefaults';
import { navigationService } from '../../../../navigation/navigationService';
import { remoteConfiguration } from '../../../../platform/remoteConfiguration';
import { FlightClass } from '../../../flights/flightClass';
import { dpMapStore } from '../../../packages/dpMapStore';
import type { DpProduct } from '../../../packages/dpProduct';
import { updateDpMapSearch, updateDpSearch } from '../../../packages/search/dpSearchActions';
import { aPlace, aRoom } from '../../../search/model/searchBuilders';
import type { DpSearchPreferences } from '../../../search/model/searchRecords';
import { DatesSelectionType, SearchLocationType } from '../../../search/model/searchVocabulary';
import { aHotelProduct } from '../../hotelBuilders';
import type { AvailableFilters } from '../../hotelFilters';
import type { HotelPoint, HotelProduct } from '../../hotelProduct';
import { openSearchStore } from '../../openSearchStore';
import { hotelMapStore } from '../hotelMapStore';
import { createCancellation, LiveSearchFailure } from '../liveSearch/liveSearchFailure';
import { onHotelMapSetSearchPreferences, onHotelSearchPreferencesUpdate } from './changeHotelSearch';
import { getHotelCardBasePriceTexts } from './getHotelCardBasePriceTexts';
import { resetHotelError } from './hotelResultsState';
import {
  searchHotel,
  searchHotelMap,
  updateHotelFiltersSearch,
  updateHotelMapSearch,
  updateHotelSearch,
} from './hotelSearchActions';
import { showHotelDetail } from './showHotelDetail';
import { showHotelMapFilters, showRegularHotelFilters } from './showHotelFilters';
import { showHotelMap } from './showHotelMap';

const filters: AvailableFilters = {
  commonFilters: { price: { from: 0, to: 3000, diagram: [1] }, freeCancellation: 1 },
  liveSearchFilters: {},
};
const aSecret = (id: number, accommodation?: Partial<HotelProduct['accommodation']>) => {
  const hotel = aHotelProduct({ id, accommodation });
  return { ...hotel, rate: { ...hotel.rate, flags: { ...hotel.rate.flags, velaMaskHotel: true } } };
};
const hotels = (...ids: number[]) => ids.map((id) => aHotelProduct({ id }));
const aPoint = (hotelId: number): HotelPoint => ({ hotelId, lat: 1, lng: 1, price: '€100', nights: 3 });
const found = (items: (HotelProduct | DpProduct)[], { total = 57, points = [aPoint(900)] } = {}) => ({
  productsData: {
    items,
    points,
    metadata: { counters: { totalNumberOfProducts: total } },
    trackingFields: { appSearchId: 'app-1', searchId: '99' },
  },
  filters,
});

const search = jest.fn();
const log = jest.spyOn(AnalyticsTrackerApi.getInstance(), 'log').mockResolvedValue();
const navigate = jest.spyOn(navigationService, 'navigate').mockImplementation();
const replace = jest.spyOn(navigationService, 'replace').mockImplementation();
const getNavigationState = jest.spyOn(navigationService, 'getState');
const open = (...names: string[]) =>
  getNavigationState.mockReturnValue({ routes: names.map((name) => ({ name, key: name })) } as never);

const preferences: DpSearchPreferences = {
  destinationCity: aPlace({ code: '1001', type: SearchLocationType.HotelCity }),
  datesSelectionType: DatesSelectionType.Calendar,
  regularDates: {},
  rooms: [aRoom(2)],
  flightClass: FlightClass.Any,
  vtSubSource: 'home',
};

const ids = (store: typeof hotelStore) =>
  store.getState().productsResource.data?.products?.map(({ id }) => id) ?? null;
const lastOptions = (): HotelSearchOptions => search.mock.calls.at(-1)[1];

beforeEach(async () => {
  jest.clearAllMocks();
  await remoteConfiguration.setDefaults(FirebaseDefaultRemoteConfig);
  diContainer.registerAll({
    [ServiceKeys.HotelSearchResultsAndFiltersRepository]: () => search,
    [ServiceKeys.DpSearchResultsAndFiltersRepository]: () => search,
  });
  search.mockReset().mockResolvedValue(found(hotels(1, 2)));
  hotelStore.setState(initialState, true);
  open('HotelResults');
});

describe('the list of hotels', () => {
  test('begins anew with every search, page after page, without repeating a hotel', async () => {
    hotelStore.setState({
      searchOptions: { ...defaultHotelSearchOptions, appliedFilters: { selVane: true } },
    });
    await searchHotel(preferences);
    expect(lastOptions()).toEqual(defaultHotelSearchOptions);
    expect(hotelStore.getState()).toMatchObject({
      trackingFields: { appSearchId: 'app-1', searchId: '99' },
      searchOptions: { pagination: { totalNumberOfResults: 57 } },
      availableFilters: filters,
    });

    search.mockResolvedValue(found(hotels(2, 3), { points: [] }));
    await updateHotelSearch(preferences, { pagination: { offset: 20, totalNumberOfResults: 57 } });
    expect(ids(hotelStore)).toEqual([1, 2, 3]);
    expect(search).toHaveBeenLastCalledWith(
      expect.objectContaining({ vtSubSource: 'S03RRB30S03RR01' }),
      expect.objectContaining({ pagination: { offset: 20, totalNumberOfResults: 57 } }),
      filters,
      'app-1',
      { results: 'hotel_search', filters: 'hotel_filters', status: 'hotel_status' },
      false,
      undefined,
    );

    await updateHotelSearch(preferences, { sort: 'price_asc' });
    expect(lastOptions().pagination.offset).toBe(0);
    expect(ids(hotelStore)).toEqual([2, 3]);
  });

  test('keeps its hotels when an update fails, and is empty when a search does', async () => {
    await searchHotel(preferences);
    const failure = new LiveSearchFailure({ status: 503, appSearchId: 'app-2' });
    search.mockRejectedValue(failure);
    await updateHotelSearch(preferences, { sort: 'price_asc' });
    expect(hotelStore.getState()).toMatchObject({
      productsResource: { error: failure, isLoading: false },
      searchOptions: { sort: 'recommended' },
    });
    expect(ids(hotelStore)).toEqual([1, 2]);
    resetHotelError();
    expect(hotelStore.getState().productsResource.hasError()).toBe(false);
    expect(ids(hotelStore)).toEqual([1, 2]);

    await searchHotel(preferences);
    expect(ids(hotelStore)).toBeNull();
    expect(hotelStore.getState().trackingFields).toEqual({ appSearchId: 'app-2', searchId: undefined });
    expect(log.mock.calls.filter(([event]) => event === 'hdp_page_shown')).toHaveLength(1);
  });

  test('counts no hotels that nobody can see', async () => {
    search.mockResolvedValue(found([]));
    await searchHotel(preferences);
    expect(hotelStore.getState().searchOptions.pagination.totalNumberOfResults).toBe(0);
  });

  test('leaves everything to the search that has taken over', async () => {
    search.mockRejectedValue(createCancellation());
    await searchHotel(preferences);
    expect(hotelStore.getState().productsResource).toMatchObject({ isLoading: true, error: undefined });
    expect(log).not.toHaveBeenCalled();
  });
});

describe('the map', () => {
  test('shows each hotel of the list once, and no secret one', () => {
    const products = [aSecret(1), ...hotels(...Array.from({ length: 24 }, (_, index) => index + 2))];
    const points = [aPoint(1), aPoint(2), aPoint(900)];
    const options = { ...defaultHotelSearchOptions, pagination: { offset: 20, totalNumberOfResults: 57 } };
    hotelStore.setState({ productsResource: new Resource({ products, points }), searchOptions: options });
    showHotelMap(hotelStore.getState());
    const map = hotelMapStore.getState();
    expect(ids(hotelMapStore)).toEqual(products.slice(1, 21).map(({ id }) => id));
    expect(map.productsResource.data?.points?.map(({ hotelId }) => hotelId)).toEqual([22, 23, 24, 25, 900]);
    expect(map.searchOptions.pagination).toEqual({ offset: 0, totalNumberOfResults: 57 });
    expect(ids(hotelStore)).toHaveLength(25);
    expect(navigate).toHaveBeenCalledWith('HotelMapScreen');
  });

  test('frames what a new search found, secret hotels included, and keeps its frame when it moves', async () => {
    const near = aHotelProduct({ id: 1, accommodation: { latitude: 40, longitude: 0 } });
    search.mockResolvedValue(found([near, aSecret(3, { latitude: 50, longitude: 10 })]));
    await searchHotelMap(preferences);
    const frame = {
      cityCenterCoordinates: { latitude: 45, longitude: 5 },
      mapBounds: { ne: { latitude: 50, longitude: 10 }, sw: { latitude: 40, longitude: 0 } },
    };
    expect(hotelMapStore.getState()).toMatchObject(frame);
    expect(ids(hotelMapStore)).toEqual([1]);

    hotelMapStore.setState({ searchPreferences: preferences });
    search.mockResolvedValue(found(hotels(7)));
    await updateHotelMapSearch({ pagination: { offset: 20, totalNumberOfResults: 57 } });
    expect(lastOptions().pagination.offset).toBe(0);
    expect(hotelMapStore.getState()).toMatchObject(frame);
    expect(ids(hotelMapStore)).toEqual([7]);
  });

  test.each([
    [
      'an answer for the map before',
      () => updateHotelMapSearch({}),
      () => showHotelMap(hotelStore.getState()),
      hotelMapStore,
    ],
    [
      'a count of the filters before',
      () => updateHotelFiltersSearch(preferences, { appliedFilters: { selVane: true } }),
      () => {
        const { productsResource, searchOptions, availableFilters } = hotelStore.getState();
        showRegularHotelFilters(productsResource, searchOptions, availableFilters);
      },
      hotelFiltersStore,
    ],
  ])('%s comes too late once the next one opens', async (_, ask, openNext, store) => {
    hotelStore.setState({ productsResource: new Resource({ products: hotels(1), points: [] }) });
    hotelMapStore.setState({ searchPreferences: preferences });
    let answer = (_results: unknown) => {};
    search.mockReturnValue(
      new Promise((resolve) => {
        answer = resolve;
      }),
    );
    const asking = ask();
    openNext();
    answer(found(hotels(99)));
    await asking;
    expect(store.getState().productsResource.data?.products?.map(({ id }) => id)).toEqual([1]);
    expect(store.getState().searchOptions.appliedFilters).toEqual({});
  });

  test.each([
    ['the whole destination', 57, 57],
    ['itself when the list has failed', 0, 12],
  ])('counts its filters over %s', (_, inList, expected) => {
    const mapBounds = { ne: { latitude: 1, longitude: 1 }, sw: { latitude: 0, longitude: 0 } };
    const withTotal = (totalNumberOfResults: number) => ({
      ...defaultHotelSearchOptions,
      pagination: { offset: 0, totalNumberOfResults },
    });
    hotelMapStore.setState({ searchOptions: { ...withTotal(12), mapOptions: { mapBounds } } });
    hotelStore.setState({ searchOptions: withTotal(inList) });
    showHotelMapFilters();
    expect(hotelFiltersStore.getState().searchOptions).toMatchObject({
      mapOptions: { mapBounds: undefined },
      pagination: { totalNumberOfResults: expected },
    });
  });
});

test('packages are paged and mapped like hotels', async () => {
  const packages = (...numbers: number[]) => hotels(...numbers).map((hotel) => ({ hotel }));
  const shown = (store: typeof dpStore | typeof dpMapStore) =>
    store.getState().productsResource.data?.products?.map(({ hotel }) => hotel.id);
  const nextPage = { pagination: { offset: 20, totalNumberOfResults: 57 } };
  dpStore.setState({ productsResource: new Resource({ products: packages(1, 2) }) });
  search.mockResolvedValue(found(packages(2, 3)));
  await updateDpSearch(preferences, nextPage);
  expect(shown(dpStore)).toEqual([1, 2, 3]);

  dpMapStore.setState({ searchPreferences: preferences, searchOptions: dpStore.getState().searchOptions });
  search.mockResolvedValue(found([{ hotel: aSecret(5) }, ...packages(6)]));
  await updateDpMapSearch({ ...dpStore.getState().searchOptions, ...nextPage });
  expect(lastOptions().pagination.offset).toBe(0);
  expect(shown(dpMapStore)).toEqual([6]);
});

describe('changed preferences', () => {
  const country = {
    ...preferences,
    destinationCity: aPlace({ code: 'IT', type: SearchLocationType.Country }),
  };

  test('a country leads from the list to the open results, unless the map does', () => {
    open('HotelResults', 'HotelMapScreen');
    onHotelSearchPreferencesUpdate(country);
    expect(replace).not.toHaveBeenCalled();
    open('HotelResults');
    onHotelSearchPreferencesUpdate(country);
    expect(replace).toHaveBeenCalledWith('HotelOpenResults');
    expect(openSearchStore.getState().searchPreferences).toEqual(country);
    expect(search).not.toHaveBeenCalled();
  });

  test('those of the map reach the list, the form and the open results, which keep their destination', () => {
    openSearchStore.setState({ searchPreferences: country });
    open('HotelOpenResults', 'HotelResults', 'HotelMapScreen');
    const changed = { ...preferences, rooms: [aRoom(1)] };
    onHotelMapSetSearchPreferences(changed);
    expect(hotelMapStore.getState().searchPreferences).toBe(changed);
    expect(hotelStore.getState().searchPreferences).toBe(changed);
    expect(openSearchStore.getState().searchPreferences).toMatchObject({
      rooms: [aRoom(1)],
      destinationCity: { code: 'IT' },
    });
  });
});

test('a hotel opens with the days of its stay, in every time zone', () => {
  const flexible = { ...preferences, datesSelectionType: DatesSelectionType.FlexibleDates };
  showHotelDetail(flexible, '99', aHotelProduct(), 'click-1', 'app-1', false);
  const { searchPreferences, trackingIds, hotelDetail } = hotelDetailStore.getState();
  const { departureDate, returnDate } = searchPreferences.regularDates ?? {};
  const toText = (date?: number | null) => unixDateFormatter.formatToYearMonthDayWithDash(date ?? 0);
  expect([departureDate, returnDate].map(toText)).toEqual(['2030-06-12', '2030-06-15']);
  expect(searchPreferences.datesSelectionType).toBe(DatesSelectionType.Calendar);
  expect(trackingIds).toMatchObject({ appSearchId: 'app-1', clickId: 'click-1' });
  expect(hotelDetail.data?.staticData.name).toBe('Hotel Aurora');
  expect(navigate).toHaveBeenCalledWith('HotelDetail', { shouldTrackHdp: false });
});

test.each([
  [{ nights: 1, rooms: 1, travellers: 2, isPerPerson: false }, ['/night', '1 night']],
  [{ nights: 3, rooms: 2, travellers: 2, isPerPerson: false }, ['room/night', '3 nights']],
  [{ nights: 3, rooms: 2, travellers: 3, isPerPerson: true }, ['room/person', '3 people']],
])('a price says what it is for: %o', (basis, expected) => {
  const { groupedPriceText, roomsText, finalText } = getHotelCardBasePriceTexts(basis);
  expect([groupedPriceText, finalText]).toEqual(expected);
  expect(roomsText).toBe(`${basis.rooms} rooms`);
});
