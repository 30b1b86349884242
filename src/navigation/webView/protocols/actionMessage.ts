/** Pages are outside the app's reach: what the other members hold is checked where it is used. */
export type ActionMessage = { action: unknown; text?: unknown; data?: unknown };

export function isActionMessage(message: unknown): message is ActionMessage {
  return typeof message === 'object' && message !== null && 'action' in message && message.action != null;
}
