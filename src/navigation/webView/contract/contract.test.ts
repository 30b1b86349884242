import { WebViewAuthRequirement } from '../../webViewParameters';
import { ConsentsUrlGenerator } from './consentsUrlGenerator';
import { chooseCookieDomain, getCookieDomain, mayReceiveCookies } from './cookieDomain';
import { CorvantaCookieGenerator } from './corvantaCookieGenerator';
import { CustomParametersUrlGenerator } from './customParametersUrlGenerator';
import { getTrackingsOffAddress, readTrackingsOffPaths } from './trackingsOff';

const { Authenticated, AuthenticationOptional, NotAuthenticated } = WebViewAuthRequirement;

test.each([
  ['https://www.brand.example/path?next=https://a.b.c', 'brand.example'],
  ['https://user@secure.shop.brand.example:443/', 'shop.brand.example'],
  ['https://brand.example/@www.other.org/', 'brand.example'],
  ['https://brand.example\\@www.other.org/', 'brand.example'],
])('the cookies of %s are those of %s', (address, domain) => {
  expect(getCookieDomain(address)).toBe(domain);
});

test.each(['https://localhost/', 'https://www2.brand.example/', ''])(
  'there is no cookie domain in "%s"',
  (address) => {
    expect(() => getCookieDomain(address)).toThrow();
  },
);

test.each([
  ['https://www.brand.example/x', true],
  ['https://brand.example', true],
  ['http://www.brand.example/x', false],
  ['https://otherbrand.example/', false],
  ['https://pay.bank.example/orders/?shop=www.brand.example', false],
  ['https://www.brand.example@pay.bank.example/', false],
  ['https://x@www.brand.example:1@pay.bank.example/', false],
])('%s may receive the login: %s', (address, expected) => {
  expect(mayReceiveCookies(address, 'brand.example')).toBe(expected);
});

test.each([
  ['https://secure.brand-fr.example/pay', 'brand-fr.example'],
  ['https://www.brand.example/', 'brand.example'],
  ['https://www.thief.example/?next=https://www.brand.example', 'brand.example'],
  ['', 'brand.example'],
])('the cookies for "%s" are those of the company’s %s', (address, domain) => {
  const sites = ['https://secure.brand.example', 'https://secure.brand-fr.example'];
  expect(chooseCookieDomain(address, sites)).toBe(domain);
});

describe('the cookies of a page', () => {
  const generate = (
    authRequirement: WebViewAuthRequirement,
    tokens: (string | undefined)[],
    renew = jest.fn(),
  ) => {
    const accessToken = { get: jest.fn(async () => tokens.shift()) };
    const generator = new CorvantaCookieGenerator(
      { get: async () => undefined },
      accessToken,
      renew,
      getCookieDomain,
    );
    return { renew, accessToken, cookies: generator.generate('https://www.brand.example/', authRequirement) };
  };
  const scope = 'domain=.brand.example;path=/;max-age=3600;';

  test('hold the renewed login', async () => {
    const { cookies } = generate(Authenticated, ['old', 'new']);
    const { header, document } = await cookies;
    expect(header).toBe(
      `__mpt=;${scope}SameSite=None;c_m_a=true;${scope}SameSite=None;` +
        `oil_GTM_cookie={"25":true,"recreated":true};${scope}SameSite=None;` +
        `kestAuthToken=new;${scope}Secure;SameSite=None;`,
    );
    expect(document).toContain(`document.cookie = "kestAuthToken=new;${scope}Secure;SameSite=None;"`);
    expect(document).not.toContain('__mpt');
  });

  test.each([
    ['secure.brand.example', 3],
    ['brand.example', 3],
    ['otherbrand.example', 0],
    ['brand.example.bank.org', 0],
  ])('are set in a page of %s: %i', async (hostname, times) => {
    const { document } = await generate(Authenticated, ['old', 'new']).cookies;
    const set = jest.fn();
    const page = Object.defineProperty({}, 'cookie', { set });
    new Function('location', 'document', document)({ hostname }, page);
    expect(set).toHaveBeenCalledTimes(times);
  });

  test.each([
    ['nobody is signed in', [undefined], jest.fn()],
    ['the session has ended', ['old', 'old'], jest.fn().mockRejectedValue(new Error('expired'))],
  ])('hold no login when %s', async (_name, tokens, renew) => {
    const { header, document } = await generate(AuthenticationOptional, [...tokens], renew).cookies;
    expect(header.match(/path=/g)).toHaveLength(3);
    expect(header + document).not.toContain('kestAuthToken');
    await expect(generate(Authenticated, [...tokens], renew).cookies).rejects.toThrow(/mandatory/);
  });

  test('leave the stored login alone where the page needs none', async () => {
    const { cookies, accessToken, renew } = generate(NotAuthenticated, ['old']);
    await cookies;
    expect(accessToken.get).not.toHaveBeenCalled();
    expect(renew).not.toHaveBeenCalled();
  });
});

describe('the address of a page', () => {
  const build = (address: string, { isiOS = false, deals = true, manageConsents = true } = {}) => {
    const device = { isiOS: () => isiOS };
    const consented = manageConsents
      ? new ConsentsUrlGenerator(device, () => deals).generate(address)
      : address;
    return new CustomParametersUrlGenerator(device, () => deals).generate(consented);
  };
  const inApp = 'utm_medium=app&app=true&headless=true&cvsrc=MOBILE_APP';

  test.each([
    [
      'https://a.b/',
      {},
      `https://a.b/?consents=25&source=androidapp&ft=cor-vanta-deals&${inApp}&utm_source=android`,
    ],
    [
      'https://a.b/soft?x=1',
      { manageConsents: false, isiOS: true, deals: false },
      `https://a.b/soft?x=1&${inApp}&utm_source=ios&ftoff=cor-vanta-deals`,
    ],
    [
      'https://a.b/?ftoff=1&utm_source=P',
      { manageConsents: false },
      `https://a.b/?ftoff=1&utm_source=P&${inApp}`,
    ],
    [
      'https://a.b/terms#privacy',
      { manageConsents: false },
      `https://a.b/terms?${inApp}&utm_source=android&ft=cor-vanta-deals#privacy`,
    ],
  ])('%s tells what the page should know', (address, options, expected) => {
    expect(build(address, options)).toBe(expected);
  });

  test.each([
    ['https://a.b/carts/1', 'https://a.b/carts/1?web_tracking=false&ft=cor-vanta-deals'],
    ['https://a.b/carts/1?ft=1', 'https://a.b/carts/1?ft=1&web_tracking=false'],
    ['https://a.b/carts/1?web_tracking=false', undefined],
    ['https://a.b/hotels', undefined],
  ])('%s leaves the tracking to the app', (address, expected) => {
    expect(getTrackingsOffAddress(address, ['/carts/'], () => true)).toBe(expected);
  });

  test.each(['{"paths":["/carts/",5,""]}', 'no json', 'null', '{"paths":1}'])(
    'configured paths are read from %s',
    (text) => {
      const paths = readTrackingsOffPaths({ getConfigurationAsJson: () => JSON.parse(text) });
      expect(paths).toEqual(text.startsWith('{"paths":[') ? ['/carts/'] : []);
    },
  );
});
