import { type JwtTokenDecoder, jwtTokenDecoder } from '../../services/tools/jwtTokenDecoder';
import { trelmoDistributedSessionService } from '../../user/session/trelmoDistributedSessionService';

/** The id of the distributed session's user, a claim of the multipurpose token. */
export class JWTokenUUIDProvider {
  constructor(
    private readonly session: Pick<typeof trelmoDistributedSessionService, 'getToken'>,
    private readonly tokenDecoder: JwtTokenDecoder,
  ) {}

  /** Fails without a readable token: what needs the id can't go on without it. */
  async get(): Promise<string> {
    const token = await this.session.getToken();
    const { uuid } = this.tokenDecoder.decode(token ?? '');
    if (typeof uuid !== 'string') {
      throw new Error('The multipurpose token holds no uuid');
    }
    return uuid;
  }
}

export const jwtTokenUUIDProvider = new JWTokenUUIDProvider(trelmoDistributedSessionService, jwtTokenDecoder);
