import { isRecord } from '../../isRecord';
import { NetworkingClientErrorCodes } from '../../networking/client/networkingClientErrorCodes';

/** What the account back end answers. Some refusals come under a status of success: they fail like a server's error. */
export function readAccountReply(body: unknown): Readonly<Record<string, unknown>> {
  const data = isRecord(body) && isRecord(body.data) ? body.data : {};
  if (data.errors !== undefined && data.errors !== null) {
    throw NetworkingClientErrorCodes.ServerError;
  }
  return data;
}
