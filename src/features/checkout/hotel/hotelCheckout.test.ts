import '../../../app/registrationRoot';
import { FirebaseDefaultRemoteConfig } from '../../../core/config/firebaseDefaultRemoteConfig';
import { diContainer } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import { NetworkingClientErrorCodes } from '../../../core/networking/client/networkingClientErrorCodes';
import type { NetworkingClientWithCache } from '../../../core/networking/client/networkingClientWithCache';
import { jwtTokenUUIDProvider } from '../../../core/networking/tokens/jwTokenUUIDProvider';
import { hotelDetailStore } from '../../../core/stores/hotelDetailStore';
import { navigationService } from '../../../navigation/navigationService';
import { remoteConfiguration } from '../../../platform/remoteConfiguration';
import {
  cleanOngoingCreateHotelQuoteCheckoutCartRequest,
  createHotelQuotedCheckoutCart,
  showHotelNativeCheckout,
} from './hotelCheckoutActions';
import { hotelCheckoutStore } from './hotelCheckoutStore';

const post = jest.fn();
const navigation = { ...navigationService, navigate: jest.fn(), goBack: jest.fn(), reset: jest.fn() };
const openRoutes = jest.spyOn(navigation, 'getState');
const uuid = jest.spyOn(jwtTokenUUIDProvider, 'get');
diContainer.register(
  ServiceKeys.NetworkingClientWithCache,
  () => ({ post }) as unknown as NetworkingClientWithCache,
);
diContainer.register(ServiceKeys.NavigationService, () => navigation);

const room = { roomId: 'room-1', price: 25_050, priceScale: 2, shoppingId: 'shopping-1' };
const rooms = [
  { adultsNumber: 2, children: [{ age: 1 }] },
  { adultsNumber: 1, children: [{ age: 5 }, { age: 2 }] },
];
const routes = (...names: string[]) => {
  const list = names.map((name) => ({ name, key: name }));
  openRoutes.mockReturnValue({ ...anyState, routes: list, index: list.length - 1 });
};
const anyState = { key: 'root', routeNames: [], type: 'stack', stale: false as const };
const page = () => hotelCheckoutStore.getState().webViewParameters;

beforeAll(() => remoteConfiguration.setDefaults(FirebaseDefaultRemoteConfig));
beforeEach(() => {
  jest.clearAllMocks();
  uuid.mockResolvedValue('uuid-1');
  post.mockResolvedValue({ cartId: 'cart-1' });
  hotelCheckoutStore.setState(hotelCheckoutStore.getInitialState(), true);
  hotelDetailStore.setState(hotelDetailStore.getInitialState(), true);
  routes('MainBottomTab', 'HotelDetail', 'HotelCheckoutScreen');
  showHotelNativeCheckout(room, rooms, { actionId: 'action-1', appSearchId: 'app-1' });
});

test('a chosen room becomes a cart at the price that was shown, and its payment page', async () => {
  expect(navigation.navigate.mock.calls).toEqual([['HotelCheckoutScreen']]);
  await createHotelQuotedCheckoutCart();
  expect(post.mock.calls[0][4]).toMatchObject({
    additionalData: { idRequest: '0', priceShown: { scale: 2, value: 25_050 } },
    cartRequest: {
      travellers: [
        { type: 'INFANT', age: 1 },
        { type: 'CHILD', age: 5 },
        { type: 'CHILD', age: 2 },
        { type: 'ADULT' },
        { type: 'ADULT' },
        { type: 'ADULT' },
      ],
      user: { uuid: 'uuid-1' },
      actionId: 'action-1',
      promoId: { code: 'app-1' },
      tracingInfo: { productCategory: 'H' },
    },
    shoppingData: { shoppingId: 'shopping-1', type: 'SHOPPING_HDP_API' },
  });
  expect(page().data?.initialUrl).toMatch(/\/hdp\/checkout\/carts\/cart-1$/);
});

const refusal =
  (...types: string[]) =>
  async () =>
    Promise.reject({
      status: 409,
      errorType: 'NetworkServiceError',
      data: { errors: types.map((type) => ({ type })) },
    });
test.each([
  [
    'no room left',
    refusal('QUOTATION_ROOM_NOT_AVAILABLE', 'QUOTATION_ACCOMMODATION_NOT_AVAILABLE'),
    'no_rooms_available',
  ],
  // It was the only one.
  ['no such room', refusal('QUOTATION_ROOM_NOT_AVAILABLE'), 'no_rooms_available'],
  ['a broken cart', refusal('OTHER'), 'generic'],
  ['a cart without an id', async () => ({}), 'generic'],
])('%s leads back to the rooms', async (_, answer, error) => {
  post.mockImplementation(answer);
  await createHotelQuotedCheckoutCart();
  expect(navigation.goBack).toHaveBeenCalledTimes(1);
  expect(hotelDetailStore.getState().roomSelection.error).toBe(error);
  expect(page().data).toBeUndefined();
});

test('a checkout that was closed shows its page to no later one', async () => {
  const closed = createHotelQuotedCheckoutCart();
  cleanOngoingCreateHotelQuoteCheckoutCartRequest();
  await closed;
  expect(page().data).toBeUndefined();
});

test('a failure closes no other screen', async () => {
  post.mockImplementation(refusal('OTHER'));
  // Closed while the device's address was looked up: there was no request to cancel yet.
  const closed = createHotelQuotedCheckoutCart();
  cleanOngoingCreateHotelQuoteCheckoutCartRequest();
  await closed;
  post.mockRejectedValueOnce({ status: NetworkingClientErrorCodes.RequestCanceled });
  await createHotelQuotedCheckoutCart();
  expect(navigation.goBack).not.toHaveBeenCalled();

  routes('MainBottomTab', 'HotelDetail', 'HotelCheckoutScreen', 'WebViewScreen');
  await createHotelQuotedCheckoutCart();
  expect(navigation.goBack).not.toHaveBeenCalled();
  const [{ routes: left }] = navigation.reset.mock.calls[0];
  expect(left.map(({ name }: { name: string }) => name)).toEqual([
    'MainBottomTab',
    'HotelDetail',
    'WebViewScreen',
  ]);
});
