import { Hosts } from '../../../core/config/hosts';
import { targetBrandAttributesRetriever } from '../../../core/config/targetBrandAttributesRetriever';
import { readAddress } from '../../../core/readAddress';

/** "www.brand.example": the first label holds letters and hyphens only. */
const FIRST_LABEL = /^[a-z-]*\.\.?(?=[^.])/;

/** The domain whose sites share the app's cookies: that of the page without its first label. */
export function getCookieDomain(address: string): string {
  const host = readAddress(address)?.hostname ?? '';
  const labels = host.split('.').filter(Boolean);
  // A whole top-level domain must never share the login.
  const domain = labels.length === 2 ? labels.join('.') : host.replace(FIRST_LABEL, '');
  if (labels.length < 2 || (labels.length > 2 && domain === host)) {
    throw new Error(`No cookie domain in the address: ${host}`);
  }
  return domain;
}

/** Every site of the company: the accounts and checkouts of all markets first. */
const getCompanySites = (): readonly string[] => [
  ...targetBrandAttributesRetriever.getSecureAssociatedDomains(),
  ...Object.values(Hosts),
];

/**
 * The domain for the cookies of a page. An address can come from a reply or a link, so it only chooses among the
 * company's own domains: a foreign page gets the brand's, and with it no cookie.
 */
export function chooseCookieDomain(address: string, sites: readonly string[] = getCompanySites()): string {
  const domains = sites.map(getCookieDomain);
  return domains.find((domain) => isWithin(readAddress(address)?.hostname, domain)) ?? domains[0];
}

const isWithin = (hostname: string | undefined, domain: string) => `.${hostname}`.endsWith(`.${domain}`);

/** The app's cookies hold the login: they go to the brand's own sites, and never unencrypted. */
export function mayReceiveCookies(address: string, domain: string): boolean {
  const { protocol, hostname } = readAddress(address) ?? {};
  return protocol === 'https:' && isWithin(hostname, domain);
}

/** The sites of the page's own domain and of the brand's other markets, which lead to one another. */
export function isBrandSite(
  address: string,
  domain: string,
  marketSites: readonly string[] = targetBrandAttributesRetriever.getSecureAssociatedDomains(),
): boolean {
  return [domain, ...marketSites.map(getCookieDomain)].some((own) => mayReceiveCookies(address, own));
}
