import type { ErrorMonitoring } from '../../core/services/errorMonitoring/errorMonitoringApi';
import type { CorvantaStoreRatingHelper } from '../../features/home/storeRating/storeRatingHelper';
import { SequentialTask } from './task';

/** What depends on the remote values: whether the app is too old, when to ask for a rating, the experiments. */
export class AnalyticsWithRemoteValuesLoader extends SequentialTask {
  constructor(
    checkForAppUpdates: () => void,
    storeRatingHelper: Pick<CorvantaStoreRatingHelper, 'loadConfigurationFromRemote'>,
    trackABTestingConfiguration: () => void,
    errorMonitoring: Pick<ErrorMonitoring, 'recordError'>,
  ) {
    super(errorMonitoring);
    this.steps = [
      async () => checkForAppUpdates(),
      () => storeRatingHelper.loadConfigurationFromRemote(),
      async () => trackABTestingConfiguration(),
    ];
  }
}
