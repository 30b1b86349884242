import type { PaymentWatch } from './paymentWatch';

const watches = new Set<Pick<PaymentWatch, 'isUnclear'>>();

/** Until the returned function is called the payment counts as open. */
export function addOpenPayment(watch: Pick<PaymentWatch, 'isUnclear'>): () => void {
  watches.add(watch);
  return () => void watches.delete(watch);
}

/** Something has been sent from a payment page that is still open. */
export const isPaymentUnderWay = (): boolean => [...watches].some((watch) => watch.isUnclear());
