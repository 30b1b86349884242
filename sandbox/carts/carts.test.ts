import type { AvailabilityReply } from '../../src/features/flights/backEnd/availabilityReply';
import { startSandbox } from '../server';

const HOST = '/~/mobile-api.corvanta.example';
const CARTS = `${HOST}/cart-api/carts/v1`;
const DAY = 24 * 60 * 60 * 1000;
const inDays = (days: number) => new Date(Date.now() + days * DAY).toISOString().slice(0, 10);

let sandbox: Awaited<ReturnType<typeof startSandbox>>;
beforeAll(async () => {
  sandbox = await startSandbox({ port: 0 });
});
afterAll(() => sandbox.close());

async function ask(method: string, path: string, body?: unknown) {
  const reply = await fetch(sandbox.address + path, {
    method,
    headers: { 'mobile-key': 'any', ...(body !== undefined && { 'content-type': 'application/json' }) },
    body: JSON.stringify(body),
  });
  return { status: reply.status, body: await reply.json() };
}

async function search(to: string, profile = 'APPVANTOROCOM') {
  const { body: id } = await ask('POST', `${HOST}/v1/search?businessProfile=${profile}`, {
    vtSubSource: '',
    itinerary: {
      path: [
        { departure: 'ROM', arrival: to, date: inDays(60) },
        { departure: to, arrival: 'ROM', date: inDays(67) },
      ],
      type: 'ROUND_TRIP',
    },
    cabinClass: 'A',
    passengers: { adults: 2, children: 0, infants: 1 },
  });
  const { body } = await ask('POST', `${HOST}/v1/availability/${id}`, {
    page: 1,
    pageSize: 100,
    sortby: 'best_trip.asc',
    filters: { global: {}, ways: [{}, {}] },
  });
  return { id, flights: (body as AvailabilityReply).flights ?? [] };
}

async function startCart(searchId: string, idBusinessProfile = 'APPVANTOROCOM') {
  const { body } = await ask('POST', CARTS, {
    idBusinessProfile,
    travellers: [{ type: 'INFANT', age: 1 }, { type: 'ADULT' }, { type: 'ADULT' }],
    user: { currency: 'EUR' },
    actionId: searchId,
    program: null,
  });
  return `${CARTS}/${body.cartId}`;
}

const flightProduct = (cvtId: string) => [{ type: 'FLIGHT', detail: { cvtId } }];
const typesOf = ({ body }: { body: { errors: { type: string }[] } }) => body.errors.map(({ type }) => type);

test('the best flights cost in the cart what the results say; some others are gone or cost more', async () => {
  const { id, flights } = await search('LON');
  const surprises = await Promise.all(
    flights.map(async ({ tripId, bundles }) => {
      const cart = await startCart(id);
      const { status } = await ask('POST', `${cart}/products`, flightProduct(tripId.mac));
      const { body } = await ask('GET', cart);
      const shown = bundles.selected.price.amount.perPassenger.amountAsNumber;
      const charged = body.products[0]?.detail.itinerary.costDetailsByProgram.STD.total.value;
      return status === 410 || charged > shown * 3;
    }),
  );
  expect(surprises.slice(0, 10)).not.toContain(true);
  expect(surprises).toContain(true);
});

test('documents are asked for beyond Europe, an address in some markets', async () => {
  const configurationOf = async (to: string, profile: string) => {
    const { id, flights } = await search(to, profile);
    const cart = await startCart(id, profile);
    await ask('POST', `${cart}/products`, flightProduct(flights[0].tripId.mac));
    const { body } = await ask('GET', `${cart}/config`);
    const fields = body.traveller.requiredDetails.INFANT.map(
      ({ fieldType }: { fieldType: string }) => fieldType,
    );
    return [fields.includes('DOCUMENT_NUMBER'), body.contact.requiredDetails.includes('CITY')];
  };
  expect(await configurationOf('LON', 'APPVANTOROCOM')).toEqual([false, false]);
  expect(await configurationOf('NYC', 'APPVANTOROIT')).toEqual([true, true]);
});

const contact = { name: 'Ada', surname: 'Lee', email: 'ada@mail.example', phone: { number: '3401234567' } };
const traveller = { name: 'Ada', surname: 'Lee', dateOfBirth: '1990-02-03', document: { number: 'YA12' } };

test.each([
  ['contact', { ...contact, name: 'Ada7' }, 'CONTACT_NAME'],
  ['contact', { ...contact, surname: '' }, 'CONTACT_SURNAME'],
  ['contact', { ...contact, email: 'ada@refused.example' }, 'CONTACT_EMAIL'],
  ['contact', { ...contact, phone: { number: '11111111' } }, 'CONTACT_PHONE_NUMBER'],
  ['contact', { ...contact, phone: { number: '12345' } }, 'CONTACT_PHONE_LENGTH'],
  ['contact', { ...contact, address: { streetName: '12' } }, 'CONTACT_STREET_NAME'],
  ['travellers', { ...traveller, name: 'R2' }, 'TRAVELLER_NAME'],
  ['travellers', { ...traveller, surname: 'D2' }, 'TRAVELLER_SURNAME'],
  ['travellers', { ...traveller, document: { number: 'YA-12' } }, 'TRAVELLER_DOCUMENT_NUMBER'],
])('of the %s, %j is refused as %s', async (step, body, code) => {
  const cart = await startCart('any search');
  const reply =
    step === 'contact'
      ? await ask('POST', `${cart}/contact`, body)
      : await ask('PUT', `${cart}/travellers`, [body, traveller, traveller]);
  expect(reply.status).toBe(400);
  expect(typesOf(reply).filter((type) => type !== 'CART_NOT_QUOTED')).toEqual([code]);
});
