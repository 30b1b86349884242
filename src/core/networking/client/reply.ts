import type { HttpResponse } from '../../../platform/httpClient';
import { isRecord } from '../../isRecord';
import { readText } from '../../readText';
import type { APICachedResponse } from '../cache/apiCachedResponse';
import type { NetworkingClientOptions } from './networkingClientOptions';

export type RawResponse = Pick<HttpResponse, 'status' | 'statusText' | 'headers' | 'data'>;
/** Data comes as the back end sent it: the adapter that takes it checks it. */
export type Reply<Raw extends boolean> = Raw extends true ? RawResponse : unknown;

export function toRawResponse({ response }: APICachedResponse): RawResponse {
  return { headers: {}, status: 200, statusText: 'success', data: response };
}

/** What the caller asked for: the whole reply or its data. */
export function toReply<Raw extends boolean>(
  response: RawResponse,
  { rawResponse }: NetworkingClientOptions<Raw>,
): Reply<Raw> {
  return (rawResponse ? response : response.data) as Reply<Raw>;
}

/** A name comes in any case. A reply from the device has no headers. */
export function readHeader(reply: unknown, name: string): string | undefined {
  const headers = isRecord(reply) && isRecord(reply.headers) ? reply.headers : {};
  const found = Object.keys(headers).find((key) => key.toLowerCase() === name.toLowerCase());
  return found && readText(headers[found]);
}
