import type { SearchLocation, TravellersRoom } from './searchRecords';
import { SearchLocationType } from './searchVocabulary';

// For tests.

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

/** The children by their ages; null where none is chosen yet. */
export const aRoom = (adultsNumber: number, ...ages: (number | null)[]): TravellersRoom => ({
  adultsNumber,
  children: ages.map((age) => ({ age })),
});
