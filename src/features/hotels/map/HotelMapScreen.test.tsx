import '../../../app/registrationRoot';
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { renderWithProviders } from '../../../../testing/renderWithProviders';
import { FirebaseDefaultRemoteConfig } from '../../../core/config/firebaseDefaultRemoteConfig';
import { FirebaseRemoteConfigKeys } from '../../../core/config/firebaseRemoteConfigKeys';
import { diContainer } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import { Resource } from '../../../core/resource';
import { AnalyticsTrackerApi } from '../../../core/services/analytics/analyticsTrackerApi';
import { initialState } from '../../../core/stores/hotelStore';
import { userStore } from '../../../core/stores/userStore';
import type { User } from '../../../core/user/user';
import { RootStack } from '../../../navigation/rootStack';
import type { Bounds, MapProps } from '../../../platform/map/mapTypes';
import { remoteConfiguration } from '../../../platform/remoteConfiguration';
import { aPlace, aRoom } from '../../search/model/searchBuilders';
import { DatesSelectionType, SearchLocationType } from '../../search/model/searchVocabulary';
import { aHotelProduct } from '../hotelBuilders';
import type { HotelProduct } from '../hotelProduct';
import type { HotelSearchResultsAndFiltersRepository } from '../search/hotelLiveSearch';
import { hotelMapStore } from '../search/hotelMapStore';
import HotelMapScreen from './HotelMapScreen';

const map: { current?: MapProps } = {};
jest.mock('./CityMap', () => ({
  CityMap: (properties: MapProps) => {
    map.current = properties;
    return properties.markers?.map(({ id, view }) => ({ ...view, key: id })) ?? null;
  },
}));

const log = jest.spyOn(AnalyticsTrackerApi.getInstance(), 'log').mockResolvedValue();
const search = jest.fn<
  ReturnType<HotelSearchResultsAndFiltersRepository>,
  Parameters<HotelSearchResultsAndFiltersRepository>
>();
diContainer.register(ServiceKeys.HotelSearchResultsAndFiltersRepository, () => search);

const found = (items: HotelProduct[]) => ({
  productsData: {
    items,
    points: [],
    metadata: { counters: { totalNumberOfProducts: items.length } },
    trackingFields: { appSearchId: 'abcdef', searchId: '99' },
  },
  filters: {
    commonFilters: { price: { from: 0, to: 3000, diagram: [] }, freeCancellation: 0 },
    liveSearchFilters: {},
  },
});
const rome = {
  destinationCity: aPlace({ code: '1001', type: SearchLocationType.HotelCity }),
  datesSelectionType: DatesSelectionType.FlexibleDates,
  regularDates: {},
  rooms: [aRoom(2), aRoom(1)],
  vtSubSource: 'home',
};
const corner = (latitude: number, longitude: number) => ({ latitude, longitude });
const OPENING: Bounds = [12.4, 41.8, 12.6, 42];
const FURTHER: Bounds = [12.5, 41.8, 12.7, 42];

beforeEach(() => {
  jest.clearAllMocks();
  hotelMapStore.setState(
    {
      ...initialState,
      productsResource: new Resource({
        products: [aHotelProduct({ id: 1, accommodation: { name: 'Hotel Aurora' } })],
        points: [{ hotelId: 7, lat: 41.95, lng: 12.55, price: '€90', nights: 3 }],
      }),
      searchPreferences: rome,
      cityCenterCoordinates: corner(41.9, 12.5),
      mapBounds: { ne: corner(42, 12.6), sw: corner(41.8, 12.4) },
    },
    true,
  );
});

const show = () =>
  renderWithProviders(
    <NavigationContainer>
      <RootStack.Navigator screenOptions={{ headerShown: false }}>
        <RootStack.Screen name="HotelMapScreen" component={HotelMapScreen} />
      </RootStack.Navigator>
    </NavigationContainer>,
  );
const stop = (visible: Bounds, isTravellersMove: boolean) =>
  act(async () => map.current?.onIdle?.(visible, isTravellersMove));

test('searches where the traveller stops, and not for the opening view or one that it frames itself', async () => {
  search.mockResolvedValue(found([]));
  await show();
  expect(map.current).toMatchObject({
    region: { bounds: OPENING },
    circles: [{ at: [[12.55, 41.95]] }],
  });
  await stop(OPENING, false);
  await stop(OPENING, true);
  expect(search).not.toHaveBeenCalled();

  await stop(FURTHER, true);
  expect(search).toHaveBeenCalledTimes(1);
  expect(search.mock.calls[0][1].mapOptions).toEqual({
    mapBounds: { ne: corner(42, 12.7), sw: corner(41.8, 12.5) },
  });
  await stop([2, 48, 3, 49], false);
  expect(search).toHaveBeenCalledTimes(1);
});

test('the card of a marker words its price for the rooms of the search', async () => {
  const { rate } = aHotelProduct();
  const hotel = aHotelProduct({
    accommodation: { name: 'Hotel Aurora' },
    rate: { price: { ...rate.price, taxesTotal: 12 } },
  });
  hotelMapStore.setState({ productsResource: new Resource({ products: [hotel], points: [] }) });
  await show();
  const marker = screen.getByRole('button', { name: 'Hotel Aurora, €150' });
  await fireEvent.press(marker);
  expect(screen.getByText(/room\/night/)).toBeOnTheScreen();
  expect(screen.getByText('€450 total, 2 rooms, 3 nights')).toBeOnTheScreen();
  await fireEvent.press(screen.getByText('+ €12 due later'));
  expect(screen.getByText('€450')).toBeOnTheScreen();
  expect(log).toHaveBeenCalledWith('hdp_map', expect.objectContaining({ event_action: 'pill' }));

  await fireEvent.press(marker);
  expect(screen.queryByTestId('HotelMapCard')).toBeNull();
  await fireEvent.press(marker);
  await act(async () => map.current?.onMove?.());
  expect(screen.queryByTestId('HotelMapCard')).toBeNull();
});

test('a hotel that is sold out has no price and cannot be opened', async () => {
  const full = aHotelProduct({ accommodation: { name: 'Hotel Aurora' }, dates: { soldOut: true } });
  hotelMapStore.setState({ productsResource: new Resource({ products: [full], points: [] }) });
  await show();
  await fireEvent.press(screen.getByRole('button', { name: /^Hotel Aurora, Sorry/ }));
  expect(screen.getByText(/sold out/)).toBeOnTheScreen();
  expect(screen.queryByText(/€/)).toBeNull();
  expect(screen.getByTestId('HotelMapCardClickable')).toBeDisabled();
});

test('a hotel found in a region is kept under the region, and its heart knows', async () => {
  await remoteConfiguration.setDefaults({
    ...FirebaseDefaultRemoteConfig,
    [FirebaseRemoteConfigKeys.FavouritesEnabled]: true,
  });
  userStore.setState({ user: new Resource({} as User) });
  const lazio = { ...rome, destinationCity: aPlace({ code: '77', type: SearchLocationType.Region }) };
  hotelMapStore.setState({ searchPreferences: lazio });
  await show();
  await fireEvent.press(screen.getByTestId('HotelMapMarker'));
  const heart = () => screen.getByRole('button', { name: /^Favourites, / });
  expect(heart()).not.toBeSelected();
  await fireEvent.press(heart());
  expect(heart()).toBeSelected();
});

test('says that a part of the city has no hotels, and asks there again with the same filters', async () => {
  const { searchOptions } = hotelMapStore.getState();
  hotelMapStore.setState({ searchOptions: { ...searchOptions, appliedFilters: { selVane: true } } });
  search.mockResolvedValueOnce(found([]));
  await show();
  await stop(FURTHER, true);
  expect(screen.getByText('No results found')).toBeOnTheScreen();

  search.mockRejectedValueOnce({ status: 500 });
  await stop([12.6, 41.8, 12.8, 42], true);
  expect(screen.queryByText('No results found')).toBeNull();
  search.mockResolvedValueOnce(found([aHotelProduct()]));
  await fireEvent.press(await screen.findByText('Retry'));
  expect(search.mock.lastCall?.[1]).toMatchObject({
    appliedFilters: { selVane: true },
    mapOptions: { mapBounds: { ne: corner(42, 12.8), sw: corner(41.8, 12.6) } },
  });
});

test('a new search that fails can be repeated, and frames what it finds', async () => {
  search.mockRejectedValueOnce({ status: 500 });
  await show();
  await act(async () => hotelMapStore.setState({ searchPreferences: { ...rome } }));
  const retry = await screen.findByText('Retry');
  expect(screen.getByTestId('FiltersPill')).toBeDisabled();
  search.mockRejectedValueOnce({ status: 500 });
  await stop(FURTHER, true);
  // The whole search again: the map may show the city of the one before.
  expect(search.mock.lastCall?.[1].mapOptions.mapBounds).toBeUndefined();
  search.mockResolvedValueOnce(
    found([aHotelProduct({ id: 2, accommodation: { latitude: 48.9, longitude: 2.3 } })]),
  );
  await fireEvent.press(retry);
  await waitFor(() => expect(screen.getByRole('button', { name: 'Hotel Aurora, €150' })).toBeOnTheScreen());
  const { region } = map.current ?? {};
  const [west, south, east, north] = region && 'bounds' in region ? region.bounds : OPENING;
  // A single hotel shows with the streets around it.
  expect([(west + east) / 2, (south + north) / 2]).toEqual([expect.closeTo(2.3), expect.closeTo(48.9)]);
  expect([east - west, north - south]).toEqual([expect.closeTo(0.01), expect.closeTo(0.01)]);
});
