import { atomicAction } from '../../../core/di/atomicAction';
import { withDependencies } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import {
  LOGGING_EVENT,
  LoggingDataLevelTypes,
  type LoggingDataTypes,
  type LoggingEvent,
  type SendNewLoggingEvent,
} from '../../../core/services/developerLog/loggingVocabulary';
import type { publisherSubscriberService } from '../../../core/services/events/publisherSubscriberService';
import type { Store } from '../../../core/stores/createStore';
import { isLoggingToolOn } from '../isLoggingToolOn';
import type { LoggingDataState } from '../loggingDataStore';

declare module '../../../core/services/events/publisherSubscriberService' {
  interface EventPayloads {
    [LOGGING_EVENT]: LoggingEvent;
  }
}

export const _sendNewLoggingEvent = function sendNewLoggingEvent(
  bus: Pick<typeof publisherSubscriberService, 'publish'>,
  store: Pick<Store<LoggingDataState>, 'setState'>,
  action: string,
  dataType: LoggingDataTypes,
  level: LoggingDataLevelTypes,
  properties?: unknown,
  chainId?: string,
): void {
  if (level === LoggingDataLevelTypes.Error) {
    store.setState({ hasError: true });
  }
  // Without the throttle: events of one kind come close together.
  bus.publish(LOGGING_EVENT, { action, dataType, properties, level, chainId }, false);
};

const send = withDependencies(
  atomicAction(_sendNewLoggingEvent),
  ServiceKeys.PublisherSubscriber,
  ServiceKeys.LoggingDataStore,
);

/** The switch comes first: to look the store up would make it, and so read the device. */
export const sendNewLoggingEvent: SendNewLoggingEvent = (...event) => {
  if (isLoggingToolOn()) {
    send(...event);
  }
};
