import { FirebaseRemoteConfigKeys } from '../../../core/config/firebaseRemoteConfigKeys';
import { firebaseRemoteConfiguration } from '../../../core/config/firebaseRemoteConfiguration';
import { atomicAction } from '../../../core/di/atomicAction';
import type { SearchLocation } from '../model/searchRecords';
import {
  getSuggestedLocationsFromRepository,
  type SuggestionQuery,
} from './getSuggestedLocationsFromRepository';

export type HandleLocations = (locations: SearchLocation[], isNotFound: boolean) => void;

type Lookup = Omit<SuggestionQuery, 'query'> & {
  /** What the traveller typed. */
  originalText: string;
  /** What is left of it to look for. */
  reducedText: string;
  onHandleLocations: HandleLocations;
};

export const getMinimumSearchTextLength = () =>
  firebaseRemoteConfiguration.getConfigurationAsNumber(FirebaseRemoteConfigKeys.MinSearchTextLength);

/** Looks for a text, and while nothing is found for one without its last letter. */
export const _getSuggestedLocations = async function getSuggestedLocations(
  { reducedText, originalText, onHandleLocations, ...field }: Lookup,
  lookUp = getSuggestedLocationsFromRepository,
  getMinimumLength = getMinimumSearchTextLength,
): Promise<void> {
  let text = reducedText;
  do {
    const locations = await lookUp({ ...field, query: text });
    if (locations.length > 0) {
      onHandleLocations(locations, text.length < originalText.length);
      return;
    }
    text = dropLastCharacter(text);
  } while (text !== '' && text.length >= getMinimumLength());
  onHandleLocations([], true);
};

/** Half an emoji could not be sent. */
const dropLastCharacter = (text: string) => [...text].slice(0, -1).join('');

export const getSuggestedLocations = atomicAction(_getSuggestedLocations);
