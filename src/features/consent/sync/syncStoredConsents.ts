import { FeatureFlagKey } from '../../../core/config/featureFlags/featureFlagKey';
import type { IsFeatureFlagEnabled } from '../../../core/config/featureFlags/featureFlags';
import { atomicAction } from '../../../core/di/atomicAction';
import { withDependencies } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import type { consentStore } from '../../../core/stores/consentStore';
import { createOperationQueue } from '../../../platform/operationQueue';
import type { ConsentAnalyticsHelper } from '../analytics/consentAnalyticsHelper';
import type { GetGivenConsentsForUserProperties } from '../analytics/getGivenConsentsForUserProperties';
import type { StoreInFirebaseService } from '../analytics/storeInFirebaseService';
import type { UpdateAttributionConsentModeData } from '../attribution/updateAttributionConsentModeData';
import type { GetCrmDeviceId } from '../crm/getCrmDeviceId';
import type { StoreInConsentHubService } from './storeInConsentHubService';

/** Tells the outside services what the traveller has chosen. */
export const _syncStoredConsents = async function syncStoredConsents(
  store: Pick<typeof consentStore, 'getState' | 'setState'>,
  analyticsHelper: Pick<ConsentAnalyticsHelper, 'addConsentsToUser'>,
  getGivenConsentsForUserProperties: GetGivenConsentsForUserProperties,
  updateAttributionConsentModeData: UpdateAttributionConsentModeData,
  storeInFirebaseService: StoreInFirebaseService,
  storeInConsentHubService: StoreInConsentHubService,
  isFeatureFlagEnabled: IsFeatureFlagEnabled,
  getCrmDeviceId: GetCrmDeviceId,
): Promise<void> {
  const { consentDetails, inSync } = store.getState();
  if (!consentDetails || inSync) {
    return;
  }
  const { consents } = consentDetails;
  await storeInFirebaseService(consents);
  analyticsHelper.addConsentsToUser(await getGivenConsentsForUserProperties(consents));
  updateAttributionConsentModeData(consents);
  if (!isFeatureFlagEnabled(FeatureFlagKey.ConsentHub)) {
    return;
  }
  await storeInConsentHubService(consentDetails, await getCrmDeviceId());
  // A choice stored meanwhile is not the one that the hub has: its own sync waits for its turn.
  if (store.getState().consentDetails === consentDetails) {
    store.setState({ inSync: true });
  }
};

const sync = withDependencies(
  atomicAction(_syncStoredConsents),
  ServiceKeys.ConsentStore,
  ServiceKeys.ConsentAnalyticsHelper,
  ServiceKeys.GetGivenConsentsForUserProperties,
  ServiceKeys.UpdateAttributionConsentModeData,
  ServiceKeys.StoreInFirebaseService,
  ServiceKeys.StoreInConsentHubService,
  ServiceKeys.IsFeatureFlagEnabled,
  ServiceKeys.GetCrmDeviceId,
);

const inTurn = createOperationQueue();

/** One after the other, so that the hub gets the choices in the order in which they were made. */
export const syncStoredConsents = (): Promise<void> => inTurn(() => sync());
