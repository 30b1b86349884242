import {
  type EncryptedStorageMPTokenProvider,
  encryptedStorageMPTokenProvider,
} from '../../networking/tokens/encryptedStorageMPTokenProvider';
import { type JwtTokenDecoder, jwtTokenDecoder } from '../../services/tools/jwtTokenDecoder';
import { UserSubscription } from '../userSubscription';

/** The claims of the multipurpose token that name the traveller's membership and the proposed ones. */
export const MembershipClaims = { Subscribed: 'pfm.pN', Proposed: 'ppm.pN' } as const;

/** Reads the traveller's membership from the multipurpose token; fails without a readable one. */
export class MPTUserSubscriptionRetriever {
  constructor(
    private readonly mpTokenProvider: Pick<EncryptedStorageMPTokenProvider, 'get'>,
    private readonly decoder: JwtTokenDecoder,
  ) {}

  async get(): Promise<UserSubscription> {
    const claims = this.decoder.decode((await this.mpTokenProvider.get()) ?? '');
    if (claims[MembershipClaims.Subscribed] === UserSubscription.plus) {
      return UserSubscription.plus;
    }
    const proposed = claims[MembershipClaims.Proposed];
    return Array.isArray(proposed) && proposed.includes(UserSubscription.plus)
      ? UserSubscription.prospect
      : UserSubscription.standard;
  }
}

export const mptUserSubscriptionRetriever = new MPTUserSubscriptionRetriever(
  encryptedStorageMPTokenProvider,
  jwtTokenDecoder,
);
