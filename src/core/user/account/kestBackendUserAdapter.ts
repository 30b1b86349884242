import { AccountIdentifiers, type SignInPlatform, User } from '../user';
import type { AccountRecord } from './accountRecord';
import type { KestContactInfoAdapter } from './kestContactInfoAdapter';
import type { KestPersonalDetailsAdapter } from './kestPersonalDetailsAdapter';

export class KestBackendUserAdapter {
  constructor(
    private readonly personalDetailsAdapter: KestPersonalDetailsAdapter,
    private readonly contactInfoAdapter: KestContactInfoAdapter,
  ) {}

  adapt(record: AccountRecord, signInPlatform?: SignInPlatform): User {
    return new User(
      new AccountIdentifiers(
        record.accountId,
        record.hashedAccountId,
        record.superAccountId,
        record.hashedSuperAccountId,
      ),
      signInPlatform,
      this.personalDetailsAdapter.adapt(record),
      this.contactInfoAdapter.adapt(record),
    );
  }
}
