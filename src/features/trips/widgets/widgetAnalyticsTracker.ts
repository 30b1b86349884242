import {
  type TargetBrandAttributesRetriever,
  targetBrandAttributesRetriever,
} from '../../../core/config/targetBrandAttributesRetriever';
import { diContainer } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import { type Analytics, AnalyticsTrackerApi } from '../../../core/services/analytics/analyticsTrackerApi';
import {
  type LocalDeviceUtility,
  localDeviceUtility,
} from '../../../core/services/device/localDeviceUtility';
import {
  type ErrorMonitoring,
  ErrorMonitoringApi,
} from '../../../core/services/errorMonitoring/errorMonitoringApi';
import {
  type WidgetInstallation,
  type WidgetUserDefaultRepository,
  widgetUserDefaultRepository,
} from './widgetUserDefaultRepository';

const WidgetEvent = { Booking: 'booking_widget', Inspiration: 'inspirational_widget_search' } as const;
type WidgetEvent = (typeof WidgetEvent)[keyof typeof WidgetEvent];

/** The names under which the phone lists installed widgets. */
const WidgetKind = { Booking: 'CorvantaBookingWidget', Inspiration: 'InspirationalWidget' } as const;

const WidgetEventLabel = { Install: 'install', View: 'view', Click: 'click' } as const;

/** Tells analytics which home-screen widgets travellers install, see and tap. */
export class WidgetAnalyticsTracker {
  constructor(
    private readonly analyticsTracker: Pick<Analytics, 'log'>,
    private readonly widgetUserDefaultRepository: Pick<
      WidgetUserDefaultRepository,
      keyof WidgetUserDefaultRepository
    >,
    private readonly errorMonitoring: Pick<ErrorMonitoring, 'recordError'>,
    private readonly targetBrandAttributesRetriever: Pick<
      TargetBrandAttributesRetriever,
      'areWidgetsSupported'
    >,
    private readonly deviceUtility: Pick<LocalDeviceUtility, 'isiOS'>,
  ) {}

  /** Each widget is reported once per installation of the app. */
  async trackIOSWidgetsInstalls(): Promise<void> {
    if (!this.canHaveWidgets()) {
      return;
    }
    const storage = this.widgetUserDefaultRepository;
    try {
      const installed = (await diContainer.get(ServiceKeys.WidgetManager).getInstalledWidgets()) ?? [];
      if (installed.includes(WidgetKind.Booking)) {
        await this.trackInstallation(
          WidgetEvent.Booking,
          storage.getWidgetBookingInstallAnalytics,
          storage.saveWidgetBookingInstallAnalytics,
        );
      }
      if (installed.includes(WidgetKind.Inspiration)) {
        await this.trackInstallation(
          WidgetEvent.Inspiration,
          storage.getWidgetInspirationalInstallAnalytics,
          storage.saveWidgetInspirationalInstallAnalytics,
        );
      }
    } catch (error) {
      void this.errorMonitoring.recordError(error, 'WidgetAnalyticsTracker.trackWidgetsInstalls');
    }
  }

  async trackIOSWidgetsViews(): Promise<void> {
    if (!this.canHaveWidgets()) {
      return;
    }
    const storage = this.widgetUserDefaultRepository;
    try {
      const inspirationViews = await storage.getInspirationalWidgetViews();
      const bookingViews = await storage.getBookingWidgetViews();
      this.logViews(WidgetEvent.Inspiration, inspirationViews);
      this.logViews(WidgetEvent.Booking, bookingViews);
      await storage.resetInspirationalWidgetViews();
      await storage.resetBookingWidgetViews();
    } catch {
      // The counters keep what they hold until the next start.
    }
  }

  trackWidgetInspirationClick(): void {
    this.log(WidgetEvent.Inspiration, { event_label: WidgetEventLabel.Click });
  }

  trackWidgetBookingSearch(): void {
    this.log(WidgetEvent.Booking, { event_action: 'search', event_label: WidgetEventLabel.Click });
  }

  /** `action` is the kind of booking that the widget's link names. */
  trackWidgetBookingNavigateToBooking(action: string): void {
    this.log(WidgetEvent.Booking, { event_action: action, event_label: WidgetEventLabel.Click });
  }

  private canHaveWidgets(): boolean {
    return this.deviceUtility.isiOS() && this.targetBrandAttributesRetriever.areWidgetsSupported();
  }

  private async trackInstallation(
    event: WidgetEvent,
    read: () => Promise<WidgetInstallation | null>,
    save: (installation: WidgetInstallation) => Promise<void>,
  ): Promise<void> {
    const installation = await read();
    if (!installation?.sent) {
      this.log(event, { event_label: WidgetEventLabel.Install });
      await save({ sent: true });
    }
  }

  private logViews(event: WidgetEvent, views: number): void {
    for (let view = 0; view < views; view++) {
      this.log(event, { event_label: WidgetEventLabel.View });
    }
  }

  private log(event: WidgetEvent, parameters: Record<string, string>): void {
    void this.analyticsTracker.log(event, parameters);
  }
}

export const widgetAnalyticsTracker = new WidgetAnalyticsTracker(
  AnalyticsTrackerApi.getInstance(),
  widgetUserDefaultRepository,
  ErrorMonitoringApi.getInstance(),
  targetBrandAttributesRetriever,
  localDeviceUtility,
);
