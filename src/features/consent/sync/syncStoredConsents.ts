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

/** The hub gets one choice at a time, in the order in which they were made. */
const inTurn = createOperationQueue();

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
  const { consentDetails } = store.getState();
  /** False once the choice was told, or another one was stored, which has a sync of its own. */
  const isPending = () => {
    const current = store.getState();
    return current.consentDetails === consentDetails && !current.inSync;
  };
  if (!consentDetails || !isPending()) {
    return;
  }
  const { consents } = consentDetails;
  await storeInFirebaseService(consents);
  const consentCodes = await getGivenConsentsForUserProperties(consents);
  if (!isPending()) {
    return;
  }
  analyticsHelper.addConsentsToUser(consentCodes);
  updateAttributionConsentModeData(consents);
  if (!isFeatureFlagEnabled(FeatureFlagKey.ConsentHub)) {
    return;
  }
  await inTurn(async () => {
    if (isPending()) {
      await storeInConsentHubService(consentDetails, await getCrmDeviceId());
    }
    if (isPending()) {
      store.setState({ inSync: true });
    }
  });
};

export const syncStoredConsents: () => Promise<void> = withDependencies(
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
