/**
 * Every address the app knows is the one of production. A sandbox build sends what goes to the company's hosts
 * to the sandbox instead: `https://HOST/path?query` becomes `SANDBOX/~/HOST/path?query`.
 *
 * Call `resolveAddress` last, where a request, a picture or a page is opened; whatever comes back from there
 * goes through `restoreAddress` before a rule looks at its host, scheme or cookies.
 */
const COMPANY_ADDRESS = /^https:\/\/((?:[a-z0-9-]+\.)+example)(?=[/?#]|$)/i;
const SANDBOX_ADDRESS = /^\/~\/((?:[a-z0-9-]+\.)+example)(?=[/?#]|$)/i;

/** Address of the sandbox without a slash at its end; nothing in a production build. */
export function getSandboxAddress(): string | undefined {
  const setting = process.env.EXPO_PUBLIC_SANDBOX;
  // "origin": the sandbox serves the page itself.
  const address = setting === 'origin' ? globalThis.location?.origin : setting;
  return address?.replace(/\/+$/, '') || undefined;
}

export function resolveAddress(address: string): string {
  const base = getSandboxAddress();
  return base ? address.replace(COMPANY_ADDRESS, (_match, host: string) => `${base}/~/${host}`) : address;
}

export function restoreAddress(address: string): string {
  const base = getSandboxAddress();
  if (!base || !address.startsWith(`${base}/~/`)) {
    return address;
  }
  return address.slice(base.length).replace(SANDBOX_ADDRESS, (_match, host: string) => `https://${host}`);
}
