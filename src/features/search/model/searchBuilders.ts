import type { SearchLocation } from './searchRecords';
import { SearchLocationType } from './searchVocabulary';

/** For tests. */
export const aPlace = (changes: Partial<SearchLocation> = {}): SearchLocation => ({
  displayTitle: 'Rome (FCO) - Fiumicino',
  displaySubtitle: 'Italy',
  name: 'Fiumicino',
  code: 'FCO',
  country: 'Italy',
  city: 'Rome',
  type: SearchLocationType.Airports,
  children: [],
  ...changes,
});
