import { diContainer } from '../../core/di/container';
import { ServiceKeys } from '../../core/di/serviceKeys';
import { bookingsStore } from '../../core/stores/bookingsStore';
import { type WidgetManager, widgetManager } from '../../platform/widgetManager';
import { prefetchTrips } from './prefetchTrips';
import { type WidgetBookingsRepository, widgetBookingsRepository } from './widgetBookingsRepository';

declare module '../../core/di/container' {
  interface ServiceRegistry {
    [ServiceKeys.BookingStore]: typeof bookingsStore;
    [ServiceKeys.PrefetchTrips]: typeof prefetchTrips;
    [ServiceKeys.WidgetBookingsRepository]: WidgetBookingsRepository;
    [ServiceKeys.WidgetManager]: WidgetManager;
  }
}

diContainer.register(ServiceKeys.BookingStore, () => bookingsStore);
diContainer.register(ServiceKeys.PrefetchTrips, () => prefetchTrips);
diContainer.register(ServiceKeys.WidgetBookingsRepository, () => widgetBookingsRepository);
diContainer.register(ServiceKeys.WidgetManager, () => widgetManager);
