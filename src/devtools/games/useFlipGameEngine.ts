import type { FlipGameItem } from './flipGameItems';

function shuffle<T>(entries: readonly T[]): T[] {
  const shuffled = [...entries];
  for (let last = shuffled.length - 1; last > 0; last -= 1) {
    const chosen = Math.floor(Math.random() * (last + 1));
    [shuffled[last], shuffled[chosen]] = [shuffled[chosen], shuffled[last]];
  }
  return shuffled;
}

const createId = () => Math.random().toString(36).slice(2, 11);

/** Two cards of each motif, in any order. Nothing when there are fewer motifs than pairs. */
export function createGame(items: readonly FlipGameItem[], pairCount: number): FlipGameItem[] {
  if (pairCount > items.length || pairCount <= 0) {
    return [];
  }
  const chosen = shuffle(items).slice(0, pairCount);
  return shuffle([...chosen, ...chosen]).map((item) => ({ ...item, id: createId() }));
}

const getRandomEntryFromArray = <T>(entries: readonly T[]): T =>
  entries[Math.floor(Math.random() * entries.length)];

const engine = { createGame, getRandomEntryFromArray };

export const useFlipGameEngine = () => engine;
