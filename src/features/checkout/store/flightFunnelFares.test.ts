import '../../../app/registrationRoot';
import { wait } from '../../../core/networking/toolkit/wait';
import { Resource } from '../../../core/resource';
import { aviqorPriceFormatter } from '../../../core/services/price/aviqorPriceFormatter';
import { createSlicedStore } from '../../../core/stores/createStore';
import { aFlightOffer, aFlightPrice } from '../../flights/flightBuilders';
import { flightHelper } from '../../flights/offer/flightHelper';
import { FlightCartFaresAdapter } from '../cart/flightCartFaresAdapter';
import { FlightCartFaresServicesAdapter } from '../cart/flightCartFaresServicesAdapter';
import { createFlightFunnelFaresActions } from './flightFunnelFaresSlice';
import type { FlightFunnelState } from './flightFunnelState';
import { flightFunnelStore } from './flightFunnelStore';

const cart = { getFares: jest.fn(), getSummary: jest.fn(), addFare: jest.fn(), removeFare: jest.fn() };
const tracking = { logEvent: jest.fn(), logError: jest.fn() };
const logPriceIncrease = jest.fn();
const british = { getCurrentDeviceLocale: () => 'en-GB' };
const adapter = new FlightCartFaresAdapter(
  british,
  aviqorPriceFormatter,
  new FlightCartFaresServicesAdapter(british, aviqorPriceFormatter),
);

const euros = (value: number) => ({ value, currency: 'EUR', scale: 2 });
const aFare = (id: string, code: string | undefined, perTraveller: number, items?: object[]) => ({
  id,
  code,
  name: `Fare ${id}`,
  cost: {
    product: euros(0),
    totalCostNoPayFees: euros(2 * perTraveller),
    totalCostNoPayFeesPerTraveller: euros(perTraveller),
  },
  items,
});
const fares = (...list: object[]) => ({ fares: list, dictionary: { 'fare.item.REFUND.title': 'Refund' } });
const classic = (perTraveller = 10_000) => aFare('a', 'LIGHT', perTraveller, [{ type: 'REFUND' }]);
const flexible = aFare('b', 'FLYFLEX', 15_000);

function makeStore(state: Partial<FlightFunnelState> = {}) {
  const priceToShow = aFlightPrice({ amountAsNumber: 10_000 });
  return createSlicedStore<FlightFunnelState>((store) => ({
    ...flightFunnelStore.getInitialState(),
    cartId: 'cart-1',
    priceType: 'STD',
    flight: aFlightOffer({
      priceToShow,
      otherPrices: [aFlightPrice({ typeCode: 'CORVANTA_PLUS', amountAsNumber: 9_000 })],
      hasDifferentInboundArrivalAirport: true,
      hasDifferentInboundDepartureAirport: true,
    }),
    flightPrice: priceToShow,
    ...createFlightFunnelFaresActions(cart, adapter, tracking, flightHelper, { logPriceIncrease })(store),
    ...state,
  }));
}
type Store = ReturnType<typeof makeStore>;
const load = (store: Store) => store.getState().loadFares('search-1', 'click-1', 'app-1');
const add = (store: Store, index: number) => {
  const fare = store.getState().fares.data?.[index];
  return fare ? store.getState().addFare(fare, 'search-1', 'click-1', 'app-1') : undefined;
};

/** The fares in the cart, by their ids there. */
let held: string[];

beforeEach(() => {
  jest.resetAllMocks();
  held = [];
  cart.getFares.mockResolvedValue(fares(flexible, classic()));
  cart.getSummary.mockImplementation(async () => ({
    products: [{ type: 'FLIGHT' }, ...held.map((productId) => ({ type: 'FLEXIFARE', productId }))],
  }));
  cart.addFare.mockImplementation(async ({ externalId }) => {
    const productId = `product-${externalId}`;
    held.push(productId);
    return { productId };
  });
  cart.removeFare.mockImplementation(async ({ cartProductId }) => {
    if (!held.includes(cartProductId)) {
      throw { status: 404 };
    }
    held = held.filter((productId) => productId !== cartProductId);
  });
});

test('fares come from the plainest to the best, each with what it includes itself', async () => {
  const bag = {
    type: 'BAG',
    // biome-ignore lint/suspicious/noTemplateCurlyInString: the cart writes its placeholders like this.
    description: { traveller: 'from ${amount}' },
    metaData: { amount: euros(2550) },
  };
  cart.getFares.mockResolvedValue(
    fares(
      aFare('c', 'PLATINUM', 20_000, [{ type: 'BAG', description: {} }, { type: 'REFUND' }]),
      aFare('d', undefined, 11_000, [bag]),
      classic(),
      { id: 'unreadable' },
      aFare('free', undefined, 0),
      { ...classic(), id: undefined, cost: { ...classic().cost, product: euros(900) } },
      { ...classic(), cost: { ...classic().cost, totalCostNoPayFees: { ...euros(1), currency: '?' } } },
    ),
  );
  const store = makeStore();
  await load(store);
  const list = store.getState().fares.data ?? [];
  const services = list.map(({ includedServices }) =>
    includedServices?.map(({ label, included, costLabel }) => [label, included, costLabel]),
  );
  expect(list.map(({ name, isRecommended }) => [name, isRecommended])).toEqual([
    ['Fare d', false],
    ['Fare a', false],
    ['Fare c', true],
  ]);
  expect(services).toEqual([
    [
      ['BAG', false, 'from €25.50'],
      ['Refund', false, 'Not included'],
    ],
    [
      ['BAG', false, 'Not included'],
      ['Refund', true, null],
    ],
    [
      ['BAG', true, null],
      ['Refund', true, null],
    ],
  ]);
});

test('fares that don’t tell what they include can be bought all the same', async () => {
  cart.getFares.mockResolvedValue(fares(flexible, aFare('a', 'LIGHT', 10_000)));
  const store = makeStore();
  await load(store);
  expect(store.getState().fares.data).toMatchObject([
    { externalId: 'a', includedServices: null },
    { externalId: 'b', includedServices: null },
  ]);
  expect(await add(store, 1)).toBe(true);
});

test.each([
  ['without fares', null],
  ['without a list of them', {}],
  ['with an empty one', fares()],
  ['with none that can be read', fares({ id: 'unreadable' })],
])('a cart %s has the flight as it is, at the price of one traveller', async (_, reply) => {
  const total = (value: number) => ({ total: euros(value) });
  cart.getFares.mockResolvedValue(reply);
  cart.getSummary.mockResolvedValue({
    products: [
      { type: 'FLEXIFARE', productId: 'product-a' },
      {
        type: 'FLIGHT',
        detail: { itinerary: { costDetailsByProgram: { STD: total(30_001), CORVANTA_PLUS: total(27_000) } } },
      },
    ],
    travellers: [{}, {}, {}],
  });
  const store = makeStore();
  await load(store);
  expect(store.getState().flightPrice).toMatchObject({ amountAsNumber: 10_000, displayValue: '€100.00' });
  expect(store.getState().selectedFare.data).toMatchObject({ externalId: null, name: 'Classic' });
  const member = makeStore({ priceType: 'CORVANTA_PLUS' });
  await load(member);
  expect(member.getState()).toMatchObject({
    priceType: 'CORVANTA_PLUS',
    flightPrice: { typeCode: 'CORVANTA_PLUS', amountAsNumber: 9_000 },
    priceDifference: null,
  });
});

test.each([
  ['STD', 10_100, null, false],
  ['STD', 10_101, '€1.01', true],
  ['STD', 9_500, '€5.00', false],
  ['CORVANTA_PLUS', 9_000, null, false],
  ['CORVANTA_PLUS', 10_000, '€10.00', true],
])('the price %s has become %i: %s', async (priceType, price, priceDifference, hasPriceIncreased) => {
  cart.getFares.mockResolvedValue(fares(classic(price), flexible));
  const store = makeStore({ priceType });
  await load(store);
  expect(store.getState()).toMatchObject({
    priceDifference,
    hasPriceIncreased,
    flightPrice: { amountAsNumber: price },
    flight: {
      priceToShow: { amountAsNumber: price },
      hasDifferentInboundArrivalAirport: true,
      hasDifferentInboundDepartureAirport: true,
    },
  });
  expect(logPriceIncrease).toHaveBeenCalledTimes(hasPriceIncreased ? 1 : 0);
});

test('a new kind of fare doesn’t make the flight itself dearer', async () => {
  const { cost, ...fare } = aFare('new', 'NEWLIGHT', 13_762);
  cart.getFares.mockResolvedValue(
    fares({ ...fare, cost: { ...cost, product: euros(3762) } }, classic(), flexible),
  );
  const store = makeStore();
  await load(store);
  expect(store.getState()).toMatchObject({ priceDifference: null, flightPrice: { amountAsNumber: 10_000 } });
});

test('another fare takes the place of the one in the cart', async () => {
  const store = makeStore({ priceType: 'CORVANTA_PLUS' });
  await load(store);
  expect(await add(store, 0)).toBe(true);
  expect(await add(store, 0)).toBe(true);
  expect(cart.addFare).toHaveBeenCalledTimes(1);
  await load(store);
  expect(store.getState().selectedFare.data?.cartProductId).toBe('product-a');
  expect(await add(store, 1)).toBe(true);
  expect(cart.removeFare).toHaveBeenCalledWith(
    expect.objectContaining({ cartProductId: 'product-a' }),
    'cart-1',
  );
  expect(store.getState().selectedFare.data?.cartProductId).toBe('product-b');
  // Reports count with what the offer costs net.
  const { netPrice } = aFlightPrice();
  expect(store.getState()).toMatchObject({
    flightPrice: { amountAsNumber: 15_000, netPrice },
    priceType: 'CORVANTA_PLUS',
  });
});

test.each([
  ['is sold with the flight', 0, 0],
  ['costs something itself', 900, 1],
])('the only fare of a flight is chosen from the start; it is added when it %s', async (_, own, added) => {
  const { cost, ...fare } = classic();
  cart.getFares.mockResolvedValue(fares({ ...fare, cost: { ...cost, product: euros(own) } }));
  const store = makeStore();
  await load(store);
  expect(store.getState().selectedFare.data?.externalId).toBe('a');
  expect(await add(store, 0)).toBe(true);
  expect(await add(store, 0)).toBe(true);
  expect(cart.addFare).toHaveBeenCalledTimes(added);
});

test.each([
  ['the only fare', [], null],
  ['a fare in the cart', [flexible], 'product-a'],
])('%s costs what it does now when the fares are loaded again', async (_, others, cartProductId) => {
  const store = makeStore();
  cart.getFares.mockResolvedValue(fares(classic(), ...others));
  await load(store);
  await add(store, 0);
  cart.getFares.mockResolvedValue(fares(classic(12_000), ...others));
  await load(store);
  expect(store.getState()).toMatchObject({
    selectedFare: { data: { externalId: 'a', cartProductId, totalPrice: { amountAsNumber: 12_000 } } },
    flightPrice: { amountAsNumber: 12_000 },
  });
});

test('a fare that left the cart before the next one failed can be chosen again', async () => {
  const store = makeStore();
  await load(store);
  await add(store, 0);
  cart.addFare.mockRejectedValueOnce(410);
  expect(await add(store, 1)).toBe(false);
  expect(store.getState().selectedFare.error).toBe(410);
  expect(await add(store, 0)).toBe(true);
  expect(cart.removeFare).toHaveBeenCalledTimes(1);
  expect(cart.addFare).toHaveBeenCalledTimes(3);
  expect(store.getState().selectedFare).toMatchObject({
    data: { cartProductId: 'product-a' },
    error: undefined,
  });
});

test.each([
  ['adding another fare', cart.addFare, 'b'],
  ['removing the first one', cart.removeFare, 'b'],
  ['removing the first one', cart.removeFare, 'a'],
])('when %s got no answer, the cart holds what is chosen next, once', async (_, request, next) => {
  const store = makeStore();
  await load(store);
  await add(store, 0);
  const change = request.getMockImplementation();
  request.mockImplementationOnce(async (...args) => {
    await change?.(...args);
    throw undefined;
  });
  expect(await add(store, 1)).toBe(false);
  // Going back and forth doesn't tell either.
  await load(store);
  expect(await add(store, next === 'a' ? 0 : 1)).toBe(true);
  expect(held).toEqual([`product-${next}`]);
});

test.each([
  ['others are', fares(aFare('b', 'FLYFLEX', 15_000, []), aFare('c', 'PLATINUM', 20_000)), ['product-b']],
  ['only one other is', fares(aFare('b', 'FLYFLEX', 15_000, [])), ['product-b']],
  ['none is', null, []],
])(
  'a fare that is no longer on sale leaves the cart for the next one when %s',
  async (_, reply, expected) => {
    const store = makeStore();
    await load(store);
    await add(store, 0);
    cart.getFares.mockResolvedValue(reply);
    cart.getSummary.mockImplementation(async () => ({
      products: [
        {
          type: 'FLIGHT',
          detail: { itinerary: { costDetailsByProgram: { STD: { total: euros(10_000) } } } },
        },
        ...held.map((productId) => ({ type: 'FLEXIFARE', productId })),
      ],
      travellers: [{}],
    }));
    await load(store);
    expect(await add(store, 0)).toBe(true);
    expect(held).toEqual(expected);
  },
);

test('without a choice of fares the flight costs what the cart holds', async () => {
  const { cost, ...fare } = classic(10_900);
  cart.getFares.mockResolvedValue(fares({ ...fare, cost: { ...cost, product: euros(900) } }));
  cart.getSummary.mockResolvedValue({
    products: [
      { type: 'FLIGHT', detail: { itinerary: { costDetailsByProgram: { STD: { total: euros(20_000) } } } } },
    ],
    travellers: [{}, {}],
  });
  const store = makeStore();
  await store.getState().loadFlightPrice('search-1', 'click-1', 'app-1');
  expect(store.getState()).toMatchObject({
    flightPrice: { amountAsNumber: 10_000 },
    priceDifference: null,
    fares: { error: undefined },
  });
});

test('the fares of a new cart don’t wait for what an older one still does', async () => {
  const store = makeStore();
  await load(store);
  cart.addFare.mockReturnValue(new Promise(() => {}));
  void add(store, 0);
  store.setState({ cartId: 'cart-2', fares: new Resource(), selectedFare: new Resource() });
  await load(store);
  expect(store.getState().fares.data).toHaveLength(2);
});

test('the fares of the same cart wait until the chosen one is added', async () => {
  const store = makeStore();
  await load(store);
  cart.addFare.mockImplementation(() => wait(20).then(() => ({ productId: 'product-b' })));
  void add(store, 1);
  await load(store);
  expect(store.getState().selectedFare.data?.cartProductId).toBe('product-b');
});

test.each([
  ['taken', async () => ({ productId: 'product-b' })],
  ['refused', async () => Promise.reject(410)],
])('a fare that is %s after another flight was chosen changes nothing there', async (_, reply) => {
  const store = makeStore();
  await load(store);
  cart.addFare.mockImplementation(() => wait(20).then(reply));
  const adding = add(store, 1);
  store.setState({ cartId: 'cart-2', fares: new Resource(), selectedFare: new Resource() });
  const before = store.getState();
  expect(await adding).toBe(false);
  expect(store.getState()).toBe(before);
});

test('late fares of an older cart are left out, and a failure has a code', async () => {
  const store = makeStore();
  const loading = load(store);
  store.setState({ cartId: 'cart-2', fares: new Resource() });
  await loading;
  expect(store.getState().fares).toEqual(new Resource());
  cart.getFares.mockRejectedValue(404);
  await load(store);
  expect(store.getState().fares.error).toBe(404);
  cart.getFares.mockResolvedValue(fares());
  await load(store);
  expect(store.getState().fares.error).toBe(500);
});
