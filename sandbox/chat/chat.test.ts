/*
 * Runs the chat against a real sandbox over HTTP, from the first question to the rendered page.
 * The conversation has no memory of its own in these tests: each reply carries what is known so
 * far, and the next question sends it back. One sandbox serves all the tests.
 */
import { startSandbox } from '../server';
import { plannedTrips } from '../trips/plannedTrips';
import { people } from '../world/people';

const CHAT = '/~/content.corvanta.example/s';
const [giulia, oliver] = people;
/**
 * The tests need a trip whose first way has a flight, since they compare its airline code and
 * number.
 */
const trip = plannedTrips(giulia)[2];

let sandbox: Awaited<ReturnType<typeof startSandbox>>;
beforeAll(async () => {
  // Port 0 lets the system pick a free port, so the address is read from the running sandbox.
  sandbox = await startSandbox({ port: 0 });
});
afterAll(() => sandbox.close());

/**
 * The order of the spread matters: known may replace the language, but nothing in it can replace
 * the text.
 */
async function ask(text: string, known: { bookingId?: string; email?: string; language?: string } = {}) {
  const reply = await fetch(`${sandbox.address}${CHAT}/answers`, {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify({ language: 'en', ...known, text }),
  });
  return reply.json();
}

test('the chat asks which trip it is about, and tells it to its owner alone', async () => {
  expect(await ask('When do I leave?')).toEqual({ text: expect.stringContaining('booking number') });
  const told = await ask(`It is ${trip.id}`);
  expect(told).toEqual({ text: expect.stringContaining('e-mail address'), bookingId: String(trip.id) });
  // The failed attempt leaves told as it was, so the owner can go on from the same point.
  expect((await ask(oliver.email, told)).text).toContain('can’t find');
  const found = await ask(giulia.email, told);
  const flight = trip.ways[0].flights[0];
  expect((await ask('When do I leave?', found)).text).toContain(`${flight.airline.code} ${flight.number}`);
});

test.each([
  ['en', 'What luggage do I have?', 'cabin bag'],
  ['de', 'Wie checke ich ein?', 'Check-in von'],
  ['fr', 'Puis-je annuler ?', 'remboursement'],
  ['it', 'C’è una piscina?', 'Una collega scrive'],
])('in %s, "%s" is answered', async (language, question, expected) => {
  const known = { language, bookingId: String(trip.id), email: giulia.email };
  expect((await ask(question, known)).text).toContain(expected);
});

test('the terms open no script', async () => {
  const read = async (termsUrl: string) =>
    (await fetch(`${sandbox.address}${CHAT}?${new URLSearchParams({ lang: 'en', termsUrl })}`)).text();
  expect(await read('https://www.vantoro.example/terms')).toContain('www.vantoro.example/terms"');
  expect(await read('javascript:alert(1)')).not.toContain('javascript:');
});
