import { atomicAction } from '../../../core/di/atomicAction';
import { attributionStore } from '../../../core/stores/attributionStore';
import { installAttribution } from '../../../platform/installAttribution';
import { type AttributionAnalyticsHelper, attributionAnalyticsHelper } from './attributionAnalyticsHelper';

export type StartAttributionTracking = () => Promise<void>;

export const _startAttributionTracking = async function startAttributionTracking(
  analyticsHelper: Pick<AttributionAnalyticsHelper, 'logAttributionSdkStart'> = attributionAnalyticsHelper,
): Promise<void> {
  await installAttribution.startSdk();
  attributionStore.setState({ hasInitialized: true });
  analyticsHelper.logAttributionSdkStart();
};

export const startAttributionTracking: StartAttributionTracking = atomicAction(_startAttributionTracking);
