import '../../../../app/registrationRoot';
import { diContainer } from '../../../../core/di/container';
import { ServiceKeys } from '../../../../core/di/serviceKeys';
import { aFlightOffer } from '../../../flights/flightBuilders';
import { adaptCvProductFromDp } from '../../../packages/search/adaptHotelCardsFromDpProducts';
import { dpTrackingHelper } from '../../../packages/search/dpTrackingHelper';
import { adaptCVProductFromHotel } from '../../cards/adaptCVProductFromHotel';
import { aHotelProduct } from '../../hotelBuilders';
import { hotelTrackingHelper } from './hotelTrackingHelper';

const log = jest.fn().mockResolvedValue(undefined);
const tracker = { log };

beforeEach(() => {
  log.mockClear();
  diContainer.registerAll({ [ServiceKeys.AnalyticsTrackerApi]: () => tracker });
});

const funnel = { product_category: 'hotel', page_category: 'hotel', page_section: 'hdp.results' };

test('shown hotels are counted by their promotions, with the one that was searched for', () => {
  const hotel = aHotelProduct({ id: 1, promotions: { flashSale: true } });
  const soldOut = aHotelProduct({ id: 42, dates: { soldOut: true } });
  hotelTrackingHelper.logResultsShown([hotel, soldOut], 'app-1', '42', tracker);
  const parameters = {
    ...funnel,
    appSearchId: 'app-1',
    app_screen_name: 'results',
    appOnlyPriceOptionQty: 0,
    flashDealsOptionQty: 1,
    velaMaskHotelOptionQty: 0,
    selVaneOptionQty: 0,
    totalCardsShownQty: 2,
    hotelSearchOptions: 'not_available',
  };
  expect(log.mock.calls).toEqual([
    ['hdp_result_shown', parameters],
    ['screen_view', parameters],
  ]);
  log.mockClear();
  hotelTrackingHelper.logResultsShown([hotel], 'app-1', '42', tracker);
  expect(log.mock.calls[0][1]).not.toHaveProperty('hotelSearchOptions');
});

test('each chosen filter is an event, and so is the choice of none', () => {
  dpTrackingHelper.logAppliedFiltersAction(
    { direct: true, hotelStars: [4, 5], freeCancellation: false },
    'app-1',
    tracker,
  );
  const labels = () => log.mock.calls.map(([, event]) => [event.filter_category, event.event_label]);
  expect(labels()).toEqual([
    ['direct', 'true'],
    ['stars', '4,5'],
  ]);
  log.mockClear();
  hotelTrackingHelper.logAppliedFiltersAction({ rating: [] }, 'app-1', tracker);
  expect(log.mock.calls).toEqual([['filtering', { ...funnel, event_action: 'apply', searchID: 'app-1' }]]);
});

test('a press on a card tells the product, and for a package its flight', () => {
  const hotel = aHotelProduct();
  hotelTrackingHelper.logCardPress(
    adaptCVProductFromHotel(hotel),
    'app-1',
    'click-1',
    'card-hotel',
    3,
    '4711',
    tracker,
  );
  expect(log.mock.calls.map(([event]) => event)).toEqual(['hotel_result_clicked', 'hdp_result_clicked']);
  expect(log.mock.calls[1][1]).toMatchObject({
    ...funnel,
    result_position: 3,
    product_price: 450,
    cardType: 'STANDARD',
    internal_hotel_id: 4711,
    isSearchedHotel: true,
    product_id: '',
    product_trip_out_provider_id: '',
  });

  const { outbound, inbound, mac, requestId } = aFlightOffer();
  const product = { hotel, transport: { outbound, inbound, mac, requestId } };
  log.mockClear();
  dpTrackingHelper.logCardPress(
    adaptCvProductFromDp(product),
    'app-1',
    'click-1',
    'card-hotel',
    0,
    mac,
    requestId,
    outbound,
    inbound,
  );
  expect(log.mock.calls[1][1]).toMatchObject({
    product_category: 'dp',
    product_id: mac,
    tripId_request: requestId,
    product_trip_out_provider_id: outbound.segments[0].airlineCode,
    isSearchedHotel: false,
  });
});

test('the flight that comes with packages is an event of its own', () => {
  const { outbound, mac, requestId } = aFlightOffer();
  dpTrackingHelper.logDefaultFlightShown([{ hotel: aHotelProduct() }], 'app-1');
  expect(log).not.toHaveBeenCalled();
  dpTrackingHelper.logDefaultFlightShown(
    [{ hotel: aHotelProduct(), transport: { outbound, mac, requestId } }],
    'app-1',
  );
  expect(log).toHaveBeenCalledWith(
    'hdp_default_flight_shown',
    expect.objectContaining({
      outboundIATAOrigin: outbound.segments[0].departureIataCode,
      outboundStops: outbound.segments.length - 1,
      inboundIATAOrigin: null,
    }),
  );
});
