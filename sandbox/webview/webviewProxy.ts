import { type IncomingMessage, request as requestHttp, type ServerResponse } from 'node:http';
import { request as requestHttps } from 'node:https';
import { toFrameCookie } from './cookies';
import { type PageRequest, readPageRequest } from './pageRequest';
import { addPageScript, makePageScript } from './pageScript';
import type { WebviewSessions } from './sessions';

/** They would keep the page out of its frame, or no longer fit what is sent. */
const DROPPED_HEADERS = [
  'content-security-policy',
  'x-frame-options',
  'strict-transport-security',
  'cross-origin-opener-policy',
  'cross-origin-embedder-policy',
  'content-length',
  'transfer-encoding',
  'connection',
];

/** Pages may run scripts and send forms, but never take over the app's own window. */
const PAGE_HEADERS = {
  'content-security-policy': 'sandbox allow-scripts allow-same-origin allow-forms allow-modals',
  'cache-control': 'no-store',
};
const FORM = { 'content-type': 'application/x-www-form-urlencoded' };
const HTML = { 'content-type': 'text/html; charset=utf-8' };

/**
 * The browser has no web view, so the app shows pages in a frame. Each page gets an origin of its own on this
 * machine, apart from the app's storage, and a script that speaks to the app as a phone's web view does.
 */
export class WebviewProxy {
  constructor(private readonly sessions: WebviewSessions) {}

  /** Answers what the frame of a web view asks for. False: the request is somebody else's. */
  answer(request: IncomingMessage, response: ServerResponse): boolean {
    const page = readPageRequest(request);
    if (!page) {
      return false;
    }
    const session = this.sessions.get(page.session);
    if (session && request.headers['x-next-form']) {
      const parts: Buffer[] = [];
      request.on('data', (part: Buffer) => parts.push(part));
      request.on('end', () => {
        session.form = { origin: page.origin, body: Buffer.concat(parts) };
        response.writeHead(204).end();
      });
    } else if (session) {
      this.#forward(page, request, response);
    } else {
      // Only the app can open a web view; others could read the local network through it.
      response.writeHead(403).end();
    }
    return true;
  }

  #forward(page: PageRequest, request: IncomingMessage, response: ServerResponse): void {
    const { address, isDocument, session } = page;
    const ask = address.protocol === 'https:' ? requestHttps : requestHttp;
    const form = isDocument ? this.sessions.takeForm(session) : undefined;
    const headers = {
      ...(isDocument ? this.#withFirstHeaders(page) : page.headers),
      ...(form && { ...FORM, origin: form.origin, 'content-length': String(form.body.length) }),
    };
    const upstream = ask(address, { method: form ? 'POST' : request.method, headers }, (answer) =>
      this.#passOn(page, answer, request, response),
    );
    upstream.on('error', (error) =>
      this.#sendScriptOnly(page, response, { status: 502, error: error.message }),
    );
    if (form) {
      upstream.end(form.body);
    } else {
      request.pipe(upstream);
    }
  }

  #withFirstHeaders({ headers, session }: PageRequest) {
    const merged = { ...headers };
    for (const [name, value] of Object.entries(this.sessions.takeHeaders(session))) {
      const key = name.toLowerCase();
      merged[key] = key === 'cookie' && headers.cookie ? `${headers.cookie}; ${value}` : value;
    }
    return merged;
  }

  #passOn(
    page: PageRequest,
    answer: IncomingMessage,
    request: IncomingMessage,
    response: ServerResponse,
  ): void {
    const headers = Object.fromEntries(
      Object.entries(answer.headers).filter(([name]) => !DROPPED_HEADERS.includes(name)),
    );
    const cookies = answer.headers['set-cookie']?.map((cookie) =>
      toFrameCookie(cookie, request.headers.host ?? ''),
    );
    if (cookies) {
      headers['set-cookie'] = cookies;
    }
    const status = answer.statusCode ?? 502;
    const { location } = answer.headers;
    if (page.isDocument && location && status >= 300 && status < 400) {
      answer.resume();
      if (cookies) {
        response.setHeader('set-cookie', cookies);
      }
      const redirect = new URL(location, page.origin + (request.url ?? '')).href;
      this.#sendScriptOnly(page, response, { status: 200, redirect });
    } else if (page.isDocument) {
      this.#sendPage(page, answer, response, headers);
    } else {
      response.writeHead(status, headers);
      answer.pipe(response);
    }
  }

  #sendPage(
    page: PageRequest,
    answer: IncomingMessage,
    response: ServerResponse,
    headers: Record<string, string | string[] | undefined>,
  ): void {
    const parts: Buffer[] = [];
    answer.on('data', (part: Buffer) => parts.push(part));
    answer.on('end', () => {
      const script = this.#scriptFor(page, {
        status: answer.statusCode ?? 502,
        statusText: answer.statusMessage,
      });
      // Every byte of the page stays as it is, whatever its character set.
      const content = Buffer.concat(parts).toString('latin1');
      const isPage = /html/.test(answer.headers['content-type'] ?? '');
      const type = isPage ? {} : HTML;
      response.writeHead(answer.statusCode ?? 502, { ...headers, ...type, ...PAGE_HEADERS });
      response.end(
        addPageScript(isPage ? content : `<pre>${content.replace(/</g, '&lt;')}</pre>`, script),
        'latin1',
      );
    });
  }

  #sendScriptOnly(
    page: PageRequest,
    response: ServerResponse,
    state: Parameters<typeof makePageScript>[2],
  ): void {
    if (response.headersSent) {
      response.destroy();
    } else if (page.isDocument) {
      response
        .writeHead(200, { ...HTML, ...PAGE_HEADERS })
        .end(`<!doctype html>${this.#scriptFor(page, state)}`);
    } else {
      response.writeHead(state.status).end();
    }
  }

  #scriptFor({ session }: PageRequest, state: Parameters<typeof makePageScript>[2]): string {
    const top = this.sessions.takeTop(session);
    return makePageScript(session, this.sessions.get(session) ?? {}, { ...state, top });
  }
}
