import { getInstallationId } from './installationId';
import { sandboxPhone } from './sandboxPhone';
import { telemetry } from './telemetry';

export type MessagingEventHandler = (eventName: string, payload: Readonly<Record<string, unknown>>) => void;

const OPENED_PUSH = 'DeepLink';

let applicationCode = '';
let contact: { fieldId: number; value: string } | undefined;

const getHardwareId = () => getInstallationId('customer_messaging_id');

/**
 * The service that keeps customer relations and sends push messages. It has the operations of the vendor's SDK,
 * which can take its place in `customerMessaging.native.ts`.
 */
export const customerMessaging = {
  /** Empty until the app has set one; the service does nothing without. */
  getApplicationCode: async (): Promise<string> => applicationCode,

  getHardwareId,

  async trackCustomEvent(name: string, attributes: Readonly<Record<string, string>>): Promise<void> {
    telemetry.record('crm_event', { name, attributes, hardwareId: await getHardwareId(), contact });
  },

  /** The one handler of everything that the service reports, such as an opened push message with a link. */
  async setEventHandler(handler: MessagingEventHandler): Promise<void> {
    sandboxPhone.onDelivery('push', (payload) => handler(OPENED_PUSH, payload));
  },

  async setContact(fieldId: number, value: string): Promise<void> {
    contact = { fieldId, value };
  },

  async clearContact(): Promise<void> {
    contact = undefined;
  },
};

export type CustomerMessaging = typeof customerMessaging;

/** The app's own native module: it switches the service to an application of the company. */
export const CVEmarsysModule = {
  async setApplicationCode(code: string): Promise<void> {
    applicationCode = code;
  },
};
