import type { MessagingEventHandler } from '../../../platform/customerMessaging';

/** The events of the CRM service that the app handles. */
export const CrmEventId = { Deeplink: 'deeplink' } as const;
export type CrmEventId = (typeof CrmEventId)[keyof typeof CrmEventId];

export type CrmEventPayload = Readonly<Record<string, unknown>>;
export type CrmEventCallback = (eventId: CrmEventId, payload: CrmEventPayload) => void;

/** By the names that the service gives them. */
const serviceEventNames: Readonly<Record<CrmEventId, string>> = { [CrmEventId.Deeplink]: 'DeepLink' };

/** Tells the callback of the events that the app knows, and leaves out all others. */
export function createEventHandlerService(
  callback: CrmEventCallback,
  eventNames: Readonly<Record<CrmEventId, string>> = serviceEventNames,
): MessagingEventHandler {
  return (eventName, payload) => {
    const eventId = Object.values(CrmEventId).find((id) => eventNames[id] === eventName);
    if (eventId) {
      callback(eventId, payload);
    }
  };
}
