import { atomicAction } from '../../../core/di/atomicAction';
import { attributionStore } from '../../../core/stores/attributionStore';
import { updateAttributionUserId } from '../../../core/user/analytics/updateAttributionUserId';
import { installAttribution } from '../../../platform/installAttribution';
import { type AttributionAnalyticsHelper, attributionAnalyticsHelper } from './attributionAnalyticsHelper';

export type StopAttributionTracking = () => Promise<void>;

export const _stopAttributionTracking = async function stopAttributionTracking(
  analyticsHelper: Pick<AttributionAnalyticsHelper, 'logAttributionSdkStop'> = attributionAnalyticsHelper,
): Promise<void> {
  // It takes no account's id while it is stopped, so it couldn't forget this one later.
  updateAttributionUserId(null);
  await installAttribution.stop(true);
  attributionStore.setState({ hasInitialized: false });
  analyticsHelper.logAttributionSdkStop();
};

export const stopAttributionTracking: StopAttributionTracking = atomicAction(_stopAttributionTracking);
