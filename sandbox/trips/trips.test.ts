import type { BookingOrder } from '../../src/features/trips/data/bookingOrder';
import type { TripDetailsReply, TripReply } from '../../src/features/trips/data/tripReplies';
import { startSandbox } from '../server';
import { inSeconds, issueToken } from '../tokens';
import { people } from '../world/people';

const HOST = '/~/mobile-api.corvanta.example';
const BACK_END = `${HOST}/kest-be/api/v1`;
const [giulia, oliver] = people;
const newcomer = people.find(({ email }) => email === 'noa@new.example');

let sandbox: Awaited<ReturnType<typeof startSandbox>>;
beforeAll(async () => {
  sandbox = await startSandbox({ port: 0 });
});
beforeEach(() => fetch(`${sandbox.address}/sandbox/api/reset`, { method: 'POST' }));
afterAll(() => sandbox.close());

const tokenOf = (id = '') => issueToken({ use: 'access', sub: id, exp: inSeconds(60) });
const get = (path: string, person: { id: string } | undefined = giulia) =>
  fetch(sandbox.address + path, { headers: { authorization: `bearer ${tokenOf(person?.id)}` } });

async function listTrips(person = giulia): Promise<TripReply[]> {
  return (await (await get(`${BACK_END}/trips?pageSize=1000`, person)).json()).data.trips;
}
async function getOrder(id: number): Promise<BookingOrder> {
  return (await (await get(`${BACK_END}/orders/en?orderId=${id}`)).json()).data.orders[0];
}
const getDetails = async (id: number): Promise<TripDetailsReply['data']> =>
  (await (await get(`${BACK_END}/tripDetail/${id}`)).json()).data;
const passesOf = ({ payload }: BookingOrder) =>
  payload.order.products.flights.flatMap(({ legs }) =>
    legs.flatMap(({ hops }) => (hops[0].boardingPasses ?? []).flatMap(({ downloadUrls }) => downloadUrls)),
  );

test('a traveller has trips of every kind, a newcomer none', async () => {
  const trips = await listTrips();
  const today = new Date().toISOString().slice(0, 10);
  expect(trips.map(({ classification }) => classification)).toEqual([
    ...Array(4).fill('ACTIVE'),
    ...Array(3).fill('NO_ACTIVE'),
  ]);
  expect(Date.parse(trips[0].startJourneyDate.slice(0, 10)) - Date.parse(today)).toBeLessThanOrEqual(
    86_400_000,
  );
  expect(trips.map(({ status }) => status?.labelKey)).toContain('booking_status.cancelled');
  expect(await listTrips(newcomer)).toEqual([]);
});

test('order, details and lists of a trip tell the same', async () => {
  const merged = await (await get(`${HOST}/bff/api/v1/app/trips?upcomingOnly=false`)).json();
  for (const trip of await listTrips()) {
    const [order, details] = [await getOrder(trip.orderId), await getDetails(trip.orderId)];
    const legs = order.payload.order.products.flights.flatMap((flight) => flight.legs);
    expect(details.products.itineraries.map(({ flightId, legId }) => [flightId, legId])).toEqual(
      legs.map(({ flightId, legId }) => [flightId, legId]),
    );
    expect(order).toMatchObject({
      isLive: trip.classification === 'ACTIVE',
      startJourneyDate: trip.startJourneyDate,
      endJourneyDate: trip.endJourneyDate,
    });
    expect(merged.response.data.find(({ id }: { id: number }) => id === trip.orderId)).toMatchObject({
      arrivalCity: trip.destinationCity,
      nights: trip.infoPills?.nightsNumber,
      legacy: { orderId: trip.orderId },
    });
  }
});

test('some flights are moved between two loads', async () => {
  const changed: number[] = [];
  for (const { orderId } of await listTrips()) {
    const before = await getOrder(orderId);
    const after = await getOrder(orderId);
    const leaves = async () =>
      (await getDetails(orderId)).products.itineraries[0]?.hops[0].departure.dateTime;
    if (before.startJourneyDate !== after.startJourneyDate) {
      changed.push(orderId);
      const moved = await leaves();
      await getOrder(orderId);
      expect(await leaves()).not.toBe(moved);
    }
  }
  expect(changed).toHaveLength(1);
});

test('documents are files with as many pages as flights, and for their travellers only', async () => {
  const orders = await Promise.all((await listTrips()).map(({ orderId }) => getOrder(orderId)));
  const full = orders.find(({ payload }) => payload.order.products.transfer);
  const [pass] = full ? passesOf(full) : [];
  const reply = await get(BACK_END + pass.url);
  expect(reply.headers.get('fileName')).toBe('Boarding pass Giulia Marchetti.pdf');
  const file = await reply.text();
  expect(file).toMatch(/^%PDF-1\.4[\s\S]+\/Count 2[\s\S]+Giulia Marchetti[\s\S]+%%EOF\n$/);
  expect((await get(BACK_END + pass.url, oliver)).status).toBe(404);
  expect((await fetch(sandbox.address + BACK_END + pass.url)).status).toBe(401);

  const voucher = full?.payload.order.products.transfer?.voucherLink?.replace('https://', '/~/') ?? '';
  const tickets = `${BACK_END}/tickets/orders/${full?.orderId}/londoneye`;
  for (const path of [voucher, tickets]) {
    expect(await (await get(path)).text()).toMatch(/^%PDF/);
  }
});

test('a check-in that lacks documents goes on once they are given', async () => {
  const full = (await listTrips())[1].orderId;
  const formOf = async () => (await getOrder(full)).payload.webCheckInRequiredInfo?.documentsFormUrl;
  const form = (await formOf())?.replace('https://', `${sandbox.address}/~/`) ?? '';
  const send = (document: string, person = giulia) =>
    fetch(form, {
      method: 'POST',
      headers: { cookie: `kestAuthToken=${tokenOf(person.id)}` },
      body: new URLSearchParams({ document1: document, document2: document, document3: document }),
    });
  await send('YA1234567', oliver);
  await send('!');
  expect(await formOf()).toBeDefined();
  expect(await (await send('YA1234567')).text()).toContain('We check you in');
  expect(await formOf()).toBeUndefined();
});
