import { atomicAction } from '../../di/atomicAction';
import { diContainer } from '../../di/container';
import { ServiceKeys } from '../../di/serviceKeys';
import { keyValueStorage } from '../../networking/storage/keyValueStorage';
import { StorageKeys } from '../../networking/storage/storageKeys';
import { BetaFeatureKey } from '../betaFeatures/betaFeature';
import { getValueForBetaFeatureKey } from '../betaFeatures/getValueForBetaFeatureKey';

/** Kept since the log's first event. */
const LOGGING_STORE = 'logging-data-store';

/** The log holds what the back ends have told of the traveller, also after it was switched off. */
export const emptyDeveloperLog = atomicAction(async function emptyDeveloperLog(): Promise<void> {
  const isUsed =
    getValueForBetaFeatureKey(BetaFeatureKey.ShowLoggingTool) ||
    (await keyValueStorage.getItem(StorageKeys.loggingDataKeys.startDate)) ||
    // Earlier versions gave no start date to a log that was on only for a while.
    (await keyValueStorage.getItem(LOGGING_STORE));
  const clear = diContainer.get(ServiceKeys.ClearLoggingData, false);
  if (isUsed && typeof clear === 'function') {
    await clear();
  }
});
