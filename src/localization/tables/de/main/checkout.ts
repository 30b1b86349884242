/*
 * German texts for checkout errors.
 */
import type { checkout as english } from '../../en/main/checkout';

/**
 * payment_unclear is for a connection lost during payment: the booking may exist, so the text
 * sends customers to check before they pay again.
 */
export const checkout: Record<keyof typeof english, string> = {
  'mobile_app.checkout.general.input_errors': 'Etwas ging schief. Überprüfen Sie Ihre Angaben und versuchen Sie es erneut.',
  'mobile_app.checkout.payment_unclear.title': 'Ihre Buchung ist möglicherweise erfolgt',
  'mobile_app.checkout.payment_unclear.body': 'Die Verbindung wurde während der Zahlung unterbrochen. Sehen Sie in Ihren Reisen und E-Mails nach, bevor Sie erneut bezahlen.',
};
