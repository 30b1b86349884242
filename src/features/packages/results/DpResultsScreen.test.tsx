import '../../../app/registrationRoot';
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { renderWithProviders } from '../../../../testing/renderWithProviders';
import { FirebaseDefaultRemoteConfig } from '../../../core/config/firebaseDefaultRemoteConfig';
import { diContainer } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import { AnalyticsTrackerApi } from '../../../core/services/analytics/analyticsTrackerApi';
import { type DpResultsState, initialState } from '../../../core/stores/dpInitialState';
import { dpOpenSearchStore } from '../../../core/stores/dpOpenSearchStore';
import { dpStore } from '../../../core/stores/dpStore';
import { navigationService } from '../../../navigation/navigationService';
import { RootStack } from '../../../navigation/rootStack';
import { remoteConfiguration } from '../../../platform/remoteConfiguration';
import { aFlightLeg, aReturnLeg } from '../../flights/flightBuilders';
import { FlightClass } from '../../flights/flightClass';
import { aHotelProduct } from '../../hotels/hotelBuilders';
import { aPlace, aRoom } from '../../search/model/searchBuilders';
import { DatesSelectionType, SearchLocationType } from '../../search/model/searchVocabulary';
import type { DpFlight, DpProduct } from '../dpProduct';
import type { DpSearchResultsAndFiltersRepository } from '../search/packageLiveSearch';
import DpResultsScreen from './DpResultsScreen';

jest.mock('@shopify/flash-list/dist/recyclerview/utils/measureLayout', () =>
  jest.requireActual('../../../../testing/measuredLists').measureLists({ screen: 2000, item: 450 }),
);

const log = jest.spyOn(AnalyticsTrackerApi.getInstance(), 'log').mockResolvedValue();
const navigate = jest.spyOn(navigationService, 'navigate').mockReturnValue(true as never);
const replace = jest.spyOn(navigationService, 'replace').mockImplementation();
const search = jest.fn<
  ReturnType<DpSearchResultsAndFiltersRepository>,
  Parameters<DpSearchResultsAndFiltersRepository>
>();
diContainer.register(ServiceKeys.DpSearchResultsAndFiltersRepository, () => search);

const found = (items: DpProduct[], totalNumberOfProducts = items.length) => ({
  productsData: {
    items,
    points: [],
    metadata: { counters: { totalNumberOfProducts } },
    trackingFields: { appSearchId: 'abcdef', searchId: '99' },
  },
  filters: {
    commonFilters: { price: { from: 0, to: 3000, diagram: [] }, freeCancellation: 0 },
    liveSearchFilters: {},
  },
});
const transport: DpFlight = {
  outbound: aFlightLeg(),
  inbound: aReturnLeg(),
  mac: 'mac-1',
  requestId: 'trip-1',
};
const named = (id: number, name: string): DpProduct => ({
  hotel: aHotelProduct({ id, accommodation: { hotelId: id, name } }),
  transport,
});
const preferences: DpResultsState['searchPreferences'] = {
  origin: aPlace(),
  destinationCity: aPlace({ code: '1001', city: 'London', type: SearchLocationType.HotelCity }),
  datesSelectionType: DatesSelectionType.Calendar,
  regularDates: {},
  rooms: [aRoom(2)],
  vtSubSource: 'home',
  flightClass: FlightClass.Any,
};

beforeAll(() => remoteConfiguration.setDefaults(FirebaseDefaultRemoteConfig));
beforeEach(() => {
  jest.clearAllMocks();
  dpStore.setState({ ...initialState, searchPreferences: preferences }, true);
});

const show = () =>
  renderWithProviders(
    <NavigationContainer>
      <RootStack.Navigator screenOptions={{ headerShown: false }}>
        <RootStack.Screen name="DpResults" component={DpResultsScreen} />
      </RootStack.Navigator>
    </NavigationContainer>,
  );

test('one flight stands above all hotels, and goes with the one that is opened', async () => {
  search.mockResolvedValue(found([named(1, 'Hotel Aurora'), named(2, 'Park Inn')], 312));
  await show();
  expect(await screen.findByText('300+ results')).toBeOnTheScreen();
  expect(log).toHaveBeenCalledWith(
    'hdp_default_flight_shown',
    expect.objectContaining({ outboundIATAOrigin: 'FCO', appSearchId: 'abcdef' }),
  );

  await fireEvent.press(screen.getByTestId('PreselectedFlightInfo'));
  expect(screen.getByText(/There are 300\+ options/)).toBeOnTheScreen();
  await fireEvent.press(screen.getByText('View flight details'));
  expect(await screen.findByText('Trip details')).toBeOnTheScreen();
  expect(screen.getByText('Rome - London')).toBeOnTheScreen();

  await fireEvent.press(screen.getByRole('button', { name: /Park Inn/ }));
  expect(navigate).toHaveBeenLastCalledWith('HotelDetailsWebViewScreen', {
    webViewParams: expect.objectContaining({
      title: 'Park Inn',
      initialUrl: expect.stringMatching(/\/2\/flight-hotel\?.*accomodationOnly=false/),
    }),
  });
});

test('hotels without a flight have no flight above them', async () => {
  search.mockResolvedValue(found([{ hotel: aHotelProduct() }]));
  await show();
  expect(await screen.findByText('1 result')).toBeOnTheScreen();
  expect(screen.queryByText('View flight details')).toBeNull();
});

test('while a search runs, the place of the flight is kept only for fixed dates', async () => {
  search.mockReturnValue(new Promise(() => undefined));
  await show();
  expect(screen.getByTestId('DpFlightSkeletonContainer')).toBeOnTheScreen();
  await act(async () =>
    dpStore.setState({
      searchPreferences: { ...preferences, datesSelectionType: DatesSelectionType.FlexibleDates },
    }),
  );
  expect(screen.queryByTestId('DpFlightSkeletonContainer')).toBeNull();
  expect(screen.getByText('Choose accommodation')).toBeOnTheScreen();
});

test('a country is not searched here: its destinations come first', async () => {
  const destinationCity = aPlace({ code: 'IT', type: SearchLocationType.Country });
  dpStore.setState({ searchPreferences: { ...preferences, destinationCity } });
  await show();
  expect(search).not.toHaveBeenCalled();
  expect(dpOpenSearchStore.getState().searchPreferences.destinationCity).toBe(destinationCity);
  expect(replace).toHaveBeenCalledWith('DpOpenResults');
});

test('a failed search can be repeated, and sorted by the distance that only packages know', async () => {
  search.mockRejectedValueOnce({ status: 500 }).mockResolvedValue(found([named(1, 'Hotel Aurora')]));
  await show();
  await fireEvent.press(await screen.findByText('Retry'));
  await fireEvent.press(await screen.findByTestId('SortPill'));
  const orders = screen.getAllByRole('radio');
  await fireEvent.press(orders[orders.length - 1]);
  await waitFor(() => expect(search).toHaveBeenCalledTimes(3));
  expect(search.mock.lastCall?.[1].sort).toBe('distance_airport');
});
