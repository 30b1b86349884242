import { getErrorMessage } from '../../errorMessage';
import { isRecord } from '../../isRecord';
import type { APICachedKeyGroupManager } from '../../networking/cache/apiCachedKeyGroupManager';
import { NetworkingClientServiceGroup } from '../../networking/endpoints/networkingClientService';
import type { EncryptedAuthenticationTokenProvider } from '../../networking/tokens/encryptedAuthenticationTokenProvider';
import type { ErrorMonitoring } from '../../services/errorMonitoring/errorMonitoringApi';
import type { AccountRecord } from '../account/accountRecord';
import type { KestBackendUserAdapter } from '../account/kestBackendUserAdapter';
import type { KestBackendUserSessionService } from '../account/kestBackendUserSessionService';
import type { ClearUserAuthenticationState } from '../analytics/clearUserAuthenticationState';
import type { FirebaseLogoutTracker } from '../analytics/firebaseLogoutTracker';
import type { EncryptedUserStorage } from '../storage/encryptedUserStorage';
import type { SignInPlatform, User } from '../user';

const LOGOUT_FAILURE = 'Logout failed silently';

export class SignInUserRetrievalCallError extends Error {}
export class SignInLocalStorageFailureError extends Error {}

/** A bare status has none. */
const ownMessageOf = (error: unknown) => (isRecord(error) ? error.message : undefined);

/** The steps of sign-in and sign-out that touch what is stored, each with its own failure record. */
export class UserAuthenticationStoreHandler {
  constructor(
    private readonly accountService: Pick<KestBackendUserSessionService, 'getUserInformation'>,
    private readonly cachedReplies: Pick<APICachedKeyGroupManager, 'clean'>,
    private readonly tokenProvider: Pick<EncryptedAuthenticationTokenProvider, 'remove'>,
    private readonly userAdapter: Pick<KestBackendUserAdapter, 'adapt'>,
    private readonly userStorage: Pick<EncryptedUserStorage, 'get' | 'set' | 'remove'>,
    private readonly logoutTracker: Pick<FirebaseLogoutTracker, 'logSuccess' | 'logError'>,
    private readonly clearAuthenticationState: ClearUserAuthenticationState,
    private readonly errorMonitoring: Pick<ErrorMonitoring, 'recordErrorByName'>,
  ) {}

  async callGetUserInformationEndpoint(platform?: SignInPlatform): Promise<AccountRecord> {
    try {
      const record = await this.accountService.getUserInformation();
      if (!record) {
        throw new SignInUserRetrievalCallError('userInformationJSON null');
      }
      return record;
    } catch (error) {
      this.record('UserRetrievalFailure', error, platform);
      throw new Error(getErrorMessage(error));
    }
  }

  adaptUser(record: AccountRecord, platform?: SignInPlatform): User {
    try {
      return this.userAdapter.adapt(record, platform);
    } catch (error) {
      this.record('UserAdaptingError', error, platform);
      throw new Error('Error in adapting user JSON');
    }
  }

  async saveUserToUserStorage(user: User, platform?: SignInPlatform): Promise<void> {
    try {
      if (!(await this.userStorage.set(user))) {
        throw new SignInLocalStorageFailureError('hasUserBeenSaved null');
      }
    } catch (error) {
      this.record('LocalStoringFailure', error, platform);
      throw new Error(getErrorMessage(error));
    }
  }

  async userExists(): Promise<boolean> {
    return (await this.userStorage.get()) !== undefined;
  }

  async cleanStorages(): Promise<void> {
    try {
      const removals = await Promise.all([this.tokenProvider.remove(), this.userStorage.remove()]);
      // The storages tell a failure by their answer. What stays stored would sign the traveller in again.
      if (removals.includes(false)) {
        throw new Error('The stored session could not be removed');
      }
      void this.clearAuthenticationState();
      this.logoutTracker.logSuccess();
      void this.cachedReplies.clean(NetworkingClientServiceGroup.User);
    } catch (error) {
      this.logoutTracker.logError(getErrorMessage(error), LOGOUT_FAILURE);
      throw new Error(LOGOUT_FAILURE);
    }
  }

  private record(name: string, error: unknown, platform?: SignInPlatform): void {
    void this.errorMonitoring.recordErrorByName(name, { platform, message: ownMessageOf(error) });
  }
}
