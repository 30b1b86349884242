import type { SearchLocation } from '../../search/model/searchRecords';
import { SearchLocationType } from '../../search/model/searchVocabulary';

/** "Berlin - Rome", or the destination alone when the search has no origin. */
export function formatTitle(
  origin: Pick<SearchLocation, 'city'> | undefined,
  destination: Pick<SearchLocation, 'city' | 'displayTitle' | 'type'>,
): string {
  if (!origin) {
    return destination.displayTitle;
  }
  const place =
    destination.type === SearchLocationType.Airports ? destination.city : destination.displayTitle;
  return `${origin.city} - ${place}`;
}
