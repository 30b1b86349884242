import { type Bound, diContainer } from '../core/di/container';
import { ServiceKeys } from '../core/di/serviceKeys';
import type { SendNewLoggingEvent } from '../core/services/developerLog/loggingVocabulary';

// There is no developer log yet that could take the events.
const services = {
  [ServiceKeys.SendNewLoggingEvent]: (): SendNewLoggingEvent => () => undefined,
  [ServiceKeys.RegisterLoggingEventListener]: () => () => undefined,
  [ServiceKeys.RegisterStoresListeners]: () => () => undefined,
};

declare module '../core/di/container' {
  interface ServiceRegistry extends Bound<typeof services> {}
}

diContainer.registerAll(services);
