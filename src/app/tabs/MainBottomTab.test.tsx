import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { renderWithProviders } from '../../../testing/renderWithProviders';
import { Resource } from '../../core/resource';
import { navigationService } from '../../navigation/navigationService';
import { RootStack } from '../../navigation/rootStack';
import { MainBottomTab } from './MainBottomTab';
import { trackTabPress } from './trackTabPress';

jest.mock('../../features/home/HomeScreen', () => () => null);
let mockFailure: Error | undefined;
jest.mock('./tabScreens', () => {
  const Empty = () => {
    if (mockFailure) {
      throw mockFailure;
    }
    return null;
  };
  return {
    FavouritesCitiesScreen: Empty,
    FlashSalesScreen: Empty,
    UserBookingsListContainer: Empty,
    ProfileScreen: Empty,
  };
});

const onShowDealsNotificationModal = jest.fn();
const onShowOnboardingNotificationModal = jest.fn();

async function open(flags: { deals?: boolean; favourites?: boolean; corvantaDeals?: boolean } = {}) {
  const Tabs = () => (
    <MainBottomTab
      user={new Resource()}
      areDealsActive={flags.deals ?? false}
      areFavouritesActive={flags.favourites ?? false}
      showCorvantaDeals={flags.corvantaDeals ?? false}
      onShowDealsNotificationModal={onShowDealsNotificationModal}
      onShowOnboardingNotificationModal={onShowOnboardingNotificationModal}
    />
  );
  await renderWithProviders(
    <NavigationContainer ref={navigationService.navigationRef}>
      <RootStack.Navigator screenOptions={{ animation: 'none' }}>
        <RootStack.Screen name="MainBottomTab" component={Tabs} />
        <RootStack.Screen name="AuthenticationArea">{() => null}</RootStack.Screen>
        <RootStack.Screen name="SearchScreen">{() => null}</RootStack.Screen>
      </RootStack.Navigator>
    </NavigationContainer>,
  );
}

const shownTabs = () => screen.getAllByTestId(/TabItem$/).map(({ props }) => props.testID);
const press = (tab: string) => fireEvent.press(screen.getByTestId(`${tab}TabItem`));

beforeEach(() => jest.clearAllMocks());

test('deals and favourites have tabs only while they are switched on', async () => {
  await open({ corvantaDeals: true });
  expect(shownTabs()).toEqual(['HomeTabItem', 'TripsTabItem', 'ProfileTabItem']);
  await screen.unmount();

  await open({ deals: true, favourites: true, corvantaDeals: true });
  expect(shownTabs()).toEqual([
    'HomeTabItem',
    'FavouritesTabItem',
    'DealsTabItem',
    'TripsTabItem',
    'ProfileTabItem',
  ]);
  expect(screen.getByText('Deals')).toBeOnTheScreen();
});

test('a tab that can’t be shown offers to try again and leaves the others in reach', async () => {
  const report = jest.spyOn(console, 'error').mockImplementation();
  await open();
  mockFailure = new Error('no connection');
  await press('Trips');
  expect(shownTabs()).toHaveLength(3);
  mockFailure = undefined;
  await fireEvent.press(screen.getByText('Retry'));
  expect(screen.queryByText('Retry')).toBeNull();
  report.mockRestore();
});

test('title and label of a tab don’t follow the system’s text size', async () => {
  await open();
  await press('Trips');
  const texts = screen.getAllByText('My trips');
  expect(texts.map(({ props }) => props.allowFontScaling)).toEqual([false, false]);
});

test('notifications of deals are offered on the way from the deals to the first tab', async () => {
  await open({ deals: true });
  for (const tab of ['Trips', 'Home', 'Home', 'Deals', 'Trips', 'Home']) {
    await press(tab);
  }
  expect(onShowDealsNotificationModal).not.toHaveBeenCalled();
  await press('Deals');
  await press('Home');
  expect(onShowDealsNotificationModal).toHaveBeenCalledTimes(1);
});

test('notifications are offered each time the traveller comes back from the sign-in incentive', async () => {
  await open();
  for (const _ of [1, 2]) {
    await act(async () =>
      navigationService.navigate('AuthenticationArea', {
        screen: 'IncentiveToLogInScreen',
        params: { startingScreen: 'Home' },
      }),
    );
    await act(async () => navigationService.navigate('SearchScreen'));
    await act(async () => navigationService.goBack());
    await act(async () => navigationService.goBack());
  }
  expect(onShowOnboardingNotificationModal).toHaveBeenCalledTimes(2);
});

test('a tap is logged under the words of its tab', () => {
  const log = jest.fn();
  for (const route of ['BookingsScreen', 'SearchScreen', undefined]) {
    trackTabPress(route, { log });
  }
  expect(log.mock.calls).toEqual([
    ['tab_bar_click', { app_screen_name: 'Bookings', event_action: 'booking' }],
  ]);
});
