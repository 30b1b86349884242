/*
 * German texts for the step where a customer picks a booking before chatting.
 */
import type { chat as english } from '../../en/main/chat';

export const chat: Record<keyof typeof english, string> = {
  'mobile_app.chat.intermediate_description': 'Wählen Sie die Buchung aus, zu der Sie Hilfe brauchen',
  'mobile_app.chat.intermediate_title': 'Chatten Sie mit uns',
};
