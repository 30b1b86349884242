import {
  type TargetBrandAttributesRetriever,
  targetBrandAttributesRetriever,
} from '../../../core/config/targetBrandAttributesRetriever';
import { isRecord } from '../../../core/isRecord';
import { type WidgetManager, widgetManager } from '../../../platform/widgetManager';
import type { WidgetBookingItem } from './widgetBookingItem';

/** Whether analytics know that a widget was installed. */
export type WidgetInstallation = { sent: boolean };

/** The storage that the app shares with its home-screen widgets. */
export class WidgetUserDefaultRepository {
  // The widgets read the same keys.
  readonly bookingDataKey = 'bookingWidget';
  readonly bookingInstallKey = 'bookingAnalytics';
  readonly inspirationalInstallKey = 'inspirationAnalytics';

  constructor(
    private readonly brandAttributes: Pick<TargetBrandAttributesRetriever, 'getAppGroupName'>,
    private readonly manager: WidgetManager = widgetManager,
  ) {}

  /** Without bookings null is stored. */
  async saveWidgetBooking(entries: WidgetBookingItem[] | undefined): Promise<void> {
    await this.set(this.bookingDataKey, entries ?? null);
    this.manager.reloadAllTimelines();
  }

  async clear(): Promise<void> {
    await this.manager.setItem(this.bookingDataKey, '', this.brandAttributes.getAppGroupName());
    this.manager.reloadAllTimelines();
  }

  getWidgetBookingInstallAnalytics = () => this.getInstallation(this.bookingInstallKey);
  getWidgetInspirationalInstallAnalytics = () => this.getInstallation(this.inspirationalInstallKey);
  saveWidgetBookingInstallAnalytics = (installation: WidgetInstallation) =>
    this.set(this.bookingInstallKey, installation);
  saveWidgetInspirationalInstallAnalytics = (installation: WidgetInstallation) =>
    this.set(this.inspirationalInstallKey, installation);

  getBookingWidgetViews = () => this.manager.getBookingWidgetViews();
  getInspirationalWidgetViews = () => this.manager.getInspirationalWidgetViews();
  resetBookingWidgetViews = () => this.manager.resetBookingWidgetViews();
  resetInspirationalWidgetViews = () => this.manager.resetInspirationalWidgetViews();

  private async getInstallation(key: string): Promise<WidgetInstallation | null> {
    const text = await this.manager.getItem(key, this.brandAttributes.getAppGroupName());
    const stored: unknown = text ? JSON.parse(text) : null;
    return isRecord(stored) ? { sent: stored.sent === true } : null;
  }

  private set(key: string, value: object | null): Promise<void> {
    return this.manager.setItem(key, JSON.stringify(value), this.brandAttributes.getAppGroupName());
  }
}

export const widgetUserDefaultRepository = new WidgetUserDefaultRepository(targetBrandAttributesRetriever);
