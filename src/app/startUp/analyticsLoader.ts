import type { AnalyticsDefaultParametersSetter } from '../../core/services/analytics/analyticsDefaultParametersSetter';
import type { ErrorMonitoring } from '../../core/services/errorMonitoring/errorMonitoringApi';
import type { WidgetAnalyticsTracker } from '../../features/trips/widgets/widgetAnalyticsTracker';
import { SequentialTask } from './task';

/** Tells analytics who is travelling, in which market, and how the app was found. */
export class AnalyticsLoader extends SequentialTask {
  constructor(
    trackUserAuthenticationState: () => Promise<unknown>,
    defaultParametersSetter: Pick<AnalyticsDefaultParametersSetter, 'set'>,
    widgetAnalyticsTracker: Pick<WidgetAnalyticsTracker, 'trackIOSWidgetsInstalls' | 'trackIOSWidgetsViews'>,
    notificationsTrackingHelper: { cleanupNotificationAttribution: () => unknown },
    errorMonitoring: Pick<ErrorMonitoring, 'recordError'>,
  ) {
    super(errorMonitoring);
    this.steps = [
      () => trackUserAuthenticationState(),
      () => defaultParametersSetter.set(),
      async () => {
        await widgetAnalyticsTracker.trackIOSWidgetsInstalls();
        await widgetAnalyticsTracker.trackIOSWidgetsViews();
      },
      async () => notificationsTrackingHelper.cleanupNotificationAttribution(),
    ];
  }
}
