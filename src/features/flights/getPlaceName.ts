import type { SearchLocation } from '../search/model/searchRecords';

/** A place whose details couldn't be looked up has no city. */
export const getPlaceName = ({ city, code }: Pick<SearchLocation, 'city' | 'code'>): string => city || code;
