import type { checkout as english } from '../../en/main/checkout';

export const checkout: Record<keyof typeof english, string> = {
  'mobile_app.checkout.general.input_errors': 'Qualcosa è andato storto. Controlla i dati e riprova.',
};
