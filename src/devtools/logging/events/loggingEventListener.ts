import { atomicAction } from '../../../core/di/atomicAction';
import { withDependencies } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import { LOGGING_EVENT } from '../../../core/services/developerLog/loggingVocabulary';
import type { publisherSubscriberService } from '../../../core/services/events/publisherSubscriberService';
import { isLoggingToolOn } from '../isLoggingToolOn';
import type { NewLoggingData } from '../loggingData';
import type { adaptLoggingDataEventToLoggingData } from './adaptLoggingDataEventToLoggingData';

type Take = (record: NewLoggingData) => unknown;

/** The log's own screens and actions, all of which have it in their name, stay out of it. */
const OWN_ACTIVITY = /LoggingData/i;

export const _registerLoggingEventListener = function registerLoggingEventListener(
  bus: Pick<typeof publisherSubscriberService, 'subscribe'>,
  onNewLoggingEvent: Take,
  adapt: typeof adaptLoggingDataEventToLoggingData,
): void {
  bus.subscribe(LOGGING_EVENT, (event) => {
    const record = isLoggingToolOn() ? adapt(event) : undefined;
    if (record && !OWN_ACTIVITY.test(record.action ?? '') && !OWN_ACTIVITY.test(record.properties ?? '')) {
      onNewLoggingEvent(record);
    }
  });
};

export const registerLoggingEventListener = withDependencies(
  atomicAction(_registerLoggingEventListener),
  ServiceKeys.PublisherSubscriber,
  ServiceKeys.OnNewLoggingEvent,
  ServiceKeys.AdaptLoggingDataEventToLoggingData,
);

export const onNewLoggingEvent = withDependencies(
  atomicAction(async function onNewLoggingEvent(add: Take, record: NewLoggingData): Promise<void> {
    await add(record);
  }),
  ServiceKeys.AddLoggingData,
);

export const addLoggingData = withDependencies(
  atomicAction(async function addLoggingData(
    repository: { create: Take },
    record: NewLoggingData,
  ): Promise<void> {
    await repository.create(record);
  }),
  ServiceKeys.DbCreateLoggingData,
);
