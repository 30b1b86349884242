import type { FirebaseRemoteConfigurationInitializer } from '../../core/config/firebaseRemoteConfigurationInitializer';
import type { ErrorMonitoring } from '../../core/services/errorMonitoring/errorMonitoringApi';
import { Task, type TaskStep } from './task';

type Operation = () => unknown;

/** What everything later builds on: settings, the rules for requests, the market, the developer log. */
export class AppLoader extends Task {
  constructor(
    private readonly remoteConfigurationInitializer: Pick<
      FirebaseRemoteConfigurationInitializer,
      'initialize'
    >,
    private readonly setupInterceptors: Operation,
    private readonly setIdentifier: Operation,
    private readonly resetSession: Operation,
    private readonly createDatabase: Operation,
    private readonly cleanDatabase: Operation,
    errorMonitoring: Pick<ErrorMonitoring, 'recordError'>,
  ) {
    super(errorMonitoring);
    this.steps = [
      this.setupUniqueIdentifier,
      this.initializeFirebaseRemoteConfig,
      this.setupNetworkingClientInterceptors,
      this.resetSessionIfLanguageAndCountryChanged,
      this.initializeDatabase,
    ];
  }

  private setupUniqueIdentifier: TaskStep = async () => this.setIdentifier();

  private initializeFirebaseRemoteConfig: TaskStep = async () =>
    this.remoteConfigurationInitializer.initialize();

  private setupNetworkingClientInterceptors: TaskStep = async () => this.setupInterceptors();

  private resetSessionIfLanguageAndCountryChanged: TaskStep = async () => this.resetSession();

  private initializeDatabase: TaskStep = async () => {
    await this.createDatabase();
    await this.cleanDatabase();
  };
}
