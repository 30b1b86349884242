import { Resource } from './resource';
import { resourceHelper } from './resourceHelper';

test('resources keep their data while they load or fail, unless told to clear it', () => {
  const ready = new Resource<number[]>().success([]);
  expect(ready.isReady()).toBe(true);
  expect(ready.load()).toEqual(new Resource([], true));
  expect(ready.load().partial([1]).isLoading).toBe(true);
  expect(ready.failure('e')).toEqual(new Resource([], false, 'e'));
  expect(ready.load(true).hasData()).toBe(false);
  const zero = new Resource<number>().success(0);
  expect([zero.isReady(), zero.hasData()]).toEqual([false, true]);

  const empty = resourceHelper.success(resourceHelper.get<null>(), null);
  expect(resourceHelper.isReady(empty)).toBe(true);
  expect(resourceHelper.isRefreshing(resourceHelper.load(empty))).toBe(true);
  expect(resourceHelper.isRefreshing(resourceHelper.load(empty, true))).toBe(false);
});
