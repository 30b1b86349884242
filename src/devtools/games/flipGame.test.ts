import { keyValueStorage } from '../../platform/keyValueStorage';
import { beginGame, coverCards, isWon, turnCard } from './flipGame';
import { keepBestScore, readBestScore } from './flipGameBestScore';
import type { FlipGameItem } from './flipGameItems';
import { createGame } from './useFlipGameEngine';

const aMotif = (type: string, id = '') => ({ type, id }) as FlipGameItem;

test('deals two cards of each chosen motif, or none when there are too few', () => {
  const motifs = ['Ski', 'Train', 'Star'].map((type) => aMotif(type));
  expect(createGame(motifs, 4)).toEqual([]);
  expect(createGame(motifs, 0)).toEqual([]);
  const cards = createGame(motifs, 3);
  expect(cards.map(({ type }) => type).sort()).toEqual(['Ski', 'Ski', 'Star', 'Star', 'Train', 'Train']);
  expect(new Set(cards.map(({ id }) => id)).size).toBe(6);
  expect(new Set(createGame(motifs, 2).map(({ type }) => type)).size).toBe(2);
});

test('a move turns two cards: a pair stays open, others wait to be covered', () => {
  const cards = [aMotif('Ski', 'a'), aMotif('Ski', 'b'), aMotif('Star', 'c'), aMotif('Star', 'd')];
  const play = (game: ReturnType<typeof beginGame>, ids: string) => [...ids].reduce(turnCard, game);

  const wrong = play(beginGame(cards), 'aac');
  expect(wrong).toMatchObject({ selected: ['a', 'c'], matched: [], score: 1 });
  expect(turnCard(wrong, 'b')).toBe(wrong);

  const won = play(coverCards(wrong), 'abacd');
  expect(won).toMatchObject({ selected: [], matched: ['a', 'b', 'c', 'd'], score: 3 });
  expect([isWon(wrong), isWon(won), isWon(beginGame([]))]).toEqual([false, true, false]);
});

test.each([
  { stored: null, score: 20, kept: '20' },
  { stored: '9', score: 8, kept: '8' },
  { stored: '9', score: 9, kept: '9' },
  { stored: 'nine', score: 12, kept: '12' },
])('keeps the fewest moves: $stored, then $score', async ({ stored, score, kept }) => {
  await (stored === null
    ? keyValueStorage.clear()
    : keyValueStorage.setItem('trumkelo_highest_score', stored));
  await keepBestScore(score);
  expect(await readBestScore()).toBe(Number(kept));
});

test('a best score that can’t be read is not overwritten', async () => {
  await keyValueStorage.setItem('trumkelo_highest_score', '7');
  jest.spyOn(keyValueStorage, 'getItem').mockRejectedValueOnce(new Error('locked'));
  await expect(keepBestScore(30)).rejects.toThrow('locked');
  expect(await readBestScore()).toBe(7);
});
