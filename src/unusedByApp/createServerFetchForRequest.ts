import { retryWithFixedDelay } from '../core/networking/toolkit/retry';
import { uuidGenerator } from '../core/services/tools/uuidGenerator';
import { resolveAddress } from '../platform/address';

const TRACING_HEADERS = [
  'x-vt-tracing-appname',
  'x-vt-tracing-hostid',
  'x-vt-tracing-traceid',
  'x-vt-tracing-spanid',
] as const;

type IncomingRequest = { headers: Readonly<Record<string, string | undefined>> };
type OutgoingResponse = { setHeader(name: string, value: string): void };
type ServerFetchOptions = Omit<RequestInit, 'headers'> & {
  headers?: Record<string, string>;
  maxRetries?: number;
  retryDelay?: number;
  timeoutMs?: number;
};

/** For pages rendered on a server: what they fetch continues the trace and the session of their own request. */
export function createServerFetchForRequest(
  incoming: IncomingRequest,
  outgoing: OutgoingResponse,
  { sendCookies = true }: { sendCookies?: boolean } = {},
) {
  const { headers } = incoming;
  const inherited: Record<string, string | undefined> = {
    'x-vt-tracing-traceid': headers['x-vt-tracing-traceid'] || uuidGenerator.generate(),
    'x-vt-tracing-spanid': headers['x-vt-tracing-spanid'],
    'X-CV-Multipurpose-Token': headers['x-cv-multipurpose-token'],
    cookie: sendCookies ? headers.cookie : undefined,
  };

  return (url: string, options: ServerFetchOptions = {}): Promise<Response> => {
    const { maxRetries = 0, retryDelay = 0, timeoutMs, ...init } = options;
    const sent = new Headers(init.headers);
    for (const [name, value] of Object.entries(inherited)) {
      if (value) {
        sent.set(name, value);
      }
    }
    for (const name of TRACING_HEADERS) {
      const value = sent.get(name);
      if (value) {
        outgoing.setHeader(name, value);
      }
    }
    const signal = () => (Number.isInteger(timeoutMs) ? AbortSignal.timeout(Number(timeoutMs)) : init.signal);
    const task = () => fetch(resolveAddress(url), { ...init, headers: sent, signal: signal() });
    return retryWithFixedDelay({ task, maxRetries, retryDelay });
  };
}
