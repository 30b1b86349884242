/*
 * Runs the room screens in a real navigation stack, with only the booking request and the native
 * checkout replaced by mocks. Each test fills hotelDetailStore, opens a screen on top of a stub
 * hotel page, and then judges by what is on screen, by the mock calls or by the store. The mocks
 * are registered before each test, after the import of registrationRoot has run, so they take the
 * place of what it set up.
 */
import '../../../../app/registrationRoot';
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { renderWithProviders } from '../../../../../testing/renderWithProviders';
import { diContainer } from '../../../../core/di/container';
import { ServiceKeys } from '../../../../core/di/serviceKeys';
import { Resource } from '../../../../core/resource';
import { hotelDetailStore, initialState } from '../../../../core/stores/hotelDetailStore';
import { navigationService } from '../../../../navigation/navigationService';
import { RootStack } from '../../../../navigation/rootStack';
import { HotelDetailRoomPricingError } from '../backEnd/hotelDetailRequests';
import { aRoom, aStaticHotel } from '../hotelDetailBuilders';
import ChooseRoomScreen from './ChooseRoomScreen';
import RoomAmenitiesScreen from './RoomAmenitiesScreen';

const showCheckout = jest.fn();
/**
 * New for every test, so an answer set with mockRejectedValue can't leak into the next one.
 * showCheckout has no answers to forget, so clearing its calls is enough.
 */
let book: jest.Mock;

beforeEach(() => {
  jest.useFakeTimers();
  book = jest.fn();
  showCheckout.mockClear();
  diContainer.register(ServiceKeys.CreateCartProductIdRepository, () => book);
  diContainer.register(ServiceKeys.ShowHotelNativeCheckout, () => showCheckout);
});

// Lets an open sheet slide out.
afterEach(() => act(async () => void jest.runOnlyPendingTimers()));

/**
 * Starts from initialState so that nothing remains of the test before. Two rooms are searched for,
 * which decides which offers count as regular. The stack begins with the hotel page below the room
 * screen, as going back needs somewhere to land.
 */
async function open(...rooms: ReturnType<typeof aRoom>[]) {
  hotelDetailStore.setState({
    ...initialState,
    hotelDetail: new Resource({ staticData: aStaticHotel() }),
    rooms: new Resource({ rooms }),
    searchPreferences: {
      rooms: [
        { adultsNumber: 2, children: [] },
        { adultsNumber: 1, children: [] },
      ],
      vtSubSource: '',
    },
  });
  await renderWithProviders(
    <NavigationContainer
      ref={navigationService.navigationRef}
      initialState={{ index: 1, routes: [{ name: 'HotelDetail' }, { name: 'HotelDetailChooseRoom' }] }}
    >
      <RootStack.Navigator screenOptions={{ animation: 'none' }}>
        <RootStack.Screen name="HotelDetail">{() => <Text>hotel</Text>}</RootStack.Screen>
        <RootStack.Screen name="HotelDetailChooseRoom" component={ChooseRoomScreen} />
      </RootStack.Navigator>
    </NavigationContainer>,
  );
}

/**
 * The async act also lets promises that are already settled run on, so a booking with a ready
 * answer is through before the next line of the test.
 */
const press = (element: Parameters<typeof fireEvent.press>[0]) =>
  act(async () => void fireEvent.press(element));
/**
 * Queried anew on each call, because the list changes between presses. It throws when no button is
 * left, so it can't be used to check for an empty list.
 */
const bookButtons = () => screen.getAllByTestId('BookThisRoom');
const LOST = { data: { errors: ['SELECTION_ERROR'] } };

test('sets rooms apart that house the travellers in another number of rooms', async () => {
  // Room two matches the two rooms searched for and therefore comes first as 2x, although it is
  // second in the store. Room one moves down to the alternatives as 1x.
  await open(aRoom({ id: 'one' }), aRoom({ id: 'two', numberOfRooms: 2 }));
  expect(screen.getAllByText(/^\dx$/).map(({ props }) => props.children)).toEqual(['2x', '1x']);
  expect(screen.getByText('Alternative options')).toBeOnTheScreen();
});

test('books one room at a time, and tries again after a failure', async () => {
  await open(aRoom({ id: 'one' }), aRoom({ id: 'two' }));
  // Replaced when the mock is called, not when it is set up, so the press has to come before fail
  // is used. Until then the booking hangs, which gives time to look at the other button.
  let fail: (failure: unknown) => void = () => undefined;
  book.mockImplementationOnce(() => new Promise((_, reject) => (fail = reject)));
  await press(bookButtons()[0]);
  expect(bookButtons()[1]).toBeDisabled();
  await act(async () => fail({ status: 500 }));
  expect(bookButtons()[1]).toBeEnabled();
  book.mockResolvedValueOnce('shopping');
  await press(screen.getByRole('button', { name: 'Retry' }));
  expect(book).toHaveBeenCalledTimes(2);
  expect(showCheckout).toHaveBeenCalledTimes(1);
});

test('who goes back while a room is being booked sees no checkout, also when the answer comes at once', async () => {
  await open(aRoom());
  let answer: (shoppingId: string) => void = () => undefined;
  book.mockImplementationOnce(() => new Promise((resolve) => (answer = resolve)));
  await press(bookButtons()[0]);
  // Both happen in one act, so the answer is there before React has taken the screen away. The
  // cancelling must therefore happen as the removal begins; doing it on unmount could be too late.
  await act(async () => {
    navigationService.goBack();
    answer('shopping');
  });
  expect(showCheckout).not.toHaveBeenCalled();
  expect(hotelDetailStore.getState().roomSelection.isLoading).toBe(false);
});

test('a lost room leaves the list, and the last one leads back to the hotel', async () => {
  await open(aRoom({ id: 'one' }), aRoom({ id: 'two' }));
  // Rejects every time and not just once, as both rooms are to be lost. The first loss leaves one
  // room and opens the modal; the second leaves none and goes back without asking.
  book.mockRejectedValue(LOST);
  await press(bookButtons()[0]);
  expect(bookButtons()).toHaveLength(1);
  await press(screen.getByRole('button', { name: 'Choose another room' }));
  await press(bookButtons()[0]);
  expect(screen.getByText('hotel')).toBeOnTheScreen();
  expect(hotelDetailStore.getState().rooms.error).toBe(HotelDetailRoomPricingError.ForceSoldOut);
});

test('the details of a room close when new prices come without it', async () => {
  // Doesn't use open, since this test needs the amenities screen on top and its roomId in the
  // route.
  hotelDetailStore.setState({ ...initialState, rooms: new Resource({ rooms: [aRoom({ id: 'one' })] }) });
  await renderWithProviders(
    <NavigationContainer
      initialState={{
        index: 1,
        routes: [{ name: 'HotelDetail' }, { name: 'HotelDetailRoomAmenities', params: { roomId: 'one' } }],
      }}
    >
      <RootStack.Navigator screenOptions={{ animation: 'none' }}>
        <RootStack.Screen name="HotelDetail">{() => <Text>hotel</Text>}</RootStack.Screen>
        <RootStack.Screen name="HotelDetailRoomAmenities" component={RoomAmenitiesScreen} />
      </RootStack.Navigator>
    </NavigationContainer>,
  );
  expect(screen.getByText('Double room')).toBeOnTheScreen();
  // setState merges, so only the rooms are exchanged. Room one is gone from them while its details
  // are still showing.
  await act(async () =>
    hotelDetailStore.setState({ rooms: new Resource({ rooms: [aRoom({ id: 'two' })] }) }),
  );
  expect(screen.getByText('hotel')).toBeOnTheScreen();
  expect(screen.queryByText('Double room')).toBeNull();
});
