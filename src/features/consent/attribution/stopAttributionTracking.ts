import { atomicAction } from '../../../core/di/atomicAction';
import { attributionStore } from '../../../core/stores/attributionStore';
import { installAttribution } from '../../../platform/installAttribution';
import { type AttributionAnalyticsHelper, attributionAnalyticsHelper } from './attributionAnalyticsHelper';

export type StopAttributionTracking = () => Promise<void>;

export const _stopAttributionTracking = async function stopAttributionTracking(
  analyticsHelper: Pick<AttributionAnalyticsHelper, 'logAttributionSdkStop'> = attributionAnalyticsHelper,
): Promise<void> {
  await installAttribution.stop(true);
  attributionStore.setState({ hasInitialized: false });
  analyticsHelper.logAttributionSdkStop();
};

export const stopAttributionTracking: StopAttributionTracking = atomicAction(_stopAttributionTracking);
