import type { checkout as english } from '../../en/main/checkout';

export const checkout: Record<keyof typeof english, string> = {
  'mobile_app.checkout.general.input_errors': 'Etwas ging schief. Überprüfen Sie Ihre Angaben und versuchen Sie es erneut.',
};
