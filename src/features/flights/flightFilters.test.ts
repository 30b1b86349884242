import { anItem, euros } from './flightBuilders';
import {
  FlightFilterAirlines,
  FlightFilterAirports,
  FlightFilterBaggage,
  FlightFilterBudget,
  FlightFilterStops,
  FlightFilters,
  FlightFilterTimes,
} from './flightFilters';
import type { FilterType, FlightFilterStopType } from './flightFilterVocabulary';

const everythingChosen = () =>
  new FlightFilters(
    'price.asc',
    true,
    new FlightFilterStops([anItem('direct', true)], [], { min: 95, max: 1430, value: 300 }),
    new FlightFilterAirlines([anItem('AB'), anItem('BW', true)]),
    new FlightFilterTimes({ from: '06.15', to: '22.40', fromSelected: '06.15', toSelected: '11.59' }, null, {
      min: 95,
      max: 1290,
      value: 600,
    }),
    new FlightFilterAirports(true, [anItem('FCO')], [anItem('LHR', true)], [], []),
    new FlightFilterBaggage([anItem('cabin', true)]),
    new FlightFilterBudget(euros(12350), euros(52312), undefined, euros(30000)),
  );

const groups = ['stops', 'airlines', 'times', 'airports', 'baggage', 'budget'] as const;

test.each(groups)('clearing %s leaves the others as they are', (type) => {
  const filters = everythingChosen();
  filters.clean(type);
  expect(groups.filter((group) => !filters[group]?.isEdited())).toEqual([type]);
});

test('clearing everything brings back the best flights and all of them', () => {
  const filters = everythingChosen();
  filters.clean('sort' satisfies FilterType);
  expect(filters.sortingStrategy).toBe('price.asc');
  filters.cleanAll();
  expect(filters.isEdited()).toBe(false);
  expect(filters).toMatchObject({
    sortingStrategy: 'best_trip.asc',
    showPlusPrices: true,
    stops: { connectionTime: { value: 1430 } },
    times: { flightDuration: { value: 1290 } },
    airports: { sameAirport: false },
  });
});

test('a choice of no airport stays no choice', () => {
  const airports = new FlightFilterAirports(null, [], [], [], []);
  airports.clear();
  expect(airports.sameAirport).toBeNull();
});

test('a copy shares what was not replaced', () => {
  const filters = everythingChosen();
  const airlines = new FlightFilterAirlines([]);
  const copy = filters.with({ airlines, sortingStrategy: 'duration.asc' });
  expect(copy).toMatchObject({ sortingStrategy: 'duration.asc', showPlusPrices: true });
  expect([copy.airlines, copy.budget, copy.stops]).toEqual([airlines, filters.budget, filters.stops]);
  expect(filters.sortingStrategy).toBe('price.asc');
});

type Items = [FlightFilterStopType, boolean][];
test.each<[boolean, Items, Items]>([
  [
    true,
    [['direct', true]],
    [
      ['direct', true],
      ['oneStop', false],
    ],
  ],
  [false, [['direct', true]], [['direct', false]]],
  [
    false,
    [
      ['direct', true],
      ['oneStop', true],
    ],
    [],
  ],
  [true, [['oneStop', false]], []],
  [true, [], []],
])('only direct flights are chosen: %s for %j and %j', (expected, outbound, inbound) => {
  const items = (list: Items) => list.map(([key, selected]) => anItem(key, selected));
  expect(new FlightFilterStops(items(outbound), items(inbound), null).areOnlyDirectFlightsSelected()).toBe(
    expected,
  );
});
