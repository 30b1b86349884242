import { chooseCookieDomain, isBrandSite } from './contract/cookieDomain';

/** A bank's page names the order's page in its query, to lead back to it: only where the page itself lies counts. */
export const hasPath = (address: string, path: string): boolean =>
  address.replace(/\?[^#]*/g, '').includes(path);

/** Only the brand's own sites can say that something is booked. */
export const isBrandPage = (address: string, path: string): boolean =>
  hasPath(address, path) && isBrandSite(address, chooseCookieDomain(address));
