/*
 * Tells round trips from one-way ones: undefined, null and 0 mean no return.
 */
import type { SearchMask } from './searchRecords';

export const SearchDateHelper = {
  isRoundTrip: ({ returnDate }: Pick<SearchMask, 'returnDate'>) => Boolean(returnDate),
};
