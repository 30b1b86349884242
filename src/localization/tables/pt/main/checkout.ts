import type { checkout as english } from '../../en/main/checkout';

export const checkout: Record<keyof typeof english, string> = {
  'mobile_app.checkout.general.input_errors': 'Algo correu mal. Verifique os seus dados e tente novamente.',
  'mobile_app.checkout.payment_unclear.title': 'A sua reserva pode ter sido efetuada',
  'mobile_app.checkout.payment_unclear.body': 'A ligação foi interrompida durante o pagamento. Consulte as suas viagens e os seus emails antes de voltar a pagar.',
};
