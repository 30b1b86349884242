/**
 * English labels for booking states. Capitals are part of the text: not_yet_confirmed reads
 * "PROCESSING" while the separate processing key reads "Processing", so the two are not
 * interchangeable.
 */
export const bookingStatus = {
  'mobile_app.booking_status.action_required': 'ACTION REQUIRED',
  'mobile_app.booking_status.cancelled': 'CANCELLED',
  'mobile_app.booking_status.completed': 'COMPLETED',
  'mobile_app.booking_status.confirmed': 'CONFIRMED',
  'mobile_app.booking_status.not_yet_confirmed': 'PROCESSING',
  'mobile_app.booking_status.processing': 'Processing',
  'mobile_app.booking_status.rebooking': 'Rebooking',
  'mobile_app.booking_status.updated': 'Updated',
};
