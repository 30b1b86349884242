import { diContainer } from '../../di/container';
import { ServiceKeys } from '../../di/serviceKeys';
import type { SendNewLoggingEvent } from './loggingVocabulary';

/** For what happens before the developer log is bound, too: it is left out. */
export const sendToDeveloperLog: SendNewLoggingEvent = (...event) => {
  const sendNewLoggingEvent = diContainer.get(ServiceKeys.SendNewLoggingEvent, false);
  if (typeof sendNewLoggingEvent === 'function') {
    sendNewLoggingEvent(...event);
  }
};
