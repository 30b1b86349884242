import { POUNDS_PER_EURO } from '../pages/site';
import type { Convert } from './hotelFilters';

/** Whole amounts, as on the brand's web sites. */
export const inCurrency =
  (currency: string | undefined): Convert =>
  (euros) =>
    Math.round(currency === 'GBP' ? euros * POUNDS_PER_EURO : euros);
