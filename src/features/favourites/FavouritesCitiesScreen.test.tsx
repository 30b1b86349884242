import '../../app/registrationRoot';
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { renderWithProviders } from '../../../testing/renderWithProviders';
import { FirebaseDefaultRemoteConfig } from '../../core/config/firebaseDefaultRemoteConfig';
import { diContainer } from '../../core/di/container';
import { ServiceKeys } from '../../core/di/serviceKeys';
import { Resource } from '../../core/resource';
import { AnalyticsTrackerApi } from '../../core/services/analytics/analyticsTrackerApi';
import { favouritesStore, initialState } from '../../core/stores/favouritesStore';
import { searchStore } from '../../core/stores/searchStore';
import { userStore } from '../../core/stores/userStore';
import type { User } from '../../core/user/user';
import { navigationService } from '../../navigation/navigationService';
import { RootStack } from '../../navigation/rootStack';
import { remoteConfiguration } from '../../platform/remoteConfiguration';
import type { LocationDetailsItem } from '../flights/airports/locationDetailsService';
import { aHotelProduct } from '../hotels/hotelBuilders';
import { toggleFavourite } from './changeFavourites';
import FavouritesCitiesScreen from './FavouritesCitiesScreen';

jest.mock('@shopify/flash-list/dist/recyclerview/utils/measureLayout', () =>
  jest.requireActual('../../../testing/measuredLists').measureLists({ screen: 800, item: 180 }),
);

const [ROME, MILAN] = [1001, 1002];
const log = jest.spyOn(AnalyticsTrackerApi.getInstance(), 'log').mockResolvedValue();
const open = jest.spyOn(navigationService, 'navigate').mockReturnValue(true);
const getPlaces = jest.fn<Promise<LocationDetailsItem[] | undefined>, []>();
let hasConnection = true;
diContainer.registerAll({
  [ServiceKeys.NetworkStore]: () => ({ getState: () => ({ hasConnection }) }),
  [ServiceKeys.LocationDetailsService]: () => getPlaces,
  [ServiceKeys.GetPlaceImagesByPlaceIds]: () => async () => [],
});

const keep = (cityId: number, id = 1) => toggleFavourite(aHotelProduct({ id }), cityId, {});

beforeEach(async () => {
  jest.clearAllMocks();
  hasConnection = true;
  await remoteConfiguration.setDefaults(FirebaseDefaultRemoteConfig);
  getPlaces.mockResolvedValue([
    { id: String(ROME), name: 'Rome' },
    { id: String(MILAN), name: 'Milan' },
  ] as LocationDetailsItem[]);
  userStore.setState({ user: new Resource({} as User) });
  favouritesStore.setState(initialState, true);
});

const show = () =>
  renderWithProviders(
    <NavigationContainer>
      <RootStack.Navigator>
        <RootStack.Screen name="FavouritesCitiesScreen" component={FavouritesCitiesScreen} />
      </RootStack.Navigator>
    </NavigationContainer>,
  );

test('shows the cities, follows the favourites, and opens a city', async () => {
  keep(ROME, 1);
  keep(ROME, 2);
  await show();
  expect(await screen.findByText('2 properties')).toBeOnTheScreen();
  await act(async () => keep(MILAN));
  expect(await screen.findByText('1 property')).toBeOnTheScreen();
  await fireEvent.press(screen.getByText('Rome'));
  expect(open).toHaveBeenCalledWith('FavouritesHotelsScreen', { internalCityId: ROME, cityName: 'Rome' });
  expect(log).toHaveBeenCalledWith('favourite_clicked', {
    app_screen_name: 'FavouritesCitiesScreen',
    event_action: 'click',
    event_label: 'favourite_card',
    provider_hotel_id: null,
    appSearchId: null,
  });
});

test('signed out, it asks for the sign-in, and after it the cities are there at once', async () => {
  keep(ROME);
  userStore.setState({ user: new Resource<User>() });
  await show();
  expect(await screen.findByText('Sign in to see your faves!')).toBeOnTheScreen();
  await act(async () => userStore.setState({ user: new Resource({} as User) }));
  expect(screen.getByText('Rome')).toBeOnTheScreen();
});

test('without favourites it leads to the hotels', async () => {
  await show();
  await fireEvent.press(await screen.findByRole('button', { name: 'Explore hotels' }));
  expect(searchStore.getState().selectedProduct?.type).toBe('hotel');
  expect(searchStore.getState().mainSearchPreferences.hotel?.vtSubSource).toBe('S03FAB30S03RR01');
  expect(open).toHaveBeenCalledWith('SearchScreen');
});

test.each([
  ['a failure', true, 'Intergalactic connection error'],
  ['a missing connection', false, 'No internet connection'],
])('tells %s from no favourites, and tries again', async (_name, isOnline, title) => {
  hasConnection = isOnline;
  keep(ROME);
  if (isOnline) {
    getPlaces.mockResolvedValueOnce(undefined);
  }
  await show();
  expect(await screen.findByText(title)).toBeOnTheScreen();
  hasConnection = true;
  await fireEvent.press(screen.getByRole('button', { name: 'Retry' }));
  expect(await screen.findByText('Rome')).toBeOnTheScreen();
});
