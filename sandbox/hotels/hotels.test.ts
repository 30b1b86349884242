import { adaptHotelFilters } from '../../src/features/hotels/search/adapters/adaptHotelFilters';
import { adaptHostroveProducts } from '../../src/features/hotels/search/client/adaptHostroveProducts';
import type { CVProduct } from '../../src/features/hotels/search/client/cvProduct';
import { readStay } from '../pages/stay';
import { startSandbox } from '../server';
import type { City } from '../world/cities';
import { cityOfAirport } from '../world/geography';
import { hotelsById, hotelsIn } from '../world/hotels';
import { isLand, terrainOf, toSpot } from '../world/terrain';
import { Oddity, roomsLeft } from './availability';

const API = '/~/mobile-api.corvanta.example';
const DAY = 24 * 60 * 60 * 1000;
const inDays = (days: number) => new Date(Date.now() + days * DAY).toISOString().slice(0, 10);
const [FROM, TO] = [inDays(60), inDays(63)];
const ROME = { destination: '1001', datefrom: FROM, dateto: TO, adults: '2', lang: 'en', crn: 'EUR' };

type Query = Record<string, string>;

let sandbox: Awaited<ReturnType<typeof startSandbox>>;
beforeAll(async () => {
  sandbox = await startSandbox({ port: 0 });
});
afterAll(() => sandbox.close());

const get = (path: string, query: Query) =>
  fetch(`${sandbox.address}${API}/oss/mobile-app/${path}?${new URLSearchParams(query)}`).then((reply) =>
    reply.json(),
  );

interface Found {
  products: CVProduct[];
  points: { hid: number; price: number }[];
  total: number;
}

async function search(query: Query): Promise<Found> {
  while ((await get('searchProgress', query)).status === 'wait');
  const { status, data, points, counters } = await get('searchHotel', query);
  expect(status).toBe('ready');
  return { products: adaptHostroveProducts(data.products) ?? [], points, total: counters.products_count };
}

const cityAt = (airport: string) => cityOfAirport(airport) as City;

test.each([
  ['FCO', 300],
  ['PMI', 250],
  ['VCE', 250],
  ['VNO', 40],
])('the hotels of %s have names of their own and stand on land', (airport, least) => {
  const city = cityAt(airport);
  const hotels = hotelsIn(city);
  expect(hotels.length).toBeGreaterThanOrEqual(least);
  expect(new Set(hotels.map(({ name }) => name)).size).toBe(hotels.length);
  expect(hotels.every(({ id }) => hotelsById.get(id)?.city === city)).toBe(true);
  const terrain = terrainOf(city);
  expect(hotels.filter(({ at }) => !isLand(terrain, toSpot(city, at), 0))).toEqual([]);
});

test('a new search runs for two polls and shows a part of its hotels; then all of it is at hand', async () => {
  const query = { ...ROME, adults: '1' };
  const first = await get('searchHotel', query);
  expect([first.status, first.data.products.length]).toEqual(['wait', 8]);
  const poll = async () => (await get('searchProgress', { ...query, search_mode: 'HO' })).status;
  expect([await poll(), await poll(), await poll()]).toEqual(['wait', 'wait', 'ready']);
  expect(await get('searchHotel', { ...query, sort: 'price_asc', offset: '20' })).toMatchObject({
    status: 'ready',
    search_id: first.search_id,
  });
});

test('pages hold every hotel once, and the map holds them all but the secret ones', async () => {
  const seen: number[] = [];
  let total = Number.POSITIVE_INFINITY;
  for (let offset = 0; offset < total; offset += 20) {
    const { products, points, ...found } = await search({
      ...ROME,
      sort: 'price_asc',
      offset: String(offset),
    });
    total = found.total;
    seen.push(...products.map(({ accommodation }) => accommodation.hotelId));
    const secret = products
      .filter(({ rate }) => rate.flags.vmh)
      .map(({ accommodation }) => accommodation.hotelId);
    expect(points.filter(({ hid }) => secret.includes(hid))).toEqual([]);
  }
  expect([seen.length, new Set(seen).size]).toEqual([total, total]);
});

test.each<[string, (product: CVProduct) => number]>([
  ['price_asc', ({ rate }) => rate.price.total.price],
  ['price_desc', ({ rate }) => -rate.price.total.price],
  ['category_desc', ({ accommodation }) => -accommodation.stars],
  ['top_reviewed', ({ accommodation }) => -accommodation.rating],
])('hotels come in the order %s', async (sort, rank) => {
  const ranks = (await search({ ...ROME, sort })).products.map(rank);
  expect(ranks).toEqual([...ranks].sort((one, other) => one - other));
});

test.each<[Query, string, string]>([
  [{ hotel_stars: '4' }, 'stars', '4'],
  [{ rating: 'excellent' }, 'rating', 'excellent'],
  [{ accomodation_type: '3' }, 'propertyType', '3'],
  [{ accomodation_facilities: '4' }, 'facilities', '4'],
  [{ meal: '3' }, 'meals', '3'],
  [{ free_cancellation: '1' }, 'freeCancellation', ''],
  [{ selvane: '1' }, 'promotions', 'selVane'],
])(
  'the filter %p leaves as many hotels as its count said, also once it is chosen',
  async (filter, section, key) => {
    const others = { ...ROME, budget: '150,900', accomodation_facilities: '0' };
    const countIn = async (query: Query): Promise<number> => {
      const filters = adaptHotelFilters(await get('filtersHotel', query))?.commonFilters as Record<
        string,
        unknown
      >;
      return Number(key ? (filters[section] as Record<string, number>)[key] : filters[section]);
    };
    const { total } = await search({ ...others, ...filter });
    const isFacility = 'accomodation_facilities' in filter;
    const expected = await countIn(isFacility ? { ...ROME, budget: '150,900' } : others);
    expect(total).toBe(expected);
    expect(expected).toBeGreaterThan(0);
    expect(await countIn({ ...others, ...filter })).toBe(expected);
  },
);

test('a window of the map shows only what stands in it', async () => {
  const filter_coordinates = '41.91,12.47,41.88,12.5';
  const { products, total } = await search({ ...ROME, filter_coordinates });
  expect(total).toBeGreaterThan(10);
  expect(total).toBeLessThan(200);
  expect(
    products.every(
      ({ accommodation: { latitude, longitude }, rate }) =>
        rate.flags.vmh || (latitude <= 41.91 && latitude >= 41.88 && longitude >= 12.47 && longitude <= 12.5),
    ),
  ).toBe(true);
});

test.each([
  ['some months', { datefrom: '2097-05-01,2097-06-30', dateto: 'T,4,6' }, { from: '2097-05-03', nights: 6 }],
  [
    'what is left of a month',
    { datefrom: `${inDays(-20)},${inDays(3)}`, dateto: 'W' },
    { from: inDays(3), nights: 2 },
  ],
  [
    'a theme for a family',
    { destination: 'A', leisure: '3', adults: '2;1', ch_ages: '4,9;' },
    { rooms: 2, adults: 3, children: 2 },
  ],
])('a search for %s is understood', (_name, query, expected) => {
  const stay = readStay(query, 'en', '');
  expect(stay).toMatchObject(expected);
  const isTheme = 'leisure' in query;
  expect(stay.cities.every(({ scenery }) => ['mountains', 'aurora'].includes(scenery))).toBe(isTheme);
});

const askForRooms = (hotelId: number, rooms = 1, businessProfileId = 'APPHOLIDAYSVTRCOM_OSS') =>
  fetch(`${sandbox.address}${API}/shopping/pricing`, {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify({
      searchParameters: {
        businessProfileId,
        destination: { hotelIds: [hotelId] },
        interval: { start: { date: FROM }, end: { date: TO } },
        travellerGroups: Array.from({ length: rooms }, () => ({ adults: '2', childrenAges: [] })),
      },
    }),
  });

async function cheapestRoom(reply: Response): Promise<number> {
  const { id } = await reply.json();
  const priced = await (await fetch(`${sandbox.address}${API}/shopping/pricing/${id.value}`)).json();
  const prices = priced.proposal.rates.map(
    ({
      prices: all,
      defaultPrice,
    }: {
      prices: Record<string, { customerPrice: number }>;
      defaultPrice: string;
    }) => all[defaultPrice].customerPrice,
  );
  return Math.min(...prices) / 100;
}

test.each([
  ['EUR', 'APPHOLIDAYSVTRCOM_OSS', 'www.vantoro.example'],
  ['GBP', 'APPHOLIDAYSVTREN_OSS', 'www.vantoro-uk.example'],
])('a stay costs the same on list, map, hotel page and web page, in %s', async (crn, profile, site) => {
  const { products, points } = await search({ ...ROME, crn, sort: 'top_reviewed' });
  const odd: readonly number[] = Object.values(Oddity);
  const found = products
    .filter(({ accommodation }) => !odd.includes(accommodation.hotelId % 1000))
    .slice(0, 5);
  for (const { accommodation, rate } of found) {
    const price = rate.price.total.price;
    const day = (text: string) => text.replaceAll('-', '');
    const dates = `checkin=${day(FROM)}&checkout=${day(TO)}&rooms[0].adults=2&rooms[0].children=0`;
    const page = `/~/${site}/hotel-details/${accommodation.hotelId}/hotel-only?${dates}`;
    expect(await (await fetch(sandbox.address + page)).text()).toContain(
      `${crn === 'GBP' ? '£' : '€'}${price.toLocaleString('en')}<`,
    );
    expect(await cheapestRoom(await askForRooms(accommodation.hotelId, 1, profile))).toBe(price);
    const point = points.find(({ hid }) => hid === accommodation.hotelId);
    expect(point?.price ?? price).toBe(price);
  }
});

test('some hotels have one room left, sell out between two looks or get dearer', async () => {
  const [lastRoom, sellsOut, getsDearer] = [Oddity.lastRoom, Oddity.sellsOut, Oddity.getsDearer].map(
    (number) => 1001 * 1000 + number,
  );
  expect((await askForRooms(lastRoom)).status).toBe(201);
  expect((await askForRooms(lastRoom, 2)).status).toBe(404);
  expect((await askForRooms(sellsOut)).status).toBe(201);
  expect(await (await askForRooms(sellsOut)).json()).toEqual({ errors: ['PROPOSAL_NOT_FOUND'] });
  const before = await cheapestRoom(await askForRooms(getsDearer));
  expect(await cheapestRoom(await askForRooms(getsDearer))).toBeGreaterThan(before);
});

test('a full hotel that was asked for by its name offers days on which it is not', async () => {
  const soon = { ...ROME, datefrom: inDays(14), dateto: inDays(17) };
  const stay = readStay(soon, 'en', '');
  const full = hotelsIn(cityAt('FCO')).find((hotel) => roomsLeft(hotel, stay) === 0);
  const query = { ...soon, highlight_hotel_id: String(full?.id), enable_alternative_dates: '1' };
  const [first, second] = (await search(query)).products;
  expect(first).toMatchObject({ accommodation: { hotelId: full?.id }, dates: { soldOut: true } });
  expect(second.dates.soldOut).toBe(false);

  const [other] = first.dates.alternative as { dateFrom: string; dateTo: string; price: number }[];
  const [then] = (await search({ ...query, datefrom: other.dateFrom, dateto: other.dateTo })).products;
  expect(then).toMatchObject({ accommodation: { hotelId: full?.id }, dates: { soldOut: false } });
  expect(other.price).toBeCloseTo(then.rate.price.total.price / stay.nights, 0);
});
