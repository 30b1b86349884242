/** A discount that a link brings along, each value as the link writes it. */
export type FlightVoucher = {
  amount: string | number;
  code: string | number;
  currency: string | number;
  /** The last day on which it is valid. */
  expirationDate: string | number;
  /** The lowest price of a booking that it counts for. */
  threshold: string | number;
};
