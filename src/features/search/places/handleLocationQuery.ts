/*
 * Trims a typed text, offers it to the hidden game and then answers at once, starts a lookup or
 * does nothing.
 */
import { GamesNavigationEasterEggProvider } from './gamesNavigationEasterEggProvider';
import {
  getMinimumSearchTextLength,
  getSuggestedLocations,
  type HandleLocations,
} from './getSuggestedLocations';
import type { SuggestionQuery } from './getSuggestedLocationsFromRepository';

/** Finds the places for what a traveller has typed. It ends with the lookup. */
export async function handleLocationQuery(
  { query, onHandleLocations, ...field }: SuggestionQuery & { onHandleLocations: HandleLocations },
  games: Pick<GamesNavigationEasterEggProvider, 'navigate'> = new GamesNavigationEasterEggProvider(),
  getMinimumLength = getMinimumSearchTextLength,
  lookUp: typeof getSuggestedLocations = getSuggestedLocations,
): Promise<void> {
  const text = query.trim();
  games.navigate(text);
  // Blank text clears the list without counting as not found.
  if (text === '') {
    onHandleLocations([], false);
  } else if (text.length >= getMinimumLength()) {
    // Below the minimum, as with "ro" and 3, the handler isn't called.
    await lookUp({ ...field, reducedText: text, originalText: text, onHandleLocations });
  }
}
