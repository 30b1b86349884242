import { adaptDpProducts } from '../../src/features/packages/search/adaptDpProducts';
import { startSandbox } from '../server';

const API = '/~/mobile-api.corvanta.example';
const DAY = 24 * 60 * 60 * 1000;
const inDays = (days: number) => new Date(Date.now() + days * DAY).toISOString().slice(0, 10);
const [FROM, TO] = [inDays(60), inDays(64)];
const PALMA = {
  origin: 'BER',
  destination: '1019',
  datefrom: FROM,
  dateto: TO,
  adults: '2',
  lang: 'en',
  crn: 'EUR',
};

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

async function search(query: Query, mode: 'HO' | 'DP' = 'DP') {
  while ((await get('searchProgress', { ...query, search_mode: mode })).status === 'wait');
  const { data, transport, counters } = await get(mode === 'DP' ? 'searchHotelFlight' : 'searchHotel', query);
  return { products: adaptDpProducts(data.products, transport) ?? [], total: counters.products_count };
}

async function cheapestFlight(): Promise<number> {
  const reply = await fetch(`${sandbox.address}${API}/v1/search?businessProfile=APPVANTORODE`, {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify({
      vtSubSource: 'S01',
      itinerary: {
        type: 'ROUND_TRIP',
        path: [
          { departure: 'BER', arrival: 'PMI', date: FROM },
          { departure: 'PMI', arrival: 'BER', date: TO },
        ],
      },
      cabinClass: 'A',
      passengers: { adults: 2, children: 0, infants: 0 },
    }),
  });
  const page = await fetch(`${sandbox.address}${API}/v1/availability/${await reply.json()}`, {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify({
      page: 1,
      pageSize: 1,
      sortby: 'price.asc',
      filters: { global: {}, ways: [{}, {}] },
    }),
  });
  const [flight] = (await page.json()).flights;
  return (flight.bundles.selected.price.amount.perPassenger.amountAsNumber / 100) * 2;
}

test('a package costs less than its hotel and the cheapest flights apart', async () => {
  const [packages, hotels, flight] = [await search(PALMA), await search(PALMA, 'HO'), await cheapestFlight()];
  const apart = new Map(
    hotels.products.map(({ hotel }) => [hotel.id, hotel.rate.price.total.price + flight]),
  );
  const both = packages.products.filter(({ hotel }) => apart.has(hotel.id));
  expect(both.length).toBeGreaterThan(5);
  expect(both.filter(({ hotel }) => hotel.rate.price.total.price >= (apart.get(hotel.id) ?? 0))).toEqual([]);
  const [{ transport }] = packages.products;
  expect(transport?.outbound.segments[0]).toMatchObject({
    departureIataCode: 'BER',
    departureTime: expect.stringContaining(FROM),
  });
  expect(transport?.inbound?.segments.at(-1)?.arrivalIataCode).toBe('BER');
});

test.each(['LON', 'MIL'])(
  'more than 20 flash sales leave from %s, some until tonight',
  async (origin) => {
    const query = { ...PALMA, origin, destination: 'FLASHSALES', datefrom: 'A', dateto: 'T,2,3' };
    const { products, total } = await search(query);
    expect(total).toBeGreaterThan(20);
    const ends = products.map(({ hotel }) => hotel.promotions.flashSaleExpiration);
    expect(products.every(({ hotel }) => hotel.promotions.flashSale)).toBe(true);
    expect(ends).toContain(inDays(0));
  },
  20_000,
);

test('a daily deal leads to the same price, in the list of its city and on its web page', async () => {
  const months = `${inDays(0).slice(0, 8)}01,${inDays(75)}`;
  const anywhere = { destination: 'A', nocontent: '1', group: '2', datefrom: months, dateto: 'T,2,7' };
  const { products } = await search({ ...PALMA, ...anywhere });
  expect(new Set(products.map(({ hotel }) => hotel.geo.cityId)).size).toBeGreaterThan(10);
  for (const { hotel: deal } of products.slice(0, 3)) {
    const { id, dates, geo, rate } = deal;
    const days = { datefrom: dates.dateFrom, dateto: dates.dateTo };
    const inCity = await search({ ...PALMA, ...days, destination: String(geo.cityId) });
    expect(inCity.products[0].hotel).toMatchObject({ id, rate: { price: { price: rate.price.price } } });
    const visit = `departureAirports=BER&checkin=${dates.checkin}&checkout=${dates.checkout}&rooms[0].adults=2`;
    const page = await fetch(
      `${sandbox.address}/~/www.vantoro.example/hotel-details/${id}/flight-hotel?${visit}`,
    );
    expect(await page.text()).toContain(`€${rate.price.total.price.toLocaleString('en')}<`);
  }
}, 20_000);

test.each([
  ['141660', 'London'],
  ['139497', 'Paris'],
  ['136284', 'Barcelona'],
  ['147076', 'Amsterdam'],
  ['150683', 'Lisbon'],
])('the built-in deal with the city %s leads to %s', async (destination, city) => {
  const { products } = await search({ ...PALMA, origin: 'MIL', destination });
  expect(products[0].hotel.geo.cityName).toBe(city);
});
