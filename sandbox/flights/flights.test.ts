/*
 * Tests the flight backend mostly from outside: a sandbox is started once and asked over HTTP,
 * from the search through pages and filters to the payment page. A page or an order needs the id
 * that a search has given, so the tests begin with a search or share one. The last group leaves
 * the server aside and calls findOffers directly with a fixed moment, which makes its dates and
 * lead times the same on each run.
 */
import type { AvailabilityReply, FlightReply } from '../../src/features/flights/backEnd/availabilityReply';
import { startSandbox } from '../server';
import { airportsOf } from '../world/geography';
import type { PageRequest } from './availability';
import { toDay } from './clock';
import type { Choice } from './filters';
import { findOffers } from './offers';
import { stops } from './timetable';

/**
 * The sandbox takes the host meant to be called as the first part of the path, behind "/~/".
 */
const HOST = '/~/mobile-api.corvanta.example';
const DAY = 24 * 60 * 60 * 1000;
/**
 * A calendar day in UTC, counted from today, so that searches do not grow old with the tests.
 */
const inDays = (days: number) => new Date(Date.now() + days * DAY).toISOString().slice(0, 10);

let sandbox: Awaited<ReturnType<typeof startSandbox>>;
beforeAll(async () => {
  // Port 0 lets the system pick a free one, so the tests must use sandbox.address.
  sandbox = await startSandbox({ port: 0 });
});
afterAll(() => sandbox.close());

const post = (path: string, body: object) =>
  fetch(sandbox.address + HOST + path, {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify(body),
  });

/**
 * One entry in days asks for a single way, two for a round trip; there are no places for a third.
 * The changes replace whole top-level fields, so passengers must be given in full.
 */
function search(from: string, to: string, days: number[], changes: object = {}, profile = 'APPVANTOROCOM') {
  const ways = [
    { departure: from, arrival: to },
    { departure: to, arrival: from },
  ];
  return post(`/v1/search?businessProfile=${profile}`, {
    vtSubSource: 'S01HPB30S02RR01',
    itinerary: {
      path: days.map((day, index) => ({ ...ways[index], date: inDays(day) })),
      type: days.length > 1 ? 'ROUND_TRIP' : 'ONE_WAY',
    },
    cabinClass: 'A',
    passengers: { adults: 1, children: 0, infants: 0 },
    ...changes,
  });
}

/**
 * Fills in what a test leaves out. Filters are completed only at the top level: a choice with ways
 * replaces both empty ways, so it has to bring an entry for each. Any status but 200 fails right
 * here and not in a later check.
 */
async function getPage(id: string, changes: Partial<PageRequest> = {}): Promise<AvailabilityReply> {
  const request = { page: 1, pageSize: 15, sortby: 'best_trip.asc', ...changes };
  const filters = { global: {}, ways: [{}, {}], ...changes.filters };
  const reply = await post(`/v1/availability/${id}`, { ...request, filters });
  expect(reply.status).toBe(200);
  return reply.json();
}

/**
 * For one traveller, in hundredths of the currency, in the selected fare.
 */
const priceOf = ({ bundles }: FlightReply) => bundles.selected.price.amount.perPassenger.amountAsNumber;
/**
 * Builds an order from the offer just as it was shown. The net price is repeated unchanged, since
 * the shop compares it.
 */
const orderOf = ({ tripId, bundles }: FlightReply, searchId: string) => ({
  searchId,
  netPrice: bundles.selected.price.netPrice,
  programId: 'STD',
  trip: { id: { mac: tripId.mac, request: tripId.requestId } },
});
const minutesOf = ({ itinerary }: FlightReply) =>
  itinerary.reduce((sum, { legOptions }) => sum + legOptions[0].duration, 0);

describe('from Rome to London and back', () => {
  let id: string;
  // One search serves the whole group, as reading pages does not change it.
  beforeAll(async () => {
    id = await (await search('ROM', 'LON', [60, 67])).json();
  });

  test('there are a few hundred offers, in pages', async () => {
    const first = await getPage(id);
    expect(first.numberOfResults).toBeGreaterThan(200);
    expect(first.numberOfPages).toBe(Math.ceil(first.numberOfResults / 15));
    const last = await getPage(id, { page: first.numberOfPages });
    const ids = [first, last].flatMap(({ flights = [] }) => flights.map(({ tripId }) => tripId.mac));
    // The last page holds the remainder, or a full 15 when there is none: 247 results leave 7, so
    // 22 different ids, while 240 leave 15 and give 30. An offer on both pages would make the set
    // smaller.
    expect(new Set(ids).size).toBe(15 + (first.numberOfResults % 15 || 15));
    // Going too far is no error, just an empty page.
    expect((await getPage(id, { page: first.numberOfPages + 1 })).flights).toEqual([]);
  });

  test.each([
    ['price.asc', priceOf],
    ['duration.asc', minutesOf],
  ] as const)('the order %s holds', async (sortby, rank) => {
    // A larger page gives the order more neighbours to go wrong between.
    const { flights = [], searchOptions } = await getPage(id, { sortby, pageSize: 100 });
    const ranks = flights.map(rank);
    expect(ranks).toEqual([...ranks].sort((one, other) => one - other));
    expect(searchOptions.sortby).toBe(sortby);
    // The price promised for a sorting must be that of the offer which then comes first.
    const price = searchOptions.pricesBySorting.find(({ sortingName }) => sortingName === sortby)?.price;
    expect(price?.amountAsNumber).toBe(priceOf(flights[0]));
  });

  const segmentsOf = ({ itinerary }: FlightReply) =>
    itinerary.flatMap(({ legOptions }) => legOptions[0].segments);
  const euros = (amountAsNumber: number) => ({ amountAsNumber, currencyCode: 'EUR', decimalDigits: 2 });
  // Used for the way back, the second entry of ways. The check compares text too: "10:00:00", cut
  // from the departure time, is less than "12".
  const window = { from: '06.00', to: '11.59' };
  // Each row has a name, the choice to send and a test that every flight returned must pass. The
  // tests look at the reply alone, so they do not repeat the filter's own code.
  test.each<[string, Choice, (flight: FlightReply) => boolean]>([
    [
      'stops',
      { ways: [{ stops: { selected: ['oneStop'] } }, {}] },
      ({ itinerary }) => itinerary[0].legOptions[0].segments.length === 2,
    ],
    [
      'airlines',
      { global: { providers: { selected: ['BW', 'AB'] } } },
      (flight) =>
        segmentsOf(flight).every(({ displayAirlineCode }) => ['BW', 'AB'].includes(displayAirlineCode)),
    ],
    [
      'departure times',
      { ways: [{}, { departureTimeRanges: { selected: [window] } }] },
      ({ itinerary }) => itinerary[1].legOptions[0].segments[0].departureTime.slice(11) < '12',
    ],
    [
      'airports',
      { ways: [{ arrivalLocations: { selected: ['LGW'] } }, {}] },
      ({ itinerary }) => itinerary[0].legOptions[0].segments.at(-1)?.arrivalAirportCode === 'LGW',
    ],
    [
      'the same airport',
      { global: { closedPath: { selected: true } } },
      (flight) =>
        segmentsOf(flight)[0].departureAirportCode === segmentsOf(flight).at(-1)?.arrivalAirportCode,
    ],
    [
      'baggage',
      { global: { baggage: { selected: ['checked'] } } },
      ({ itinerary }) => itinerary.every(({ legOptions }) => legOptions[0].baggage.hold.included),
    ],
    [
      'the budget',
      { global: { price: { selected: { to: euros(16000) } } } },
      (flight) => priceOf(flight) <= 16000,
    ],
    [
      'the duration',
      { global: { wayDuration: { selected: { to: 200 } } } },
      ({ itinerary }) => itinerary.every(({ legOptions }) => legOptions[0].duration <= 200),
    ],
  ])('%s can be chosen', async (_name, choice, fits) => {
    const page = await getPage(id, { pageSize: 100, filters: choice });
    // Needed because every() is true for an empty list, so a filter that dropped everything would
    // pass the next check.
    expect(page.flights?.length).toBeGreaterThan(0);
    expect(page.flights?.every(fits)).toBe(true);
    // A filter that was ignored would let everything through and fail here.
    expect(page.numberOfResultsAfterFiltering).toBeLessThan(page.numberOfResults);
    // The reply has to repeat the choice, so that the client can show it as selected.
    expect(page.searchOptions.filters).toMatchObject(choice);
  });

  test('members pay less', async () => {
    const standard = await getPage(id, { sortby: 'price.asc' });
    const plus = await getPage(id, {
      sortby: 'price.asc',
      filters: { global: { plusPrices: { selected: true } } },
    });
    // Takes the first flight of each page. The order follows the offer's own price and not the
    // fare's, so the same offer leads both.
    const [[usual], [member]] = [standard, plus].map(({ flights = [] }) => flights);
    expect(member.bundles.selected.code).toBe('CORVANTA_PLUS');
    expect(priceOf(member)).toBeLessThan(priceOf(usual));
    // With the member fare selected, the usual one moves to the selectables, with nothing else
    // beside it.
    expect(member.bundles.selectables).toEqual([usual.bundles.selected]);
  });

  test('an offer is paid at its price, and at no other', async () => {
    const [flight] = (await getPage(id)).flights ?? [];
    const order = orderOf(flight, id);
    // Comes before the refused orders, to show that the same order is fine until one value is
    // changed.
    const accepted = await post('/v1/shopping', order);
    expect(accepted.status).toBe(201);
    expect(accepted.headers.get('location')).toMatch(
      /^https:\/\/secure\.vantoro\.example\/checkout\/payment\?/,
    );
    const cheaper = { ...order, netPrice: { amount: 1, currency: 'EUR' } };
    // The search and the offer are real here, and only the price differs.
    expect((await post('/v1/shopping', cheaper)).status).toBe(400);
    // An unknown search is answered as one that is gone, the same status that an expired one gets
    // further down.
    expect((await post('/v1/shopping', { ...order, searchId: 'another' })).status).toBe(410);
  });
});

// Follows the price through two places: the parts within the reply and the total on the payment
// page.
test('a price in pounds is the sum of its parts, and is paid once for each traveller', async () => {
  const passengers = { adults: 2, children: 1, infants: 0 };
  const id = await (await search('LON', 'DUB', [60, 67], { passengers }, 'APPVANTOROCOUK')).json();
  const { flights = [] } = await getPage(id, { sortby: 'price.asc' });
  for (const flight of flights) {
    // One sum for each way, its amount and taxes put together again. This undoes the split made in
    // describeWay.
    const parts = flight.itinerary.map(({ legOptions: [{ bundlePrices }] }) => {
      const { amount, taxes } = bundlePrices.selected;
      return amount.perPassenger.amountAsNumber + taxes.perPassenger.amountAsNumber;
    });
    const commission = flight.prices?.selected?.price?.receipt?.agencyCommission?.amountAsNumber ?? 0;
    // The commission is the starting value of the sum: 500 with ways of 4000 and 5500 must give
    // 10000. It holds to the last penny because the way back takes what rounding leaves.
    expect(parts.reduce((sum, part) => sum + part, commission)).toBe(priceOf(flight));

    const { headers } = await post('/v1/shopping', orderOf(flight, id));
    const payment = await fetch(headers.get('location')?.replace('https:/', `${sandbox.address}/~`) ?? '');
    const [, total] = /class="price">£([\d.,]+)/.exec(await payment.text()) ?? [];
    // Three travellers pay, the child as much as an adult. A price of 12345 must be shown as
    // 370.35, and the comma between thousands is dropped before comparing.
    expect(total.replace(',', '')).toBe(((priceOf(flight) * 3) / 100).toFixed(2));
  }
});

// The calls are wrapped in functions because the table is built before beforeAll has started the
// sandbox. First class fails between FCO and LHR since hasCabin allows it on long flights only. A
// search that finds nothing gets 404, and one that makes no sense gets 400.
test.each([
  ['nobody flies there', () => search('ROM', 'XXX', [60]), 404],
  ['no first class is flown', () => search('FCO', 'LHR', [60], { cabinClass: 'F' }), 404],
  ['the day has passed', () => search('ROM', 'LON', [-2]), 404],
  ['no timetable goes that far', () => search('ROM', 'LON', [380]), 404],
  [
    'nobody travels',
    () => search('ROM', 'LON', [60], { passengers: { adults: 0, children: 0, infants: 0 } }),
    400,
  ],
  [
    'the search has expired',
    () =>
      post('/v1/availability/old', {
        page: 1,
        pageSize: 15,
        sortby: 'price.asc',
        filters: { global: {}, ways: [{}, {}] },
      }),
    410,
  ],
])('when %s, the answer says so', async (_name, call, status) => {
  expect((await call()).status).toBe(status);
});

// This search takes two steps: the first answer only carries an id, and the offers are fetched
// with it.
test('the other flight search gives an id and results', async () => {
  const begun = await post('/transport/search', {
    businessProfile: 'APPVANTORODE',
    departure: 'MUC',
    arrival: 'PMI',
    interval: { start: inDays(60) },
    travellers: { adults: 2, children: 0, childrenAges: [] },
  });
  const { searchId } = await begun.json();
  const results = await post(`/transport/refine-search-sync/${searchId}`, {
    page: { number: 1, size: 5 },
  });
  // Exactly the size asked for, so the page is both filled and cut.
  expect((await results.json()).results).toHaveLength(5);
});

describe('the timetable', () => {
  // Turns a city or airport code into the stops of the timetable. Airports without one are left
  // out.
  const airports = (code: string) => airportsOf(code).flatMap(({ iata }) => stops.get(iata) ?? []);
  // Midnight UTC in whole minutes, the unit of a Moment, while departures are given as a Day.
  const now = toDay('2027-01-01') * 24 * 60;
  // Searches one way only, so the first way of each offer is the whole trip.
  const findTrips = (from: string, to: string, day: string) =>
    findOffers(
      {
        origins: airports(from),
        destinations: airports(to),
        departure: toDay(day),
        cabin: 'A',
        travellers: 1,
      },
      now,
    ).map(({ ways }) => ways[0]);

  test('leaves time to change, where one has landed', () => {
    const ways = findTrips('ROM', 'SYD', '2027-03-07');
    // Makes sure that the loop below has something to check.
    expect(ways.length).toBeGreaterThan(50);
    for (const { flights, waits } of ways) {
      // The slice starts at the second flight, so index points at the one before it in the full
      // list. Both must share the same stop object, not just the same city.
      expect(flights.slice(1).every((flight, index) => flight.from === flights[index].to)).toBe(true);
      // A direct way has no gap between flights to check: Math.min of nothing is Infinity, which
      // passes.
      expect(Math.min(...waits)).toBeGreaterThanOrEqual(50);
    }
  });

  test('keeps local time over midnight, the date line and changed clocks', () => {
    // Counts calendar days from the departure to the landing, read on the clock at the
    // destination.
    const days = (from: string, to: string, day: string) =>
      findTrips(from, to, day).map(({ flights }) => {
        const { to: last, arrivesAt } = flights[flights.length - 1];
        return last.clock.dayAt(arrivesAt) - toDay(day);
      });
    expect(Math.min(...days('ROM', 'SYD', '2027-03-07'))).toBeGreaterThanOrEqual(1);
    // Flying east over the date line wins the day back, so the earliest landing has the date of
    // the departure.
    expect(Math.min(...days('SYD', 'LAX', '2027-03-07'))).toBe(0);

    // In Europe the clocks go forward in the night to the 28th of March.
    const shown = (day: string) => {
      const { clock } = airports('FCO')[0];
      // The two moments lie only 23 hours apart, 09:00 and 08:00 in UTC, yet both must read ten
      // o'clock. Adding a plain day to the first would show eleven.
      return clock.show(clock.momentOf(toDay(day), 10 * 60));
    };
    expect([shown('2027-03-27'), shown('2027-03-28')]).toEqual([
      '2027-03-27T10:00:00',
      '2027-03-28T10:00:00',
    ]);
  });

  test('costs more shortly before the departure', () => {
    const lowest = (day: string) => Math.min(...findTrips('ROM', 'LON', day).map(({ price }) => price));
    // Seen from the 1st of January these days are 2 and 65 days ahead, which leadTimes answers
    // with 2.1 and 1. Both are Sundays, so the weekday makes no difference.
    expect(lowest('2027-01-03')).toBeGreaterThan(lowest('2027-03-07'));
  });
});
