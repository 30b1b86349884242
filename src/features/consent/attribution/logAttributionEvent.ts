import { atomicAction } from '../../../core/di/atomicAction';
import { AnalyticsTrackerApi } from '../../../core/services/analytics/analyticsTrackerApi';
import { attributionStore } from '../../../core/stores/attributionStore';
import { installAttribution } from '../../../platform/installAttribution';

export type LogAttributionEvent = (name: string, values?: Readonly<Record<string, unknown>>) => Promise<void>;

/** While the attribution service isn't running, product analytics takes the event instead. */
export const _logAttributionEvent = async function logAttributionEvent(
  name: string,
  values: Readonly<Record<string, unknown>> = {},
  store: Pick<typeof attributionStore, 'getState'> = attributionStore,
  attribution: Pick<typeof installAttribution, 'logEvent'> = installAttribution,
  analytics: Pick<AnalyticsTrackerApi, 'log'> = AnalyticsTrackerApi.getInstance(),
): Promise<void> {
  if (store.getState().hasInitialized) {
    await attribution.logEvent(name, values);
  } else {
    await analytics.log(name, values);
  }
};

export const logAttributionEvent: LogAttributionEvent = atomicAction(_logAttributionEvent);
