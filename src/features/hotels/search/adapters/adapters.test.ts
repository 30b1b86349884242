import '../../../../app/registrationRoot';
import { ErrorMonitoringApi } from '../../../../core/services/errorMonitoring/errorMonitoringApi';
import { flightHelper } from '../../../flights/offer/flightHelper';
import { adaptDpProducts } from '../../../packages/search/adaptDpProducts';
import { adaptHotelCardsFromDpProducts } from '../../../packages/search/adaptHotelCardsFromDpProducts';
import { adaptHotelCardsFromHotelProducts } from '../../cards/adaptHotelCardsFromHotelProducts';
import { aHotelProduct } from '../../hotelBuilders';
import { aSearchReply, aWireHotel, aWirePrice, someWireFilters } from '../searchReplyBuilders';
import { adaptHotelFilters } from './adaptHotelFilters';
import { adaptHotelPoints } from './adaptHotelPoints';
import { adaptHotelProduct } from './adaptHotelProduct';
import { adaptHotelProducts } from './adaptHotelProducts';
import { adaptImages, withCityImage } from './adaptImages';
import { adaptPartialHotelProducts } from './adaptPartialHotelProducts';
import { adaptProductMetadata, adaptTrackingResponseData } from './adaptReplyCounters';
import { getPromotionTypes } from './getPromotionTypes';
import { areThereHotelSelectedFilters } from './hasFilterValidValue';
import { getProductsCenterCoordinates, getProductsMapBounds } from './productGeometry';

const rate = aWireHotel().rate;
const nothing = null as unknown as number;

describe('a hotel', () => {
  test.each([
    ['for a room and a night', {}, 1, 3, [100, 120]],
    ['in several rooms', {}, 2, 3, [50, 60]],
    ['for a person', { is_perperson: true }, 2, 3, [300, 360]],
    ['without nights or rooms, which the days tell', {}, 0, 0, [100, 120]],
  ])('tells its price %s', (_, changes, rooms, acc_nights, expected) => {
    const price = aWirePrice({ price: 300, strikethrough: 360, ...changes });
    const hotel = adaptHotelProduct(
      aWireHotel({
        // A package can spend a night in the air.
        dates: { acc_nights, nights: acc_nights && acc_nights + 1 },
        rate: { price, features: { ...rate.features, rooms } },
      }),
    );
    expect([hotel.rate.price.price, hotel.rate.price.strikethrough]).toEqual(expected);
  });

  test('has its own picture when it has no gallery, and a tag only as a text', () => {
    const hotel = adaptHotelProduct(aWireHotel({ accomodation: { gallery: [], image: 'a.jpg' } }));
    expect(hotel.accommodation.gallery).toEqual(['a.jpg']);
    expect(hotel.geo.tagId).toBeUndefined();
    expect(hotel.dates.alternative).toEqual([]);
  });

  test('that can’t be read is left out and reported, the others stay', () => {
    const report = jest.spyOn(ErrorMonitoringApi.getInstance(), 'recordError').mockResolvedValue();
    const unpriced = aWireHotel({ rate: { price: aWirePrice({ price: nothing }) } });
    const inNoCurrency = aWireHotel({ rate: { price: aWirePrice({ currency: '' }) } });
    const free = aWireHotel({ rate: { price: aWirePrice({ price: 0 }) } });
    // Its card says so, and offers other dates.
    const soldOut = aWireHotel({ id: 3, rate: free.rate, dates: { soldout: true } });
    const withFreeExtra = aWireHotel({ id: 2, rate: { price_plus: aWirePrice({ price: 0 }) } });
    const hotels = adaptHotelProducts([unpriced, withFreeExtra, inNoCurrency, free, soldOut, {}]);
    expect(hotels?.map(({ id }) => id)).toEqual([2, 3]);
    expect(report).toHaveBeenCalledTimes(1);
    expect(() => adaptHotelProducts([unpriced])).toThrow();
    report.mockRestore();
  });
});

test.each([[nothing], [0]])('%p is no earlier price, for the night and for the stay', (strikethrough) => {
  const price = aWirePrice({
    price: 450,
    strikethrough,
    total: { price: 450, strikethrough, deposit_amount: 0 },
  });
  const [card] = adaptHotelCardsFromHotelProducts(adaptHotelProducts([aWireHotel({ rate: { price } })]));
  expect(card.priceDetails).toMatchObject({
    price: '€150',
    priceBeforeDiscount: '€150',
    priceTotal: '€450',
    priceBeforeDiscountTotal: '€450',
  });
});

test('what a hotel’s card can’t read, it leaves out or finds elsewhere', () => {
  const stay = { datefrom: '2030-06-12', dateto: '2030-06-15', price: 90 };
  const hotels = adaptHotelProducts([
    aWireHotel({
      dates: {
        alternative: [{ ...stay, datefrom: 'soon' }, { ...stay, price: nothing }, stay, null],
        datefrom: undefined,
      },
      geo: {
        city_display_name: undefined,
        distance_usp: { nearest_beach: { distance_m: nothing, name: 'Lido' } },
      },
    }),
  ]);
  const [card] = adaptHotelCardsFromHotelProducts(hotels);
  expect(card).toMatchObject({
    accommodation: { location: 'HOTEL in Italy' },
    lengthOfStay: '3 nights · 12 Jun - 15 Jun',
    alternativeDates: [{ price: '€90' }],
  });
  expect(card.usp.map(({ type }) => type)).not.toContain('beach');
});

test('a day that comes with a time is kept as a day, since it is sent again', () => {
  const [from, to] = ['2030-06-12T00:00:00', '2030-06-15 00:00:00'];
  const dates = { datefrom: from, dateto: to, checkin: from, checkout: to };
  expect(adaptHotelProducts([aWireHotel({ dates })])?.[0].dates).toMatchObject({
    dateFrom: '2030-06-12',
    dateTo: '2030-06-15',
    checkin: '2030-06-12',
    checkout: '2030-06-15',
  });
});

describe('the points of a reply', () => {
  const point = { hid: 1, lat: 41, lng: 12, price: 600, nights: 3, flashsale: true, selvane: true };
  const points = [point, { ...point, hid: 4711 }, { ...point, hid: 2, nights: 0, flashsale: false }];

  test('are the hotels beyond its page, priced for a night or the stay', () => {
    const adapted = adaptHotelPoints(aSearchReply({ points }), true);
    expect(adapted).toEqual([
      { hotelId: 1, lat: 41, lng: 12, price: '€200', nights: 3, promotionType: 'FLASH_SALES' },
      { hotelId: 2, lat: 41, lng: 12, price: '€600', nights: 1, promotionType: 'SELVANE' },
    ]);
    expect(adaptHotelPoints(aSearchReply({ points }), false)[0].price).toBe('€600');
  });

  test('are none without a hotel that tells their currency', () => {
    expect(adaptHotelPoints(aSearchReply({ products: [], points }), true)).toEqual([]);
    const price = aWirePrice({ currency: 'gold' });
    const products = [aWireHotel({ rate: { price } }), aWireHotel({ id: 5 })];
    expect(adaptHotelPoints(aSearchReply({ products, points }), true)[0].price).toBe('€200');
  });
});

test('filters keep the codes that they are chosen by', () => {
  const adapt = (filters: object) => adaptHotelFilters({ data: { filters } })?.commonFilters;
  expect(adapt(someWireFilters())).toMatchObject({
    promotions: { flashSales: 3, selVane: 2, velaMaskHotel: 1 },
    price: { from: 0, to: 3000, diagram: [4, 20, 100, 240] },
    stars: { 5: 4, 4: 20, 3: 30 },
    meals: { 255: 57 },
    freeCancellation: 31,
  });
  expect(adapt({ price: { from: 0, to: 10, diagram: [] }, accomodation_type: null })).toEqual({
    price: { from: 0, to: 10, diagram: [] },
    freeCancellation: 0,
  });
  expect(() => adapt({ free_cancellation: 1 })).toThrow();
});

test('counts of a reply: none found is a count, a missing one is none', () => {
  expect(adaptProductMetadata({ counters: { products_count: 0 } })).toEqual({
    counters: { totalNumberOfProducts: 0 },
  });
  expect(adaptProductMetadata({ counters: {} })).toBeUndefined();
  expect(adaptTrackingResponseData(aSearchReply())).toEqual({
    searchId: '99',
    responseCode: 200,
    responseDetail: 'ready',
    totalResults: 57,
    absoluteCheapestPrice: 90,
    firstPriceBySorting: 150,
    cheapestPriceFirstPage: 95,
  });
  expect(adaptTrackingResponseData({ ...aSearchReply(), search_id: null })).toHaveProperty(
    'searchId',
    undefined,
  );
  expect(adaptTrackingResponseData({ status: 'ready' })).toEqual({
    responseCode: 0,
    responseDetail: 'response parse error',
    totalResults: 0,
  });
});

test('the first hotels of a search show their photos, but for the secret ones', () => {
  const { rate } = aWireHotel();
  const secret = aWireHotel({ rate: { flags: { ...rate.flags, vmh: true } } });
  expect(adaptPartialHotelProducts([aWireHotel(), secret])?.map(({ image }) => image)).toEqual([
    'https://images.example/upload/a.jpg',
    '',
  ]);
});

test('promotions have their names in analytics, and so has none', () => {
  expect(getPromotionTypes({ mobile: true, plus: true }, { flashSale: true })).toEqual([
    'APP_ONLY_PRICE',
    'FLASH_SALES',
  ]);
  expect(getPromotionTypes({ plus: true }, {})).toEqual(['STANDARD']);
});

test('a filter that is off or empty chooses nothing', () => {
  expect(areThereHotelSelectedFilters({ freeCancellation: false, rating: [] })).toBe(false);
  expect(areThereHotelSelectedFilters({ budget: [0, 100] })).toBe(true);
});

test('hotels lie in a box, but for those that keep their place secret', () => {
  const at = (latitude: number, longitude: number) =>
    aHotelProduct({ accommodation: { latitude, longitude } });
  const hotels = [at(40, 0), at(41, 2), at(50, 10), at(0, 0)];
  expect(getProductsCenterCoordinates(hotels)).toEqual({ latitude: 45, longitude: 5 });
  expect(getProductsMapBounds(hotels)).toEqual({
    ne: { latitude: 50, longitude: 10 },
    sw: { latitude: 40, longitude: 0 },
  });
});

test('destinations show the picture of their city, or their own when the pictures can’t be loaded', async () => {
  const hotels = [aHotelProduct(), aHotelProduct({ geo: { cityId: 5 } })];
  const adapt = (images: { id: { type: 1; value: number }; url: string }[] | undefined) =>
    adaptImages(
      hotels,
      ({ geo }) => geo.cityId,
      withCityImage,
      async () => images,
      (place) => place?.url,
    );
  const galleries = (await adapt([{ id: { type: 1, value: 1001 }, url: 'rome.jpg' }])).map(
    ({ accommodation }) => accommodation.gallery,
  );
  expect(galleries).toEqual([['rome.jpg'], ['']]);
  expect(await adapt(undefined)).toEqual(hotels);
});

describe('packages', () => {
  const stop = (id: string) => ({ datetime: '2030-06-12T10:00:00', hub: { id, name: id } });
  const segment = (from: string, to: string, companyCode = 'AZ') => ({
    departure: stop(from),
    arrival: stop(to),
    transport: { operativeId: '12', class: 'Y', companyCode, companyName: companyCode },
  });
  const leg = (...segments: ReturnType<typeof segment>[]) => ({ segments, durationInMinutes: 90 });
  const overnight = segment('FCO', 'LHR', 'VS');
  overnight.arrival.datetime = '2030-06-13T00:40:00';
  const flight = { outbound: leg(overnight), transportId: 'mac-1', tripId: 'trip-1' };

  test('all have the first flight of their reply', () => {
    const products = adaptDpProducts([aWireHotel(), aWireHotel({ id: 2 })], { data: [flight, {}] });
    expect(products).toHaveLength(2);
    expect(products?.[1]).toMatchObject({
      hotel: { id: 2 },
      transport: {
        mac: 'mac-1',
        requestId: 'trip-1',
        outbound: { duration: 90, isReturn: false, dayDifferenceToDisplay: '+1' },
      },
    });
    const [first] = products?.[0].transport?.outbound.segments ?? [];
    expect(first).toMatchObject({
      departureIataCode: 'FCO',
      arrivalIataCode: 'LHR',
      flightNumber: '12',
      hasSeatsDisclaimer: flightHelper.hasSeatsDisclaimer('VS'),
    });
    expect(products?.[0].transport?.inbound).toBeUndefined();
  });

  test('tell at which end the way back uses another airport', () => {
    const transport = { data: [{ ...flight, inbound: leg(segment('LGW', 'FCO')) }] };
    expect(adaptDpProducts([aWireHotel()], transport)?.[0].transport).toMatchObject({
      hasDifferentInboundArrivalAirport: false,
      hasDifferentInboundDepartureAirport: true,
    });
  });

  test.each([
    ['direct', { data: [flight] }, ['Direct flight included']],
    [
      'with a stop',
      { data: [{ ...flight, outbound: leg(segment('FCO', 'MXP'), segment('MXP', 'LHR')) }] },
      ['Connection flight included'],
    ],
    ['none', undefined, []],
  ])('tell on their cards what the flight is like: %s', (_, transport, texts) => {
    const [card] = adaptHotelCardsFromDpProducts(adaptDpProducts([aWireHotel()], transport), '4711');
    expect(card.usp.flatMap(({ type, text }) => (type === 'airplane' ? text : []))).toEqual(texts);
    expect(card).toMatchObject({ highlight: true, productLabel: 'Flight + Hotel' });
    expect(card.priceDetails.areTaxesIncluded).toBe(false);
  });
});
