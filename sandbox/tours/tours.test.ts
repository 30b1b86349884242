/*
 * Asks a running sandbox over HTTP for city tours and for the call centre's contacts, just as a
 * client would. One sandbox is started before the first test and shared by all of them, which
 * works because the tests only read. The tour cases cover the ways a place can be named, and the
 * last test covers language and product.
 */
import { startSandbox } from '../server';

/**
 * The sandbox answers for several hosts on one address, so the host that is meant goes into the
 * path, after "/~/".
 */
const HOST = '/~/mobile-api.corvanta.example';
let sandbox: Awaited<ReturnType<typeof startSandbox>>;
beforeAll(async () => {
  // Port 0 lets the system choose a free port, so the tests don't collide with a sandbox on the
  // default port or with other tests that run at the same time.
  sandbox = await startSandbox({ port: 0 });
});
afterAll(() => sandbox.close());

/**
 * URLSearchParams is needed for the escaping: in "Food & Drink" a bare ampersand would end the
 * value after "Food ". The status isn't checked, so an error with a JSON body comes back like any
 * answer and shows up in the expectations.
 */
const ask = async (path: string, query: Record<string, string>) =>
  (await fetch(`${sandbox.address}${HOST}${path}?${new URLSearchParams(query)}`)).json();

// The first entry only fills the %s in the title. The country field may hold a city and its
// country, or a country alone in another language, as "Frankreich", which has to lead to Paris.
// Faro isn't in the table of cities and still needs a tour under its own name.
test.each([
  ['a city, however it is called', { location: 'Roma', country: 'Italia' }, 'Rome'],
  ['a hotel', { location: '', country: 'Rome, Italy' }, 'Rome'],
  ['a country', { location: '', country: 'Frankreich' }, 'Paris'],
  ['a place without sights of its own', { location: 'Faro', country: 'Portugal' }, 'Faro'],
])('a tour of %s has two full days', async (_name, place, city) => {
  const { tour } = await ask('/citytour/tour', { ...place, categories: 'Food & Drink' });
  expect(tour.title).toContain(city);
  expect(tour.days.map(({ day }: { day: number }) => day)).toEqual([1, 2]);
  // Two days with at least two activities make four, although Rome lists only three sights for the
  // one interest asked for. The tour therefore can't consist of those three used once each.
  for (const { activities } of tour.days) {
    expect(activities.length).toBeGreaterThan(1);
  }
});

test('the call centre answers in the traveller’s language, for what it sells', async () => {
  const contactsFor = (product: string) =>
    ask('/callcenter_service/v1/header_contact', { locale: 'fr', product, service_type: 'SALE' });
  // Compares the whole list, so a second contact or an additional field fails too. The French
  // number and the French weekday show that the locale decides both the line and the wording.
  expect((await contactsFor('dp')).contacts).toEqual([
    {
      value: expect.stringMatching(/^\+33/),
      hours: expect.stringContaining('lundi'),
      cost: expect.any(String),
    },
  ]);
  // A product without a line gets an empty list under the same key, not an error.
  expect((await contactsFor('hotel')).contacts).toEqual([]);
});
