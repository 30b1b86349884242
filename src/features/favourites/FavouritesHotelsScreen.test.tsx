import '../../app/registrationRoot';
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { renderWithProviders } from '../../../testing/renderWithProviders';
import { FirebaseDefaultRemoteConfig } from '../../core/config/firebaseDefaultRemoteConfig';
import { FirebaseRemoteConfigKeys } from '../../core/config/firebaseRemoteConfigKeys';
import { diContainer } from '../../core/di/container';
import { ServiceKeys } from '../../core/di/serviceKeys';
import { Resource } from '../../core/resource';
import { AnalyticsTrackerApi } from '../../core/services/analytics/analyticsTrackerApi';
import { unixDateGenerator } from '../../core/services/dates/dateServices';
import { favouritesStore, initialState } from '../../core/stores/favouritesStore';
import { userStore } from '../../core/stores/userStore';
import type { User } from '../../core/user/user';
import { SearchSelectorsNavigationHelper } from '../../navigation/helpers/searchSelectorsNavigationHelper';
import { navigationService } from '../../navigation/navigationService';
import { RootStack } from '../../navigation/rootStack';
import { type AppStateStatus, appState } from '../../platform/appState';
import { clock } from '../../platform/clock';
import { remoteConfiguration } from '../../platform/remoteConfiguration';
import { aHotelProduct } from '../hotels/hotelBuilders';
import type { HotelProduct } from '../hotels/hotelProduct';
import type { HotelSearchResultsAndFiltersRepository } from '../hotels/search/hotelLiveSearch';
import { aPlace, aRoom } from '../search/model/searchBuilders';
import type { HotelSearchPreferences } from '../search/model/searchRecords';
import { DatesSelectionType, SearchLocationType } from '../search/model/searchVocabulary';
import { setFavouritePreferences, toggleFavourite } from './changeFavourites';
import FavouritesHotelsScreen from './FavouritesHotelsScreen';

jest.mock('@shopify/flash-list/dist/recyclerview/utils/measureLayout', () =>
  jest.requireActual('../../../testing/measuredLists').measureLists({ screen: 2000, item: 450 }),
);

const SARDINIA = 2005;
const log = jest.spyOn(AnalyticsTrackerApi.getInstance(), 'log').mockResolvedValue();
const close = jest.spyOn(navigationService, 'pop').mockImplementation();
const openHotel = jest.fn();
const search = jest.fn<
  ReturnType<HotelSearchResultsAndFiltersRepository>,
  Parameters<HotelSearchResultsAndFiltersRepository>
>();
let hasConnection = true;
diContainer.registerAll({
  [ServiceKeys.HotelSearchResultsAndFiltersRepository]: () => search,
  [ServiceKeys.ShowHotelDetail]: () => openHotel,
  [ServiceKeys.NetworkStore]: () => ({ getState: () => ({ hasConnection }) }),
});

const hotel = (id: number, dates: Partial<HotelProduct['dates']> = {}) =>
  aHotelProduct({ id, accommodation: { hotelId: id, name: `Hotel ${id}` }, dates });
const findAll =
  (dates: Partial<HotelProduct['dates']> = {}): HotelSearchResultsAndFiltersRepository =>
  async (_preferences, { mapOptions }) => {
    const id = Number(mapOptions.highlightHotelId);
    return {
      productsData: {
        // The search finds others beside the one in question.
        items: [hotel(99), hotel(id, dates)],
        points: [],
        metadata: { counters: { totalNumberOfProducts: 2 } },
        trackingFields: { searchId: `search ${id}` },
      },
      filters: {
        commonFilters: { price: { from: 0, to: 3000, diagram: [] }, freeCancellation: 0 },
        liveSearchFilters: {},
      },
    };
  };

const inDays = (days: number) => unixDateGenerator.addDays(unixDateGenerator.now(), days);
const preferences = (departsIn = 30): HotelSearchPreferences => ({
  destinationCity: aPlace({
    code: String(SARDINIA),
    type: SearchLocationType.Tag,
    displayTitle: 'Sardinia',
  }),
  datesSelectionType: DatesSelectionType.Calendar,
  regularDates: { departureDate: inDays(departsIn), returnDate: inDays(departsIn + 3) },
  rooms: [aRoom(2)],
  vtSubSource: 'home',
});
const stored = () => favouritesStore.getState().favouritesPreferences[SARDINIA];

beforeEach(async () => {
  jest.clearAllMocks();
  hasConnection = true;
  await remoteConfiguration.setDefaults({
    ...FirebaseDefaultRemoteConfig,
    [FirebaseRemoteConfigKeys.FavouritesEnabled]: true,
    [FirebaseRemoteConfigKeys.HotelDetailNativeEnabled]: true,
  });
  userStore.setState({ user: new Resource({} as User) });
  favouritesStore.setState(initialState, true);
  for (const id of [812, 75]) {
    toggleFavourite(hotel(id), SARDINIA, preferences());
  }
  search.mockImplementation(findAll());
});

const show = () =>
  renderWithProviders(
    <NavigationContainer>
      <RootStack.Navigator screenOptions={{ headerShown: false }}>
        <RootStack.Screen
          name="FavouritesHotelsScreen"
          component={FavouritesHotelsScreen}
          initialParams={{ internalCityId: SARDINIA, cityName: 'Sardinia' }}
        />
      </RootStack.Navigator>
    </NavigationContainer>,
  );

test('a hotel opens for the stay that its card shows, not for the one in which it was kept', async () => {
  search.mockImplementation(findAll({ dateFrom: '2099-08-01', dateTo: '2099-08-05', accNights: 4 }));
  await show();
  await fireEvent.press(await screen.findByTestId('FavouriteCard812Clickable'));
  const [searched, searchId, product] = openHotel.mock.calls[0];
  expect(product).toMatchObject({ id: 812, dates: { dateFrom: '2099-08-01' } });
  expect([searched.vtSubSource, searchId]).toEqual(['S03FAB30S03RR02', 'search 812']);
  expect(favouritesStore.getState().favourites[SARDINIA].data[812].dates.dateFrom).toBe('2030-06-12');
  // The search may have named another hotel when these were kept.
  expect(search.mock.calls.map(([{ destinationCity }]) => destinationCity?.hotelId)).toEqual(['75', '812']);

  expect(screen.getAllByText(/^Hotel \d+$/).map(({ props }) => props.children)).toEqual([
    'Hotel 75',
    'Hotel 812',
  ]);
  expect(log).toHaveBeenCalledWith('favourite_shown', {
    app_screen_name: 'Favourite',
    event_action: 2,
    event_label: 2,
  });
});

test('days that are over are replaced before anything is priced', async () => {
  setFavouritePreferences(SARDINIA, preferences(-1));
  await show();
  await screen.findByText('Hotel 812');
  expect(search).toHaveBeenCalledTimes(2);
  for (const [{ regularDates }] of search.mock.calls) {
    expect(unixDateGenerator.isSameInDays(regularDates.departureDate ?? 0, inDays(0))).toBe(true);
    expect(unixDateGenerator.isSameInDays(regularDates.returnDate ?? 0, inDays(1))).toBe(true);
  }
});

test('left open until its days are over, the list is priced for those that can be booked', async () => {
  let report: (state: AppStateStatus) => void = () => undefined;
  jest.spyOn(appState, 'getCurrent').mockReturnValue('active');
  jest.spyOn(appState, 'subscribe').mockImplementation((listener) => {
    report = listener;
    return () => undefined;
  });
  const comeBackIn = async (days: number) => {
    await act(async () => report('background'));
    now.mockReturnValue(start + days * 86_400_000);
    await act(async () => report('active'));
  };
  // At noon a day more or less stays one where the clocks change, too.
  const start = new Date(clock.now()).setHours(12);
  const now = jest.spyOn(clock, 'now').mockReturnValue(start);
  await show();
  await screen.findByText('Hotel 812');
  await comeBackIn(29);
  expect(search).toHaveBeenCalledTimes(2);
  await comeBackIn(31);
  expect(await screen.findByText('Hotel 812')).toBeOnTheScreen();
  expect(search).toHaveBeenCalledTimes(4);
  expect(unixDateGenerator.isSameInDays(stored().regularDates.departureDate ?? 0, inDays(0))).toBe(true);
  now.mockRestore();
});

const findNone: HotelSearchResultsAndFiltersRepository = async (...asked) => {
  const reply = await findAll()(...asked);
  return { ...reply, productsData: { ...reply.productsData, items: [] } };
};
const fail = () => Promise.reject({ errorType: 'NetworkServiceError' });

test.each([
  ['no hotel is found', true, findNone, /Change your dates or destination/],
  ['the search fails', true, fail, 'Intergalactic connection error'],
  ['there is no connection', false, fail, 'No internet connection'],
])(
  'when %s, the screen says so, and dates and list can still be changed',
  async (_name, isOnline, answer, words) => {
    hasConnection = isOnline;
    search.mockImplementation(answer);
    await show();
    expect(await screen.findByText(words)).toBeOnTheScreen();
    // The dates; a chip that can't be pressed is no button.
    expect(screen.getByRole('button', { name: / - \w{3}, \d/ })).toBeEnabled();
    expect(screen.getByRole('button', { name: 'Delete list' })).toBeEnabled();

    search.mockImplementation(findAll());
    await fireEvent.press(screen.getByRole('button', { name: 'Retry' }));
    expect(await screen.findByText('Hotel 75')).toBeOnTheScreen();
  },
);

test('other guests and flexible dates are priced at once', async () => {
  const flexibleDates = { lengthOfStay: 'Weekend', monthsIndexSelection: [] } as const;
  jest
    .spyOn(SearchSelectorsNavigationHelper, 'navigateToTravellersRoomsPickerScreen')
    .mockImplementation((...[, , , , save]) => save([aRoom(1)]));
  jest
    .spyOn(SearchSelectorsNavigationHelper, 'navigateToSearchDatesSelectionScreen')
    .mockImplementation((...[, , { onFlexibleDateSelectionSave: save }]) =>
      save({ ...flexibleDates, monthsIndexSelection: [] }),
    );
  await show();
  for (const name of ['2 guests, 1 room', / - \w{3}, \d/]) {
    await screen.findByText('Hotel 812');
    await fireEvent.press(screen.getByRole('button', { name }));
  }
  await screen.findByText('Hotel 812');
  expect(search.mock.lastCall?.[0]).toMatchObject({
    rooms: [aRoom(1)],
    datesSelectionType: DatesSelectionType.FlexibleDates,
    flexibleDates,
  });
});

test('another date of a hotel that is sold out is for the whole list', async () => {
  setFavouritePreferences(SARDINIA, { datesSelectionType: DatesSelectionType.FlexibleDates });
  const alternative = [{ dateFrom: '2099-09-10', dateTo: '2099-09-12', price: 90 }];
  search.mockImplementation(findAll({ soldOut: true, alternative }));
  await show();
  await fireEvent.press((await screen.findAllByText(/10 Sep/))[0]);
  expect(stored().datesSelectionType).toBe(DatesSelectionType.Calendar);
  const { departureDate = 0 } = stored().regularDates;
  expect(unixDateGenerator.isSameAsYearMonthDayDashSeparated(departureDate, '2099-09-10')).toBe(true);
  expect(Object.keys(favouritesStore.getState().favouritesPreferences)).toEqual([String(SARDINIA)]);
});

test('an outdated run prices no further hotel, and its answer changes nothing', async () => {
  let answerLate = () => {};
  search.mockImplementationOnce(
    (...asked) =>
      new Promise((resolve) => {
        answerLate = () => resolve(findAll({ accNights: 1 })(...asked));
      }),
  );
  await show();
  await act(async () => setFavouritePreferences(SARDINIA, { rooms: [aRoom(1)] }));
  await screen.findByText('Hotel 812');
  await act(async () => answerLate());
  expect(search.mock.calls.map(([{ rooms }]) => rooms[0].adultsNumber)).toEqual([2, 1, 1]);
});

test('the screen closes once, with the last hotel', async () => {
  await show();
  await screen.findByText('Hotel 812');
  await act(async () => toggleFavourite(hotel(75), SARDINIA, preferences()));
  await waitFor(() => expect(screen.queryByText('Hotel 75')).toBeNull());
  expect(close).not.toHaveBeenCalled();
  await screen.findByText('Hotel 812');
  await fireEvent.press(screen.getByRole('button', { name: 'Delete list' }));
  await fireEvent.press(screen.getByTestId('FavouritesHotelsDeleteModalConfirm'));
  expect(favouritesStore.getState().favourites).toEqual({});
  expect(stored()).toBeDefined();
  expect(close).toHaveBeenCalledTimes(1);
});
