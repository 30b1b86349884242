import { Resource } from '../../../core/resource';
import { userStore } from '../../../core/stores/userStore';
import { UserNetworkingClientServiceProvider } from '../../../core/user/account/userNetworkingClientServiceProvider';
import type { ContactInfo } from '../../../core/user/contactInfo';
import type { PersonalDetails } from '../../../core/user/personalDetails';
import { sessions } from '../../../core/user/session/sessions';
import { encryptedUserStorage } from '../../../core/user/storage/encryptedUserStorage';
import type { User } from '../../../core/user/user';
import { kestBackendUserAdapter, kestBackendUserSessionService } from '../../../core/user/userSession';
import { accountClient } from '../accountClient';
import { type AccountUpdate, buildAccountUpdate } from './accountUpdate';

const updateAccount = (update: AccountUpdate) =>
  accountClient.ask((client, options) =>
    client.put(
      UserNetworkingClientServiceProvider.UpdatePersonalDetailsAndContactInfo(),
      [],
      options,
      update,
    ),
  );

type Collaborators = {
  accountService: Pick<typeof kestBackendUserSessionService, 'getUserInformation'>;
  update: (update: AccountUpdate) => Promise<unknown>;
  userStorage: Pick<typeof encryptedUserStorage, 'set'>;
  store: Pick<typeof userStore, 'setState'>;
};

const defaults: Collaborators = {
  accountService: kestBackendUserSessionService,
  update: updateAccount,
  userStorage: encryptedUserStorage,
  store: userStore,
};

/** Saves what the traveller typed in place of `user`, as it was shown. Tells whether the account holds it now. */
export async function savePersonalDetailsAndContactInfo(
  user: User,
  personalDetails: PersonalDetails,
  contactInfo: ContactInfo,
  { accountService, update, userStorage, store }: Collaborators = defaults,
): Promise<boolean> {
  const isSameSession = sessions.join();
  try {
    const record = await accountService.getUserInformation();
    if (!isSameSession()) {
      return false;
    }
    const changes = buildAccountUpdate(record, user.contactInfo, personalDetails, contactInfo);
    await update(changes);
    // Nobody who has signed out meanwhile comes back.
    if (isSameSession()) {
      const saved = kestBackendUserAdapter.adapt({ ...record, ...changes }, user.signInPlatform);
      await userStorage.set(saved);
      if (isSameSession()) {
        store.setState({ user: new Resource(saved) });
      }
    }
    return true;
  } catch {
    // The client has logged it.
    return false;
  }
}
