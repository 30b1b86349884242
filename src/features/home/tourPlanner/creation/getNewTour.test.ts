import { createCancelToken } from '../../../../core/networking/client/networkingCancelTokenManager';
import { createStore } from '../../../../core/stores/createStore';
import { LengthOfStay } from '../../../search/model/searchVocabulary';
import { aTour, rome } from '../tourBuilders';
import { initialState } from '../tourPlannerStore';
import { getAdaptedTourFromTourPlanResponse } from './getAdaptedTour';
import { getNewTour, getTourFromRepository } from './getNewTour';
import { getTourPlanResponseForTourSearchPreferences } from './getTourPlanResponse';

const plan = { tour: { title: 'Rome', days: [{ day: 1, activities: [{ name: 'Colosseum' }] }] } };
const preferences = {
  destination: rome,
  categories: ['Shopping', 'Art & Culture'],
  tripDuration: LengthOfStay.Weekend,
};
const recordErrorByName = jest.fn();
const errors = { recordErrorByName };
const getPlaceImages = jest.fn();
const cancelToken = createCancelToken();

/** Each reply answers one request; an error fails it. */
function start(...replies: unknown[]) {
  const get = jest.fn(async () => {
    const reply = replies.shift();
    if (reply instanceof Error) {
      throw reply;
    }
    return reply;
  });
  const store = createStore({ ...initialState, tours: [aTour({ id: 'old' })] });
  const create = (changes: object = {}) =>
    getNewTour(
      { ...preferences, ...changes },
      (search, onCancelToken) =>
        getTourFromRepository(
          search,
          onCancelToken,
          (...args) =>
            getTourPlanResponseForTourSearchPreferences(
              ...(args.slice(0, 2) as [typeof search, typeof onCancelToken]),
              { get } as never,
              { build: () => ({ skipCache: false, cancelToken }) } as never,
              errors,
            ),
          (one, response) =>
            getAdaptedTourFromTourPlanResponse(one, response, getPlaceImages, undefined, undefined, errors),
          errors,
        ),
      { logCreatePlanClick: jest.fn() },
      store,
      errors,
    );
  return { create, store, get };
}

beforeEach(() => {
  recordErrorByName.mockClear();
  getPlaceImages.mockReset().mockResolvedValue([{ url: 'rome.jpg' }]);
});

test('a new tour comes first, with its picture, and the request names city, country and sorted interests', async () => {
  const { create, store, get } = start(plan);
  const id = await create();
  const [tour, old] = store.getState().tours;
  expect(tour).toMatchObject({ id, image: 'rome.jpg', categories: ['Art & Culture', 'Shopping'] });
  expect(old.id).toBe('old');
  expect(store.getState().networkingClientCancelToken).toBe(cancelToken);
  expect((get.mock.calls[0] as unknown[])[2]).toEqual([
    { key: 'location', value: 'Rome' },
    { key: 'country', value: 'Italy' },
    { key: 'categories', value: 'Art & Culture,Shopping' },
  ]);
});

test('the same interests in another order lead to the tour that is there', async () => {
  const { create, get } = start();
  await expect(create({ categories: ['Shopping', 'Family'] })).resolves.toBe('old');
  expect(get).not.toHaveBeenCalled();
});

test.each([
  ['an empty plan', { tour: { title: '', days: [] } }],
  ['a failure', new Error('timeout')],
])('%s is asked for once more', async (_name, first) => {
  const { create, store } = start(first, plan);
  await create();
  expect(store.getState().tours).toHaveLength(2);
  expect(recordErrorByName).not.toHaveBeenCalled();
});

test.each<[string, unknown[], string[]]>([
  ['two empty plans', [{}, {}, plan], []],
  ['two failures', [new Error('1'), new Error('2'), plan], ['TourPlannerServiceFailure']],
  ['a day without activities', [{ tour: { days: [{ day: 1 }] } }], ['TourPlannerAdapterFailure']],
])('%s give no tour', async (_name, replies, expected) => {
  const { create, store } = start(...replies);
  await expect(create()).rejects.toBeUndefined();
  expect(store.getState().tours.map(({ id }) => id)).toEqual(['old']);
  expect(recordErrorByName.mock.calls.map(([name]) => name)).toEqual(expected);
});

test('a country has no picture of a city: none is asked for', async () => {
  const { create, store } = start(plan);
  await create({ destination: { ...rome, code: 'IT' } });
  expect(getPlaceImages).not.toHaveBeenCalled();
  expect(store.getState().tours[0].image).toBeUndefined();
});
