import { diContainer } from '../../core/di/container';
import { ServiceKeys } from '../../core/di/serviceKeys';
import { bookingsStore } from '../../core/stores/bookingsStore';

declare module '../../core/di/container' {
  interface ServiceRegistry {
    [ServiceKeys.BookingStore]: typeof bookingsStore;
  }
}

diContainer.register(ServiceKeys.BookingStore, () => bookingsStore);
