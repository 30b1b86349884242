import { encryptedStorageMPTokenProvider } from '../../../../core/networking/tokens/encryptedStorageMPTokenProvider';
import { readText } from '../../../../core/readText';
import { jwtTokenDecoder } from '../../../../core/services/tools/jwtTokenDecoder';

/** The session's user. A session without one searches all the same; without a readable session nothing is found. */
export async function getSearchUserId(
  tokenProvider: Pick<typeof encryptedStorageMPTokenProvider, 'get'> = encryptedStorageMPTokenProvider,
  tokenDecoder: Pick<typeof jwtTokenDecoder, 'decode'> = jwtTokenDecoder,
): Promise<string | undefined> {
  return readText(tokenDecoder.decode((await tokenProvider.get()) ?? '').uuid);
}
