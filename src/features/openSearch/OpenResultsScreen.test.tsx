import '../../app/registrationRoot';
import { NavigationContainer } from '@react-navigation/native';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { renderWithProviders } from '../../../testing/renderWithProviders';
import { FirebaseDefaultRemoteConfig } from '../../core/config/firebaseDefaultRemoteConfig';
import { diContainer } from '../../core/di/container';
import { ServiceKeys } from '../../core/di/serviceKeys';
import { initialState } from '../../core/stores/hotelStore';
import { navigationService } from '../../navigation/navigationService';
import { RootStack } from '../../navigation/rootStack';
import { remoteConfiguration } from '../../platform/remoteConfiguration';
import { aHotelProduct } from '../hotels/hotelBuilders';
import type { HotelProduct } from '../hotels/hotelProduct';
import { openSearchStore } from '../hotels/openSearchStore';
import type { HotelSearchResultsAndFiltersRepository } from '../hotels/search/hotelLiveSearch';
import { aPlace, aRoom } from '../search/model/searchBuilders';
import { DatesSelectionType, SearchLocationType } from '../search/model/searchVocabulary';
import HotelOpenFiltersScreen from './HotelOpenFiltersScreen';
import HotelOpenResultsScreen from './HotelOpenResultsScreen';

jest.mock('@shopify/flash-list/dist/recyclerview/utils/measureLayout', () =>
  jest.requireActual('../../../testing/measuredLists').measureLists({ screen: 800, item: 160 }),
);

const navigate = jest.spyOn(navigationService, 'navigate').mockReturnValue(true as never);
const goBack = jest.spyOn(navigationService, 'goBack').mockImplementation();
const search = jest.fn<
  ReturnType<HotelSearchResultsAndFiltersRepository>,
  Parameters<HotelSearchResultsAndFiltersRepository>
>();
diContainer.register(ServiceKeys.HotelSearchResultsAndFiltersRepository, () => search);
diContainer.register(ServiceKeys.AdaptHotelOpenSearchImages, () => async (products) => [...products]);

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
const rome = aHotelProduct({ id: 1 });
const venice = aHotelProduct({ id: 2, geo: { cityName: 'Venice' } });

beforeAll(() => remoteConfiguration.setDefaults(FirebaseDefaultRemoteConfig));
beforeEach(() => {
  jest.clearAllMocks();
  const searchPreferences = {
    destinationCity: aPlace({ code: 'IT', type: SearchLocationType.Country }),
    datesSelectionType: DatesSelectionType.FlexibleDates,
    regularDates: {},
    rooms: [aRoom(2)],
    vtSubSource: 'home',
  };
  openSearchStore.setState({ ...initialState, searchPreferences }, true);
});

const show = (name: 'HotelOpenResults' | 'HotelOpenFilters') =>
  renderWithProviders(
    <NavigationContainer>
      <RootStack.Navigator screenOptions={{ headerShown: false }} initialRouteName={name}>
        <RootStack.Screen name="HotelOpenResults" component={HotelOpenResultsScreen} />
        <RootStack.Screen name="HotelOpenFilters" component={HotelOpenFiltersScreen} />
      </RootStack.Navigator>
    </NavigationContainer>,
  );

test('shows the destinations of a country, after a failure too, and opens one', async () => {
  search.mockRejectedValueOnce({ status: 500 }).mockResolvedValue(found([rome, venice]));
  await show('HotelOpenResults');
  await fireEvent.press(await screen.findByText('Retry'));
  expect(await screen.findByText('2 results')).toBeOnTheScreen();
  expect(screen.getByText('Italy accommodation deals')).toBeOnTheScreen();
  await fireEvent.press(screen.getByRole('button', { name: 'Venice, Italy' }));
  expect(navigate).toHaveBeenCalledWith('HotelResults');
});

test('nothing found leads back to the search, or to one without the filters', async () => {
  search.mockResolvedValue(found([]));
  await show('HotelOpenResults');
  await fireEvent.press(await screen.findByText('Edit search'));
  expect(goBack).toHaveBeenCalledTimes(1);
  expect(screen.queryByTestId('FiltersPill')).toBeNull();
});

test('offers the kinds of houses as its only filter, and searches with them', async () => {
  search.mockResolvedValue(found([rome]));
  await show('HotelOpenFilters');
  const kinds = screen.getAllByRole('checkbox');
  expect(screen.queryByRole('switch')).toBeNull();
  await fireEvent.press(kinds[0]);
  await fireEvent.press(await screen.findByText('Show 1 result'));
  await waitFor(() => expect(search).toHaveBeenCalledTimes(2));
  const [[, counted], [, applied]] = search.mock.calls;
  expect(applied.appliedFilters).toEqual(counted.appliedFilters);
  expect(Object.keys(applied.appliedFilters)).toHaveLength(1);
});
