/** Scheme and user part are skipped; neither can reach into the path. */
const HOST = /^(?:https?:\/\/)?(?:[^/?#\\@]*@)?([^/?#\\:]+)/i;
/** "www.brand.example": the first label holds letters and hyphens only. */
const FIRST_LABEL = /^[a-z-]*\.\.?(?=[^.])/i;

function getHost(address: string): string {
  return (HOST.exec(address)?.[1] ?? '').toLowerCase();
}

/** The domain whose sites share the app's cookies: that of the page without its first label. */
export function getCookieDomain(address: string): string {
  const host = getHost(address);
  const labels = host.split('.').filter(Boolean);
  // A whole top-level domain must never share the login.
  const domain = labels.length === 2 ? labels.join('.') : host.replace(FIRST_LABEL, '');
  if (labels.length < 2 || (labels.length > 2 && domain === host)) {
    throw new Error(`No cookie domain in the address: ${host}`);
  }
  return domain;
}

/** The app's cookies hold the login: they go to the brand's own sites, and never unencrypted. */
export function mayReceiveCookies(address: string, domain: string): boolean {
  return /^https:/i.test(address) && `.${getHost(address)}`.endsWith(`.${domain}`);
}
