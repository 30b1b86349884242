import { diContainer } from '../core/di/container';
import { ServiceKeys } from '../core/di/serviceKeys';
import type { SendNewLoggingEvent } from '../core/services/developerLog/loggingVocabulary';

declare module '../core/di/container' {
  interface ServiceRegistry {
    [ServiceKeys.SendNewLoggingEvent]: SendNewLoggingEvent;
    [ServiceKeys.RegisterLoggingEventListener]: () => void;
    [ServiceKeys.RegisterStoresListeners]: () => void;
  }
}

// There is no developer log yet that could take the events.
diContainer.register(ServiceKeys.SendNewLoggingEvent, () => () => undefined);
diContainer.register(ServiceKeys.RegisterLoggingEventListener, () => () => undefined);
diContainer.register(ServiceKeys.RegisterStoresListeners, () => () => undefined);
