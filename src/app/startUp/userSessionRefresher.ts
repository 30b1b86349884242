import type { EncryptedAuthenticationTokenProvider } from '../../core/networking/tokens/encryptedAuthenticationTokenProvider';
import { Resource } from '../../core/resource';
import type { Store } from '../../core/stores/createStore';
import type { UserState } from '../../core/stores/userStore';
import type { EncryptedUserStorage } from '../../core/user/storage/encryptedUserStorage';
import { withinTime } from '../../platform/withinTime';

/** On a connected but silent network the way to the first screen must stay short. */
const LONGEST_WAIT = 4_000;

/** Restores the session that is stored on the device. */
export class UserSessionRefresher {
  constructor(
    private readonly tokenProvider: Pick<EncryptedAuthenticationTokenProvider, 'get'>,
    private readonly userStorage: Pick<EncryptedUserStorage, 'get' | 'isEmpty'>,
    private readonly userStore: Pick<Store<UserState>, 'setState'>,
    private readonly setTravelBuddies: () => Promise<unknown>,
    private readonly prefetchTrips: () => Promise<unknown>,
    private readonly getValidCredentials: () => Promise<unknown>,
    private readonly signOut: () => Promise<unknown>,
  ) {}

  async init(): Promise<void> {
    // A session that can't be renewed has been ended there; without a connection the stored one counts.
    await withinTime(this.getValidCredentials(), LONGEST_WAIT).catch(() => undefined);
    const token = await this.tokenProvider.get(true);
    if (!token) {
      return;
    }
    const user = await this.userStorage.get();
    // Left by a sign-in that ended halfway: the app would show nobody whom one could sign out.
    if (!user && (await this.userStorage.isEmpty().catch(() => false))) {
      await this.signOut();
      return;
    }
    this.userStore.setState({ user: new Resource(user), authToken: new Resource(token) });
    await this.setTravelBuddies();
  }

  /** The trips arrive while the traveller looks at the first screen. */
  async synchronise(): Promise<void> {
    if (await this.tokenProvider.get()) {
      void this.prefetchTrips();
    }
  }
}
