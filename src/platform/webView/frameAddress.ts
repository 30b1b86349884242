const DEFAULT_PORTS: Readonly<Record<string, string>> = { 'http:': '80', 'https:': '443' };

/** The sandbox shows every page below a host of its own: HOST.PORT.SCHEME.SESSION.localhost. */
export function toFrameAddress(address: string, session: string, sandbox: string): string {
  const { protocol, hostname, port, pathname, search, hash } = new URL(address);
  const host = [hostname, port || DEFAULT_PORTS[protocol], protocol.replace(':', ''), session, 'localhost'];
  const { port: sandboxPort } = new URL(sandbox);
  return `http://${host.join('.')}:${sandboxPort}${pathname}${search}${hash}`;
}
