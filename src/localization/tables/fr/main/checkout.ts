import type { checkout as english } from '../../en/main/checkout';

export const checkout: Record<keyof typeof english, string> = {
  'mobile_app.checkout.general.input_errors': 'Un problème est survenu. Vérifiez vos données et réessayez.',
  'mobile_app.checkout.payment_unclear.title': 'Votre réservation a peut-être été effectuée',
  'mobile_app.checkout.payment_unclear.body': 'La connexion a été interrompue pendant votre paiement. Vérifiez vos voyages et vos e-mails avant de payer à nouveau.',
};
