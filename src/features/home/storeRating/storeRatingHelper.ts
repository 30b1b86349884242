import { FirebaseRemoteConfigKeys } from '../../../core/config/firebaseRemoteConfigKeys';
import {
  type FirebaseRemoteConfiguration,
  firebaseRemoteConfiguration,
} from '../../../core/config/firebaseRemoteConfiguration';
import { isRecord } from '../../../core/isRecord';

/** When travellers are asked to rate the app; `frequency` is the number of days between two requests. */
export type StoreRatingConfiguration = {
  enabled: boolean;
  frequency: number;
  touchPoints: readonly unknown[];
};

const neverAsk: StoreRatingConfiguration = { enabled: false, frequency: 999, touchPoints: [] };

export class CorvantaStoreRatingHelper {
  constructor(
    private readonly remoteConfiguration: Pick<FirebaseRemoteConfiguration, 'getConfigurationAsJson'>,
    public configuration: StoreRatingConfiguration = neverAsk,
  ) {}

  /** Fails on a value that is no JSON; the rules then stay as they were. */
  async loadConfigurationFromRemote(): Promise<void> {
    const rules = this.remoteConfiguration.getConfigurationAsJson(
      FirebaseRemoteConfigKeys.StoreRatingConfiguration,
    );
    this.configuration = isRecord(rules) ? { ...neverAsk, ...rules } : neverAsk;
  }
}

export const storeRatingHelper = new CorvantaStoreRatingHelper(firebaseRemoteConfiguration);
