import { act, render, renderHook, screen } from '@testing-library/react-native';
import { useSharedValue } from 'react-native-reanimated';
import { Text } from '../Text';
import { AnimatedDottedPagination } from './AnimatedDottedPagination';
import { Carousel } from './Carousel';
import { getPages, toItemIndex } from './endlessPages';
import { getActiveIndex } from './getActiveIndex';

const WIDTH = 300;

test.each([
  { offset: 449, numberOfItems: 5, index: 1 },
  { offset: 451, numberOfItems: 5, index: 2 },
  { offset: -300, numberOfItems: 3, index: 2 },
  { offset: 900, numberOfItems: 3, index: 0 },
])('an offset of $offset lights dot $index of $numberOfItems', ({ offset, numberOfItems, index }) =>
  expect(getActiveIndex(offset, WIDTH, numberOfItems)).toBe(index),
);

test('an endless carousel leads from its copies back to the items', () => {
  const { data, firstPosition } = getPages(['a', 'b', 'c'], true);
  expect(data).toEqual(['c', 'a', 'b', 'c', 'a']);
  expect(data.map((_, position) => toItemIndex(position, firstPosition, 3))).toEqual([2, 0, 1, 2, 0]);
  expect(getPages(['a'], true)).toEqual({ data: ['a'], firstPosition: 0 });
});

describe('Carousel', () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  const renderCarousel = async (properties: { items: string[]; stopAutoPlay?: boolean }) => {
    const onSnapToItem = jest.fn();
    const { result } = await renderHook(() => useSharedValue(0));
    const scrollX = result.current;
    const draw = (stopAutoPlay = false) => (
      <Carousel
        autoPlay
        items={properties.items}
        itemWidth={WIDTH}
        scrollX={scrollX}
        keyExtractor={(item) => item}
        renderItem={(item) => <Text>{item}</Text>}
        stopAutoPlay={stopAutoPlay}
        onSnapToItem={onSnapToItem}
      />
    );
    const { rerender } = await render(draw());
    const wait = (time: number) => act(async () => jest.advanceTimersByTime(time));
    return { onSnapToItem, wait, stop: () => rerender(draw(true)) };
  };

  test('advances by itself and begins again after the last page', async () => {
    const { onSnapToItem, wait } = await renderCarousel({ items: ['a', 'b', 'c'] });
    await wait(4999);
    expect(onSnapToItem.mock.calls).toEqual([[0]]);
    for (const time of [1, 5000, 5000]) {
      await wait(time);
    }
    expect(onSnapToItem.mock.calls.flat()).toEqual([0, 1, 2, 0]);
  });

  test('stops after the page that was due', async () => {
    const { onSnapToItem, wait, stop } = await renderCarousel({ items: ['a', 'b', 'c'] });
    await stop();
    await wait(20_000);
    expect(onSnapToItem.mock.calls.flat()).toEqual([0, 1]);
  });

  test('stays where it is with one page only', async () => {
    const { onSnapToItem, wait } = await renderCarousel({ items: ['a'] });
    await wait(20_000);
    expect(onSnapToItem.mock.calls.flat()).toEqual([0]);
  });
});

test('screen readers meet each page of an endless carousel once', async () => {
  const { result } = await renderHook(() => useSharedValue(0));
  await render(
    <Carousel
      infiniteScroll
      items={['a', 'b']}
      itemWidth={WIDTH}
      scrollX={result.current}
      keyExtractor={(_item, position) => String(position)}
      renderItem={(item) => <Text>{item}</Text>}
      initialNumToRender={4}
    />,
  );
  expect(screen.getAllByText(/a|b/, { includeHiddenElements: true })).toHaveLength(3);
  expect(screen.getAllByText(/a|b/)).toHaveLength(2);
});

test('one page needs no dots', async () => {
  const { result } = await renderHook(() => useSharedValue(0));
  await render(<AnimatedDottedPagination numberOfItems={1} scrollX={result.current} itemWidth={WIDTH} />);
  expect(screen.toJSON()).toBeNull();
});
