import type { checkout as english } from '../../en/main/checkout';

export const checkout: Record<keyof typeof english, string> = {
  'mobile_app.checkout.general.input_errors': 'Algo correu mal. Verifique os seus dados e tente novamente.',
};
