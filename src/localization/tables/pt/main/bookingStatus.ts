import type { bookingStatus as english } from '../../en/main/bookingStatus';

export const bookingStatus: Record<keyof typeof english, string> = {
  'mobile_app.booking_status.action_required': 'AÇÃO NECESSÁRIA',
  'mobile_app.booking_status.cancelled': 'CANCELADO',
  'mobile_app.booking_status.completed': 'CONCLUÍDO',
  'mobile_app.booking_status.confirmed': 'CONFIRMADO',
  'mobile_app.booking_status.not_yet_confirmed': 'EM PROCESSAMENTO',
  'mobile_app.booking_status.processing': 'Em processamento',
  'mobile_app.booking_status.rebooking': 'Alteração da reserva',
  'mobile_app.booking_status.updated': 'Atualizado',
};
