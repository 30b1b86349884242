import type { bookingStatus as english } from '../../en/main/bookingStatus';

export const bookingStatus: Record<keyof typeof english, string> = {
  'mobile_app.booking_status.action_required': 'AÇÃO NECESSÁRIA',
  'mobile_app.booking_status.cancelled': 'CANCELADA',
  'mobile_app.booking_status.completed': 'CONCLUÍDA',
  'mobile_app.booking_status.confirmed': 'CONFIRMADA',
  'mobile_app.booking_status.not_yet_confirmed': 'EM PROCESSAMENTO',
  'mobile_app.booking_status.processing': 'Em processamento',
  'mobile_app.booking_status.rebooking': 'Alteração da reserva',
  'mobile_app.booking_status.updated': 'Atualizada',
};
