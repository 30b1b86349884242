/*
 * Spanish checkout errors, keyed by the English table. The unclear payment text must keep its
 * advice to check trips and mail before paying again.
 */
import type { checkout as english } from '../../en/main/checkout';

export const checkout: Record<keyof typeof english, string> = {
  'mobile_app.checkout.general.input_errors': 'Algo ha ido mal. Revisa tus datos e inténtalo de nuevo.',
  'mobile_app.checkout.payment_unclear.title': 'Es posible que tu reserva se haya realizado',
  'mobile_app.checkout.payment_unclear.body': 'Se perdió la conexión durante el pago. Consulta tus viajes y tu correo antes de volver a pagar.',
};
