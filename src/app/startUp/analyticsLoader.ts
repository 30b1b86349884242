import type { AnalyticsDefaultParametersSetter } from '../../core/services/analytics/analyticsDefaultParametersSetter';
import type { ErrorMonitoring } from '../../core/services/errorMonitoring/errorMonitoringApi';
import type { WidgetAnalyticsTracker } from '../../features/trips/widgets/widgetAnalyticsTracker';
import { SequentialTask, type TaskStep } from './task';

/** Tells analytics who is travelling, in which market, and how the app was found. */
export class AnalyticsLoader extends SequentialTask {
  constructor(
    private readonly trackUserAuthenticationState: () => Promise<unknown>,
    private readonly defaultParametersSetter: Pick<AnalyticsDefaultParametersSetter, 'set'>,
    private readonly widgetAnalyticsTracker: Pick<
      WidgetAnalyticsTracker,
      'trackIOSWidgetsInstalls' | 'trackIOSWidgetsViews'
    >,
    private readonly notificationsTrackingHelper: { cleanupNotificationAttribution: () => unknown },
    errorMonitoring: Pick<ErrorMonitoring, 'recordError'>,
  ) {
    super(errorMonitoring);
    this.steps = [
      this.setupUserTracking,
      this.setupAnalyticsDefaultParameters,
      this.trackAnalyticsWidget,
      this.trackNotificationAttribution,
    ];
  }

  private setupUserTracking: TaskStep = () => this.trackUserAuthenticationState();

  private setupAnalyticsDefaultParameters: TaskStep = () => this.defaultParametersSetter.set();

  private trackAnalyticsWidget: TaskStep = async () => {
    await this.widgetAnalyticsTracker.trackIOSWidgetsInstalls();
    await this.widgetAnalyticsTracker.trackIOSWidgetsViews();
  };

  private trackNotificationAttribution: TaskStep = async () =>
    this.notificationsTrackingHelper.cleanupNotificationAttribution();
}
