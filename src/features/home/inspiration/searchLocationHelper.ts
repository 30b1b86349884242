import type { SearchLocation } from '../../search/model/searchRecords';

export const SearchLocationHelper = {
  /** Such as "Berlin (BER)". */
  formatCityName: (location?: Pick<SearchLocation, 'city' | 'code'>): string | undefined =>
    location && `${location.city} (${location.code})`,
};
