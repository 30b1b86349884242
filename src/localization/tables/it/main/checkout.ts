import type { checkout as english } from '../../en/main/checkout';

export const checkout: Record<keyof typeof english, string> = {
  'mobile_app.checkout.general.input_errors': 'Qualcosa è andato storto. Controlla i dati e riprova.',
  'mobile_app.checkout.payment_unclear.title': 'La tua prenotazione potrebbe essere andata a buon fine',
  'mobile_app.checkout.payment_unclear.body': 'La connessione si è interrotta durante il pagamento. Controlla i tuoi viaggi e le tue email prima di pagare di nuovo.',
};
