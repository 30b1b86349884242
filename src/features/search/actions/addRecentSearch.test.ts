import { wait } from '../../../core/networking/toolkit/wait';
import { createStore } from '../../../core/stores/createStore';
import type { RecentSearchesState } from '../../../core/stores/recentSearchesStore';
import { aPlace } from '../model/searchBuilders';
import type { SearchMask } from '../model/searchRecords';
import { DatesSelectionType, type SearchProductType } from '../model/searchVocabulary';
import { _addRecentSearch } from './addRecentSearch';

const PICTURE = 'https://images.example/rome.jpg';
const getPlaceImages = jest.fn(async (ids) => ids.map((id: never) => ({ id, url: PICTURE })));
const recordError = jest.fn(async () => undefined);
let nextId = 0;

async function remember(
  searches: [SearchMask, SearchProductType][],
  recentSearches: RecentSearchesState['recentSearches'] = [],
) {
  const store = createStore<RecentSearchesState>({ recentSearches });
  await Promise.all(
    searches.map(([searchMask, product]) =>
      _addRecentSearch(
        searchMask,
        product,
        store,
        { generate: () => String(nextId++) },
        { recordError },
        getPlaceImages,
        (place) => place?.url,
      ),
    ),
  );
  return store.getState().recentSearches;
}

const to = (code: string, changes = {}): SearchMask => ({ destination: aPlace({ code, ...changes }) });
const codesOf = (searches: Awaited<ReturnType<typeof remember>>) =>
  searches.map(({ searchMask, searchProductType }) => `${searchProductType} ${searchMask.destination?.code}`);

test('keeps the five newest searches, one per route and product', async () => {
  const codes = ['A', 'B', 'C', 'D', 'E', 'F', 'D'];
  const searches = await remember([
    ...codes.map((code): [SearchMask, 'hotel'] => [to(code), 'hotel']),
    [to('D'), 'dp'],
    [{ ...to('D'), origin: aPlace() }, 'dp'],
  ]);
  expect(codesOf(searches)).toEqual(['dp D', 'dp D', 'hotel D', 'hotel F', 'hotel E']);
  expect(new Set(searches.map(({ id }) => id)).size).toBe(5);
});

test('a late picture lands on no other search, and brings back none that a newer one replaced', async () => {
  getPlaceImages.mockImplementationOnce(() => wait(5).then(() => [{ url: 'late.jpg' }]));
  const searches = await remember([
    [{ ...to('FCO'), departureDate: 1 }, 'flight'],
    [{ ...to('FCO'), departureDate: 2 }, 'flight'],
  ]);
  expect(searches).toMatchObject([{ searchMask: { departureDate: 2 }, image: PICTURE }]);
});

test('a repeated search keeps its picture when the image service fails, another hotel of the city doesn’t get it', async () => {
  const hotel = { type: 'hotel', hotelId: '99' };
  const earlier = await remember([[to('1234', hotel), 'hotel']]);
  getPlaceImages.mockRejectedValueOnce(new Error('down')).mockRejectedValueOnce(new Error('down'));
  expect(await remember([[to('1234', hotel), 'hotel']], earlier)).toMatchObject([{ image: PICTURE }]);
  const [other] = await remember([[to('1234', { ...hotel, hotelId: '98' }), 'hotel']], earlier);
  expect(other?.image).toBeUndefined();
});

test('remembers no flexible dates, no products of tour operators and nothing without a destination', async () => {
  const flexible = { ...to('A'), datesSelectionType: DatesSelectionType.FlexibleDates };
  expect(
    await remember([
      [flexible, 'hotel'],
      [to('A'), 'holiday'],
      [to('A'), 'hotel-sunrise'],
      [{}, 'flight'],
    ]),
  ).toEqual([]);
  expect(codesOf(await remember([[to('A'), 'french-to']]))).toEqual(['french-to A']);
});

test.each([
  ['airports', 'FCO', PICTURE, [{ type: 2, value: 'FCO' }]],
  ['hotelCity', '1234', PICTURE, [{ type: 1, value: 1234 }]],
  ['hotel', '1234', PICTURE, [{ type: 5, value: 99 }]],
  ['region', 'LAZ', undefined, undefined],
  ['specialDestination', 'L3', 'theme:ski', undefined],
  ['specialDestination', 'L9', undefined, undefined],
])('the picture of a destination of the type %s (%s)', async (type, code, image, asked) => {
  getPlaceImages.mockClear();
  const [search] = await remember([[to(code, { type, hotelId: '99' }), 'dp']]);
  expect(search?.image).toBe(image);
  expect(getPlaceImages.mock.calls[0]?.[0]).toEqual(asked);
});

test('a search is remembered without a picture when the image service fails', async () => {
  getPlaceImages.mockRejectedValueOnce(new Error('down'));
  const [search] = await remember([[to('FCO'), 'flight']]);
  expect(search).toMatchObject({ searchProductType: 'flight', image: undefined });
  expect(recordError).toHaveBeenCalledWith(expect.any(Error), 'resolveImageForLocation', expect.anything());
});
