import { Resource } from '../../../../core/resource';
import { createStore } from '../../../../core/stores/createStore';
import { type HotelDetailState, initialState } from '../../../../core/stores/hotelDetailStore';
import type { RoomsPricingResult } from '../backEnd/getRoomsPricing';
import { HotelDetailRoomPricingError } from '../backEnd/hotelDetailRequests';
import { aMealPlan, aRoom, aStaticHotel } from '../hotelDetailBuilders';
import { _updateDatesForHotelDetail } from './changeStay';
import { _cleanOngoingPricingRequest } from './cleanOngoingRequests';
import { _goToCheckoutWithRoomSelection } from './goToCheckoutWithRoomSelection';
import { _handleRoomSelectionError } from './handleRoomSelectionError';
import { _loadHotelDynamicData } from './hotelDynamicData';
import { _loadRoomsPricing } from './loadRoomsPricing';
import type { PricingTools } from './priceRooms';
import { _updateRoomsPricing } from './updateRoomsPricing';

const CANCELLED = { status: 1001 };

/** A request that is answered when the test says so. */
function aRequest<T>() {
  const answers: { resolve: (value: T) => void; reject: (failure: unknown) => void }[] = [];
  const send = jest.fn(
    (..._args: unknown[]) => new Promise<T>((resolve, reject) => answers.push({ resolve, reject })),
  );
  return { send, answers };
}

const priced = (pricingId: string): RoomsPricingResult => ({
  pricingId,
  roomsData: { rooms: [aRoom({ id: pricingId })] },
});

function aPage(state: Partial<HotelDetailState> = {}) {
  const store = createStore<HotelDetailState>({
    ...initialState,
    hotelDetail: new Resource({ staticData: aStaticHotel() }),
    trackingIds: { ...initialState.trackingIds, appSearchId: 'search', clickId: 'tap' },
    searchId: '12',
    ...state,
  });
  const pricing = aRequest<RoomsPricingResult>();
  const events: unknown[] = [];
  const tracking = (() => ({
    logDetailScreenShown: () => events.push('shown'),
  })) as unknown as PricingTools['getTracking'];
  const searchTracking = {
    trackHdpSearch: () => events.push('search'),
    trackHdpSearchResponse: (_id: unknown, { responseCode }: { responseCode?: unknown }) =>
      events.push(responseCode),
  };
  const sanitize: PricingTools['sanitize'] = () => ({});
  let lastId = 0;
  const uuids = { generate: () => `id ${++lastId}` };
  const ids = {
    appSearchId: 'new',
    actionId: 'action',
    productDetailKey: 'key',
    productDetailRoomKey: 'room',
  };
  return {
    store,
    pricing,
    events,
    load: (tracks?: boolean) =>
      _loadRoomsPricing(pricing.send, uuids, tracking, searchTracking, sanitize, store, tracks),
    update: () => _updateRoomsPricing(pricing.send, () => ids, sanitize, searchTracking, tracking, store),
    shownRooms: () => store.getState().rooms.data?.rooms.map(({ id }) => id),
  };
}

test('prices the stay, and tells of the search only when asked to', async () => {
  const page = aPage();
  const quiet = page.load();
  page.pricing.answers[0].resolve(priced('first'));
  await quiet;
  expect(page.events).toEqual(['shown']);
  expect(page.pricing.send.mock.calls[0][0]).toMatchObject({ hotelId: 7, nights: 3, searchId: '12' });
  expect(page.store.getState()).toMatchObject({
    pricingId: 'first',
    trackingIds: { appSearchId: 'search', clickId: 'tap', productDetailKey: 'id 1', responseCode: 200 },
  });

  const told = page.load(true);
  page.pricing.answers[1].reject({ error: HotelDetailRoomPricingError.SoldOut, status: 404 });
  await told;
  expect(page.events).toEqual(['shown', 'search', 404, 'shown']);
  expect(page.store.getState().rooms.error).toBe(HotelDetailRoomPricingError.SoldOut);
  expect(page.shownRooms()).toEqual(['first']);
  expect(page.store.getState().trackingIds.productDetailKey).toBe('id 1');
});

test('an older pricing never writes, not even when it ends before the newer one has its answer', async () => {
  const page = aPage();
  const old = page.load();
  const adaptDates = () => ({ departureDate: '2030-07-01', returnDate: '2030-07-02', nights: 1 });
  _updateDatesForHotelDetail(adaptDates, page.store, 1, 2, 'changed');
  // The picker still closes and nothing has asked for the new prices yet.
  page.pricing.answers[0].resolve(priced('old dates'));
  await old;
  expect(page.store.getState().pricingId).toBeUndefined();

  const second = page.update();
  const third = page.update();
  page.pricing.answers[1].reject({ error: HotelDetailRoomPricingError.Generic });
  await second;
  expect(page.store.getState().rooms.isLoading).toBe(true);
  page.pricing.answers[2].resolve(priced('new dates'));
  await third;
  expect(page.shownRooms()).toEqual(['new dates']);
  expect(page.pricing.send.mock.calls[2][0]).toMatchObject({
    departureDate: '2030-07-01',
    searchId: undefined,
  });
  expect(page.store.getState().trackingIds).toMatchObject({ appSearchId: 'new', clickId: undefined });
  expect(page.events).toEqual(['search', 'search', 200, 'shown']);
});

test('nothing arrives after the page has closed', async () => {
  const page = aPage();
  const pricing = page.load();
  _cleanOngoingPricingRequest(jest.fn());
  page.store.setState({ rooms: new Resource() });
  page.pricing.answers[0].resolve(priced('late'));
  await pricing;
  expect(page.store.getState().rooms).toEqual(new Resource());
});

test('what was known of the hotel stays when the rest can’t be loaded', async () => {
  const { store } = aPage();
  await _loadHotelDynamicData(async () => Promise.reject({ status: 500 }), store);
  expect(store.getState().hotelDetail).toMatchObject({ isLoading: false, error: { status: 500 } });
  expect(store.getState().hotelDetail.data?.staticData.name).toBe('Grand Hotel');
  await _loadHotelDynamicData(async () => Promise.reject(CANCELLED), store);
  expect(store.getState().hotelDetail).toMatchObject({ isLoading: true, error: undefined });
});

describe('booking a room', () => {
  const mealPlan = aMealPlan({ price: 80 });
  const selection = { room: aRoom({ mealPlan: [mealPlan] }), mealPlan };

  function aBooking(rooms = [selection.room]) {
    const { store } = aPage({ rooms: new Resource({ rooms }), pricingId: 'pricing' });
    const request = aRequest<string>();
    const showCheckout = jest.fn();
    const book = () =>
      _goToCheckoutWithRoomSelection(
        request.send,
        (failure) => failure as 'generic',
        (error) => _handleRoomSelectionError(store, error),
        showCheckout,
        store,
        selection,
      );
    return { store, request, showCheckout, book };
  }

  test('leads to the checkout with the price of the stay', async () => {
    const { request, showCheckout, book, store } = aBooking();
    const booking = book();
    expect(store.getState().roomSelection.isLoading).toBe(true);
    request.answers[0].resolve('shopping');
    await booking;
    expect(request.send).toHaveBeenCalledWith(
      'pricing',
      mealPlan.rateId,
      'hotel_detail_create_cart_product_id',
    );
    expect(showCheckout).toHaveBeenCalledWith(
      { roomId: 'double', price: 24_000, priceScale: 2, shoppingId: 'shopping' },
      [],
      { actionId: '', appSearchId: 'search' },
    );
    expect(store.getState().roomSelection).toEqual(new Resource(selection));
  });

  test('ends quietly when it is given up, unless another one has begun', async () => {
    const { request, book, store, showCheckout } = aBooking();
    const first = book();
    request.answers[0].reject(CANCELLED);
    await first;
    expect(store.getState().roomSelection).toEqual(new Resource(selection));
    const second = book();
    const third = book();
    request.answers[1].reject(CANCELLED);
    await second;
    expect(store.getState().roomSelection.isLoading).toBe(true);
    request.answers[2].resolve('shopping');
    await third;
    expect(showCheckout).toHaveBeenCalledTimes(1);
  });

  test.each([
    ['generic', ['double', 'suite'], 'generic', ['double', 'suite']],
    ['selection_not_available', ['double', 'suite'], 'selection_not_available', ['suite']],
    ['selection_not_available', ['double'], 'no_rooms_available', []],
  ])('%s among %j', async (failure, ids, error, left) => {
    const { request, book, store } = aBooking(ids.map((id) => aRoom({ id })));
    const booking = book();
    request.answers[0].reject(failure);
    await booking;
    const { roomSelection, rooms } = store.getState();
    expect(roomSelection).toMatchObject({ isLoading: false, error, data: selection });
    expect(rooms.data?.rooms.map(({ id }) => id)).toEqual(left);
  });
});
