import '../../../app/registrationRoot';
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { renderWithProviders } from '../../../../testing/renderWithProviders';
import { FirebaseDefaultRemoteConfig } from '../../../core/config/firebaseDefaultRemoteConfig';
import { FirebaseRemoteConfigKeys } from '../../../core/config/firebaseRemoteConfigKeys';
import { Resource } from '../../../core/resource';
import { AnalyticsTrackerApi } from '../../../core/services/analytics/analyticsTrackerApi';
import { publisherSubscriberService } from '../../../core/services/events/publisherSubscriberService';
import type { Toast } from '../../../core/services/events/toast';
import { favouritesStore, initialState } from '../../../core/stores/favouritesStore';
import { userStore } from '../../../core/stores/userStore';
import type { User } from '../../../core/user/user';
import { navigationService } from '../../../navigation/navigationService';
import { RootStack } from '../../../navigation/rootStack';
import { remoteConfiguration } from '../../../platform/remoteConfiguration';
import * as haptics from '../../../ui/components/hapticFeedback';
import { FavouriteHeart } from '../../hotels/cards/FavouriteHeart';
import { aHotelProduct } from '../../hotels/hotelBuilders';
import { PreferencesContextProvider } from '../../hotels/results/PreferencesContext';
import { aPlace, aRoom } from '../../search/model/searchBuilders';
import type { HotelSearchPreferences } from '../../search/model/searchRecords';
import { DatesSelectionType, SearchLocationType } from '../../search/model/searchVocabulary';
import { toggleFavourite } from '../changeFavourites';
import { endOfferOfCity, useHotelFavouritePress } from '../useHotelFavouritePress';

const mockAuthenticate = jest.fn<Promise<boolean | undefined>, unknown[]>();
jest.mock('../../../core/user/signIn/authenticate', () => ({
  authenticate: (...args: unknown[]) => mockAuthenticate(...args),
}));

const ROME = 1001;
const hotels = [aHotelProduct({ id: 2 }), aHotelProduct({ id: 1 })];
const searchPreferences: HotelSearchPreferences = {
  destinationCity: aPlace({
    code: String(ROME),
    type: SearchLocationType.HotelCity,
    displayTitle: 'Rome',
  }),
  datesSelectionType: DatesSelectionType.Calendar,
  regularDates: {},
  rooms: [aRoom(2)],
  vtSubSource: 'home',
};
const user = new Resource({} as User);
const log = jest.spyOn(AnalyticsTrackerApi.getInstance(), 'log').mockResolvedValue();
const feel = jest.spyOn(haptics, 'triggerHapticFeedback');
const open = jest.spyOn(navigationService, 'navigate').mockReturnValue(true);
const toasts: Toast[] = [];
publisherSubscriberService.subscribe('toast_show', (toast) => toasts.push(toast));

let shownHotel = 1;
function Host() {
  const press = useHotelFavouritePress({ hotels, searchPreferences, appSearchId: 'abc' });
  return (
    <PreferencesContextProvider value={{ searchPreferences }}>
      <FavouriteHeart productId={shownHotel} hotelName="Grand Hotel" onFavouritePress={press} />
    </PreferencesContextProvider>
  );
}
const show = () =>
  renderWithProviders(
    <NavigationContainer>
      <RootStack.Navigator screenOptions={{ headerShown: false }}>
        <RootStack.Screen name="HotelResults" component={Host} />
      </RootStack.Navigator>
    </NavigationContainer>,
  );
const heart = () => screen.getByRole('button', { name: 'Favourites, Grand Hotel' });
const isFull = () => heart().props.accessibilityState.selected;
const keptHotels = () => Object.keys(favouritesStore.getState().favourites[ROME]?.data ?? {});

beforeEach(async () => {
  jest.clearAllMocks();
  toasts.length = 0;
  shownHotel = 1;
  await remoteConfiguration.setDefaults({
    ...FirebaseDefaultRemoteConfig,
    [FirebaseRemoteConfigKeys.FavouritesEnabled]: true,
  });
  favouritesStore.setState(initialState, true);
  userStore.setState({ user });
});

test('a press keeps the hotel at once, another one removes it, and that can be undone', async () => {
  await show();
  await fireEvent.press(heart());
  expect([isFull(), keptHotels()]).toEqual([true, ['1']]);
  expect(toasts[0]).toMatchObject({ message: 'Saved to **Rome**', linkText: 'View' });
  toasts[0].onLinkPress?.();
  expect(open).toHaveBeenCalledWith('FavouritesHotelsScreen', { internalCityId: ROME, cityName: 'Rome' });

  await fireEvent.press(heart());
  expect([isFull(), keptHotels()]).toEqual([false, []]);
  expect(toasts[1]).toMatchObject({ message: 'Removed from **Rome**', linkText: 'Undo' });
  expect(feel.mock.calls.flat()).toEqual(['notificationSuccess', 'notificationWarning']);
  await act(async () => {
    toasts[1].onLinkPress?.();
    toasts[1].onLinkPress?.();
  });
  expect(isFull()).toBe(true);
  expect(toasts).toHaveLength(2);
  expect(log.mock.calls).toEqual(
    ['add', 'remove'].map((event_label) => [
      'favourite_clicked',
      {
        app_screen_name: 'HotelResults',
        event_action: 'click',
        event_label,
        provider_hotel_id: 7,
        appSearchId: 'abc',
      },
    ]),
  );
});

describe('signed out', () => {
  const pressAndSignIn = async () => {
    await fireEvent.press(heart());
    await fireEvent.press(screen.getByRole('button', { name: 'Sign in' }));
  };
  const isSheetOpen = () => screen.queryByText('Sign in to see your faves!') !== null;
  const succeed = async () => {
    userStore.setState({ user });
    return true;
  };
  beforeEach(() => userStore.setState({ user: new Resource<User>() }));

  test('the hotel is kept after the sign-in, also when the card shows another one by then', async () => {
    await show();
    let finish = () => {};
    mockAuthenticate.mockImplementation(() => {
      userStore.setState({ user: new Resource<User>(undefined, true) });
      return new Promise((resolve) => {
        finish = () => resolve(succeed());
      });
    });
    await pressAndSignIn();
    expect(screen.getByRole('button', { name: 'Sign in' })).toBeBusy();
    shownHotel = 2;
    await act(async () => finish());
    expect(mockAuthenticate).toHaveBeenCalledWith('Favourites', 'login');
    await waitFor(() => expect(keptHotels()).toEqual(['1']));
    expect(feel).not.toHaveBeenCalled();
  });

  test('a hotel that was kept before stays, and its heart is full from the sign-in on until the next press', async () => {
    toggleFavourite(hotels[1], ROME, searchPreferences);
    mockAuthenticate.mockImplementation(succeed);
    await show();
    expect(isFull()).toBe(false);
    await pressAndSignIn();
    expect([isFull(), keptHotels()]).toEqual([true, ['1']]);
    expect(toasts).toMatchObject([{ message: 'Saved to **Rome**' }]);
    await fireEvent.press(heart());
    expect(keptHotels()).toEqual([]);
  });

  test.each([
    ['is cancelled', false],
    ['fails', undefined],
    ['succeeds, but the account can’t be loaded', true],
  ])('nothing is kept when the sign-in %s', async (_name, answer) => {
    mockAuthenticate.mockResolvedValue(answer);
    await show();
    await pressAndSignIn();
    expect([isSheetOpen(), keptHotels(), toasts]).toEqual([true, [], []]);
  });

  test('the hotel is also kept, once, when the sheet was closed while the sign-in page was open', async () => {
    let finish = () => {};
    mockAuthenticate.mockReturnValue(
      new Promise((resolve) => {
        finish = () => resolve(succeed());
      }),
    );
    await show();
    await pressAndSignIn();
    await fireEvent.press(screen.getByRole('button', { name: 'Not now' }));
    await act(async () => finish());
    expect([keptHotels(), toasts.length]).toEqual([['1'], 1]);
  });

  test('the hotel is also kept when the sign-in succeeds after it had counted as cancelled', async () => {
    mockAuthenticate.mockResolvedValue(false);
    await show();
    await pressAndSignIn();
    await act(async () => userStore.setState({ user }));
    expect(keptHotels()).toEqual(['1']);
    await waitFor(() => expect(isSheetOpen()).toBe(false));
  });
});

test('whoever has come to the hotels of a city needs no way there, but may still take back a removal', async () => {
  const hide = jest.fn();
  publisherSubscriberService.subscribe('toast_hide', hide);
  await show();
  await fireEvent.press(heart());
  endOfferOfCity(ROME);
  expect(hide).toHaveBeenCalledTimes(1);
  await fireEvent.press(heart());
  endOfferOfCity(ROME);
  expect(hide).toHaveBeenCalledTimes(1);
});

test('there is no heart while favourites are switched off', async () => {
  await remoteConfiguration.setDefaults({
    ...FirebaseDefaultRemoteConfig,
    [FirebaseRemoteConfigKeys.FavouritesEnabled]: false,
  });
  await show();
  expect(screen.queryByRole('button')).toBeNull();
});
