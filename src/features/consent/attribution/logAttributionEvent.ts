import { atomicAction } from '../../../core/di/atomicAction';
import type { AnalyticsParameters } from '../../../core/services/analytics/analyticsTracker';
import { attributionStore } from '../../../core/stores/attributionStore';
import { installAttribution } from '../../../platform/installAttribution';
import { type AttributionAnalyticsHelper, attributionAnalyticsHelper } from './attributionAnalyticsHelper';

export type LogAttributionEvent = (name: string, values?: AnalyticsParameters) => Promise<void>;

/** While the attribution service isn't running, product analytics takes the event instead. */
export const _logAttributionEvent = async function logAttributionEvent(
  name: string,
  values?: AnalyticsParameters,
  store: Pick<typeof attributionStore, 'getState'> = attributionStore,
  analyticsHelper: Pick<
    AttributionAnalyticsHelper,
    'logAttributionEventWithoutSDK'
  > = attributionAnalyticsHelper,
): Promise<void> {
  if (store.getState().hasInitialized) {
    await installAttribution.logEvent(name, values ?? null);
  } else {
    analyticsHelper.logAttributionEventWithoutSDK(name, values);
  }
};

export const logAttributionEvent: LogAttributionEvent = atomicAction(_logAttributionEvent);
