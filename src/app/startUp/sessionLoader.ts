import type { FirebaseRemoteConfigurationInitializer } from '../../core/config/firebaseRemoteConfigurationInitializer';
import type { LocalNetworkUtility } from '../../core/services/device/localNetworkUtility';
import type { ErrorMonitoring } from '../../core/services/errorMonitoring/errorMonitoringApi';
import type { TrelmoDistributedSessionService } from '../../core/user/session/trelmoDistributedSessionService';
import { NetworkRelatedTask } from './task';
import type { UserSessionRefresher } from './userSessionRefresher';

/** What the back ends know: remote values, the session they share, the traveller's trips. */
export class SessionLoader extends NetworkRelatedTask {
  constructor(
    userSessionRefresher: Pick<UserSessionRefresher, 'synchronise'>,
    distributedSession: Pick<TrelmoDistributedSessionService, 'verifyVersion' | 'refreshSession'>,
    remoteConfigurationInitializer: Pick<FirebaseRemoteConfigurationInitializer, 'synchronise'>,
    syncCrmEnvironment: () => unknown,
    networkUtility: Pick<LocalNetworkUtility, 'hasNetworkConnection'>,
    errorMonitoring: Pick<ErrorMonitoring, 'recordError'>,
  ) {
    super(networkUtility, errorMonitoring);
    this.steps = [
      () => remoteConfigurationInitializer.synchronise(),
      async () => {
        await distributedSession.verifyVersion();
        await distributedSession.refreshSession();
      },
      () => userSessionRefresher.synchronise(),
      async () => {
        void syncCrmEnvironment();
      },
    ];
  }
}
