import type { chat as english } from '../../en/main/chat';

export const chat: Record<keyof typeof english, string> = {
  'mobile_app.chat.intermediate_description': 'Seleziona la prenotazione per cui ti serve aiuto',
  'mobile_app.chat.intermediate_title': 'Chatta con noi',
};
