import { Resource } from '../../../core/resource';
import type { userStore } from '../../../core/stores/userStore';
import type { KestBackendUserAdapter } from '../../../core/user/account/kestBackendUserAdapter';
import type { KestBackendUserSessionService } from '../../../core/user/account/kestBackendUserSessionService';
import type { EncryptedUserStorage } from '../../../core/user/storage/encryptedUserStorage';
import { UserSubscription } from '../../../core/user/userSubscription';

type ProfileView = { showUserSubscription: (userSubscription: UserSubscription) => void };

/** Brings the signed-in traveller's details up to date when the profile opens. */
export class ProfilePresenter {
  constructor(
    private readonly view: ProfileView,
    private readonly userStorage: Pick<EncryptedUserStorage, 'set'>,
    private readonly userSessionService: Pick<KestBackendUserSessionService, 'getUserInformation'>,
    private readonly userAdapter: Pick<KestBackendUserAdapter, 'adapt'>,
    private readonly store: Pick<typeof userStore, 'getState' | 'setState'>,
  ) {}

  async onStart(): Promise<void> {
    const getShownUser = () => this.store.getState().user.data;
    const shownUser = getShownUser();
    if (!shownUser) {
      return;
    }
    this.view.showUserSubscription(UserSubscription.standard);
    const record = await this.userSessionService.getUserInformation().catch(() => undefined);
    // The traveller may have signed out meanwhile, or changed the details; or someone else has signed in.
    if (!record || getShownUser() !== shownUser) {
      return;
    }
    const user = this.userAdapter.adapt(record, shownUser.signInPlatform);
    if ((await this.userStorage.set(user)) && getShownUser() === shownUser) {
      this.store.setState({ user: new Resource(user) });
    }
  }
}
