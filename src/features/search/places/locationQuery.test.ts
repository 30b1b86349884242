/*
 * Runs handleLocationQuery together with the real shortening loop against a fake lookup, and
 * checks which texts are asked for and what the handler receives.
 */
import { aPlace } from '../model/searchBuilders';
import { _getSuggestedLocations } from './getSuggestedLocations';
import { handleLocationQuery } from './handleLocationQuery';

const field = { productType: 'hotel', isSelectingOrigin: false, blacklistedLocationTypes: [] } as const;
const known = aPlace({ code: 'ROM' });

/**
 * The minimum goes to both functions, as each checks it for itself.
 */
async function type(query: string, minimum = 1) {
  const lookUp = jest.fn(async ({ query: text }) => (text === 'rom' || text === 'trumkelo' ? [known] : []));
  const onHandleLocations = jest.fn();
  const openGame = jest.fn();
  await handleLocationQuery(
    { ...field, query, onHandleLocations },
    { navigate: openGame },
    () => minimum,
    (lookup) => _getSuggestedLocations(lookup, lookUp, () => minimum),
  );
  return {
    shown: onHandleLocations.mock.calls,
    asked: lookUp.mock.calls.map(([{ query: text }]) => text),
    openGame,
  };
}

// Columns are the typed text, the minimum, the handler calls and the texts looked up. With a
// minimum of 0 the loop still ends before an empty text, and the emoji loses its invisible
// variation selector before the whole symbol goes.
test.each<[string, number, unknown[], string[]]>([
  [' rom ', 1, [[[known], false]], ['rom']],
  ['romxy', 1, [[[known], true]], ['romxy', 'romx', 'rom']],
  ['xyz', 2, [[[], true]], ['xyz', 'xy']],
  ['xy', 0, [[[], true]], ['xy', 'x']],
  ['x🏖️', 1, [[[], true]], ['x🏖️', 'x🏖', 'x']],
  ['ro', 3, [], []],
  ['   ', 1, [[[], false]], []],
])('"%s" with at least %i letters', async (query, minimum, shown, asked) => {
  const result = await type(query, minimum);
  expect(result.shown).toEqual(shown);
  expect(result.asked).toEqual(asked);
});

test('the hidden word reaches the game trimmed, and is looked up all the same', async () => {
  const { openGame, shown } = await type(' trumkelo ');
  expect(openGame).toHaveBeenCalledWith('trumkelo');
  // False, because the full word was found without shortening.
  expect(shown).toEqual([[[known], false]]);
});
