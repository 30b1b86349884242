/*
 * Checks the tracking helper against a store filled by hand and a log that keeps events in an
 * array. The real parameter builder is used, so the expectations cover the whole way from state to
 * event. The first test follows room and rate events; the second follows deals, taps and the event
 * pair of a modal.
 */
import { Resource } from '../../../../core/resource';
import { createStore } from '../../../../core/stores/createStore';
import { type HotelDetailState, initialState } from '../../../../core/stores/hotelDetailStore';
import { aMealPlan, aRoom, aStaticHotel } from '../hotelDetailBuilders';
import { _getHotelDetailModalScreenTrackingProps } from './getHotelDetailModalScreenTrackingProps';
import { _hotelDetailTrackingHelper } from './hotelDetailTrackingHelper';
import { hotelDetailTrackingHelperParameterBuilder } from './hotelDetailTrackingHelperParameterBuilder';

/**
 * Makes room 0 with two rates and room 1 with one. The first rate of a room is a known board with
 * its charges already included; the second, which just room 0 has, is an unknown board with
 * charges still to pay.
 */
const rooms = [2, 1].map((options, index) =>
  aRoom({
    id: `room ${index}`,
    mealPlan: Array.from({ length: options }, (_, option) =>
      aMealPlan({
        id: option === 0 ? 'HALF_BOARD' : 'BRUNCH',
        priceInfo: {
          excludedChargesIncluded: option === 0,
          excludedCharges: { amountWithoutDecimals: '€12', amountWithDecimals: '€12.50' },
          savings: { discountPercentage: 10, savingsType: 'SELVANE' },
        },
      }),
    ),
  }),
);

/**
 * Builds a fresh store and event list for each call, so tests don't see each other's events. The
 * given state is spread last and replaces whole fields: passing trackingIds would drop the ids set
 * here.
 */
function aTracker(state: Partial<HotelDetailState> = {}) {
  const store = createStore<HotelDetailState>({
    ...initialState,
    trackingIds: { ...initialState.trackingIds, appSearchId: 'search', productDetailKey: 'page' },
    ...state,
  });
  const events: [string, Record<string, unknown>][] = [];
  // An async function runs at once up to its first await. The event is therefore in the array
  // before the tracker returns, and the tests needn't wait.
  const log = async (event: string, parameters = {}) => void events.push([event, parameters]);
  return {
    store,
    events,
    tracking: _hotelDetailTrackingHelper({ log }, store, hotelDetailTrackingHelperParameterBuilder),
  };
}

// The empty tracker has no rooms, and both calls must then stay silent. With rooms, one event for
// the screen is followed by one for each rate.
test('tells of every rate of the rooms, and of nothing where there are none', () => {
  const empty = aTracker();
  empty.tracking.logRoomSelectionScreenShown();
  empty.tracking.logRoomsOptionsShown();
  expect(empty.events).toEqual([]);

  const { events, tracking } = aTracker({
    rooms: new Resource({ rooms }),
    hotelDetail: new Resource({ staticData: aStaticHotel() }),
  });
  tracking.logRoomSelectionScreenShown();
  tracking.logRoomsOptionsShown();
  expect(events.map(([event]) => event)).toEqual([
    'hdp_room_selection_shown',
    ...Array.from({ length: 3 }, () => 'hdp_rooms_detail_shown'),
  ]);
  // Two rooms with 2 and 1 rates make roomQty 2 and roomOptionQty 3.
  expect(events[0][1]).toMatchObject({ roomQty: 2, roomOptionQty: 3 });
  // Index 1 is the first rate of room 0. Its charges are included, so taxesAmount is null although
  // an amount is set.
  expect(events[1][1]).toMatchObject({
    internalHotelId: 7,
    mealPlanClass: 'HALF_BOARD',
    cancellationPolicy: 'NO_REFUNDABLE',
    selVaneFlag: true,
    taxesAmount: null,
    imageGallery: false,
  });
  // Index 2 is the second rate of the same room: 'BRUNCH' isn't a listed board, and its charges
  // aren't included, so the amount with decimals is sent.
  expect(events[2][1]).toMatchObject({ mealPlanClass: 'UNKNOWN', taxesAmount: '€12.50' });
});

// The literal strings are deliberate checks on what leaves the app: using the constants here would
// let a changed value pass unnoticed.
test('names deals, taps and modals as the reports expect them', () => {
  const promotions = [{ promotionType: 'FLASH_SALES' as const, expirationTime: 1 }];
  const { events, tracking, store } = aTracker({
    hotelDetail: new Resource({ staticData: aStaticHotel({ promotions }) }),
  });
  tracking.logDetailScreenShown();
  tracking.logDetailScreenCtaClicked('hotel_gallery');
  expect(events[0][1]).toMatchObject({ dealsType: 'FLASH_SALES', providerReviews: 'TRUST_YOU' });
  expect(events[1][1]).toMatchObject({ event_label: 'click', product_category: 'Hotel' });
  const ids = { appSearchId: 'search', productDetailKey: 'page', productCategory: 'Hotel' };
  expect(_getHotelDetailModalScreenTrackingProps(store, 'Room_Selection', 'tax_fees')).toEqual({
    mountEvent: {
      eventName: 'hdp_modal_shown',
      eventParams: { ...ids, app_screen_name: 'Room_Selection', event_action: 'tax_fees' },
    },
    closeEvent: {
      eventName: 'hdp_modal_cta',
      eventParams: {
        ...ids,
        app_screen_name: 'Room_Selection',
        event_action: 'tax_fees',
        event_label: 'close',
      },
    },
  });
});
