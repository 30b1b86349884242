import { isRecord } from '../../isRecord';
import { isWebPage } from '../../networking/client/isWebPage';
import { NetworkingClientErrorCodes } from '../../networking/client/networkingClientErrorCodes';

/** What the account back end answers. Some refusals come under a status of success: they fail like a server's error. */
export function readAccountReply(body: unknown): Readonly<Record<string, unknown>> {
  if (isWebPage(body)) {
    throw NetworkingClientErrorCodes.ResponseNotValid;
  }
  const data = isRecord(body) && isRecord(body.data) ? body.data : {};
  if (data.errors !== undefined && data.errors !== null) {
    throw NetworkingClientErrorCodes.ServerError;
  }
  return data;
}
