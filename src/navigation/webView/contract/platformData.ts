import { isRecord } from '../../../core/isRecord';

export const PlatformDataEvent = { Visit: 'visit', Conversion: 'conversion' } as const;
export type PlatformDataEvent = (typeof PlatformDataEvent)[keyof typeof PlatformDataEvent];

type TransactionProduct = {
  sku?: string;
  name?: string;
  category?: string;
  quantity?: number;
  price?: number;
};

/** One record of a page's data layer, as far as the app reads it. */
export type PlatformData = {
  event: PlatformDataEvent;
  page?: { brand?: string; category?: string; section?: string; locale?: string };
  search?: { searchId?: string; hdpSearchId?: string };
  product?: { category?: string };
  transactionId?: string;
  transactionTotal?: number;
  transactionTotalEUR?: number;
  transactionVoucherAmount?: number;
  transactionVoucherAmountEUR?: number;
  transactionVoucherCode?: string;
  transactionAffiliation?: string;
  transactionTakeRate?: { percentage?: number; version?: string };
  transactionProducts?: readonly (TransactionProduct | null)[];
  user?: { currency?: string };
  pxc_conan?: string;
};

/** Pages are outside the app's reach: beyond the event every field may be missing. */
export function isPlatformData(value: unknown): value is PlatformData {
  const event = isRecord(value) ? value.event : undefined;
  return event === PlatformDataEvent.Visit || event === PlatformDataEvent.Conversion;
}
