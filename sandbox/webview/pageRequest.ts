import type { IncomingHttpHeaders, IncomingMessage } from 'node:http';

/** HOST.PORT.SCHEME.SESSION.localhost: every page of every web view has an origin of its own, below the app's host. */
const FRAME_HOST = /^(.+)\.(\d+)\.(https?)\.([a-z0-9]+)\.(?:vantoro\.)?localhost(?::\d+)?$/i;
const COMPANY_HOST = /\.example$/i;
/** The browser says things about the frame that mean nothing to the page's own server. */
const FRAME_HEADER = /^(?:sec-|if-|upgrade-insecure-requests$|connection$|accept-encoding$|origin$|referer$)/;

export interface PageRequest {
  session: string;
  /** The page's own origin, as "https://www.vantoro.example". */
  origin: string;
  /** Where it is really fetched from. */
  address: URL;
  /** A page, not something that a page loads. */
  isDocument: boolean;
  headers: IncomingHttpHeaders;
}

/** Reads what the frame of a web view asks for; nothing when the request is none of a web view's. */
export function readPageRequest({ headers, socket, url }: IncomingMessage): PageRequest | undefined {
  const [, host, port, scheme, session] = FRAME_HOST.exec(headers.host ?? '') ?? [];
  if (!host || !url) {
    return undefined;
  }
  const { origin, host: ownHost } = new URL(`${scheme}://${host}:${port}`);
  const isCompany = scheme === 'https' && COMPANY_HOST.test(host);
  const sandbox = `http://localhost:${socket.localPort}`;
  const path = isCompany && !url.startsWith('/~/') ? `/~/${host}${url}` : url;
  return {
    session,
    origin,
    address: new URL(path, isCompany ? sandbox : origin),
    isDocument: ['iframe', 'document'].includes(String(headers['sec-fetch-dest'])),
    headers: {
      ...Object.fromEntries(Object.entries(headers).filter(([name]) => !FRAME_HEADER.test(name))),
      host: ownHost,
      'accept-encoding': 'identity',
      ...(headers.origin === `http://${headers.host}` ? { origin } : {}),
      ...(isCompany ? { 'x-embedded': 'true' } : {}),
    },
  };
}
