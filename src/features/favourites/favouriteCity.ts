import type { HotelSearchPreferences } from '../search/model/searchRecords';
import { SearchLocationType } from '../search/model/searchVocabulary';

type Search = Pick<HotelSearchPreferences, 'destinationCity'>;

/** What the hotels of a search are kept under; 0 for themes and the like, whose hotels can't be kept. */
export function getFavouriteCityId(search?: Search): number {
  const code = search?.destinationCity?.code ?? '';
  return /^\d+$/.test(code) ? Number(code) : 0;
}

/** Who searched for a hotel keeps others of its city. */
export function getFavouriteCityName({ destinationCity }: Search): string {
  const { type, displayTitle, displaySubtitle } = destinationCity ?? {};
  return (type === SearchLocationType.Hotel ? displaySubtitle : displayTitle) ?? '';
}
