import './data/registration';
import { type Bound, diContainer } from '../../core/di/container';
import { ServiceKeys } from '../../core/di/serviceKeys';
import { bookingsStore } from '../../core/stores/bookingsStore';
import { widgetManager } from '../../platform/widgetManager';

const services = {
  [ServiceKeys.BookingStore]: () => bookingsStore,
  [ServiceKeys.WidgetManager]: () => widgetManager,
};

declare module '../../core/di/container' {
  interface ServiceRegistry extends Bound<typeof services> {}
}

diContainer.registerAll(services);
