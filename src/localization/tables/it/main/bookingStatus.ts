import type { bookingStatus as english } from '../../en/main/bookingStatus';

export const bookingStatus: Record<keyof typeof english, string> = {
  'mobile_app.booking_status.action_required': 'AZIONE RICHIESTA',
  'mobile_app.booking_status.cancelled': 'CANCELLATA',
  'mobile_app.booking_status.completed': 'COMPLETATA',
  'mobile_app.booking_status.confirmed': 'CONFERMATA',
  'mobile_app.booking_status.not_yet_confirmed': 'IN ELABORAZIONE',
  'mobile_app.booking_status.processing': 'In elaborazione',
  'mobile_app.booking_status.rebooking': 'Modifica in corso',
  'mobile_app.booking_status.updated': 'Aggiornata',
};
