import { isRecord } from '../../../core/isRecord';

/** Pages are outside the app's reach: what the other members hold is checked where it is used. */
export type ActionMessage = { action: unknown; text?: unknown; data?: unknown };

export function isActionMessage(message: unknown): message is ActionMessage {
  return isRecord(message) && message.action != null;
}
