/*
 * Chooses an application code by a beta feature and hands it to the CRM service, repeating the
 * attempt when the service fails.
 */
import { targetBrandAttributesRetriever } from '../../../core/config/targetBrandAttributesRetriever';
import { atomicAction } from '../../../core/di/atomicAction';
import { BetaFeatureKey } from '../../../core/services/betaFeatures/betaFeature';
import { getValueForBetaFeatureKey } from '../../../core/services/betaFeatures/getValueForBetaFeatureKey';
import { retryPromise } from './retryPromise';
import { updateCrmApplicationIdService } from './updateCrmApplicationIdService';

/** Points the CRM service at the company's application of the displayed language, or at the one for tests. */
export const _syncCrmEnvironment = async function syncCrmEnvironment(
  getBetaFeature: (key: BetaFeatureKey) => boolean | undefined = getValueForBetaFeatureKey,
  brandAttributes: Pick<
    typeof targetBrandAttributesRetriever,
    'getEmarsysSandboxAppId' | 'getEmarsysProdAppId'
  > = targetBrandAttributesRetriever,
  updateApplicationId: (code?: string) => Promise<void> = updateCrmApplicationIdService,
): Promise<void> {
  // A feature without a value (undefined) leads to the production application.
  const code = getBetaFeature(BetaFeatureKey.DevPushNotificationChannel)
    ? brandAttributes.getEmarsysSandboxAppId()
    : brandAttributes.getEmarsysProdAppId();
  // The code is chosen once, so each retry sets the same one. With the default waits of 1, 2 and 4
  // seconds, a fourth failure reaches the caller after about 7 seconds.
  await retryPromise(() => updateApplicationId(code));
};

export const syncCrmEnvironment: () => Promise<void> = atomicAction(_syncCrmEnvironment);
