import { atomicAction } from '../../../core/di/atomicAction';
import { withDependencies } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import { type Analytics, AnalyticsTrackerApi } from '../../../core/services/analytics/analyticsTrackerApi';
import type { ConsentState } from '../../../core/stores/consentStore';
import type { SolveModifiers } from './solveModifiers';

type State = Pick<ConsentState, 'consentDetails'>;

export type RecreateAnalyticsWithConsents = (restored: State) => void;

/** From now on product analytics learn what the stored choice allows, and follow its changes. */
export const _recreateAnalyticsWithConsents = function recreateAnalyticsWithConsents(
  store: { getState(): State; subscribe(listener: (state: State) => void): unknown },
  solveModifiers: SolveModifiers,
  attribution: { subscribe(listener: () => void): unknown },
  restored: State,
  analytics: Pick<Analytics, 'setModifiers'> = AnalyticsTrackerApi.getInstance(),
): void {
  const apply = ({ consentDetails }: State) => analytics.setModifiers(solveModifiers(() => consentDetails));
  store.subscribe(apply);
  // Screen views and purchases carry only what analytics keep, so that has to know the latest advertisement.
  attribution.subscribe(() => apply(store.getState()));
  apply(restored);
};

export const recreateAnalyticsWithConsents: RecreateAnalyticsWithConsents = withDependencies(
  atomicAction(_recreateAnalyticsWithConsents),
  ServiceKeys.ConsentStore,
  ServiceKeys.SolveModifiers,
  ServiceKeys.AttributionStore,
);
