import { NavigationContext } from '@react-navigation/native';
import { act, renderHook } from '@testing-library/react-native';
import { type ContextType, type PropsWithChildren, useLayoutEffect } from 'react';
import { Resource } from '../../../core/resource';
import { type HotelPaginationOptions, useHotelPagination } from './useHotelPagination';

const ask = jest.fn();
const ready = new Resource<unknown>([]);
const listed = (changes: Partial<HotelPaginationOptions> = {}): HotelPaginationOptions => ({
  pagination: { offset: 0, totalNumberOfResults: 57 },
  offsetValue: 20,
  cardsLength: 20,
  resource: ready,
  fetchNextPage: ask,
  ...changes,
});
const page = (offset: number, totalNumberOfResults = 57) => ({
  pagination: { offset, totalNumberOfResults },
});

beforeEach(() => ask.mockClear());

test.each<[string, Partial<HotelPaginationOptions>, boolean]>([
  ['further pages', {}, true],
  ['one more hotel', page(0, 21), true],
  ['a single full page', page(0, 20), false],
  ['the last page', { ...page(40), cardsLength: 57 }, false],
  ['no hotels', { cardsLength: undefined }, false],
  ['a page on its way', { resource: ready.load() }, true],
])('with %s', async (_name, changes, hasMore) => {
  const { result } = await renderHook(() => useHotelPagination(listed(changes)));
  expect(result.current.shouldShowListFooter).toBe(hasMore);
  await act(async () => {
    result.current.fetchNextPage();
    result.current.fetchNextPage();
  });
  expect(ask).toHaveBeenCalledTimes(hasMore && !changes.resource ? 1 : 0);
});

test('a list that reaches its end below another screen asks for the next page once it can be seen', async () => {
  let isFocused = false;
  let onFocus = () => {};
  const addListener = (_event: 'focus', listener: () => void) => {
    onFocus = listener;
    return () => {};
  };
  const navigation = { isFocused: () => isFocused, addListener } as ContextType<typeof NavigationContext>;
  const { result, rerender } = await renderHook(
    (options: HotelPaginationOptions) => useHotelPagination(options),
    {
      initialProps: listed(),
      wrapper: ({ children }: PropsWithChildren) => (
        <NavigationContext value={navigation}>{children}</NavigationContext>
      ),
    },
  );
  const comeBack = () =>
    act(async () => {
      isFocused = true;
      onFocus();
    });
  await act(async () => result.current.fetchNextPage());
  expect(ask).not.toHaveBeenCalled();
  await comeBack();
  await comeBack();
  expect(ask).toHaveBeenCalledTimes(1);

  // Of another list nobody has seen the end.
  isFocused = false;
  await rerender(listed({ resource: ready.load() }));
  await rerender(listed());
  await act(async () => result.current.fetchNextPage());
  await rerender(listed({ resource: ready.success([]) }));
  await comeBack();
  expect(ask).toHaveBeenCalledTimes(1);
});

test('the list stays while it grows, and a page that could not be had can be asked for again', async () => {
  const { result, rerender } = await renderHook(
    (options: HotelPaginationOptions) => useHotelPagination(options),
    {
      initialProps: listed(),
    },
  );
  await act(async () => result.current.fetchNextPage());
  await rerender(listed({ resource: ready.load() }));
  expect(result.current.isFetchingMore).toBe(true);
  await rerender(listed({ resource: ready.failure(new Error()) }));
  expect(result.current).toMatchObject({ isFetchingMore: false, hasNextPageFailed: true });
  // The failure has been shown.
  await rerender(listed({ resource: ready.failure(null) }));
  expect(result.current.hasNextPageFailed).toBe(true);
  await act(async () => result.current.fetchNextPage());
  await rerender(listed({ resource: ready.load() }));
  await rerender(listed({ ...page(20), cardsLength: 40, resource: ready.success([]) }));
  expect(result.current).toMatchObject({ isFetchingMore: false, hasNextPageFailed: false });
  expect(ask).toHaveBeenCalledTimes(2);
});

test.each([
  ['a new search', 0],
  ['another order', 20],
])('%s that takes the place of a further page is no page that failed', async (_name, cardsLength) => {
  const { result, rerender } = await renderHook(
    (options: HotelPaginationOptions) => useHotelPagination(options),
    { initialProps: listed() },
  );
  await act(async () => result.current.fetchNextPage());
  await rerender(listed({ resource: ready.load() }));
  await rerender(listed({ resource: ready.load(), cardsLength }));
  expect(result.current.isFetchingMore).toBe(false);
  await rerender(listed({ resource: ready.success([]) }));
  expect(result.current).toMatchObject({ isFetchingMore: false, hasNextPageFailed: false });
});

test('a list that a new search has emptied asks for no further page', async () => {
  const { rerender } = await renderHook(
    (options: HotelPaginationOptions) => {
      const { fetchNextPage } = useHotelPagination(options);
      // As a list does that finds itself at its end.
      useLayoutEffect(() => {
        if (options.resource.isLoading) {
          fetchNextPage();
        }
      });
    },
    { initialProps: listed() },
  );
  await rerender(listed({ resource: ready.load(true), cardsLength: 0 }));
  expect(ask).not.toHaveBeenCalled();
});
