import {
  type TargetBrandAttributesRetriever,
  targetBrandAttributesRetriever,
} from '../../../core/config/targetBrandAttributesRetriever';
import { isRecord } from '../../../core/isRecord';
import { type WidgetManager, widgetManager } from '../../../platform/widgetManager';

const INSTALLATION_KEYS = { booking: 'bookingAnalytics', inspirational: 'inspirationAnalytics' } as const;

/** Whether analytics know that a widget was installed. */
export type WidgetInstallation = { sent: boolean };

/** The storage that the app shares with its home-screen widgets. */
export class WidgetUserDefaultRepository {
  constructor(
    private readonly brandAttributes: Pick<TargetBrandAttributesRetriever, 'getAppGroupName'>,
    private readonly manager: WidgetManager = widgetManager,
  ) {}

  getWidgetBookingInstallAnalytics = () => this.getInstallation(INSTALLATION_KEYS.booking);
  getWidgetInspirationalInstallAnalytics = () => this.getInstallation(INSTALLATION_KEYS.inspirational);
  saveWidgetBookingInstallAnalytics = (installation: WidgetInstallation) =>
    this.set(INSTALLATION_KEYS.booking, installation);
  saveWidgetInspirationalInstallAnalytics = (installation: WidgetInstallation) =>
    this.set(INSTALLATION_KEYS.inspirational, installation);

  getBookingWidgetViews = () => this.manager.getBookingWidgetViews();
  getInspirationalWidgetViews = () => this.manager.getInspirationalWidgetViews();
  resetBookingWidgetViews = () => this.manager.resetBookingWidgetViews();
  resetInspirationalWidgetViews = () => this.manager.resetInspirationalWidgetViews();

  private async getInstallation(key: string): Promise<WidgetInstallation | null> {
    const text = await this.manager.getItem(key, this.brandAttributes.getAppGroupName());
    const stored: unknown = text ? JSON.parse(text) : null;
    return isRecord(stored) ? { sent: stored.sent === true } : null;
  }

  private set(key: string, value: object): Promise<void> {
    return this.manager.setItem(key, JSON.stringify(value), this.brandAttributes.getAppGroupName());
  }
}

export const widgetUserDefaultRepository = new WidgetUserDefaultRepository(targetBrandAttributesRetriever);
