import { isRecord } from '../core/isRecord';
import { createTracingHeaders, type TracingRecord } from '../core/networking/client/createTracingHeaders';
import { resolveAddress } from '../platform/address';

type ToolkitOptions = Omit<RequestInit, 'headers'> & {
  headers?: Record<string, string>;
  tracing?: TracingRecord;
};
type RequestInterceptor = (options: ToolkitOptions) => ToolkitOptions | Promise<ToolkitOptions>;
type ResponseInterceptor = (response: Response) => Response | Promise<Response>;

const readers = {
  response: async (response: Response): Promise<unknown> => response,
  json: (response: Response): Promise<unknown> => response.json(),
  text: (response: Response): Promise<unknown> => response.text(),
  blob: (response: Response): Promise<unknown> => response.blob(),
  formData: (response: Response): Promise<unknown> => response.formData(),
  arrayBuffer: (response: Response): Promise<unknown> => response.arrayBuffer(),
};
type ReadType = keyof typeof readers;

const withHeaders = (options: ToolkitOptions, headers: Record<string, string>): ToolkitOptions => ({
  ...options,
  headers: { ...options.headers, ...headers },
});

export function buildContentTypeInterceptor(readType: ReadType): RequestInterceptor {
  return (options) =>
    readType === 'json' ? withHeaders(options, { 'Content-Type': 'application/json' }) : options;
}

export function buildTracingInterceptor(tracing: TracingRecord): RequestInterceptor {
  return (options) => withHeaders(options, createTracingHeaders(tracing));
}

/** The platform's fetch with tracing headers; the caller's own headers win. */
export function fetch(url: string, { tracing, ...options }: ToolkitOptions = {}): Promise<Response> {
  const headers = { ...(tracing && createTracingHeaders(tracing)), ...options.headers };
  return globalThis.fetch(resolveAddress(url), { ...options, headers });
}

function messageOf(body: string): string {
  try {
    const content: unknown = JSON.parse(body);
    return isRecord(content) && typeof content.message === 'string' ? content.message : body;
  } catch {
    return body;
  }
}

async function toFailure(response: Response) {
  const { status, statusText } = response;
  const message = messageOf(await response.text());
  return { name: statusText, code: status, message, errorText: statusText };
}

/** A fetch-based client whose requests and replies pass the given interceptors. */
export function configureHttpClient(
  baseOptions: ToolkitOptions = {},
  requestInterceptors: readonly RequestInterceptor[] = [],
  responseInterceptors: readonly ResponseInterceptor[] = [],
) {
  const send = async (
    url: string,
    options: ToolkitOptions = {},
    extraOptions: ToolkitOptions = {},
    readType: ReadType = 'json',
  ): Promise<unknown> => {
    const read = Object.hasOwn(readers, readType) ? readers[readType] : undefined;
    if (!read) {
      throw new Error(`Invalid readType ${readType}`);
    }
    const { tracing } = { ...baseOptions, ...extraOptions };
    let request: ToolkitOptions = { ...baseOptions, ...options };
    for (const intercept of [
      ...requestInterceptors,
      ...(tracing ? [buildTracingInterceptor(tracing)] : []),
      buildContentTypeInterceptor(readType),
    ]) {
      request = await intercept(request);
    }
    const { tracing: _tracing, ...init } = request;
    let response = await globalThis.fetch(resolveAddress(url), init);
    for (const intercept of responseInterceptors) {
      response = await intercept(response);
    }
    if (!response.ok) {
      throw await toFailure(response);
    }
    return read(response);
  };
  const withMethod =
    (method: string): typeof send =>
    (url, options, extraOptions, readType) =>
      send(url, { ...options, method }, extraOptions, readType);

  return {
    fetch: send,
    get: withMethod('GET'),
    post: withMethod('POST'),
    put: withMethod('PUT'),
    patch: withMethod('PATCH'),
    delete: withMethod('DELETE'),
  };
}
