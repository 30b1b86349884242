import { createHash } from 'node:crypto';
import { startSandbox } from './server';
import { people } from './world/people';

const api = '/~/mobile-api.corvanta.example';
const login = '/~/login.corvanta.example';
const account = `${api}/kest-be/api/v1/accounts`;
const redirectUri = 'vantoro://signin';
const verifier = 'a-secret-that-only-the-app-knows-until-it-asks-for-tokens';
const [giulia] = people;

let sandbox: Awaited<ReturnType<typeof startSandbox>>;
beforeAll(async () => {
  sandbox = await startSandbox({ port: 0 });
});
beforeEach(() => post('/sandbox/api/reset'));
afterAll(() => sandbox.close());

const call = (path: string, init?: RequestInit) =>
  fetch(sandbox.address + path, { redirect: 'manual', ...init });
const post = (path: string, body: Record<string, unknown> = {}) =>
  call(path, { method: 'POST', headers: { 'content-type': 'application/json' }, body: JSON.stringify(body) });
const read = async (path: string) => (await call(path)).json();

function answerSignInPage(answer: Record<string, string>, more: Record<string, string> = {}) {
  const query = new URLSearchParams({
    client_id: 'app',
    redirect_uri: redirectUri,
    response_type: 'code',
    code_challenge: createHash('sha256').update(verifier).digest('base64url'),
    code_challenge_method: 'S256',
    state: 'mine',
    ...more,
  });
  return call(`${login}/authorize?${query}`, { method: 'POST', body: new URLSearchParams(answer) });
}

const askForTokens = async (request: Record<string, string>) =>
  (await post(`${login}/oauth/token`, { client_id: 'app', ...request })).json();

async function beginSignIn() {
  const reply = await answerSignInPage({ account: giulia.id });
  const returned = new URL(reply.headers.get('location') ?? '').searchParams;
  expect(returned.get('state')).toBe('mine');
  return { grant_type: 'authorization_code', code: returned.get('code') ?? '', redirect_uri: redirectUri };
}

describe('signing in', () => {
  it('gives tokens that open the account, and renews them', async () => {
    const tokens = await askForTokens({ ...(await beginSignIn()), code_verifier: verifier });
    expect(JSON.parse(atob(tokens.id_token.split('.')[1]))).toMatchObject({ strategy: 'auth0' });

    const renewed = await askForTokens({ grant_type: 'refresh_token', refresh_token: tokens.refresh_token });
    const reply = await call(account, { headers: { authorization: `bearer ${renewed.access_token}` } });
    expect((await reply.json()).data).toMatchObject({ email: giulia.email });
    expect((await call(account)).status).toBe(401);
  });

  it('refuses a code without its proof, and one that has served', async () => {
    const request = await beginSignIn();
    const refusal = { error: 'invalid_grant' };
    expect(await askForTokens({ ...request, code_verifier: 'guessed' })).toMatchObject(refusal);
    expect(await askForTokens({ ...request, code_verifier: verifier })).toMatchObject(refusal);
  });

  it('goes back to the app alone', async () => {
    const elsewhere = { redirect_uri: 'https://elsewhere.example/signin' };
    expect((await answerSignInPage({ account: giulia.id }, elsewhere)).status).toBe(400);
  });

  it('lets a new traveller in once the address is confirmed', async () => {
    const newcomer = { email: 'ada@new.example', password: 'long enough' };
    const outcome = async (more = {}) => (await answerSignInPage(newcomer, more)).headers.get('location');
    expect(await outcome({ screen_hint: 'signup' })).toContain('EMAIL_VERIFICATION_PENDING');
    expect(await outcome()).toContain('EMAIL_VERIFICATION_PENDING');
    await post('/sandbox/api/confirm-email', { email: newcomer.email });
    expect(await outcome()).toContain('code=');
  });
});

describe('places', () => {
  const first = async (path: string) => (await read(`${api}/hintaro/api/hints/${path}`)).items[0];

  it('puts the airports of a city below the city, in the language of the traveller', async () => {
    const rome = await first('airports/it-it?phrase=rom');
    expect(rome).toMatchObject({ type: 'Airport', code: 'ROM', location: 'Roma', additionalInfo: 'Italia' });
    expect(rome.subItems.map(({ item }: { item: { code: string } }) => item.code)).toEqual(['FCO', 'CIA']);
  });

  it.each([
    ['airports/en-en?phrase=gatw', 'Gatwick'],
    ['airports/en-en?phrase=koln', 'Köln Bonn'],
    ['airports/en-en?phrase=greek', 'Greek Islands'],
    ['destinations/en-en?phrase=londra', 'London'],
  ])('%s finds %s', async (path, name) => {
    expect(await first(path)).toMatchObject({ name });
  });

  it('tells of those it knows, in the order of the question', async () => {
    const query = 'languageCode=de&airports=LHR,XXX,FCO&cities=1001';
    const places = await read(`${api}/hintaro/api/details/geoitems?${query}`);
    expect(places.map(({ name }: { name: string }) => name)).toEqual(['Heathrow', 'Fiumicino', 'Rom']);
  });
});

describe('failures on demand', () => {
  async function statuses(count: number, headers = {}) {
    const replies = [];
    for (let index = 0; index < count; index += 1) {
      replies.push((await call(`${api}/hintaro/api/details/geoitems?airports=FCO`, { headers })).status);
    }
    return replies;
  }

  it('answers 401 once, or always, to a header that asks for it', async () => {
    expect(await statuses(3, { 'x-sandbox': 'status=401;times=1' })).toEqual([401, 200, 200]);
    expect(await statuses(2, { 'x-sandbox': 'status=401' })).toEqual([401, 401]);
  });

  it('fails the calls of a path until it is reset', async () => {
    await post('/sandbox/api/failures', { path: '/hintaro/*/geoitems', status: 500 });
    expect(await statuses(2)).toEqual([500, 500]);
    await post('/sandbox/api/reset');
    expect(await statuses(1)).toEqual([200]);
  });

  it('makes a call wait, or cuts its connection', async () => {
    const start = performance.now();
    expect(await statuses(1, { 'x-sandbox': 'delay=60' })).toEqual([200]);
    expect(performance.now() - start).toBeGreaterThanOrEqual(55);
    await expect(statuses(1, { 'x-sandbox': 'status=0' })).rejects.toThrow();
  });
});

it('draws any picture in the size that its address names, but for the missing one', async () => {
  const folder = '/~/images.corvanta.example/corvanta-contenthub/image/upload';
  const draw = async (size: string) => (await call(`${folder}/${size}/v1/places/city/1001.jpg`)).text();
  const sized = await draw('w_450,h_300,c_fill,f_auto,q_auto:eco,g_auto');
  expect(sized).toContain('width="450" height="300"');
  expect(await draw('w_450,h_300,')).toBe(sized);
  expect((await call(`${folder}/w_450,h_300,c_fill/missing.jpg`)).status).toBe(404);
});

describe('the phone', () => {
  it('answers a permission question once, as it was told to', async () => {
    const path = '/sandbox/api/phone/permissions/notifications';
    await call(path, {
      method: 'PUT',
      headers: { 'content-type': 'application/json' },
      body: JSON.stringify({ answer: 'blocked' }),
    });
    expect(await read(path)).toBe('denied');
    expect(await (await post(`${path}/ask`)).json()).toBe('blocked');
    expect(await read(path)).toBe('blocked');
  });

  it('hands each message over once, to an app that listens for its kind', async () => {
    const message = { kind: 'push', content: { url: 'https://www.vantoro.example' } };
    await post('/sandbox/api/phone/deliveries', message);
    const take = async (kinds: string) =>
      (await post(`/sandbox/api/phone/deliveries/take?kinds=${kinds}`)).json();
    expect(await take('deepLink')).toEqual([]);
    expect(await take('deepLink,push')).toEqual([message]);
    expect(await take('push')).toEqual([]);
  });
});
