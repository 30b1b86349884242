import type { FlipGameItem } from './flipGameItems';

/** The ids are those of dealt cards. */
export type FlipGame = {
  cards: readonly FlipGameItem[];
  /** Turned in this move. Two that are no pair stay until they are covered. */
  selected: readonly string[];
  matched: readonly string[];
  /** The moves: each turns two cards. */
  score: number;
};

export const beginGame = (cards: readonly FlipGameItem[]): FlipGame => ({
  cards,
  selected: [],
  matched: [],
  score: 0,
});

export const isWon = ({ cards, matched }: FlipGame) => cards.length > 0 && matched.length === cards.length;

export const isOpen = ({ selected, matched }: FlipGame, id: string) =>
  selected.includes(id) || matched.includes(id);

/** While two cards wait to be covered, and on a card that is open, a press does nothing. */
export function turnCard(game: FlipGame, id: string): FlipGame {
  if (game.selected.length === 2 || isOpen(game, id)) {
    return game;
  }
  const selected = [...game.selected, id];
  if (selected.length < 2) {
    return { ...game, selected };
  }
  const [first, second] = selected.map((chosen) => game.cards.find((card) => card.id === chosen)?.type);
  const score = game.score + 1;
  return first === second
    ? { ...game, score, selected: [], matched: [...game.matched, ...selected] }
    : { ...game, score, selected };
}

export const coverCards = (game: FlipGame): FlipGame => ({ ...game, selected: [] });
