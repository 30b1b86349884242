/*
 * Looks for the service once, when called, and doesn't wait for a later setup: the application
 * code has to be set before subscribing.
 */
import { type CrmEventCallback, createEventHandlerService } from './createEventHandlerService';
import { type GetCrmInstance, getCrmInstance } from './getCrmInstance';

/** Without a usable CRM service nothing happens. */
export async function subscribeToEventsService(
  callback: CrmEventCallback,
  getInstance: GetCrmInstance = getCrmInstance,
  createEventHandler = createEventHandlerService,
): Promise<void> {
  const crm = await getInstance();
  await crm?.setEventHandler(createEventHandler(callback));
}
