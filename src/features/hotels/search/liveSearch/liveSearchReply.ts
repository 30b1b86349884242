import { isRecord } from '../../../../core/isRecord';
import type { NetworkingClientParameter } from '../../../../core/networking/endpoints/networkingClientParameter';
import { readText } from '../../../../core/readText';
import { LiveSearchFailure } from './liveSearchFailure';
import { type HostroveSearchAPIType, LiveSearchStatus } from './liveSearchVocabulary';

/** A reply with a status that isn't a failure. Its other fields are for the adapters to check. */
export type LiveSearchReply = Readonly<Record<string, unknown>> & { status: string };

/** The back end's id of a search, which it writes as a number or as text. */
export const readSearchId = ({ search_id: id }: Readonly<Record<string, unknown>>): string | undefined =>
  typeof id === 'number' ? String(id) : readText(id);

/** Fails for a reply without a status, and for one that tells of an error. */
export function readLiveSearchReply(reply: unknown): LiveSearchReply {
  const fields = isRecord(reply) ? reply : {};
  const status = readText(fields.status);
  if (!status || status === LiveSearchStatus.Error) {
    throw new LiveSearchFailure({ message: status ?? 'unknown', ...fields });
  }
  return { ...fields, status };
}

export type GetSearchQuery<P, O> = (
  preferences: P,
  options: O,
) => Promise<readonly NetworkingClientParameter[]>;
export type GetSearchPath = (apiType: HostroveSearchAPIType) => readonly NetworkingClientParameter[];
