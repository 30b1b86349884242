import { getQueryString } from '../features/hotels/search/client/packageUtilities';
import { adaptCounters, adaptFlags } from './adaptCounters';
import { adaptFilters } from './adaptFilters';
import { adaptAccData, adaptTransport } from './adaptTransport';
import { createHostroveParams, type HostroveParamsOptions } from './createHostroveParams';
import { getEndPointPrefix, getHostroveEndPoint } from './endpoints';
import { normaliseUppercaseUnderscoreLabel, sortAlphabetically } from './filterOptions';
import { getFiltersUrl, getSearchProgressUrl, getSearchUrl } from './searchUrls';

const query = (options: Partial<HostroveParamsOptions>) =>
  getQueryString(createHostroveParams({ destination: 1234, ...options }));

const familyTrip: Partial<HostroveParamsOptions> = {
  origin: 'MIL',
  dateFrom: '2024-05-10',
  dateTo: '2024-05-17',
  adults: 2,
  childrenAges: '4,9',
  lang: 'EN',
  currency: 'GBP',
  country: 'GB',
  page: 2,
  sort: 'price_asc',
  freeCancellation: true,
  hotelStars: '4,5',
};

test('asks for hotels alone without an origin, and for packages with one', () => {
  expect(query({ ...familyTrip, searchMode: 'HO' })).toBe(
    'destination=1234&datefrom=2024-05-10&dateto=2024-05-17&adults=2&ch_ages=4,9&lang=en&crn=GBP&sort=price_asc&offset=20&incl_taxes=1&free_cancellation=1&hotel_stars=4,5',
  );
  expect(query({ ...familyTrip, searchMode: 'DP' })).toBe(
    'origin=MIL&destination=1234&datefrom=2024-05-10&dateto=2024-05-17&adults=2&ch_ages=4,9&lang=en&crn=GBP&sort=price_asc&offset=20&free_cancellation=1&hotel_stars=4,5&budget_filter_mode=1',
  );
});

const day = { dateFrom: '2024-05-10', dateTo: '2024-05-17' };

test.each<[string, Partial<HostroveParamsOptions>, string]>([
  ['page 0', { page: 0 }, 'destination=1234&offset=0'],
  ['a page as text', { page: '3' }, 'destination=1234&offset=40'],
  ['the map', { group: 0 }, 'destination=1234&offset=0&is_map_search=1&enable_alternative_dates=1'],
  ['another group', { group: 2 }, 'destination=1234&offset=0&group=2'],
  [
    'an employee',
    { isEmployeeMode: true, currency: 'GBP' },
    'destination=1234&crn=EUR&offset=0&user_is_employee=1',
  ],
  [
    'an employee without a currency',
    { isEmployeeMode: true },
    'destination=1234&offset=0&user_is_employee=1',
  ],
  ['a theme', { destination: 'L3', leisureType: 'L1' }, 'destination=A&leisure=3&offset=0'],
  ['a theme of a place', { leisureType: 'L4' }, 'destination=1234&leisure=4&offset=0'],
  ['an encoded place', { destination: 'Rome%2C%20Italy' }, 'destination=Rome,%20Italy&offset=0'],
  [
    'flexible days, which leave the price as it is',
    { ...day, daysToAdd: 2, direct: true, price: '100,500', maxPrice: 500 },
    'destination=1234&datefrom=2024-05-08,2024-05-12&dateto=T,7,7&offset=0&price=100,500&direct=1',
  ],
  ['a leap month', { dateFrom: 'M,2024-02' }, 'destination=1234&datefrom=2024-02-01,2024-02-29&offset=0'],
  [
    'some months',
    { dateFrom: 'M,2024-05,2024-06,2024-07' },
    'destination=1234&datefrom=2024-05-01,2024-07-31&offset=0',
  ],
  [
    'the highest budget',
    { ...day, price: '100,500', maxPrice: 500 },
    'destination=1234&datefrom=2024-05-10&dateto=2024-05-17&offset=0&budget=100,0',
  ],
  [
    'a lower budget',
    { ...day, price: '100,500', maxPrice: 800 },
    'destination=1234&datefrom=2024-05-10&dateto=2024-05-17&offset=0&budget=100,500',
  ],
  [
    'a part of the map',
    { mapArea: 'MAPSEARCH,45.5,9.1,45.4,9.3', northWest: { lat: 1, lng: 2 }, southEast: { lat: 3, lng: 4 } },
    'destination=1234&offset=0&filter_coordinates=45.5,9.1,45.4,9.3',
  ],
  ['ids that nothing keeps', { vcSearchId: 's1', userId: 'u1' }, 'destination=1234&offset=0'],
  [
    'ids that are kept',
    { stateful: 1, vcSearchId: 's1' },
    'destination=1234&offset=0&stateful=1&search_id=s1',
  ],
])('writes %s', (_name, options, expected) => expect(query(options)).toBe(expected));

test('refuses a destination that is not readable', () => {
  expect(() => query({ destination: '100%' })).toThrow(URIError);
});

test('finds the address of each call', () => {
  const searchAPIParams = { destination: '1', sort: 'price', filter_coordinates: '1,2,3,4', adults: 2 };
  const endings = [
    getHostroveEndPoint({ searchMode: 'HO', apiType: 'filters', environment: 'QA' }),
    getHostroveEndPoint({ searchMode: 'TH' }),
    getHostroveEndPoint({ disasterRecovery: true, useHostroveAWS: true }),
    getFiltersUrl({ searchMode: 'HO', searchAPIParams }),
    getSearchProgressUrl({ searchMode: 'FF', searchAPIParams: { search_mode: 'HO', adults: 2 } }),
    getSearchUrl({ searchAPIParams: {} }),
  ].map((address) => new URL(address).pathname + address.slice(address.indexOf('?') + 1 || address.length));
  expect(endings).toEqual([
    '/oss-evo/hostrove/filtersHotel',
    '/oss-evo/hostrove/searchHotelFlight',
    '/oss-evo-mirror/hostrove/searchHotelFlight',
    '/oss-evo/hostrove/filtersHoteldestination=1&adults=2',
    '/oss-evo/hostrove/searchProgresssearch_mode=DP&adults=2',
    '/oss-evo/hostrove/searchHotelFlight',
  ]);
  expect(getEndPointPrefix({ platform: 'app', apiType: 'viewHotel', searchMode: 'HO' })).toBe(
    'app/viewHotel',
  );
});

describe('filters', () => {
  test.each([
    ['CHAIN_GRAND_PALACE', 'Grand Palace'],
    ['3_STARS', '3 Stars'],
    ['HÔTEL_ÉTOILE', 'Hôtel étoile'],
    [undefined, ''],
  ])('%s reads "%s"', (label, expected) => expect(normaliseUppercaseUnderscoreLabel(label)).toBe(expected));

  test('are offered by name, also when their keys are numbers', () => {
    const chains = { 1: { label: 'CHAIN_ZETA', count: 12 }, 2: { label: 'CHAIN_ALPHA', count: 3 } };
    const reply = {
      data: {
        content: {},
        filters: {
          accomodation_rating: { verygood: 4 },
          accomodation_chains: chains,
          accomodation_districts: {},
          price: { from: 10, to: 200, from_nofilter: 5 },
        },
      },
    };
    const { filters, ...rest } = adaptFilters(reply);
    expect(rest).toEqual({});
    expect(filters).toMatchObject({
      accommodationChains: [
        { value: '2', label: 'Alpha', addLabel: '3' },
        { value: '1', label: 'Zeta', addLabel: '12' },
      ],
      accommodationDistricts: [],
      accommodationRating: { veryGood: 4 },
      price: { from: 10, to: 200, fromNoFilter: 5 },
    });
    expect(filters).not.toHaveProperty('accommodationBeaches');
    expect(sortAlphabetically({ x: { label: 'a', count: 1 }, y: { label: 'B', count: 1 } })[0][0]).toBe('y');
  });
});

test('small blocks survive what is missing', () => {
  expect(adaptFlags()).toEqual({ voucherExtra: false, wdxFlexibleDates: false });
  expect(
    adaptCounters({ products_count: 3, products_price_stats: { first_price_by_sorting: 9 } }),
  ).toMatchObject({ productsCount: 3, productsPriceStats: { firstPriceBySorting: 9 } });
  expect(adaptTransport({ airports: 'none', data: [{ tripId: 1, priceDiff: 0 }] })).toMatchObject({
    airports: null,
    counters: { flightsCounter: 0, flightsCounterFr: 0 },
    data: [{ tripId: 1, priceDiff: null, footprint: { co2kg: null, averageCo2Kg: null } }],
  });
  expect([adaptTransport(null), adaptAccData(undefined)]).toEqual([undefined, null]);
});
