import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { waitFor } from '@testing-library/react-native';
import { anAccountOwner } from '../../../features/account/accountBuilders';
import { httpClient } from '../../../platform/httpClient';
import { diContainer } from '../../di/container';
import { ServiceKeys } from '../../di/serviceKeys';
import { Resource } from '../../resource';
import { BetaFeatures } from '../../services/betaFeatures/betaFeature';
import { betaFeaturesStore } from '../../services/betaFeatures/betaFeaturesStore';
import { userStore } from '../../stores/userStore';
import { NetworkingClientDomains } from '../endpoints/networkingClientDomains';
import { NetworkingClientService, NetworkingClientServiceGroup } from '../endpoints/networkingClientService';
import { createTracingHeaders } from './createTracingHeaders';
import { NetworkingCancelTokenManager } from './networkingCancelTokenManager';
import { networkingClientOptionsBuilder } from './networkingClientOptionsBuilder';
import { networkingClientOptionsFactory } from './networkingClientOptionsFactory';
import { NetworkingClientWithCache } from './networkingClientWithCache';
import { APICachedResponseManagerFactory } from './networkingClientWithCacheFactory';

type SeenRequest = { method?: string; url?: string; headers: IncomingMessage['headers']; body: string };

let requests: SeenRequest[] = [];
let answer: (response: ServerResponse, request: SeenRequest) => void;

const server = createServer((request, response) => {
  let body = '';
  request.on('data', (chunk) => {
    body += chunk;
  });
  request.on('end', () => {
    const seen = { method: request.method, url: request.url, headers: request.headers, body };
    requests.push(seen);
    answer(response, seen);
  });
});

const json =
  (content: unknown, status = 200) =>
  (response: ServerResponse) => {
    response.writeHead(status, { 'content-type': 'application/json' });
    response.end(JSON.stringify(content));
  };

const sendNewLoggingEvent = jest.fn();
let accountToken: string | undefined = 'account-token';

const client = new NetworkingClientWithCache(
  APICachedResponseManagerFactory.make(),
  {
    get: (domain) =>
      domain === NetworkingClientDomains.postman
        ? 'https://mock.example'
        : 'https://api.corvanta.example/base',
  },
  { getUserAgent: async () => 'CvtApp/1' },
  { get: async () => 'session-token' },
  { get: async () => accountToken },
  createTracingHeaders,
  {
    canParse: ({ responseType }) => responseType === 'text',
    parse: (data) => `parsed ${data}`,
  },
);

const endpoint = (path: string, cacheExpirationInMinutes?: number) =>
  new NetworkingClientService(
    'Trips',
    NetworkingClientDomains.kestBe,
    path,
    NetworkingClientServiceGroup.User,
    cacheExpirationInMinutes,
  );
const options = networkingClientOptionsBuilder.build();

beforeAll(async () => {
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
  process.env.EXPO_PUBLIC_SANDBOX = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
  diContainer.register(ServiceKeys.SendNewLoggingEvent, () => sendNewLoggingEvent);
  diContainer.register(ServiceKeys.NetworkingCancelTokenManager, () =>
    NetworkingCancelTokenManager.getInstance(),
  );
});

afterAll(() => {
  delete process.env.EXPO_PUBLIC_SANDBOX;
  server.closeAllConnections();
  server.close();
});

beforeEach(() => {
  userStore.setState({ user: new Resource(anAccountOwner()) });
  requests = [];
  answer = json({ ok: true });
});

test('a read fills the path, sends the query and says who asks', async () => {
  const parameters = [
    { key: 'page', value: 1 },
    { key: 'page', value: 2 },
  ];
  const orderId = { key: '{orderId}', value: '$&7' };
  const authorised = networkingClientOptionsBuilder.build(false, false, true, 'bearer abc', 'u-1', 'k-1');
  const reply = await client.get(endpoint('/orders/{orderId}'), [orderId], parameters, authorised);

  expect(reply).toMatchObject({ status: 200, data: { ok: true } });
  expect(requests[0]).toMatchObject({
    method: 'GET',
    url: '/~/api.corvanta.example/base/orders/$&7?page=2',
    headers: {
      authorization: 'bearer abc',
      uuid: 'u-1',
      'mobile-key': 'k-1',
      'user-agent': 'CvtApp/1',
      'x-cv-mpt': 'session-token',
      'x-cv-kest-token': 'account-token',
      'x-vt-tracing-appname': 'CvtApp',
      'x-vt-tracing-hostid': 'mobileApp',
      'x-vt-tracing-traceid': expect.stringMatching(/^[0-9a-f-]{36}$/),
      'cache-control': 'no-cache',
    },
  });

  accountToken = undefined;
  await client.get(endpoint('/orders'), [], [], options);
  accountToken = 'account-token';
  expect(requests[1].headers).not.toHaveProperty('authorization');
  expect(requests[1].headers).not.toHaveProperty('x-cv-kest-token');
});

test('changes carry their body, also a deletion', async () => {
  await client.post(endpoint('/carts'), [], [{ key: 'a', value: true }], options, { b: 1 });
  await client.put(endpoint('/carts'), [], options, { b: 2 });
  await client.delete(endpoint('/carts'), [], options, { b: 3 });
  expect(requests.map(({ method, url, body }) => [method, url?.split('/carts')[1], body])).toEqual([
    ['POST', '?a=true', '{"b":1}'],
    ['PUT', '', '{"b":2}'],
    ['DELETE', '', '{"b":3}'],
  ]);
});

test('a kept reply answers until a forced reload refreshes it', async () => {
  const places = endpoint('/places', 60);
  answer = json('first');
  await client.post(places, [], [], options, { ids: [1] });
  answer = json('second');
  await expect(client.post(places, [], [], options, { ids: [1] })).resolves.toBe('first');
  const reload = networkingClientOptionsBuilder.build(false, true);
  await expect(client.post(places, [], [], reload, { ids: [1] })).resolves.toBe('second');
  const raw = networkingClientOptionsBuilder.build(false, false, true);
  await expect(client.post(places, [], [], raw, { ids: [1] })).resolves.toEqual({
    status: 200,
    statusText: 'success',
    headers: {},
    data: 'second',
  });
  expect(requests).toHaveLength(2);
  await client.post(places, [], [], options, { ids: [2] });
  expect(requests).toHaveLength(3);
});

test('the same read twice at once is asked once, unless its reply must be newer', async () => {
  const trips = endpoint('/trips-at-once', 60);
  const read = (...parts: Parameters<typeof networkingClientOptionsBuilder.build>) =>
    client.get(trips, [], [], networkingClientOptionsBuilder.build(...parts));
  const held: ServerResponse[] = [];
  answer = (response) => void held.push(response);
  const all = [read(), read(), read(false, false, false, 'bearer of another')];
  await waitFor(() => expect(held).toHaveLength(2));
  all.push(read(false, true));
  await waitFor(() => expect(held).toHaveLength(3));
  held.forEach(json('trips'));
  await expect(Promise.all(all)).resolves.toEqual(['trips', 'trips', 'trips', 'trips']);
  expect(requests).toHaveLength(3);
});

test('a read that is given up leaves the same one to whoever waits for it; a refusal is told to all', async () => {
  const trips = endpoint('/trips-given-up', 60);
  const held: ServerResponse[] = [];
  answer = (response) => void held.push(response);
  const [first, second, third, fourth] = ['first', 'second', 'third', 'fourth'].map((id) =>
    client.get(trips, [], [], networkingClientOptionsFactory(id)),
  );
  const giveUp = (id: string) => NetworkingCancelTokenManager.getInstance().cancelRequest(id);
  const allWait = () => new Promise((resolve) => setTimeout(resolve, 50));
  await waitFor(() => expect(held).toHaveLength(1));
  await allWait();
  giveUp('fourth');
  await expect(fourth).rejects.toMatchObject({ status: 1001 });
  giveUp('first');
  await expect(first).rejects.toMatchObject({ status: 1001 });
  await waitFor(() => expect(held).toHaveLength(2));
  await allWait();
  json({}, 404)(held[1]);
  await Promise.all([second, third].map((read) => expect(read).rejects.toMatchObject({ status: 404 })));
  expect(requests).toHaveLength(2);
});

test("what fails the caller's check is given, but neither kept nor taken from the device", async () => {
  const places = endpoint('/checked', 60);
  const checked = { ...options, isWorthKeeping: Array.isArray };
  answer = (response) => response.end('<html>Sign in to the Wi-Fi</html>');
  await client.get(places, [], [], options);
  await expect(client.get(places, [], [], checked)).resolves.toContain('Wi-Fi');
  answer = json(['Rome']);
  await expect(client.get(places, [], [], checked)).resolves.toEqual(['Rome']);
  await expect(client.get(places, [], [], checked)).resolves.toEqual(['Rome']);
  expect(requests).toHaveLength(3);
});

const authorised = networkingClientOptionsBuilder.build(false, true, false, 'bearer abc');
const mocked = new NetworkingClientService(
  'Mock',
  NetworkingClientDomains.postman,
  '/trips',
  NetworkingClientServiceGroup.User,
);
const readFrom = (host: string) => client.getFromUrl(`https://${host}/voucher.pdf`, 'Voucher', authorised);
test.each([
  ['an address of a foreign host', () => readFrom('foreign.example'), false],
  ['an address of the mock server', () => readFrom('mock.example'), false],
  ['an endpoint of the mock server', () => client.get(mocked, [], [], authorised), false],
  ['an address of a back end', () => readFrom('api.corvanta.example'), true],
  ["an address of the brand's site in a country", () => readFrom('secure.vantoro-uk.example'), true],
])('whether %s gets the tokens', async (_what, read, isOwn) => {
  await read();
  const tokens = ['authorization', 'x-cv-kest-token', 'x-cv-mpt'];
  expect(tokens.map((name) => name in requests[0].headers)).toEqual([isOwn, isOwn, isOwn]);
  expect(requests[0].headers).toHaveProperty('user-agent');
});

test.each([
  'http://secure.vantoro.example',
  'https://secure.vantoro.example:8443',
  'https://secure.vantoro.example.foreign.example',
  'https://secure.vantoro.example@foreign.example',
  // Some phones would take the second host, the first one is meant.
  'https://secure.vantoro.example\\@foreign.example',
])('no foreign host gets the tokens by looking like ours: %s', async (site) => {
  const send = jest.spyOn(httpClient, 'request').mockResolvedValueOnce({ data: '' });
  await client.getFromUrl(`${site}/voucher.pdf`, 'Voucher', authorised);
  const [{ url, headers }] = send.mock.calls[0];
  send.mockRestore();
  expect(url?.startsWith('https://secure.vantoro.example/')).toBe('Authorization' in Object(headers));
});

test('a read from an address is parsed before it is kept', async () => {
  answer = (response) => response.end('bytes');
  const asText = { ...options, responseType: 'text' as const };
  const url = 'https://files.corvanta.example/ticket.pdf';
  await expect(client.getFromUrl(url, 'Ticket', asText, 5)).resolves.toBe('parsed bytes');
  await expect(client.getFromUrl(url, 'Ticket', asText, 5)).resolves.toBe('parsed bytes');
  expect(requests).toHaveLength(1);
});

test('failures come as status and kind', async () => {
  const errorType = 'NetworkServiceError';
  answer = json({ errors: ['GONE'] }, 404);
  await expect(client.get(endpoint('/a'), [], [], options)).rejects.toMatchObject({
    errorType,
    status: 404,
    data: { errors: ['GONE'] },
  });

  answer = (response) => response.destroy();
  await expect(client.get(endpoint('/a'), [], [], options)).rejects.toMatchObject({ errorType });

  answer = () => undefined;
  const hasty = { ...options, timeoutInSeconds: 0.05 };
  await expect(client.put(endpoint('/a'), [], hasty)).rejects.toMatchObject({ errorType });

  const interceptor = httpClient.interceptors.request.use(() => Promise.reject(new Error('refused')));
  await expect(client.get(endpoint('/a'), [], [], options)).rejects.toEqual({ errorType, status: 1000 });
  httpClient.interceptors.request.eject(interceptor);
});

test('a newer request of the same id cancels the older one, also before it was sent', async () => {
  answer = () => undefined;
  const start = () => client.get(endpoint('/search'), [], [], networkingClientOptionsFactory('hotel_search'));
  const first = start();
  const second = start();
  await expect(first).rejects.toEqual({ errorType: 'NetworkServiceError', status: 1001 });
  setTimeout(() => NetworkingCancelTokenManager.getInstance().cancelRequest('hotel_search'), 50);
  await expect(second).rejects.toMatchObject({ status: 1001 });
});

test('an interceptor can send the configuration once more: marked, and its body encoded once', async () => {
  answer = (response, { headers }) => json({}, headers.authorization === 'new' ? 200 : 401)(response);
  const seenAddresses: (string | undefined)[] = [];
  const interceptor = httpClient.interceptors.response.use(undefined, (error) => {
    seenAddresses.push(error.config.url);
    if (error.config.retry) {
      throw error;
    }
    error.config.retry = true;
    error.config.headers.Authorization = 'new';
    return httpClient.request(error.config);
  });
  await expect(client.post(endpoint('/a'), [], [], options, { name: 'A' })).resolves.toEqual({});
  httpClient.interceptors.response.eject(interceptor);
  // A request that was cancelled before may reach the server only now.
  const sent = requests.filter(({ method }) => method === 'POST');
  expect(sent.map(({ body }) => body)).toEqual(['{"name":"A"}', '{"name":"A"}']);
  expect(seenAddresses).toEqual(['https://api.corvanta.example/base/a']);
});

const switchLogOn = () =>
  betaFeaturesStore.setState({
    betaFeatures: BetaFeatures.map((feature) => ({ ...feature, enabled: true })),
  });

test('the developer log shows a call under one id and without its secrets', async () => {
  await client.get(endpoint('/quiet'), [], [], options);
  expect(sendNewLoggingEvent).not.toHaveBeenCalled();

  switchLogOn();
  answer = json({ data: { token: 'new-secret' } });
  const authorised = networkingClientOptionsBuilder.build(false, false, false, 'bearer secret');
  const passwords = { oldPassword: 'secret-1', newPassword: 'secret-2' };
  await client.put(endpoint('/password'), [], authorised, passwords);
  answer = json({}, 401);
  await client.put(endpoint('/password'), [], authorised, passwords).catch(() => undefined);

  const events = sendNewLoggingEvent.mock.calls;
  expect(events.map(([, type, level, { transferType }]) => [type, level, transferType])).toEqual([
    ['Service', 'Info', 'request'],
    ['Service', 'Info', 'response'],
    ['Service', 'Info', 'request'],
    ['Service', 'Error', 'error'],
  ]);
  expect(events[0][4]).toBe(requests[1].headers['x-vt-tracing-traceid']);
  expect(events[0][0]).toBe(`Trips [${events[0][4]}]`);
  expect(events[1][4]).toBe(events[0][4]);
  expect(events[3][4]).toBe(events[2][4]);
  const seen = new Set();
  const text = JSON.stringify(events, (_key, value) => {
    if (typeof value === 'object' && value !== null) {
      if (seen.has(value)) return undefined;
      seen.add(value);
    }
    return value;
  });
  expect(text).not.toMatch(/secret|session-token|account-token/);
  expect(requests[2].body).toBe(JSON.stringify(passwords));
});

test('a reply and a failure that name a trace of their own stand in the log under it', async () => {
  switchLogOn();
  sendNewLoggingEvent.mockClear();
  answer = (response, { method }) => {
    response.setHeader('X-VT-Tracing-TraceId', 'theirs');
    json({}, method === 'PUT' ? 500 : 200)(response);
  };
  await client.get(endpoint('/trips'), [], [], options);
  await client.put(endpoint('/trips'), [], options).catch(() => undefined);
  const ids = sendNewLoggingEvent.mock.calls.map(([title, , , { id }, chainId]) => [title, id, chainId]);
  const theirs = ['Trips [theirs]', 'theirs', 'theirs'];
  expect([ids[1], ids[3]]).toEqual([theirs, theirs]);
  expect([ids[0][1], ids[2][1]]).toEqual(
    requests.slice(-2).map(({ headers }) => headers['x-vt-tracing-traceid']),
  );
});

test('what is answered after a sign-out stands in the log without its content', async () => {
  switchLogOn();
  sendNewLoggingEvent.mockClear();
  answer = json({ name: 'Ana' });
  const interceptor = httpClient.interceptors.request.use((configuration) =>
    Object.assign(configuration, { isSameSession: () => false }),
  );
  await expect(client.get(endpoint('/accounts'), [], [], options)).resolves.toEqual({ name: 'Ana' });
  httpClient.interceptors.request.eject(interceptor);
  const { response } = sendNewLoggingEvent.mock.lastCall?.[3] ?? {};
  expect(response).toEqual({ status: 200, statusText: 'OK', data: undefined });
});
