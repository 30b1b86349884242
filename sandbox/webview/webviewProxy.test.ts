import { createServer, type IncomingHttpHeaders, request, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { WebviewSessions } from './sessions';
import { WebviewProxy } from './webviewProxy';

const sessions = new WebviewSessions();
const proxy = new WebviewProxy(sessions);
/** What the company's pages were asked, and with which cookies. */
let asked: { url?: string; cookie?: string }[] = [];
let sentForm = '';

const server: Server = createServer((incoming, response) => {
  if (proxy.answer(incoming, response)) {
    return;
  }
  asked.push({ url: incoming.url, cookie: incoming.headers.cookie });
  incoming.on('data', (part) => {
    sentForm += `${incoming.method} ${part}`;
  });
  if (incoming.url?.endsWith('/old')) {
    response.writeHead(302, { location: '/new?a=1' }).end();
  } else {
    response.writeHead(200, {
      'content-type': 'text/html',
      'set-cookie': ['cart=7; Domain=.brand.example; Path=/; SameSite=Lax'],
    });
    response.end('<!doctype html><html><head><title>Grüße</title></head></html>');
  }
});

beforeAll(() => new Promise<void>((resolve) => server.listen(0, 'localhost', resolve)));
afterAll(() => new Promise((resolve) => server.close(resolve)));
beforeEach(() => {
  asked = [];
  sessions.set('s1', {
    headers: { Cookie: 'kestAuthToken=secret' },
    before: 'login("</script>")',
    object: '{}',
  });
});

function get(
  path: string,
  session = 's1',
  headers: IncomingHttpHeaders = { 'sec-fetch-dest': 'iframe' },
  form?: string,
  parent = 'localhost',
) {
  const { port } = server.address() as AddressInfo;
  const host = `www.brand.example.443.https.${session}.${parent}:${port}`;
  return new Promise<{ status?: number; headers: IncomingHttpHeaders; text: string }>((resolve, reject) => {
    const method = form ? 'POST' : 'GET';
    request({ host: 'localhost', port, path, method, headers: { ...headers, host } }, (answer) => {
      let text = '';
      answer.setEncoding('utf8').on('data', (part) => {
        text += part;
      });
      answer.on('end', () => resolve({ status: answer.statusCode, headers: answer.headers, text }));
    })
      .on('error', reject)
      .end(form);
  });
}

test('the login goes with the first page only, and what the page loads gets no script', async () => {
  const page = await get('/search?q=1');
  await get('/search?q=2');
  const picture = await get('/picture', 's1', { 'sec-fetch-dest': 'image' });
  expect(asked).toEqual([
    { url: '/~/www.brand.example/search?q=1', cookie: 'kestAuthToken=secret' },
    { url: '/~/www.brand.example/search?q=2', cookie: undefined },
    { url: '/~/www.brand.example/picture', cookie: undefined },
  ]);
  expect(page.text).toMatch(/^<!doctype html><html><head><script>.*<\/script><title>Grüße<\/title>/s);
  expect(page.text.match(/<\/script>/g)).toHaveLength(1);
  expect(picture.text).not.toContain('<script>');
});

test.each(['localhost', 'vantoro.localhost'])(
  'below %s the brand’s sites share their cookies',
  async (parent) => {
    const { headers } = await get('/', 's1', undefined, undefined, parent);
    expect(headers['set-cookie']).toEqual([
      `cart=7; Domain=brand.example.443.https.s1.${parent}; Path=/; SameSite=None; Secure; Partitioned`,
    ]);
  },
);

test('a redirect is left to the app', async () => {
  const { status, text } = await get('/old');
  expect(status).toBe(200);
  expect(text).toContain('"redirect":"https://www.brand.example/new?a=1"');
  expect(asked).toHaveLength(1);
});

test('a form goes with the next page, once', async () => {
  expect(await get('/', 's1', { 'x-next-form': 'true' }, 'name=Ana')).toMatchObject({ status: 204 });
  // A second tap on the button hands the settings over again.
  sessions.set('s1', {});
  await get('/pay');
  await get('/pay');
  expect(asked).toHaveLength(2);
  expect(sentForm).toBe('POST name=Ana');
});

test('nobody gets a page without a web view of the app', async () => {
  expect(await get('/', 'unknown')).toMatchObject({ status: 403, text: '' });
  expect(asked).toEqual([]);
});
