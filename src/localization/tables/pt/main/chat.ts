import type { chat as english } from '../../en/main/chat';

export const chat: Record<keyof typeof english, string> = {
  'mobile_app.chat.intermediate_description': 'Selecione a reserva com que precisa de ajuda',
  'mobile_app.chat.intermediate_title': 'Fale connosco por chat',
};
