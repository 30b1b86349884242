import { ErrorMonitoringApi } from '../../../core/services/errorMonitoring/errorMonitoringApi';
import {
  aFareReply,
  aFlightReply,
  aLegReply,
  anAvailabilityReply,
  aSegmentReply,
  euros,
} from '../flightBuilders';
import { type FareReply, type FiltersReply, readAvailabilityReply } from './availabilityReply';
import { createAvailabilityResponseAdapter } from './createAvailabilityResponseAdapter';

const adapter = createAvailabilityResponseAdapter();

describe('a page of flights', () => {
  test('keeps its counts, its cities and the prices of the sort orders', () => {
    expect(adapter.adapt(anAvailabilityReply({ flights: undefined }), 'search-1')).toMatchObject({
      id: 'search-1',
      flights: [],
      tripCities: { origin: 'Rome', destination: 'London' },
      searchOptions: {
        currentPage: 1,
        numberOfPages: 3,
        results: 40,
        resultsAfterFiltering: 38,
        cheapestPriceAmount: 12350,
        fastestPriceAmount: undefined,
      },
    });
  });

  test('is told from anything else', () => {
    expect(() => readAvailabilityReply('<html>')).toThrow();
    expect(() => readAvailabilityReply({ searchOptions: {} })).toThrow();
  });
});

test('a section that is null counts as left out', () => {
  const { searchOptions, dataRegistry } = anAvailabilityReply();
  const nothing = {
    stops: null,
    departureTimeRanges: null,
    departureLocations: null,
    arrivalLocations: null,
  };
  const global = {
    providers: null,
    baggage: { available: null },
    price: null,
    stopDuration: { available: null },
  };
  const read = (filters: unknown, changes: object = {}) => {
    const reply = { ...anAvailabilityReply(), searchOptions: { ...searchOptions, filters }, ...changes };
    return adapter.adapt(readAvailabilityReply(reply), 'search-1');
  };
  for (const filters of [null, { global: null, ways: null }, { global, ways: [null, nothing] }]) {
    expect(read(filters).searchOptions.filters).toEqual(read(undefined).searchOptions.filters);
  }
  const noAirlines = { ...dataRegistry, airlines: null };
  expect(read(undefined, { flights: null, dataRegistry: noAirlines }).flights).toEqual([]);
});

describe('an offer', () => {
  test('is written with its prices', () => {
    const offer = adapter.adaptFlight(
      aFlightReply({
        bundles: { selected: aFareReply(12345), selectables: [aFareReply(12350, 'CORVANTA_PLUS')] },
      }),
    );
    expect(offer.priceToShow).toEqual({
      typeCode: 'STD',
      currencyCode: 'EUR',
      amountAsNumber: 12345,
      decimalDigits: 2,
      displayValue: '€123.45',
      displayValueRounded: '€123',
      displayTotalValue: '€125.45',
      displayTotalValueRounded: '€125',
      netPrice: { amount: 120.5, currency: 'EUR' },
    });
    expect(offer.otherPrices).toMatchObject([
      { typeCode: 'CORVANTA_PLUS', displayValue: '€123.50', displayValueRounded: '€124' },
    ]);
    expect(offer.outbound.displayValue).toBe('€62.00');
  });

  test('keeps its price when another one is for nothing', () => {
    const selectables = [aFareReply(0, 'CORVANTA_PLUS')];
    const offer = adapter.adaptFlight(aFlightReply({ bundles: { selected: aFareReply(), selectables } }));
    expect(offer.otherPrices).toEqual([]);
  });

  test('of one way has no inbound leg and no other airports', () => {
    expect(adapter.adaptFlight(aFlightReply())).toMatchObject({
      outbound: { isReturn: false, baggage: { smallItem: true, carryOn: true, checked: false } },
      inbound: null,
      hasDifferentInboundArrivalAirport: false,
      hasDifferentInboundDepartureAirport: false,
    });
  });

  test('tells a night flight and a return from another airport', () => {
    const wayBack = aSegmentReply({
      departureTime: '2027-03-09T23:10:00',
      departureAirportCode: 'LGW',
      arrivalTime: '2027-03-10T02:40:00',
      arrivalAirportCode: 'FCO',
    });
    const legs = [aLegReply(), aLegReply({ segments: [wayBack] })];
    const flight = aFlightReply({ itinerary: legs.map((leg) => ({ legOptions: [leg] })) });
    expect(adapter.adaptFlight(flight)).toMatchObject({
      inbound: { isReturn: true, dayDifferenceToDisplay: '+1' },
      hasDifferentInboundArrivalAirport: false,
      hasDifferentInboundDepartureAirport: true,
    });
  });

  test.each([
    [0, undefined],
    [900, '€9.00'],
  ])('shows an agency commission of %d as %s', (amountAsNumber, displayValue) => {
    const agencyCommission = { currencyCode: 'EUR', amountAsNumber, decimalDigits: 2 };
    const flight = aFlightReply({ prices: { selected: { price: { receipt: { agencyCommission } } } } });
    expect(adapter.adaptFlight(flight).agencyCommission?.displayValue).toBe(displayValue);
  });

  test('may lack a flight number', () => {
    const segments = [aSegmentReply({ flightNumber: null })];
    const flight = aFlightReply({ itinerary: [{ legOptions: [aLegReply({ segments })] }] });
    expect(adapter.adaptFlight(flight).outbound.segments[0].flightNumber).toBe('');
  });

  const nothing = null as unknown as number;
  const aPriced = (change: (fare: FareReply) => void) => {
    const selected = aFareReply();
    change(selected);
    return aFlightReply({ bundles: { selected, selectables: [] } });
  };

  test.each([
    ['amount', aPriced((fare) => (fare.price.amount.perPassenger.amountAsNumber = nothing))],
    ['decimals', aPriced((fare) => (fare.price.amount.perPassenger.decimalDigits = nothing))],
    ['payment fee', aPriced((fare) => (fare.price.fees.paymentMethod.amountAsNumber = nothing))],
    ['price (it costs nothing)', aPriced((fare) => (fare.price.amount.perPassenger.amountAsNumber = 0))],
    ['total', aPriced((fare) => (fare.price.discount.perPassenger.amountAsNumber = -1e6))],
    ['itinerary', aFlightReply({ itinerary: [] })],
  ])('without its %s is left out and reported, the others stay', (_, broken) => {
    const report = jest.spyOn(ErrorMonitoringApi.getInstance(), 'recordError').mockResolvedValue();
    const page = adapter.adapt(
      anAvailabilityReply({ flights: [broken, aFlightReply(), broken] }),
      'search-1',
    );
    expect(page.flights).toHaveLength(1);
    expect(report.mock.calls.map(([, , attributes]) => attributes)).toEqual([{ leftOut: 2 }]);
    report.mockRestore();
  });
});

describe('filters', () => {
  const adaptFilters = (filters: FiltersReply) => {
    const reply = anAvailabilityReply();
    const searchOptions = { ...reply.searchOptions, filters };
    return adapter.adapt({ ...reply, searchOptions }, 'search-1').searchOptions.filters;
  };

  test('that the back end leaves out are not offered', () => {
    const filters = adaptFilters({});
    const { stops, airlines, times, airports, baggage, budget } = filters;
    expect([stops, airlines, times, airports, baggage, budget].filter(Boolean)).toEqual([]);
    expect(filters).toMatchObject({ sortingStrategy: 'best_trip.asc', showPlusPrices: null });
    expect(adaptFilters({ global: { price: { available: { from: euros(1) } } } }).budget).toBeUndefined();
  });

  test('without a choice are not in force', () => {
    const price = { available: { from: euros(1), to: euros(9) }, selected: { from: null, to: null } };
    expect(adaptFilters({ global: { price } }).isEdited()).toBe(false);
  });

  test('keep what the app can name, in the order of the screens', () => {
    const filters = adaptFilters({
      global: {
        providers: { available: ['BW', 'XX'], selected: ['BW'] },
        baggage: { available: ['pets', 'cabin'] },
        closedPath: {},
        stopDuration: { available: { from: 95, to: 1430 }, selected: { to: 300 } },
        wayDuration: { available: { from: 95, to: 1290 } },
        price: { available: { from: euros(12350), to: euros(52312) }, selected: { to: euros(30000) } },
      },
      ways: [
        {
          stops: { available: ['twoOrMore', 'direct', 'boat'], selected: ['direct'] },
          departureTimeRanges: {
            available: [{ from: '06.15', to: '22.40' }],
            selected: [{ from: '06.15', to: '11.59' }],
          },
          departureLocations: { available: ['FCO'] },
          arrivalLocations: { available: ['LHR', 'XXX'], selected: ['LHR'] },
        },
      ],
    });
    expect(filters).toMatchObject({
      stops: {
        outbound: [
          { key: 'direct', title: 'Direct ', selected: true },
          { key: 'twoOrMore', title: '2 or more stops', selected: false },
        ],
        inbound: [],
        connectionTime: { min: 95, max: 1430, value: 300 },
      },
      airlines: { available: [{ key: 'BW', title: 'Britannic Airways', selected: true }] },
      times: {
        outboundTimeRange: { from: '06.15', to: '22.40', fromSelected: '06.15', toSelected: '11.59' },
        inboundTimeRange: null,
        flightDuration: { min: 95, max: 1290, value: 1290 },
      },
      airports: {
        sameAirport: false,
        outboundOrigin: [{ title: 'FCO · Fiumicino', selected: false }],
        outboundDestination: [{ title: 'LHR · Heathrow', selected: true }],
        inboundOrigin: [],
      },
      baggage: { available: [{ key: 'cabin', title: 'Cabin bag incl.' }] },
      budget: { minPrice: euros(12350), selectedMaxPrice: euros(30000) },
    });
  });
});
