import type { TargetBrandAttributesRetriever } from '../../../core/config/targetBrandAttributesRetriever';
import type { LocalDeviceUtility } from '../../../core/services/device/localDeviceUtility';
import type { ErrorMonitoring } from '../../../core/services/errorMonitoring/errorMonitoringApi';
import type { WidgetManager } from '../../../platform/widgetManager';
import type { TripListItem } from '../tripRecords';
import type { WidgetBookingsAdapter } from './widgetBookingsAdapter';
import type { WidgetUserDefaultRepository } from './widgetUserDefaultRepository';

/** The bookings on the home-screen widgets. iOS shows what it is given; Android fetches its own. */
export class WidgetBookingsRepository {
  constructor(
    private readonly brandAttributes: Pick<TargetBrandAttributesRetriever, 'areWidgetsSupported'>,
    private readonly device: Pick<LocalDeviceUtility, 'isiOS' | 'isAndroid'>,
    private readonly bookingsAdapter: Pick<WidgetBookingsAdapter, 'adapt'>,
    private readonly storage: Pick<WidgetUserDefaultRepository, 'saveWidgetBooking' | 'clear'>,
    private readonly errorMonitoring: Pick<ErrorMonitoring, 'recordError'>,
    private readonly manager: Pick<WidgetManager, 'syncBookings'>,
  ) {}

  async save(trips: readonly Pick<TripListItem, 'legacy'>[]): Promise<void> {
    if (!this.isStoredHere()) {
      return;
    }
    try {
      const entries = this.bookingsAdapter.adapt(trips.map(({ legacy }) => legacy));
      await this.storage.saveWidgetBooking(entries);
    } catch (error) {
      void this.errorMonitoring.recordError(error, 'WidgetBookingsRepository.save');
    }
  }

  async clear(): Promise<void> {
    try {
      await this.synchroniseData();
      if (this.isStoredHere()) {
        await this.storage.clear();
      }
    } catch (error) {
      void this.errorMonitoring.recordError(error, 'WidgetBookingsRepository.clear');
    }
  }

  async synchroniseData(): Promise<void> {
    if (this.device.isAndroid() && this.brandAttributes.areWidgetsSupported()) {
      this.manager.syncBookings();
    }
  }

  private isStoredHere(): boolean {
    return this.device.isiOS() && this.brandAttributes.areWidgetsSupported();
  }
}
