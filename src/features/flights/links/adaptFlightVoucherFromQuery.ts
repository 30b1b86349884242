import { atomicAction } from '../../../core/di/atomicAction';
import type { FlightVoucher } from './flightVoucher';

const isValue = (value: unknown): value is string | number =>
  typeof value === 'string' || typeof value === 'number';

/** The voucher of a link: there is one only when the link tells all of it. */
export const adaptFlightVoucherFromQuery = atomicAction(function adaptFlightVoucherFromQuery(
  query: Readonly<Record<string, unknown>>,
): FlightVoucher | undefined {
  const {
    voucher_amount: amount,
    voucher_code: code,
    voucher_currency: currency,
    voucher_expiration: expirationDate,
    voucher_threshold: threshold,
  } = query;
  const isComplete =
    isValue(amount) && isValue(code) && isValue(currency) && isValue(expirationDate) && isValue(threshold);
  return isComplete ? { amount, code, currency, expirationDate, threshold } : undefined;
});
