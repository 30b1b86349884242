import { atomicAction } from '../../../core/di/atomicAction';
import { attributionStore } from '../../../core/stores/attributionStore';
import { installAttribution } from '../../../platform/installAttribution';
import { attributionAnalyticsHelper } from './attributionAnalyticsHelper';

export type StopAttributionTracking = () => Promise<void>;

export const _stopAttributionTracking = async function stopAttributionTracking(): Promise<void> {
  await installAttribution.stop(true);
  attributionStore.setState({ hasInitialized: false });
  attributionAnalyticsHelper.logAttributionSdkStop();
};

export const stopAttributionTracking: StopAttributionTracking = atomicAction(_stopAttributionTracking);
