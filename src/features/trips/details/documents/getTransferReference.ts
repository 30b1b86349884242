import type { BookingTransfer } from '../../bookingRecords';

/** Analytics gets both references of a transfer in one, or the one there is. */
export const getTransferReference = ({
  pnr,
  supplierPnr,
}: Pick<BookingTransfer, 'pnr' | 'supplierPnr'> = {}) =>
  [pnr, supplierPnr].filter(Boolean).join(' - ') || undefined;
