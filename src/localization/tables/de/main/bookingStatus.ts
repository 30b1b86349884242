/*
 * German labels for the states of a booking, typed by the English keys.
 */
import type { bookingStatus as english } from '../../en/main/bookingStatus';

/**
 * Capitals are part of the texts: not_yet_confirmed and processing have the same words and differ
 * only in case.
 */
export const bookingStatus: Record<keyof typeof english, string> = {
  'mobile_app.booking_status.action_required': 'HANDLUNG ERFORDERLICH',
  'mobile_app.booking_status.cancelled': 'STORNIERT',
  'mobile_app.booking_status.completed': 'ABGESCHLOSSEN',
  'mobile_app.booking_status.confirmed': 'BESTÄTIGT',
  'mobile_app.booking_status.not_yet_confirmed': 'IN BEARBEITUNG',
  'mobile_app.booking_status.processing': 'In Bearbeitung',
  'mobile_app.booking_status.rebooking': 'Umbuchung',
  'mobile_app.booking_status.updated': 'Aktualisiert',
};
