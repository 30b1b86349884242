import '../../../app/registrationRoot';
import type { StoreApi } from 'zustand';
import { AtomicActionError } from '../../../core/di/atomicAction';
import { Resource } from '../../../core/resource';
import { ConsentType } from '../../../core/services/consent/consentVocabulary';
import { attributionStore } from '../../../core/stores/attributionStore';
import { createSlicedStore, forgetTraveller } from '../../../core/stores/createStore';
import { PersonalDetails } from '../../../core/user/personalDetails';
import { aFlightOffer, aFlightPrice } from '../../flights/flightBuilders';
import { FlightError, NO_ANSWER } from '../../flights/flightError';
import { flightHelper } from '../../flights/offer/flightHelper';
import { CheckoutContactInfo } from '../cart/checkoutContactInfo';
import { FlightCartConfigurationAdapter } from '../cart/flightCartConfigurationAdapter';
import { Traveller } from '../cart/traveller';
import { createFlightFunnelCartActions } from './flightFunnelCartSlice';
import { flightFunnelInputErrorFormatterHelper } from './flightFunnelInputErrorFormatterHelper';
import type { FlightFunnelState } from './flightFunnelState';
import { flightFunnelStore } from './flightFunnelStore';
import { createFlightFunnelTravellersActions } from './flightFunnelTravellersSlice';
import { _getWebviewCheckoutUrl } from './getWebviewCheckoutUrl';

const cart = {
  createEmpty: jest.fn(),
  addFlight: jest.fn(),
  getConfig: jest.fn(),
  quote: jest.fn(),
  addContactInfo: jest.fn(),
  addTravellers: jest.fn(),
};
const tracking = { logEvent: jest.fn(), logError: jest.fn() };
const ids = ['search-1', 'app-1', 'click-1'] as const;
const family = { adultsNumber: 2, children: [] };
const flight = aFlightOffer();
const QUOTATION_WAIT = 50;

function makeStore(state: Partial<FlightFunnelState> = {}) {
  const createActions = (store: StoreApi<FlightFunnelState>) => ({
    ...createFlightFunnelCartActions(
      cart,
      new FlightCartConfigurationAdapter(),
      tracking,
      flightHelper,
      { getBusinessProfile: () => 'PROFILE' },
      (cartId) => `https://pay/${cartId}`,
    )(store),
    ...createFlightFunnelTravellersActions(
      cart,
      tracking,
      flightFunnelInputErrorFormatterHelper,
      QUOTATION_WAIT,
    )(store),
  });
  return createSlicedStore<FlightFunnelState>((store) => ({
    ...flightFunnelStore.getInitialState(),
    flight,
    flightPrice: flight.priceToShow,
    priceType: 'STD',
    ...createActions(store),
    ...state,
  }));
}

/** An answer that comes when the test says so. */
function later<T>() {
  let answer: (value: T) => void = () => undefined;
  const promise = new Promise<T>((resolve) => {
    answer = resolve;
  });
  return { promise, answer };
}

beforeEach(() => {
  jest.resetAllMocks();
  cart.createEmpty.mockResolvedValue('cart-1');
  cart.getConfig.mockResolvedValue({ contact: { requiredDetails: ['EMAIL'] } });
});

test('a new cart holds the flight, says what it has to know, and is quoted', async () => {
  // Of the flight before.
  const old = new Resource<never>(undefined, true);
  const store = makeStore({ contactInfo: old, travellers: old, fares: old, selectedFare: old });
  await store.getState().createCart(family, ...ids);
  expect(cart.createEmpty).toHaveBeenCalledWith(family, 'EUR', 'search-1', 'STD');
  expect(cart.addFlight).toHaveBeenCalledWith(flight, 'cart-1');
  const state = store.getState();
  expect(state).toMatchObject({ cartId: 'cart-1', checkoutUrl: 'https://pay/cart-1' });
  expect(state.cartConfiguration.data?.contact.mandatoryBaseFields).toEqual(['EMAIL']);
  expect(state.cartQuotation.data).toBe(true);
  for (const resource of [state.contactInfo, state.travellers, state.fares, state.selectedFare]) {
    expect(resource).toEqual(new Resource());
  }
  expect(tracking.logEvent.mock.calls).toEqual([
    [
      'cart_created',
      { appSearchID: 'app-1', cart_id: 'cart-1', product_category: 'flight', businessProfile: 'PROFILE' },
    ],
  ]);
});

test.each([
  ['createEmpty', 410, 410, null],
  ['createEmpty', 1000, 500, null],
  ['addFlight', 410, 410, 'cart-1'],
  ['getConfig', 503, 500, 'cart-1'],
] as const)('%s fails with %s: the error is %s, the cart %s', async (step, status, code, cartId) => {
  cart[step].mockRejectedValue(status);
  const store = makeStore();
  await store.getState().createCart(family, ...ids);
  expect(store.getState().cartConfiguration).toEqual(new Resource(undefined, false, code));
  expect(store.getState().cartId).toBe(cartId);
  expect(store.getState().cartQuotation.hasError()).toBe(cartId === null);
  expect(tracking.logError.mock.calls[0][0]).toMatchObject({ api_name: 'createCart', error: 'Generic' });
});

test.each([
  ['without an answer, it may come later', 0, NO_ANSWER],
  ['while the cart is being restarted, too', 503, NO_ANSWER],
  ['refused, it won’t', 409, FlightError.GENERIC_ERROR],
  ['for results that are too old', 410, FlightError.SESSION_EXPIRED],
])('a quotation %s', async (_, status, error) => {
  cart.quote.mockRejectedValue({ errorType: AtomicActionError.NetworkServiceError, status });
  const store = makeStore({ cartId: 'cart-1' });
  await store.getState().quoteCart(...ids);
  expect(store.getState().cartQuotation.error).toBe(error);
});

test.each([
  ['createEmpty', 'is answered'],
  ['getConfig', 'is answered'],
  ['getConfig', 'fails'],
  ['quote', 'is answered'],
  ['quote', 'fails'],
] as const)('%s for the cart before that %s late writes nothing under the next flight', async (step, end) => {
  const slow = later<unknown>();
  cart[step].mockReturnValueOnce(slow.promise);
  const store = makeStore();
  const first = store.getState().createCart(family, ...ids);
  await new Promise(setImmediate);
  cart.createEmpty.mockResolvedValue('cart-2');
  await store.getState().createCart(family, ...ids);
  const next = store.getState();
  expect(next).toMatchObject({ cartId: 'cart-2', checkoutUrl: 'https://pay/cart-2' });
  slow.answer(end === 'fails' ? Promise.reject(500) : 'cart-1');
  await first;
  expect(store.getState()).toBe(next);
  expect(cart.quote).toHaveBeenLastCalledWith('cart-2');
});

test('nor do contact details and travellers that were sent to it', async () => {
  const reply = later<void>();
  cart.addContactInfo.mockReturnValue(reply.promise);
  cart.addTravellers.mockReturnValue(reply.promise);
  const store = makeStore({ cartId: 'cart-1', cartQuotation: new Resource<true>(true) });
  const sent = Promise.all([
    store.getState().addContactInfo(new CheckoutContactInfo('Ada'), ...ids),
    store.getState().addTravellers([new Traveller()], ...ids),
  ]);
  await store.getState().createCart(family, ...ids);
  store.setState({ cartId: 'cart-2' });
  reply.answer();
  expect(await sent).toEqual([false, false]);
  expect([store.getState().contactInfo, store.getState().travellers]).toEqual([
    new Resource(),
    new Resource(),
  ]);
});

test('who signs out leaves the cart behind, but nobody’s details', () => {
  const contactInfo = new Resource(new CheckoutContactInfo('Ada'));
  flightFunnelStore.setState({ cartId: 'cart-1', contactInfo, travellers: new Resource([new Traveller()]) });
  forgetTraveller();
  const state = flightFunnelStore.getState();
  expect([state.cartId, state.contactInfo.data, state.travellers.data]).toEqual([
    'cart-1',
    undefined,
    undefined,
  ]);
});

test('what was sent is kept as a copy, since forms edit their records', async () => {
  const store = makeStore({ cartId: 'cart-1' });
  const contact = new CheckoutContactInfo('Ada');
  expect(await store.getState().addContactInfo(contact, ...ids)).toBe(true);
  contact.name = 'Eve';
  expect(store.getState().contactInfo.data?.name).toBe('Ada');
  const traveller = new Traveller(new PersonalDetails('F', 'Ada'));
  store.getState().keepTravellers([traveller]);
  traveller.personalDetails = undefined;
  expect(store.getState().travellers.data?.[0].personalDetails?.name).toBe('Ada');
});

test.each([
  [400, ['CONTACT_EMAIL', 'CONTACT_PHONE_NUMBER'], 400, 'Validation', 'EMAIL,PHONE_NUMBER'],
  [404, [], 404, 'Generic', ''],
  [401, [], 500, 'Generic', ''],
])('a contact refused with %i and %j', async (status, codes, code, error, detail) => {
  const errors = [...codes.map((type) => ({ type })), { message: 'no type' }];
  cart.addContactInfo.mockRejectedValue({ status, data: { errors } });
  const store = makeStore({ cartId: 'cart-1' });
  const { addContactInfo, clearContactInfoErrorByType } = store.getState();
  expect(await addContactInfo(new CheckoutContactInfo(), ...ids)).toBe(false);
  expect(store.getState().contactInfo.error).toEqual({ code, inputErrors: codes });
  expect(tracking.logError.mock.calls[0][0]).toMatchObject({
    api_name: 'addContactInfo',
    error,
    error_detail: detail,
    cart_id: 'cart-1',
  });
  clearContactInfoErrorByType('CONTACT_EMAIL');
  expect(store.getState().contactInfo.error).toEqual({ code, inputErrors: codes.slice(1) });
});

test.each([
  ['is ready', new Resource<true>(true), undefined, true],
  ['arrives', new Resource<true>(undefined, true), new Resource<true>(true), true],
  ['fails', new Resource<true>(undefined, true), new Resource<true>(undefined, false, 500), false],
  ['never comes', new Resource<true>(undefined, true), undefined, false],
])('travellers wait for the quotation: it %s', async (_, cartQuotation, next, isSent) => {
  const store = makeStore({ cartId: 'cart-1', cartQuotation });
  const sending = store.getState().addTravellers([new Traveller()], ...ids);
  if (next) {
    expect(cart.addTravellers).not.toHaveBeenCalled();
    store.setState({ cartQuotation: next });
  }
  expect(await sending).toBe(isSent);
  expect(cart.addTravellers).toHaveBeenCalledTimes(isSent ? 1 : 0);
  expect(store.getState().travellers.error).toEqual(isSent ? undefined : { code: 500, inputErrors: [] });
});

test('a price that the flight isn’t sold at is none', () => {
  const plus = aFlightPrice({ typeCode: 'CORVANTA_PLUS' });
  const store = makeStore();
  store.getState().chooseFlight(aFlightOffer({ otherPrices: [plus] }));
  store.getState().chooseFlightPriceType('CORVANTA_PLUS');
  expect(store.getState().flightPrice).toBe(plus);
  store.getState().chooseFlightPriceType('OTHER');
  expect(store.getState().flightPrice).toBeNull();
});

test.each([
  ['https://pay', undefined, true, 'https://pay/hdp/checkout/carts/c'],
  ['https://pay', 'a&b#c', true, 'https://pay/hdp/checkout/carts/c?gclid=a%26b%23c'],
  ['https://pay', 'x', false, 'https://pay/hdp/checkout/carts/c'],
  ['https://pay?a=1', 'x', true, 'https://pay?a=1/hdp/checkout/carts/c&gclid=x'],
  ['https://pay?gclid=1', 'x', true, 'https://pay?gclid=1/hdp/checkout/carts/c'],
])('the payment page at %s with the click %s, measured: %s', (baseUrl, gclid, isMeasured, url) => {
  const gclidInfo = gclid === undefined ? undefined : { gclid, storedSince: 0 };
  const attribution = { getState: () => ({ ...attributionStore.getInitialState(), gclidInfo }) };
  const brand = { getFlightCartWebViewBaseUrl: () => '{}' };
  const languages = { getConfigBasedOnDeviceLanguage: () => baseUrl };
  const hasConsents = (types: readonly ConsentType[]) =>
    isMeasured && types.includes(ConsentType.Measurement);
  expect(_getWebviewCheckoutUrl(brand, languages, attribution, hasConsents, 'c')).toBe(url);
});
