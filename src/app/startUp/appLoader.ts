import type { FirebaseRemoteConfigurationInitializer } from '../../core/config/firebaseRemoteConfigurationInitializer';
import type { ErrorMonitoring } from '../../core/services/errorMonitoring/errorMonitoringApi';
import { Task } from './task';

type Operation = () => unknown;

/** What everything later builds on: settings, the rules for requests, the market, the developer log. */
export class AppLoader extends Task {
  constructor(
    remoteConfigurationInitializer: Pick<FirebaseRemoteConfigurationInitializer, 'initialize'>,
    setupNetworkInterceptors: Operation,
    setUniqueIdentifier: Operation,
    resetSessionIfLanguageAndCountryChanged: Operation,
    initializeDatabase: Operation,
    dbCleanerLoggingData: Operation,
    errorMonitoring: Pick<ErrorMonitoring, 'recordError'>,
  ) {
    super(errorMonitoring);
    this.steps = [
      async () => setUniqueIdentifier(),
      async () => remoteConfigurationInitializer.initialize(),
      async () => setupNetworkInterceptors(),
      async () => resetSessionIfLanguageAndCountryChanged(),
      async () => {
        await initializeDatabase();
        await dbCleanerLoggingData();
      },
    ];
  }
}
