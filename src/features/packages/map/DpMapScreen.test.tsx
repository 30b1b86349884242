import '../../../app/registrationRoot';
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { renderWithProviders } from '../../../../testing/renderWithProviders';
import { FirebaseDefaultRemoteConfig } from '../../../core/config/firebaseDefaultRemoteConfig';
import { diContainer } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import { Resource } from '../../../core/resource';
import { AnalyticsTrackerApi } from '../../../core/services/analytics/analyticsTrackerApi';
import { dpFiltersStore } from '../../../core/stores/dpFiltersStore';
import { type DpResultsState, initialState } from '../../../core/stores/dpInitialState';
import { dpStore } from '../../../core/stores/dpStore';
import { navigationService } from '../../../navigation/navigationService';
import { RootStack } from '../../../navigation/rootStack';
import type { MapProps } from '../../../platform/map/mapTypes';
import { remoteConfiguration } from '../../../platform/remoteConfiguration';
import { FlightClass } from '../../flights/flightClass';
import { aHotelProduct } from '../../hotels/hotelBuilders';
import { aPlace, aRoom } from '../../search/model/searchBuilders';
import { DatesSelectionType, SearchLocationType } from '../../search/model/searchVocabulary';
import { dpMapStore } from '../dpMapStore';
import { DpSearchAndFiltersRequestIdType, DpSearchAndFiltersRequestIdTypeMap } from '../search/dpRequestIds';
import type { DpSearchResultsAndFiltersRepository } from '../search/packageLiveSearch';
import DpMapFiltersScreen from './DpMapFiltersScreen';
import DpMapScreen from './DpMapScreen';
import { showDpMap, showDpMapFilters } from './dpMapActions';

const map: { current?: MapProps } = {};
jest.mock('../../hotels/map/CityMap', () => ({
  CityMap: (properties: MapProps) => {
    map.current = properties;
    return properties.markers?.map(({ id, view }) => ({ ...view, key: id })) ?? null;
  },
}));

const log = jest.spyOn(AnalyticsTrackerApi.getInstance(), 'log').mockResolvedValue();
const navigate = jest.spyOn(navigationService, 'navigate').mockReturnValue(true as never);
jest.spyOn(navigationService, 'goBack').mockImplementation();
const search = jest.fn<
  ReturnType<DpSearchResultsAndFiltersRepository>,
  Parameters<DpSearchResultsAndFiltersRepository>
>();
diContainer.register(ServiceKeys.DpSearchResultsAndFiltersRepository, () => search);

const availableFilters = {
  commonFilters: { price: { from: 0, to: 3000, diagram: [] }, freeCancellation: 3 },
  liveSearchFilters: {},
};
search.mockResolvedValue({
  productsData: {
    items: [{ hotel: aHotelProduct() }],
    points: [],
    metadata: { counters: { totalNumberOfProducts: 12 } },
    trackingFields: { appSearchId: 'abcdef', searchId: '99' },
  },
  filters: availableFilters,
});

/** The list has shown its second page. */
const results: DpResultsState = {
  ...initialState,
  productsResource: new Resource({
    products: [{ hotel: aHotelProduct({ id: 1, accommodation: { name: 'Hotel Aurora' } }) }],
    points: [],
  }),
  availableFilters,
  searchOptions: { ...initialState.searchOptions, pagination: { offset: 20, totalNumberOfResults: 57 } },
  searchPreferences: {
    destinationCity: aPlace({ code: '1001', type: SearchLocationType.HotelCity }),
    datesSelectionType: DatesSelectionType.FlexibleDates,
    regularDates: {},
    rooms: [aRoom(2)],
    vtSubSource: 'home',
    flightClass: FlightClass.Economy,
  },
  trackingFields: { appSearchId: 'abcdef' },
};

beforeAll(() => remoteConfiguration.setDefaults(FirebaseDefaultRemoteConfig));
beforeEach(() => {
  jest.clearAllMocks();
  dpStore.setState(results, true);
  showDpMap(results);
});

const show = (name: 'DpMapScreen' | 'DpMapFiltersScreen', component: ComponentType) =>
  renderWithProviders(
    <NavigationContainer>
      <RootStack.Navigator>
        <RootStack.Screen name={name} component={component} />
      </RootStack.Navigator>
    </NavigationContainer>,
  );
const { Map: OfMap, Regular, Filters } = DpSearchAndFiltersRequestIdType;
const searchesOf = (type: DpSearchAndFiltersRequestIdType) =>
  search.mock.calls.filter((call) => call[4] === DpSearchAndFiltersRequestIdTypeMap[type]);

test('the map searches its window from the first package on, whatever page the list is at', async () => {
  await show('DpMapScreen', DpMapScreen);
  expect(navigate).toHaveBeenCalledWith('DpMapScreen');
  await act(async () => map.current?.onIdle?.([12, 41, 13, 42], false));
  await act(async () => map.current?.onIdle?.([12.1, 41, 13.1, 42], true));
  expect(searchesOf(OfMap)).toHaveLength(1);
  expect(searchesOf(OfMap)[0][1]).toMatchObject({
    pagination: { offset: 0 },
    mapOptions: { mapBounds: { sw: { longitude: 12.1, latitude: 41 } } },
  });
});

test('the card of a marker opens the web page of its package', async () => {
  await show('DpMapScreen', DpMapScreen);
  await fireEvent.press(screen.getByRole('button', { name: 'Hotel Aurora, €150' }));
  await fireEvent.press(screen.getByTestId('HotelMapCardClickable'));
  expect(navigate).toHaveBeenLastCalledWith('HotelDetailsWebViewScreen', {
    webViewParams: expect.objectContaining({
      title: 'Hotel Aurora',
      initialUrl: expect.stringContaining('/1/flight-hotel?'),
    }),
  });
  expect(log).toHaveBeenCalledWith(
    'hdp_result_clicked',
    expect.objectContaining({ event_action: 'box-map-hotel-pin', product_category: 'dp' }),
  );
});

test('its filters count the whole destination, and hold for list and map', async () => {
  const mapBounds = { ne: { latitude: 42, longitude: 13 }, sw: { latitude: 41, longitude: 12 } };
  dpMapStore.setState(({ searchOptions }) => ({
    searchOptions: { ...searchOptions, mapOptions: { mapBounds } },
  }));
  showDpMapFilters();
  const { unmount } = await show('DpMapFiltersScreen', DpMapFiltersScreen);
  expect(screen.getByText('Show 57 results')).toBeOnTheScreen();
  const [, , direct] = screen.getAllByRole('switch');
  await act(async () => {
    await fireEvent(direct, 'valueChange', true);
  });
  expect(searchesOf(Filters)[0][1]).toMatchObject({
    appliedFilters: { direct: true },
    mapOptions: { mapBounds: undefined },
  });
  await waitFor(() => expect(dpFiltersStore.getState().productsResource.isLoading).toBe(false));

  await fireEvent.press(screen.getByText('Show 12 results'));
  for (const [type, options] of [
    [Regular, {}],
    [OfMap, { mapOptions: { mapBounds } }],
  ] as const) {
    expect(searchesOf(type)[0][1]).toMatchObject({
      appliedFilters: { direct: true },
      pagination: { offset: 0 },
      ...options,
    });
  }
  await unmount();
  expect(log.mock.calls.filter(([event]) => event === 'filtering')).toEqual([
    ['filtering', expect.objectContaining({ filter_category: 'direct', searchID: 'abcdef' })],
  ]);
});
