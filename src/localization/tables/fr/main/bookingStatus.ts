import type { bookingStatus as english } from '../../en/main/bookingStatus';

export const bookingStatus: Record<keyof typeof english, string> = {
  'mobile_app.booking_status.action_required': 'ACTION REQUISE',
  'mobile_app.booking_status.cancelled': 'ANNULÉ',
  'mobile_app.booking_status.completed': 'TERMINÉ',
  'mobile_app.booking_status.confirmed': 'CONFIRMÉ',
  'mobile_app.booking_status.not_yet_confirmed': 'EN TRAITEMENT',
  'mobile_app.booking_status.processing': 'En traitement',
  'mobile_app.booking_status.rebooking': 'Modification en cours',
  'mobile_app.booking_status.updated': 'Mis à jour',
};
