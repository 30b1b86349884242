import { useEffect } from 'react';
import { useAnalyticsTracker } from '../../../../core/services/analytics/useAnalyticsTracker';

type AnalyticsEvent = { eventName: string; params: Record<string, unknown> };

/** Reports the event when the condition comes true, and again when one of the dependencies changes while it is. */
export function useEffectAnalyticsTracker(
  condition: boolean,
  { eventName, params }: AnalyticsEvent,
  dependencies: readonly unknown[] = [],
): void {
  const analytics = useAnalyticsTracker();
  // biome-ignore lint/correctness/useExhaustiveDependencies: what the event tells may change without being reported
  useEffect(() => {
    if (condition) {
      void analytics.log(eventName, params);
    }
  }, [condition, ...dependencies]);
}
