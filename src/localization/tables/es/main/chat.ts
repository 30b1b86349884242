/*
 * Spanish title and booking prompt for chat, with keys held to the English pair.
 */
import type { chat as english } from '../../en/main/chat';

export const chat: Record<keyof typeof english, string> = {
  'mobile_app.chat.intermediate_description': 'Selecciona la reserva con la que necesitas ayuda',
  'mobile_app.chat.intermediate_title': 'Chatea con nosotros',
};
