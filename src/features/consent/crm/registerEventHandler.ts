/*
 * Connects the CRM service's events with the app's handlers: the subscription delivers an event id
 * and its payload, and the map picks the handler.
 */
import { atomicAction } from '../../../core/di/atomicAction';
import { type CrmEventCallback, CrmEventId } from './createEventHandlerService';
import { handleCrmDeeplinkEvent } from './handleCrmDeeplinkEvent';
import { subscribeToEventsService } from './subscribeToEventsService';

export const eventHandlersMap: Readonly<Record<CrmEventId, CrmEventCallback>> = {
  // The callback type returns nothing, so the handling runs on without being awaited.
  [CrmEventId.Deeplink]: (eventId, payload) => void handleCrmDeeplinkEvent(eventId, payload),
};

/** From now on opened push messages lead to their screens. */
export const _registerEventHandler = async function registerEventHandler(
  subscribe: (callback: CrmEventCallback) => Promise<void> = subscribeToEventsService,
  handlers: Readonly<Record<CrmEventId, CrmEventCallback>> = eventHandlersMap,
): Promise<void> {
  // The map's type demands a handler for each id, so the lookup needs no fallback.
  await subscribe((eventId, payload) => handlers[eventId](eventId, payload));
};

export const registerEventHandler: () => Promise<void> = atomicAction(_registerEventHandler);
