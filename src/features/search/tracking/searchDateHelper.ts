/*
 * Tells a round trip by its return date; undefined, null and 0 all count as one way.
 */
import type { SearchMask } from '../model/searchRecords';

export const SearchDateHelper = {
  isRoundTrip: ({ returnDate }: Pick<SearchMask, 'returnDate'>) => Boolean(returnDate),
};
