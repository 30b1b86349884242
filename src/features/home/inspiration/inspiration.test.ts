import { searchStore } from '../../../core/stores/searchStore';
import { aPlace } from '../../search/model/searchBuilders';
import {
  loadInspirationPreferences,
  openInspiration,
  updateInspirationOrigin,
  updateInspirationSearchWith,
} from './inspirationActions';
import { loadInspirationCategories } from './inspirationCategories';
import { SearchLocationHelper } from './searchLocationHelper';
import { selectInspirationSearchMask } from './selectInspirationSearchMask';
import { buildWydexSearchDates } from './wydexSearch';

const all = ['Anywhere', 'Beach', 'City', 'Exotic', 'Ski', 'Spa'];

test.each<[string, () => unknown, string[] | undefined]>([
  ['in the order of the configuration', () => ({ categories: ['Spa', 'Moon', 'Beach'] }), ['Spa', 'Beach']],
  ['only unknown ones leave an empty row', () => ({ categories: ['Moon'] }), []],
  ['an empty list hides the section', () => ({ categories: [] }), undefined],
  ['without a list all show', () => ({}), all],
  [
    'a configuration that can’t be read shows all',
    () => {
      throw new Error('no JSON');
    },
    all,
  ],
])('themes: %s', (_name, getConfiguration, expected) => {
  expect(loadInspirationCategories(undefined, getConfiguration)?.map(({ key }) => key)).toEqual(expected);
});

test('a tapped theme becomes the package search, with its length of stay, and the search form stays as it is', () => {
  const { mainSearchPreferences } = searchStore.getState();
  updateInspirationOrigin(aPlace({ city: 'Paris', code: 'PAR' }), { log: jest.fn() });
  const openResults = jest.fn();
  openInspiration(
    'Beach',
    (theme) =>
      updateInspirationSearchWith(theme, () =>
        buildWydexSearchDates(theme, undefined, () => ({ Beach: '4-6Nights' })),
      ),
    openResults,
  );
  expect(openResults).toHaveBeenCalledWith(
    'dp',
    expect.objectContaining({
      origin: expect.objectContaining({ code: 'PAR' }),
      destination: expect.objectContaining({ code: 'L1', type: 'specialDestination' }),
      flexibleDates: { lengthOfStay: '4-6Nights', monthsIndexSelection: [0] },
      datesSelectionType: 1,
      vtSubSource: 'S15HPTL0S07RR01',
    }),
  );
  expect(searchStore.getState().mainSearchPreferences).toBe(mainSearchPreferences);

  // The next tap can't be stored: Beach must not open in its place.
  openInspiration('Ski', () => undefined, openResults);
  expect(openResults).toHaveBeenCalledTimes(1);
});

test('a theme without a length of stay has no dates of its own', () => {
  const getDates = () => ({ Beach: 'long' });
  expect([
    buildWydexSearchDates('Beach', undefined, getDates),
    buildWydexSearchDates('Spa', undefined, getDates),
  ]).toEqual([undefined, undefined]);
});

test('the default departure shows with its code', () => {
  loadInspirationPreferences(() => aPlace({ city: 'London', code: 'LON' }));
  const { origin } = selectInspirationSearchMask(searchStore.getState());
  expect(SearchLocationHelper.formatCityName(origin)).toBe('London (LON)');
});
