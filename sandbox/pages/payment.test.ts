import type { AvailabilityReply } from '../../src/features/flights/backEnd/availabilityReply';
import { roomsLeft } from '../hotels/availability';
import { startSandbox } from '../server';
import { inSeconds, issueToken } from '../tokens';
import { cities } from '../world/cities';
import { hotelsIn } from '../world/hotels';
import { people } from '../world/people';
import { readStay } from './stay';

const HOST = '/~/mobile-api.corvanta.example';
const SECURE = '/~/secure.vantoro-uk.example';
const DAY = 24 * 60 * 60 * 1000;
const inDays = (days: number) => new Date(Date.now() + days * DAY).toISOString().slice(0, 10);
const [giulia] = people;
const token = issueToken({ use: 'access', sub: giulia.id, exp: inSeconds(600) });
const card = { card: '4242 4242 4242 4242', expiry: '09/30', code: '123' };

// Quotations take their time.
jest.setTimeout(30_000);

let sandbox: Awaited<ReturnType<typeof startSandbox>>;
beforeAll(async () => {
  sandbox = await startSandbox({ port: 0 });
});
afterAll(() => sandbox.close());

async function ask(method: string, path: string, body?: unknown) {
  const reply = await fetch(sandbox.address + HOST + path, {
    method,
    headers: {
      'mobile-key': 'any',
      authorization: `bearer ${token}`,
      ...(body !== undefined && { 'content-type': 'application/json' }),
    },
    body: JSON.stringify(body),
  });
  return { status: reply.status, body: await reply.json() };
}

const page = (path: string, form?: Record<string, string>) =>
  fetch(sandbox.address + path, {
    method: form ? 'POST' : 'GET',
    headers: { cookie: `kestAuthToken=${token}` },
    body: form && new URLSearchParams(form),
    redirect: 'manual',
  });
const priceIn = (text: string) => Number(/class="price">£([\d.,]+)/.exec(text)?.[1].replace(',', ''));

async function listTrips(): Promise<{ orderId: number; destinationCity: string }[]> {
  return (await ask('GET', '/kest-be/api/v1/trips')).body.data.trips;
}

test('a flight is paid at the price of its cart, once, and is among the trips at once', async () => {
  const { body: search } = await ask('POST', '/v1/search?businessProfile=APPVANTOROCOUK', {
    vtSubSource: '',
    itinerary: { path: [{ departure: 'LON', arrival: 'ROM', date: inDays(1) }], type: 'ONE_WAY' },
    cabinClass: 'A',
    passengers: { adults: 1, children: 1, infants: 0 },
  });
  const { body: found } = await ask('POST', `/v1/availability/${search}`, {
    page: 1,
    pageSize: 1,
    sortby: 'best_trip.asc',
    filters: { global: {}, ways: [{}, {}] },
  });
  const { body: created } = await ask('POST', '/cart-api/carts/v1', {
    idBusinessProfile: 'APPVANTOROCOUK',
    travellers: [{ type: 'CHILD', age: 5 }, { type: 'ADULT' }],
    user: {},
    actionId: search,
    program: null,
  });
  const cart = `/cart-api/carts/v1/${created.cartId}`;
  const [flight] = (found as AvailabilityReply).flights ?? [];
  await ask('POST', `${cart}/products`, [{ type: 'FLIGHT', detail: { cvtId: flight.tripId.mac } }]);
  expect((await ask('POST', `/cart-api/quotes/v1/cart/${created.cartId}`)).status).toBe(200);
  const phone = { number: '3401234567' };
  await ask('POST', `${cart}/contact`, { name: 'Ada', surname: 'Lee', email: 'ada@mail.example', phone });
  await ask('PUT', `${cart}/travellers`, [
    { name: 'Ada', surname: 'Lee', dateOfBirth: '1990-02-03' },
    { name: 'Bo', surname: 'Lee', dateOfBirth: '2021-02-03' },
  ]);
  const { body: products } = await ask(
    'GET',
    `/cart-api/products/v1?cartId=${created.cartId}&productType=FLEXIFARE`,
  );
  const fare = products.products.FLEXIFARE.fares.find(({ code }: { code: string }) => code === 'FLYFLEX');
  await ask('POST', `${cart}/products`, [{ type: 'FLEXIFARE', detail: { cvtId: fare.id } }]);

  const payment = `${SECURE}/hdp/checkout/carts/${created.cartId}`;
  const form = await (await page(payment)).text();
  expect(priceIn(form)).toBe(fare.cost.totalCostNoPayFees.value / 100);
  expect(form).toContain('Ada Lee, Bo Lee');
  expect(form).not.toMatch(/name="(?:firstName|email)"/);

  const refused = await (await page(payment, { ...card, card: '4242 4242 4242 0000', bags: '1' })).text();
  expect(refused).toContain('Your bank refused this card');
  expect(refused).toMatch(/value="1"[^>]*checked/);

  const paid = await page(payment, { ...card, bags: '1' });
  const order = paid.headers.get('location') ?? '';
  expect(order).toContain('/checkout/orders/');
  expect((await page(payment, card)).headers.get('location')).toBe(order);
  expect((await page(payment)).headers.get('location')).toBe(order);
  expect(priceIn((await (await page(order)).text()).replace(/class="price">\d/, ''))).toBeGreaterThan(
    priceIn(form),
  );

  const trip = (await listTrips()).find(({ orderId }) => order.endsWith(String(orderId)));
  expect(trip).toMatchObject({ destinationCity: 'Rome', infoPills: { travellersNumber: 2 } });
  const { body: orders } = await ask('GET', `/kest-be/api/v1/orders/en?orderId=${trip?.orderId}`);
  const [{ hops }] = orders.data.orders[0].payload.order.products.flights[0].legs;
  expect(hops[0].boardingPasses.map(({ name }: { name: string }) => name)).toEqual(['Ada', 'Bo']);
});

test('a room is paid by its shopping id, one that is gone is refused, and a secret hotel is named once paid', async () => {
  const stay = { start: { date: inDays(40) }, end: { date: inDays(43) } };
  const hotel = hotelsIn(cities[0]).find(
    (one) =>
      one.deal === 'secret' &&
      roomsLeft(one, readStay({ datefrom: stay.start.date, dateto: stay.end.date }, 'en', '')) > 1,
  );
  const { body: priced } = await ask('POST', '/shopping/pricing', {
    searchParameters: {
      businessProfileId: 'APPHOLIDAYSVTREN_OSS',
      currency: 'GBP',
      destination: { hotelIds: [hotel?.id] },
      interval: stay,
      travellerGroups: [{ adults: '2', childrenAges: [] }],
    },
  });
  const { body: rooms } = await ask('GET', `/shopping/pricing/${priced.id.value}`);
  const rateId = /"id":"([^"]*-fixed|[^"]*-flexible)"/.exec(JSON.stringify(rooms))?.[1];
  const { body: selected } = await ask('POST', '/shopping/selections', {
    pricingId: priced.id.value,
    rateId,
  });
  const quote = (shoppingId: string) =>
    ask('POST', '/cart-api/use-case/v1/cart-from-shopping', {
      cartRequest: { travellers: [{ type: 'ADULT' }, { type: 'ADULT' }] },
      shoppingData: { shoppingId, type: 'SHOPPING_HDP_API' },
    });
  const [quoted, gone] = await Promise.all([quote(selected.id.value), quote('gone')]);
  expect(gone).toMatchObject({ status: 410, body: { errors: [{ type: 'QUOTATION_ROOM_NOT_AVAILABLE' }] } });

  const payment = `${SECURE}/hdp/checkout/carts/${quoted.body.cartId}`;
  const form = await (await page(payment)).text();
  expect(form).toContain(`Secret ${hotel?.stars}-star hotel`);
  expect(form).not.toContain(hotel?.name);
  expect(await (await page(payment, card)).text()).toMatch(/name="email"[^>]*aria-invalid/);
  const guest = { firstName: 'Ada', lastName: 'Lee', email: 'ada@mail.example' };
  const paid = await page(payment, { ...card, ...guest });
  const thanks = await (await page(paid.headers.get('location') ?? '')).text();
  expect(thanks).toContain('Thank you, Ada!');
  expect(thanks).toContain(hotel?.name);
  expect(
    (await listTrips()).some(({ orderId }) => paid.headers.get('location')?.endsWith(String(orderId))),
  ).toBe(true);
});
