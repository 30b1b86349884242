import '../../../core/config/registration';
import '../../../core/services/betaFeatures/registration';
import '../../../core/services/registration';
import { FirebaseDefaultRemoteConfig } from '../../../core/config/firebaseDefaultRemoteConfig';
import { remoteConfiguration } from '../../../platform/remoteConfiguration';
import { aPlace } from '../../search/model/searchBuilders';
import type { SearchMask } from '../../search/model/searchRecords';
import { anAvailabilityReply, anItem, euros, someSearchOptions } from '../flightBuilders';
import {
  FlightFilterAirlines,
  FlightFilterBudget,
  FlightFilterStops,
  FlightFilterTimes,
} from '../flightFilters';
import { createFlightFunnelService } from './createFlightFunnelService';

beforeAll(() => remoteConfiguration.setDefaults(FirebaseDefaultRemoteConfig));

const noon = (month: number, day: number) => new Date(2027, month - 1, day, 12).getTime() / 1000;

const aSearch = (changes: SearchMask = {}): SearchMask => ({
  origin: aPlace({ code: 'ROM' }),
  destination: aPlace({ code: 'LON' }),
  departureDate: noon(3, 7),
  returnDate: noon(3, 14),
  travellers: [
    { adultsNumber: 2, children: [{ age: 1 }, { age: 5 }] },
    { adultsNumber: 4, children: [] },
  ],
  flightClass: 'Y',
  vtSubSource: 'elsewhere',
  ...changes,
});

const failure = (status: number) => ({ status, errorType: 'NetworkServiceError' });
const client = { post: jest.fn() };
const service = createFlightFunnelService(client);
beforeEach(() => client.post.mockReset());

test('begins a search', async () => {
  client.post.mockResolvedValue('search-1');
  await expect(service.search(aSearch(), 'web-7')).resolves.toBe('search-1');
  const [endpoint, , query, , body] = client.post.mock.calls[0];
  expect(endpoint).toMatchObject({ domain: 'aviqor', path: '/v1/search' });
  expect(query).toEqual([{ key: 'businessProfile', value: expect.any(String) }]);
  expect(body).toEqual({
    vtSubSource: 'S01HPB30S02RR01',
    fareType: 'STD',
    paymentMethodCode: '',
    currency: '',
    itinerary: {
      path: [
        { departure: 'ROM', arrival: 'LON', date: '2027-03-07' },
        { departure: 'LON', arrival: 'ROM', date: '2027-03-14' },
      ],
      type: 'ROUND_TRIP',
    },
    cabinClass: 'Y',
    flexDateDays: 0,
    passengers: { adults: 2, children: 1, infants: 1 },
    clickId: 'web-7',
  });
});

test.each(['', undefined, '<html>Welcome on board</html>'])(
  'fails without a search id (%p)',
  async (reply) => {
    client.post.mockResolvedValue(reply);
    await expect(service.search(aSearch())).rejects.toThrow('A search without an id');
  },
);

test('fails with the bare status', async () => {
  client.post.mockRejectedValue(failure(404));
  await expect(service.search(aSearch())).rejects.toBe(404);
  await expect(service.availability('search-1')).rejects.toBe(404);
});

describe('the address to share', () => {
  test('holds the whole search', () => {
    expect(service.getSearch(aSearch())).toBe(
      'https://www.vantoro.example/s/flights/search/api/v1/search?vtSubSource=S01HPB30S02RR01&fareType=STD' +
        '&itinerary.path[0].departure=ROM&itinerary.path[0].arrival=LON&itinerary.path[0].date=20270307' +
        '&itinerary.path[1].departure=LON&itinerary.path[1].arrival=ROM&itinerary.path[1].date=20270314' +
        '&itinerary.type=ROUND_TRIP&cabinClass=Y&passengers.infants=1&passengers.children=1&passengers.adults=2',
    );
  });

  test('is empty without a site', () => {
    const read = jest.spyOn(remoteConfiguration, 'getString').mockReturnValue('{}');
    expect(service.getSearch(aSearch())).toBe('');
    read.mockRestore();
  });

  test('cannot be changed by a code', () => {
    const origin = aPlace({ code: 'ROM&passengers.adults=9#' });
    const address = service.getSearch(aSearch({ origin, returnDate: null }));
    expect(new URL(address).searchParams.getAll('passengers.adults')).toEqual(['2']);
    expect(address).not.toContain('path[1]');
  });
});

describe('offers', () => {
  const sentBody = () => client.post.mock.calls[0][4];
  beforeEach(() => client.post.mockResolvedValue(anAvailabilityReply()));

  test('are asked for without a choice at first', async () => {
    await service.availability('search-1');
    const way = {
      stops: { selected: [] },
      departureTimeRanges: { selected: [] },
      departureLocations: { selected: [] },
      arrivalLocations: { selected: [] },
    };
    expect(sentBody()).toEqual({
      page: 1,
      pageSize: 15,
      sortby: 'best_trip.asc',
      filters: {
        global: {
          providers: { selected: [] },
          stopDuration: {},
          wayDuration: {},
          services: { selected: [] },
          closedPath: { selected: false },
          plusPrices: { selected: false },
          baggage: { selected: [] },
          price: {},
        },
        ways: [way, way],
      },
    });
    expect(client.post.mock.calls[0][1]).toEqual([{ key: ':cartId', value: 'search-1' }]);
  });

  test('are asked for with the choice of the traveller', async () => {
    const options = someSearchOptions({ currentPage: 4 });
    const filters = options.filters.with({
      sortingStrategy: 'price.asc',
      stops: new FlightFilterStops([anItem('direct')], [anItem('direct', true)], {
        min: 95,
        max: 1430,
        value: 300,
      }),
      airlines: new FlightFilterAirlines([anItem('AB'), anItem('BW', true)]),
      times: new FlightFilterTimes(
        { from: '06.15', to: '22.40', fromSelected: null, toSelected: '11.59' },
        null,
        { min: 95, max: 1290, value: 1290 },
      ),
      budget: new FlightFilterBudget(euros(12350), euros(52312), undefined, euros(30000)),
    });
    await service.availability('search-1', { ...options, filters });
    expect(sentBody()).toMatchObject({
      page: 4,
      sortby: 'price.asc',
      filters: {
        global: {
          providers: { selected: ['BW'] },
          stopDuration: { selected: { to: 300 } },
          wayDuration: {},
          price: { selected: { to: euros(30000) } },
        },
        ways: [
          { stops: { selected: [] }, departureTimeRanges: { selected: [{ from: '06.15', to: '11.59' }] } },
          { stops: { selected: ['direct'] }, departureTimeRanges: { selected: [] } },
        ],
      },
    });
  });

  test('of an earlier request are given up, also when another service asks', async () => {
    await service.availability('search-1');
    const [, , , earlier] = client.post.mock.calls[0];
    expect(earlier.cancelToken.token.reason).toBeUndefined();
    await createFlightFunnelService(client).availability('search-1');
    expect(earlier.cancelToken.token.reason).toBeDefined();
  });
});
