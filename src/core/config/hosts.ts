/** Where the company's services and pages live. `src/platform/address.ts` leads a sandbox build elsewhere. */
export const Hosts = {
  mobileApi: 'https://mobile-api.corvanta.example',
  mobileApiQa: 'https://qa-mobile-api.corvanta.example',
  publicServices: 'https://services.corvanta.example',
  publicApiQa: 'https://qa-api.corvanta.example',
  apiGatewayQa: 'https://qa-gateway.corvanta.example',
  staticAssets: 'https://assets.corvanta.example',
  images: 'https://images.corvanta.example',
  maps: 'https://maps.corvanta.example',
  content: 'https://content.corvanta.example',
  contentQa: 'https://qa-content.corvanta.example',
  mockServer: 'https://mock.corvanta.example',
  identity: 'https://login.corvanta.example',
  identityQa: 'https://qa-login.corvanta.example',
  remoteConfiguration: 'https://remote-config.corvanta.example',
  telemetry: 'https://telemetry.corvanta.example',
  surveys: 'https://surveys.corvanta.example',
  webSite: 'https://www.vantoro.example',
  webSiteQa: 'https://qa.vantoro.example',
  webSiteSpain: 'https://www.vantoro-es.example',
  webSitePortugal: 'https://www.vantoro-pt.example',
  secureSite: 'https://secure.vantoro.example',
  secureSiteQa: 'https://qa-secure.vantoro.example',
  frenchTourOperator: 'https://www.vantoro-sejours.example',
} as const;

export type Market = 'en' | 'en-GB' | 'fr' | 'it' | 'de';

/**
 * The brand has one site per market. The first label of a host holds letters and hyphens only: cookies are set
 * for what follows it.
 */
function marketSites(site: string): Record<Market, string> {
  return {
    en: `https://${site}.vantoro.example`,
    'en-GB': `https://${site}.vantoro-uk.example`,
    fr: `https://${site}.vantoro-fr.example`,
    it: `https://${site}.pellimar.example`,
    de: `https://${site}.vantoro-de.example`,
  };
}

export const WebSites = marketSites('www');
export const WebSitesQa = marketSites('qa');
/** Account and checkout. */
export const SecureSites = marketSites('secure');
export const SecureSitesQa = marketSites('qa-secure');

/** Every country's account and checkout site: a link to one of them may open the app. */
export const SecureAssociatedDomains = [
  SecureSites.en,
  SecureSites['en-GB'],
  SecureSites.fr,
  SecureSites.it,
  SecureSites.de,
  'https://secure.vantoro-es.example',
  'https://secure.vantoro-pt.example',
  'https://secure.vantoro-at.example',
  'https://secure.vantoro-ch.example',
  'https://secure.vantoro-be.example',
  'https://secure.vantoro-nl.example',
  'https://secure.vantoro-ie.example',
  'https://secure.vantoro-us.example',
] as const;
