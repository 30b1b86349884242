import type { chat as english } from '../../en/main/chat';

export const chat: Record<keyof typeof english, string> = {
  'mobile_app.chat.intermediate_description': 'Sélectionnez la réservation pour laquelle vous avez besoin d’aide',
  'mobile_app.chat.intermediate_title': 'Discuter avec nous',
};
