/*
 * Checks what saving a chosen place does to the history store, and how tags are filtered from a
 * stored list. Each test that saves goes through one helper with a fresh store.
 */
import { createStore } from '../../../core/stores/createStore';
import { aPlace } from '../model/searchBuilders';
import { filteredHistoryLocations, saveSearchLocationToHistory } from './saveSearchLocationToHistory';
import type { SearchLocationHistoryState } from './searchLocationHistoryStore';

/**
 * Saves the codes in turn as flight origins. The hotel entry is there beforehand to show that
 * other fields stay untouched.
 */
const save = (codes: string[], type = aPlace().type) => {
  const store = createStore<SearchLocationHistoryState>({ hotel: { destination: [aPlace()] } });
  const onSearchLocationSaved = jest.fn();
  for (const code of codes) {
    const searchLocation = aPlace({ code, type });
    const choice = { searchLocation, isSelectingOrigin: true, onSearchLocationSaved };
    saveSearchLocationToHistory({ ...choice, productType: 'flight' }, store);
  }
  return { flight: store.getState().flight, hotel: store.getState().hotel, onSearchLocationSaved };
};

test('keeps the five newest places of a field, each once', () => {
  // After F the list is F, E, D, C, B, as A has dropped out. The second C moves to the front and
  // pushes nobody out.
  const { flight, hotel } = save(['A', 'B', 'C', 'D', 'E', 'F', 'C']);
  expect(flight?.origin?.map(({ code }) => code)).toEqual(['C', 'F', 'E', 'D', 'B']);
  expect(flight).not.toHaveProperty('destination');
  expect(hotel?.destination).toHaveLength(1);
});

test('hands a theme on without remembering it', () => {
  const { flight, onSearchLocationSaved } = save(['L1'], 'specialDestination');
  // Not even an empty entry is made for the product.
  expect(flight).toBeUndefined();
  expect(onSearchLocationSaved).toHaveBeenCalledWith(expect.objectContaining({ code: 'L1' }));
});

test('leaves tags out where they are not wanted', () => {
  const history = [aPlace({ type: 'tag' }), aPlace()];
  expect(filteredHistoryLocations(history, false)).toEqual([aPlace()]);
  // With tags allowed the same array comes back, not a copy.
  expect(filteredHistoryLocations(history, true)).toBe(history);
});
