import type { EncryptedAuthenticationTokenProvider } from '../../../core/networking/tokens/encryptedAuthenticationTokenProvider';
import type { EncryptedStorageMPTokenProvider } from '../../../core/networking/tokens/encryptedStorageMPTokenProvider';
import { WebViewAuthRequirement } from '../../webViewParameters';
import { chooseCookieDomain } from './cookieDomain';

export type WebViewCookie = {
  /** The sites that may receive the cookies. */
  domain: string;
  /** Value of the "Cookie" header of the requests that the app starts itself. */
  header: string;
  /** Page script that sets the cookies before the page's content loads. */
  document: string;
};

/**
 * The cookies in the page are set on the brand's sites only: the login is none of a bank's business. On Android a
 * page's own scripts may run first, so the hosts are compared without any function that such a script can replace:
 * it would be called from here and could read the login.
 */
function makeDocumentScript(domain: string, cookies: readonly string[]): string {
  const assignments = cookies.map((cookie) => `document.cookie = ${JSON.stringify(cookie)};`).join('\n  ');
  return `(function () {
  var host = '.' + location.hostname;
  var domain = ${JSON.stringify(`.${domain}`)};
  for (var i = 1; i <= domain.length; i++) {
    if (host[host.length - i] !== domain[domain.length - i]) return;
  }
  ${assignments}
})();`;
}

export class CorvantaCookieGenerator {
  constructor(
    private readonly mpTokenProvider: Pick<EncryptedStorageMPTokenProvider, 'get'>,
    private readonly accessTokenProvider: Pick<EncryptedAuthenticationTokenProvider, 'get'>,
    private readonly getValidCredentials: () => Promise<unknown>,
    private readonly chooseDomain: (address: string) => string = chooseCookieDomain,
  ) {}

  async generate(initialUrl: string, authRequirement: WebViewAuthRequirement): Promise<WebViewCookie> {
    const domain = this.chooseDomain(initialUrl);
    const scope = `domain=.${domain};path=/;max-age=3600;`;
    const consents = [
      `c_m_a=true;${scope}SameSite=None;`,
      `oil_GTM_cookie=${JSON.stringify({ 25: true, recreated: true })};${scope}SameSite=None;`,
    ];
    const login = await this.setAuthenticationIfNeeded(authRequirement);
    const loginCookies = login ? [`kestAuthToken=${login};${scope}Secure;SameSite=None;`] : [];
    const mpToken = (await this.mpTokenProvider.get()) ?? '';
    return {
      domain,
      header: [`__mpt=${mpToken};${scope}SameSite=None;`, ...consents, ...loginCookies].join(''),
      document: makeDocumentScript(domain, [...consents, ...loginCookies]),
    };
  }

  private async setAuthenticationIfNeeded(
    authRequirement: WebViewAuthRequirement,
  ): Promise<string | undefined> {
    if (authRequirement === WebViewAuthRequirement.NotAuthenticated) {
      return undefined;
    }
    const token = await this.getRenewedToken();
    if (!token && authRequirement === WebViewAuthRequirement.Authenticated) {
      throw new Error("CorvantaCookieGenerator couldn't get the access token, but it was mandatory");
    }
    return token;
  }

  private async getRenewedToken(): Promise<string | undefined> {
    if (!(await this.accessTokenProvider.get(true))) {
      return undefined;
    }
    try {
      await this.getValidCredentials();
    } catch {
      return undefined;
    }
    return this.accessTokenProvider.get(true);
  }
}
