import { atomicAction } from '../../../core/di/atomicAction';
import { NetworkingClientServiceGroup } from '../../../core/networking/endpoints/networkingClientService';
import { keyValueStorage } from '../../../core/networking/storage/keyValueStorage';
import { StorageKeys } from '../../../core/networking/storage/storageKeys';
import { encryptedAuthenticationTokenProvider } from '../../../core/networking/tokens/encryptedAuthenticationTokenProvider';
import { ErrorMonitoringApi } from '../../../core/services/errorMonitoring/errorMonitoringApi';
import { consentStore } from '../../../core/stores/consentStore';
import { clearUserAuthenticationState } from '../../../core/user/analytics/clearUserAuthenticationState';
import { clearAuthentication } from '../../../core/user/session/clearAuthentication';
import { resetBookings } from '../../../core/user/session/resetBookings';
import { sessions } from '../../../core/user/session/sessions';
import { SIGNED_OUT } from '../../../core/user/session/signOut';
import { Auth0Service } from '../../../core/user/signIn/auth0Service';
import { encryptedTravelBuddiesStorage } from '../../../core/user/storage/encryptedTravelBuddiesStorage';
import { encryptedUserStorage } from '../../../core/user/storage/encryptedUserStorage';
import type { User } from '../../../core/user/user';
import { apiCachedKeyGroupManager, kestBackendUserSessionService } from '../../../core/user/userSession';
import { otherWindows } from '../../../platform/otherWindows';
import { webViewCookies } from '../../../platform/webView/webViewCookies';
import { deleteAccountTracker } from './deleteAccountTracker';

const deleteAccount = atomicAction(async function deleteAccount(
  service: Pick<typeof kestBackendUserSessionService, 'deleteAccount'> = kestBackendUserSessionService,
) {
  return service.deleteAccount();
});

/** A step that fails is recorded, and the others follow all the same: the account is gone. */
async function attempt(step: () => unknown): Promise<void> {
  try {
    if ((await step()) === false) {
      throw new Error('Something of the deleted account stays stored');
    }
  } catch (error) {
    void ErrorMonitoringApi.getInstance().recordError(error, 'forgetDeletedAccount');
  }
}

/** The choice of what may be measured stays. */
function forgetEmailAddress(): void {
  const { consentDetails } = consentStore.getState();
  if (consentDetails?.email) {
    consentStore.setState({ consentDetails: { ...consentDetails, email: undefined } });
  }
}

/** Removes everything that the device keeps of the account, and signs its owner out. */
async function forgetAccount(): Promise<void> {
  sessions.begin();
  await attempt(() => Auth0Service.getInstance().clearCredentials());
  await attempt(() => encryptedAuthenticationTokenProvider.remove());
  await attempt(() => encryptedUserStorage.remove());
  await attempt(() => apiCachedKeyGroupManager.clean(NetworkingClientServiceGroup.User));
  // They name the account's bookings.
  await attempt(() => keyValueStorage.removeItem(StorageKeys.savedCalendarEventsKeys.savedEvents));
  // It answers whether there were any.
  await attempt(async () => void (await webViewCookies.clearAll()));
  void clearUserAuthenticationState();
  clearAuthentication();
  await resetBookings();
  otherWindows.tell(SIGNED_OUT);
}

/** Deletes the signed-in traveller's account for good. Tells whether that succeeded. */
export async function deleteAccountOf(user: User): Promise<boolean> {
  const isSameSession = sessions.join();
  const isDeleted = (await deleteAccount()) === true;
  if (isDeleted) {
    const { hashedAccountID } = user.accountIdentifiers;
    await attempt(() => hashedAccountID && encryptedTravelBuddiesStorage.remove(hashedAccountID));
    forgetEmailAddress();
    // Who has signed out meanwhile may have signed in as someone else.
    if (isSameSession()) {
      await forgetAccount();
    }
  }
  deleteAccountTracker.logResponse(isDeleted);
  return isDeleted;
}
