import { targetBrandAttributesRetriever } from '../../../core/config/targetBrandAttributesRetriever';
import { atomicAction } from '../../../core/di/atomicAction';
import { retryWithCustomDelay } from '../../../core/networking/toolkit/retry';
import { BetaFeatureKey } from '../../../core/services/betaFeatures/betaFeature';
import { getValueForBetaFeatureKey } from '../../../core/services/betaFeatures/getValueForBetaFeatureKey';
import { CVEmarsysModule } from '../../../platform/customerMessaging';

const RETRY_DELAYS = [1000, 2000, 4000];

/** Points the CRM service at the company's application of the displayed language, or at the one for tests. */
export const _syncCrmEnvironment = async function syncCrmEnvironment(
  getBetaFeature: (key: BetaFeatureKey) => boolean | undefined = getValueForBetaFeatureKey,
  brandAttributes: Pick<
    typeof targetBrandAttributesRetriever,
    'getEmarsysSandboxAppId' | 'getEmarsysProdAppId'
  > = targetBrandAttributesRetriever,
  crmModule: { setApplicationCode(code?: string): Promise<void> } = CVEmarsysModule,
): Promise<void> {
  const code = getBetaFeature(BetaFeatureKey.DevPushNotificationChannel)
    ? brandAttributes.getEmarsysSandboxAppId()
    : brandAttributes.getEmarsysProdAppId();
  await retryWithCustomDelay({ task: () => crmModule.setApplicationCode(code), delays: RETRY_DELAYS });
};

export const syncCrmEnvironment: () => Promise<void> = atomicAction(_syncCrmEnvironment);
