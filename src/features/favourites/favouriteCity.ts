import { type FavouritesState, favouritesStore } from '../../core/stores/favouritesStore';
import type { HotelSearchPreferences } from '../search/model/searchRecords';
import { SearchLocationType } from '../search/model/searchVocabulary';

type Search = Pick<HotelSearchPreferences, 'destinationCity'>;

export const isRegion = ({ destinationCity }: Search = {}): boolean =>
  destinationCity?.type === SearchLocationType.Tag;

/**
 * What the hotels of a place are kept under: its number. A region may have the number of a city, whose hotels aren't
 * its own: of the two, the one that came later has the negative number.
 */
export function getFavouriteKey(
  id: number,
  isOfRegion: boolean,
  { favouritesPreferences }: Pick<FavouritesState, 'favouritesPreferences'> = favouritesStore.getState(),
): number {
  const first = favouritesPreferences[id];
  return first?.destinationCity && isRegion(first) !== isOfRegion ? -id : id;
}

/** What the hotels of a search are kept under; 0 for themes and the like, whose hotels can't be kept. */
export function getFavouriteCityId(search: Search = {}): number {
  const code = search.destinationCity?.code ?? '';
  return /^\d+$/.test(code) ? getFavouriteKey(Number(code), isRegion(search)) : 0;
}

/** Who searched for a hotel keeps others of its city. */
export function getFavouriteCityName({ destinationCity }: Search): string {
  const { type, displayTitle, displaySubtitle } = destinationCity ?? {};
  return (type === SearchLocationType.Hotel ? displaySubtitle : displayTitle) ?? '';
}
