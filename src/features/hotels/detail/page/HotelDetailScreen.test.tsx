import '../../../../app/registrationRoot';
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { renderWithProviders } from '../../../../../testing/renderWithProviders';
import { diContainer } from '../../../../core/di/container';
import { ServiceKeys } from '../../../../core/di/serviceKeys';
import { Resource } from '../../../../core/resource';
import { AnalyticsTrackerApi } from '../../../../core/services/analytics/analyticsTrackerApi';
import { hotelDetailStore, initialState } from '../../../../core/stores/hotelDetailStore';
import { navigationService } from '../../../../navigation/navigationService';
import { RootStack } from '../../../../navigation/rootStack';
import { appState } from '../../../../platform/appState';
import { clock } from '../../../../platform/clock';
import { updateDatesForHotelDetail, updateRoomsForHotelDetail } from '../actions/changeStay';
import { setHotelForcedSoldOut } from '../actions/roomSelectionActions';
import type { RoomsPricingResult } from '../backEnd/getRoomsPricing';
import { HotelDetailRoomPricingError } from '../backEnd/hotelDetailRequests';
import { aMealPlan, aRoom, aStaticHotel } from '../hotelDetailBuilders';
import ChooseRoomScreen from '../rooms/ChooseRoomScreen';
import HotelDetailScreen from './HotelDetailScreen';

let answers: { resolve: (value: RoomsPricingResult) => void; reject: (failure: unknown) => void }[];
let returnToApp: () => void;
let now: number;
let getAccommodation: jest.Mock;
const inSeconds = (...day: [number, number, number]) => new Date(...day, 12).getTime() / 1000;

beforeEach(() => {
  jest.useFakeTimers();
  answers = [];
  now = Date.UTC(2030, 4, 1);
  jest.spyOn(clock, 'now').mockImplementation(() => now);
  const listeners: ((state: 'background' | 'active') => void)[] = [];
  jest.spyOn(appState, 'subscribe').mockImplementation((listener) => {
    listeners.push(listener);
    return () => undefined;
  });
  returnToApp = () => {
    for (const state of ['background', 'active'] as const) {
      for (const listener of listeners) {
        listener(state);
      }
    }
  };
  diContainer.register(
    ServiceKeys.GetRoomsPricingRepository,
    () => () => new Promise((resolve, reject) => answers.push({ resolve, reject })),
  );
  getAccommodation = jest.fn(() => new Promise(() => undefined));
  diContainer.register(ServiceKeys.HotelDetailAccommodationRepository, () => getAccommodation);
  hotelDetailStore.setState({
    ...initialState,
    hotelDetail: new Resource({ staticData: aStaticHotel({ fallbackPrice: '€99' }) }),
    searchPreferences: {
      rooms: [{ adultsNumber: 2, children: [] }],
      regularDates: { departureDate: inSeconds(2030, 5, 10), returnDate: inSeconds(2030, 5, 12) },
      vtSubSource: '',
    },
  });
});

// Lets an open sheet slide out.
afterEach(() => act(async () => void jest.runOnlyPendingTimers()));

const open = (shouldTrackHdp = false) =>
  renderWithProviders(
    <NavigationContainer ref={navigationService.navigationRef}>
      <RootStack.Navigator screenOptions={{ animation: 'none' }}>
        <RootStack.Screen
          name="HotelDetail"
          component={HotelDetailScreen}
          initialParams={{ shouldTrackHdp }}
        />
        <RootStack.Screen name="HotelDetailChooseRoom" component={ChooseRoomScreen} />
      </RootStack.Navigator>
    </NavigationContainer>,
  );

const answer = (price: number, rooms = [aRoom({ mealPlan: [aMealPlan({ price })] })]) =>
  act(async () => answers.at(-1)?.resolve({ roomsData: { rooms }, pricingId: `pricing ${price}` }));
const fail = (error = HotelDetailRoomPricingError.Generic) =>
  act(async () => answers.at(-1)?.reject({ error }));
const chooseDates = () => act(async () => updateDatesForHotelDetail(1_911_000_000, 1_911_200_000, ''));
const button = (name: string) => screen.getByRole('button', { name });
const price = () => screen.queryByTestId('HotelDetailFooterTextPrice');
const openScreens = () => navigationService.getState()?.routes.map(({ name }) => name);

test('a failed pricing keeps the price of the same stay, never that of another one', async () => {
  await open();
  expect(screen.getAllByText('Grand Hotel')[0]).toBeOnTheScreen();
  expect(price()).toBeNull();
  await fail();
  expect(price()).toHaveTextContent('from €99 /night');
  await fireEvent.press(button('Choose room'));
  await fireEvent.press(button('Retry'));
  await answer(120);
  expect(price()).toHaveTextContent('from €120 /night');

  await chooseDates();
  await fail();
  expect(price()).toBeNull();
  expect(button('Choose room')).toBeEnabled();
});

/** Opens the page, whose facts can't be loaded, and closes the sheet that says so. */
async function openWithoutFacts() {
  let loseConnection: (failure: unknown) => void = () => undefined;
  getAccommodation.mockImplementationOnce(() => new Promise((_, reject) => (loseConnection = reject)));
  await open();
  await act(async () => loseConnection({ status: 1000 }));
  await fireEvent.press(screen.getByTestId('SheetBackdrop'));
  await act(async () => void jest.runOnlyPendingTimers());
}

test('another try after a lost connection loads both the facts and the prices', async () => {
  await openWithoutFacts();
  await fail();
  await fireEvent.press(button('Choose room'));
  await fireEvent.press(button('Retry'));
  expect(answers).toHaveLength(2);
  expect(getAccommodation).toHaveBeenCalledTimes(2);
});

test('facts that failed can be asked for again where they are missing', async () => {
  await openWithoutFacts();
  await answer(120);
  await fireEvent.press(screen.getByRole('link', { name: 'Retry' }));
  expect(getAccommodation).toHaveBeenCalledTimes(2);
  expect(answers).toHaveLength(1);
  expect(screen.queryByRole('link', { name: 'Retry' })).toBeNull();
});

test('asks for new prices after half an hour, also when the choice of rooms was open', async () => {
  const log = jest.spyOn(AnalyticsTrackerApi.getInstance(), 'log').mockResolvedValue();
  const countSearches = () => log.mock.calls.filter(([event]) => event === 'hdp_search').length;
  await open(true);
  await answer(120);
  now += 30 * 60_000;
  await act(async () => returnToApp());
  expect(answers).toHaveLength(1);

  // A room that is lost makes the others no younger.
  await act(async () => hotelDetailStore.setState({ rooms: new Resource({ rooms: [aRoom()] }) }));
  now += 1000;
  await act(async () => returnToApp());
  expect(answers).toHaveLength(2);
  await answer(130);

  await fireEvent.press(button('Choose room'));
  expect(openScreens()).toEqual(['HotelDetail', 'HotelDetailChooseRoom']);
  expect(countSearches()).toBe(2);
  now += 31 * 60_000;
  await act(async () => returnToApp());
  expect(openScreens()).toEqual(['HotelDetail']);
  expect(answers).toHaveLength(3);
  // Nobody has searched.
  expect(countSearches()).toBe(2);
});

test.each([
  ['the page', () => undefined],
  ['the choice of rooms', () => fireEvent.press(button('Choose room'))],
  [
    'a change of travellers after the first day',
    async () => {
      now = new Date(2030, 5, 20, 0, 5).getTime();
      await act(async () => updateRoomsForHotelDetail([{ adultsNumber: 1, children: [] }], ''));
      await answer(90);
    },
  ],
])(
  'after days in the background, %s leads to prices of a stay that can still be booked',
  async (_, leave) => {
    const getStay = () => hotelDetailStore.getState().hotelDetail.data?.staticData;
    await open();
    await answer(120);
    await leave();
    const asked = answers.length;
    now = new Date(2030, 5, 20, 9).getTime();
    await act(async () => returnToApp());
    expect(answers).toHaveLength(asked + 1);
    expect(getStay()).toMatchObject({ departureDate: '2030-06-20', returnDate: '2030-06-21', nights: 1 });
  },
);

test.each([
  ['an error', () => fail(HotelDetailRoomPricingError.SoldOut)],
  ['an empty list', () => answer(0, [])],
])('a hotel sold out by %s offers other dates', async (_, end) => {
  await open();
  await end();
  await fireEvent.press(button('Choose room'));
  expect(screen.getByText("Sorry, we're fully booked")).toBeOnTheScreen();
  await fireEvent.press(screen.getAllByRole('button', { name: 'Change dates' })[0]);
  expect(screen.getByText("We're sold out for your dates")).toBeOnTheScreen();
  await chooseDates();
  await answer(120);
  expect(price()).toHaveTextContent('from €120 /night');
});

test('says at once that the last room was lost', async () => {
  await open();
  await answer(120);
  await act(async () => setHotelForcedSoldOut());
  expect(screen.getByText("Sorry, we're fully booked")).toBeOnTheScreen();
});

test('a page that still slides away asks nothing for the hotel that opens next', async () => {
  await renderWithProviders(
    <NavigationContainer ref={navigationService.navigationRef}>
      <RootStack.Navigator>
        <RootStack.Screen name="HotelResults">{() => <Text>results</Text>}</RootStack.Screen>
        <RootStack.Screen name="HotelDetail" component={HotelDetailScreen} />
      </RootStack.Navigator>
    </NavigationContainer>,
  );
  await act(async () => navigationService.navigate('HotelDetail', { shouldTrackHdp: false }));
  await answer(120);
  expect(answers).toHaveLength(1);
  await act(async () => navigationService.goBack());
  expect(screen.queryAllByText('Grand Hotel', { includeHiddenElements: true })).not.toHaveLength(0);
  await act(async () =>
    hotelDetailStore.setState({ searchPreferences: { ...initialState.searchPreferences } }),
  );
  expect(answers).toHaveLength(1);
});
