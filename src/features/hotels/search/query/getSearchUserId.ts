import { readText } from '../../../../core/readText';
import { jwtTokenDecoder } from '../../../../core/services/tools/jwtTokenDecoder';
import { trelmoDistributedSessionService } from '../../../../core/user/session/trelmoDistributedSessionService';

/** The session's user. A session without one searches all the same; without a readable session nothing is found. */
export async function getSearchUserId(
  session: Pick<typeof trelmoDistributedSessionService, 'getToken'> = trelmoDistributedSessionService,
  tokenDecoder: Pick<typeof jwtTokenDecoder, 'decode'> = jwtTokenDecoder,
): Promise<string | undefined> {
  return readText(tokenDecoder.decode((await session.getToken()) ?? '').uuid);
}
