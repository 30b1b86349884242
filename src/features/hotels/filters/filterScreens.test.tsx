import '../../../app/registrationRoot';
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { renderWithProviders } from '../../../../testing/renderWithProviders';
import { diContainer } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import { Resource } from '../../../core/resource';
import { AnalyticsTrackerApi } from '../../../core/services/analytics/analyticsTrackerApi';
import { publisherSubscriberService } from '../../../core/services/events/publisherSubscriberService';
import { TOAST_EVENT_SHOW } from '../../../core/services/events/toast';
import { hotelFiltersStore } from '../../../core/stores/hotelFiltersStore';
import { hotelStore, initialState } from '../../../core/stores/hotelStore';
import { userStore } from '../../../core/stores/userStore';
import { navigationService } from '../../../navigation/navigationService';
import { RootStack } from '../../../navigation/rootStack';
import { aPlace, aRoom } from '../../search/model/searchBuilders';
import { DatesSelectionType } from '../../search/model/searchVocabulary';
import { aHotelProduct } from '../hotelBuilders';
import type { AvailableFilters } from '../hotelFilters';
import type { HotelSearchResultsAndFiltersRepository } from '../search/hotelLiveSearch';
import { hotelMapStore } from '../search/hotelMapStore';
import {
  HotelSearchAndFiltersRequestIdType,
  HotelSearchAndFiltersRequestIdTypeMap,
} from '../search/hotelRequestIds';
import HotelMapFiltersScreen from './HotelMapFiltersScreen';
import RegularHotelFiltersScreen from './RegularHotelFiltersScreen';

const log = jest.spyOn(AnalyticsTrackerApi.getInstance(), 'log').mockResolvedValue();
const goBack = jest.spyOn(navigationService, 'goBack').mockImplementation();
const search = jest.fn<
  ReturnType<HotelSearchResultsAndFiltersRepository>,
  Parameters<HotelSearchResultsAndFiltersRepository>
>();
diContainer.register(ServiceKeys.HotelSearchResultsAndFiltersRepository, () => search);
const showToast = jest.fn();
publisherSubscriberService.subscribe(TOAST_EVENT_SHOW, showToast);

const availableFilters: AvailableFilters = {
  commonFilters: {
    price: { from: 0, to: 500, diagram: [] },
    freeCancellation: 3,
    stars: { 5: 2, 4: 8 },
  },
  liveSearchFilters: {},
};
const counted = (totalNumberOfProducts: number) => ({
  productsData: {
    items: [aHotelProduct()],
    points: [],
    metadata: { counters: { totalNumberOfProducts } },
    trackingFields: { appSearchId: 'abcdef', searchId: '99' },
  },
  filters: availableFilters,
});

const listState = {
  ...initialState,
  productsResource: new Resource({ products: [] }),
  availableFilters,
  searchOptions: { ...initialState.searchOptions, pagination: { offset: 20, totalNumberOfResults: 57 } },
  trackingFields: { appSearchId: 'abcdef' },
  searchPreferences: {
    destinationCity: aPlace({ code: '1001' }),
    datesSelectionType: DatesSelectionType.FlexibleDates,
    regularDates: {},
    rooms: [aRoom(2)],
    vtSubSource: 'home',
  },
};

beforeEach(() => {
  jest.clearAllMocks();
  hotelStore.setState(listState, true);
  hotelMapStore.setState({ ...listState, mapBounds: undefined });
  const { productsResource, searchOptions } = listState;
  hotelFiltersStore.setState({ productsResource, searchOptions, availableFilters }, true);
});

const show = (component: typeof RegularHotelFiltersScreen = RegularHotelFiltersScreen) =>
  renderWithProviders(
    <NavigationContainer>
      <RootStack.Navigator>
        <RootStack.Screen name="HotelFilters" component={component} />
      </RootStack.Navigator>
    </NavigationContainer>,
  );
const row = (index: number) => screen.getAllByRole('checkbox')[index];
/** Also waits for the count. */
const press = (element: ReturnType<typeof row>) =>
  act(async () => {
    await fireEvent.press(element);
  });
const isChecked = (index: number) => row(index).props.accessibilityState?.checked;
/** The searches that counted, and those of the list and of the map. */
const searchesOf = (type: HotelSearchAndFiltersRequestIdType) =>
  search.mock.calls.filter((call) => call[4] === HotelSearchAndFiltersRequestIdTypeMap[type]);
const { Filters, Regular, Map: OfMap } = HotelSearchAndFiltersRequestIdType;

test('counts every choice, applies what was counted, once, and tells analytics', async () => {
  search.mockResolvedValueOnce(counted(8)).mockResolvedValueOnce(counted(1));
  await show();
  expect(screen.getByText('Show 57 results')).toBeOnTheScreen();
  await press(row(1));
  await screen.findByText('Show 8 results');
  await press(row(0));
  expect(searchesOf(Filters).map(([, { appliedFilters }]) => appliedFilters)).toEqual([
    { hotelStars: [4] },
    { hotelStars: [4, 5] },
  ]);
  expect(hotelStore.getState().searchOptions.appliedFilters).toEqual({});

  search.mockResolvedValue(counted(1));
  const apply = await screen.findByText('Show 1 result');
  await press(apply);
  await press(apply);
  expect(goBack).toHaveBeenCalledTimes(1);
  expect(searchesOf(Regular)).toHaveLength(1);
  expect(searchesOf(Regular)[0][1]).toMatchObject({
    appliedFilters: { hotelStars: [4, 5] },
    pagination: { offset: 0 },
  });
  expect(log).toHaveBeenCalledWith(
    'filtering',
    expect.objectContaining({ filter_category: 'stars', event_label: '4,5', searchID: 'abcdef' }),
  );
});

test('after a failed count the sections show what was counted last, also where that was nothing', async () => {
  jest.useFakeTimers();
  search.mockResolvedValueOnce(counted(0)).mockRejectedValueOnce({ status: 500 });
  await show();
  await press(row(0));
  expect(await screen.findByText('No results found')).toBeOnTheScreen();
  await press(row(1));
  await waitFor(() => expect(showToast).toHaveBeenCalledTimes(1));
  expect([isChecked(0), isChecked(1)]).toEqual([true, false]);
  expect(hotelFiltersStore.getState().productsResource.hasError()).toBe(true);
  await act(async () => jest.advanceTimersByTime(500));
  expect(hotelFiltersStore.getState().productsResource.hasError()).toBe(false);

  search.mockRejectedValueOnce({ status: 500 });
  await press(row(1));
  await waitFor(() => expect(showToast).toHaveBeenCalledTimes(2));
  await act(async () => jest.runAllTimers());
  jest.useRealTimers();
});

test('"Reset all" clears every section and counts anew', async () => {
  search.mockResolvedValueOnce(counted(8)).mockResolvedValueOnce(counted(57));
  await show();
  const reset = () => screen.getByText('Reset all');
  expect(reset()).toBeDisabled();
  await press(row(1));
  await screen.findByText('Show 8 results');
  await press(reset());
  expect(searchesOf(Filters)[1][1].appliedFilters).toEqual({});
  expect(isChecked(1)).toBe(false);
});

test('member prices are a filter for those who are signed in', async () => {
  await show();
  expect(screen.queryByText('selvane')).toBeNull();
  await act(async () => userStore.setState({ user: new Resource({} as never) }));
  expect(screen.getByText('selvane')).toBeOnTheScreen();
});

test('the filters of the map hold for the list too, and leave the map its window', async () => {
  const mapBounds = { ne: { latitude: 42, longitude: 13 }, sw: { latitude: 41, longitude: 12 } };
  hotelMapStore.setState(({ searchOptions }) => ({
    searchOptions: { ...searchOptions, mapOptions: { mapBounds } },
  }));
  search.mockResolvedValue(counted(8));
  await show(HotelMapFiltersScreen);
  await press(row(1));
  await press(await screen.findByText('Show 8 results'));
  expect(searchesOf(Regular)[0][1]).toMatchObject({ appliedFilters: { hotelStars: [4] } });
  expect(searchesOf(OfMap)[0][1]).toMatchObject({
    appliedFilters: { hotelStars: [4] },
    mapOptions: { mapBounds },
    pagination: { offset: 0 },
  });
});
