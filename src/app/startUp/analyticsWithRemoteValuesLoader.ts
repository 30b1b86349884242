import type { ErrorMonitoring } from '../../core/services/errorMonitoring/errorMonitoringApi';
import type { appStore } from '../../features/home/appStore';
import type { CorvantaStoreRatingHelper } from '../../features/home/storeRating/storeRatingHelper';
import { SequentialTask, type TaskStep } from './task';

/** What depends on the remote values: whether the app is too old, when to ask for a rating, the experiments. */
export class AnalyticsWithRemoteValuesLoader extends SequentialTask {
  constructor(
    private readonly store: Pick<typeof appStore, 'getState'>,
    private readonly storeRatingHelper: Pick<CorvantaStoreRatingHelper, 'loadConfigurationFromRemote'>,
    private readonly trackABTestingConfiguration: () => void,
    errorMonitoring: Pick<ErrorMonitoring, 'recordError'>,
  ) {
    super(errorMonitoring);
    this.steps = [this.checkForUpdates, this.loadStoreRatingConfiguration, this.trackABTesting];
  }

  private checkForUpdates: TaskStep = async () => this.store.getState().checkForAppUpdates();

  private loadStoreRatingConfiguration: TaskStep = () => this.storeRatingHelper.loadConfigurationFromRemote();

  private trackABTesting: TaskStep = async () => this.trackABTestingConfiguration();
}
