import { startSandbox } from '../server';

const SITE = '/~/www.vantoro-uk.example';
const SECURE = '/~/secure.vantoro-uk.example';
const search = 'destination=1001&datefrom=2027-06-10&dateto=2027-06-14&adults=2;1&ages=4;';
let sandbox: Awaited<ReturnType<typeof startSandbox>>;

beforeAll(async () => {
  sandbox = await startSandbox({ port: 0 });
});
afterAll(() => sandbox.close());

const get = async (path: string) => (await fetch(sandbox.address + path)).text();
const post = (path: string, form: Record<string, string>) =>
  fetch(sandbox.address + path, { method: 'POST', body: new URLSearchParams(form), redirect: 'manual' });

test.each([
  ['a city by its number', 'destination=1001', 'Hotels in Rome'],
  ['a region', 'destination=TAG_2001&search_mode=DP', 'Flight + hotel to Canary Islands'],
  ['any time', `destination=1001&datefrom=A&dateto=T,4,6`, '6 nights'],
  ['what no place is called', 'destination=<script>', 'Our ideas for you'],
])('the results of a search for %s', async (_name, query, expected) => {
  expect(await get(`${SITE}/s/hdp/search?${query}`)).toContain(expected);
});

test('whoever changes only the dates keeps the rooms', async () => {
  expect(await get(`${SITE}/s/hdp/search?${search}`)).toContain('<option value="2;1" selected>3</option>');
});

test.each([
  [0, false],
  [30, true],
])('a stay that begins in %d days can be cancelled: %s', async (days, canBeCancelled) => {
  const [from, to] = [days, days + 1].map((day) =>
    new Date(Date.now() + day * 86_400_000).toISOString().slice(0, 10),
  );
  const dates = `datefrom=${from}&dateto=${to}`;
  const results = await get(`${SITE}/s/hdp/search?destination=1001&${dates}`);
  const hotel = /href="(hotel-details[^"]+)"/.exec(results)?.[1].replaceAll('&amp;', '&');
  const rooms = await get(`${SITE}/s/hdp/${hotel}`);
  expect(rooms).toContain('Room only');
  expect(rooms.includes('Free cancellation')).toBe(canBeCancelled);
});

test('a hotel is found, paid and told to the app as a purchase', async () => {
  const results = await get(`${SITE}/s/hdp/search?${search}`);
  const hotel = /href="(hotel-details[^"]+)"/.exec(results)?.[1].replaceAll('&amp;', '&');
  const rooms = await get(`${SITE}/s/hdp/${hotel}`);
  const payment = new RegExp(`href="(${SECURE}[^"]+)"`).exec(rooms)?.[1].replaceAll('&amp;', '&') ?? '';
  const form = {
    firstName: '<b>Ann</b>',
    lastName: 'Lee',
    email: 'ann@mail.example',
    card: '4242424242424242',
  };

  const refused = await post(payment, { ...form, expiry: '13/30' });
  expect(refused.status).toBe(200);
  expect((await refused.text()).match(/class="problem"/g)).toHaveLength(2);

  const attempt = /name="attempt" value="([^"]+)"/.exec(await get(payment))?.[1] ?? '';
  const pay = () => post(payment, { ...form, expiry: '09/30', code: '123', attempt });
  const paid = await pay();
  expect(paid.status).toBe(303);
  const paidByASecondTap = await pay();
  expect(paidByASecondTap.headers.get('location')).toBe(paid.headers.get('location'));
  const thanks = await get(paid.headers.get('location') ?? '');
  expect(thanks).toContain('Thank you, &lt;b&gt;Ann&lt;/b&gt;!');
  const [conversion] = JSON.parse(/id="purchase">(.+?)<\/script>/.exec(thanks)?.[1] ?? '[]');
  expect(conversion).toMatchObject({
    event: 'conversion',
    page: { category: 'hotel' },
    user: { currency: 'GBP' },
    transactionId: expect.stringMatching(/^\d+$/),
    transactionTotal: Math.round(conversion.transactionTotalEUR * 0.86),
  });
  expect(await get(`${SECURE}/account/orders/${conversion.transactionId}`)).toContain('Please sign in');
});
