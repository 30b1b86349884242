import type { FirebaseRemoteConfigurationInitializer } from '../../core/config/firebaseRemoteConfigurationInitializer';
import type { LocalNetworkUtility } from '../../core/services/device/localNetworkUtility';
import type { ErrorMonitoring } from '../../core/services/errorMonitoring/errorMonitoringApi';
import type { TrelmoDistributedSessionService } from '../../core/user/session/trelmoDistributedSessionService';
import { withinTime } from '../../platform/withinTime';
import { NetworkRelatedTask, type TaskListener, type TaskStep } from './task';
import type { UserSessionRefresher } from './userSessionRefresher';

const LONGEST_HANDSHAKE = 5_000;

/** What the back ends know: remote values, the session they share, the traveller's trips. */
export class SessionLoader extends NetworkRelatedTask {
  constructor(
    private readonly userSessionRefresher: Pick<UserSessionRefresher, 'synchronise'>,
    private readonly distributedSession: Pick<
      TrelmoDistributedSessionService,
      'verifyVersion' | 'refreshSession'
    >,
    private readonly remoteConfigurationInitializer: Pick<
      FirebaseRemoteConfigurationInitializer,
      'synchronise'
    >,
    private readonly syncCrmEnvironment: () => unknown,
    networkUtility: Pick<LocalNetworkUtility, 'hasNetworkConnection'>,
    errorMonitoring: Pick<ErrorMonitoring, 'recordError'>,
  ) {
    super(networkUtility, errorMonitoring);
    this.steps = [
      this.syncFirebaseRemoteConfig,
      this.setupDistributedSession,
      this.refreshUserSession,
      this.setupCrm,
    ];
  }

  /** The trips change while the app stays open: they are loaded ahead each time that it runs online. */
  override async run(listener?: TaskListener): Promise<void> {
    const isAgain = this.initialised && this.networkUtility.hasNetworkConnection();
    await super.run(listener);
    if (isAgain) {
      await this.userSessionRefresher
        .synchronise()
        .catch((error) => void this.errorMonitoring.recordError(error, 'SessionLoader.run'));
    }
  }

  private syncFirebaseRemoteConfig: TaskStep = () => this.remoteConfigurationInitializer.synchronise();

  private setupDistributedSession: TaskStep = async () => {
    await this.distributedSession.verifyVersion();
    // The handshake goes on; who needs its token early does with the one before.
    await withinTime(this.distributedSession.refreshSession(), LONGEST_HANDSHAKE).catch(() => undefined);
  };

  private refreshUserSession: TaskStep = () => this.userSessionRefresher.synchronise();

  private setupCrm: TaskStep = async () => {
    void this.syncCrmEnvironment();
  };
}
