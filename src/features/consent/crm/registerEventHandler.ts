import { atomicAction } from '../../../core/di/atomicAction';
import type { MessagingEventHandler } from '../../../platform/customerMessaging';
import { type GetCrmInstance, getCrmInstance } from './getCrmInstance';
import { handleCrmDeeplinkEvent } from './handleCrmDeeplinkEvent';

type Handler = (payload: Readonly<Record<string, unknown>>) => Promise<unknown>;

/** By the CRM service's names of its events. Every other event is ignored. */
const eventHandlersMap: ReadonlyMap<string, Handler> = new Map([
  ['DeepLink', (payload) => handleCrmDeeplinkEvent(payload)],
]);

/** From now on opened push messages lead to their screens. Without a usable CRM service nothing happens. */
export const _registerEventHandler = async function registerEventHandler(
  handlers: ReadonlyMap<string, Handler> = eventHandlersMap,
  getInstance: GetCrmInstance = getCrmInstance,
): Promise<void> {
  const onEvent: MessagingEventHandler = (eventName, payload) => void handlers.get(eventName)?.(payload);
  const crm = await getInstance();
  await crm?.setEventHandler(onEvent);
};

export const registerEventHandler: () => Promise<void> = atomicAction(_registerEventHandler);
