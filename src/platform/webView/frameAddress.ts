const DEFAULT_PORTS: Readonly<Record<string, string>> = { 'http:': '80', 'https:': '443' };

/**
 * The sandbox shows every page below a host of its own: HOST.PORT.SCHEME.SESSION.localhost. Below the app's host, when
 * that has a name, both are one site: Chromium draws frames of another site blurred while it plays a phone's screen.
 */
export function toFrameAddress(address: string, session: string, sandbox: string): string {
  const { protocol, hostname, port, pathname, search, hash } = new URL(address);
  const { hostname: appHost, port: sandboxPort } = new URL(sandbox);
  const parent = appHost.endsWith('localhost') ? appHost : 'localhost';
  const host = [hostname, port || DEFAULT_PORTS[protocol], protocol.replace(':', ''), session, parent];
  return `http://${host.join('.')}:${sandboxPort}${pathname}${search}${hash}`;
}
