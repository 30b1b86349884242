/*
 * Spanish labels for booking states. The English table is imported under the name english because
 * this constant has the same name; its keys decide which states need a label here, and capitals
 * follow the English texts.
 */
import type { bookingStatus as english } from '../../en/main/bookingStatus';

export const bookingStatus: Record<keyof typeof english, string> = {
  'mobile_app.booking_status.action_required': 'ACCIÓN NECESARIA',
  'mobile_app.booking_status.cancelled': 'CANCELADO',
  'mobile_app.booking_status.completed': 'COMPLETADO',
  'mobile_app.booking_status.confirmed': 'CONFIRMADO',
  'mobile_app.booking_status.not_yet_confirmed': 'EN PROCESO',
  'mobile_app.booking_status.processing': 'En proceso',
  'mobile_app.booking_status.rebooking': 'Cambio de reserva',
  'mobile_app.booking_status.updated': 'Actualizado',
};
