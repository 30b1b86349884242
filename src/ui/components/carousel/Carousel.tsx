import { type ReactElement, useCallback, useEffect, useEffectEvent, useMemo, useRef, useState } from 'react';
import { type FlatList, Platform, type StyleProp, type ViewStyle } from 'react-native';
import Animated, {
  type SharedValue,
  useAnimatedScrollHandler,
  useReducedMotion,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useMouseScroll } from '../gestures/useMouseScroll';
import { CarouselItem } from './CarouselItem';
import { getPages, toItemIndex } from './endlessPages';

const SCROLL_EVENT_INTERVAL = 16;
const DEFAULT_AUTO_PLAY_INTERVAL = 5000;
/** Browsers don't tell when a swipe has come to rest. */
const REST_AFTER = 120;

type CarouselProps<T> = {
  items: readonly T[];
  itemWidth: number;
  /** Follows the scrolling: 0 at the first item, `itemWidth` at the second one ... */
  scrollX: SharedValue<number>;
  /** The position counts the copies that stand at the ends of an endless carousel. */
  renderItem: (item: T, position: number) => ReactElement | null;
  keyExtractor: (item: T, position: number) => string;
  /** Called with the first index as soon as the carousel shows. */
  onSnapToItem?: (index: number) => void;
  initialIndex?: number;
  style?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
  autoPlay?: boolean;
  autoPlayInterval?: number;
  stopAutoPlay?: boolean;
  /** Keeps the pages apart while they move. */
  spaceOnTransition?: boolean;
  canBounceOnEdges?: boolean;
  /** After the last item comes the first one again. */
  infiniteScroll?: boolean;
  initialNumToRender?: number;
  testID?: string;
};

/** A horizontal slider that snaps from page to page. */
export function Carousel<T>({
  items,
  itemWidth,
  scrollX,
  renderItem,
  keyExtractor,
  onSnapToItem,
  initialIndex = 0,
  style,
  contentContainerStyle,
  autoPlay = false,
  autoPlayInterval = DEFAULT_AUTO_PLAY_INTERVAL,
  stopAutoPlay = false,
  spaceOnTransition = true,
  canBounceOnEdges = true,
  infiniteScroll = false,
  initialNumToRender = items.length,
  testID,
}: CarouselProps<T>) {
  const list = useRef<FlatList>(null);
  const [currentIndex, setCurrentIndex] = useState(initialIndex);
  const numberOfItems = items.length;
  const { data, firstPosition } = useMemo(() => getPages(items, infiniteScroll), [items, infiniteScroll]);

  const scrollToItem = useCallback(
    (index: number, animated: boolean) =>
      list.current?.scrollToOffset({ offset: (index + firstPosition) * itemWidth, animated }),
    [firstPosition, itemWidth],
  );

  const settle = useCallback(
    (offset: number) => {
      const position = Math.round(offset / itemWidth);
      const index = toItemIndex(position, firstPosition, numberOfItems);
      if (position !== index + firstPosition) {
        // On a copy: go on from the item itself, which looks the same.
        scrollToItem(index, false);
      }
      // The last event of a swipe is lost once in a while, and what follows it would stay behind.
      scrollX.set(index * itemWidth);
      setCurrentIndex(index);
    },
    [firstPosition, itemWidth, numberOfItems, scrollToItem, scrollX],
  );
  const settleLater = useDelayed(settle, REST_AFTER);

  const isBrowser = Platform.OS === 'web';
  const onScroll = useAnimatedScrollHandler({
    onScroll: ({ contentOffset }) => {
      scrollX.set(contentOffset.x - firstPosition * itemWidth);
      if (isBrowser) {
        scheduleOnRN(settleLater, contentOffset.x);
      }
    },
    onMomentumEnd: ({ contentOffset }) => {
      scheduleOnRN(settle, contentOffset.x);
    },
  });
  useMouseScroll(list, itemWidth);

  const isMotionReduced = useReducedMotion();
  const showCurrentItem = useEffectEvent((index: number) => {
    onSnapToItem?.(index);
    if (!autoPlay || stopAutoPlay || numberOfItems < 2) {
      return undefined;
    }
    const timer = setTimeout(() => {
      const next = (index + 1) % numberOfItems;
      scrollToItem(next, !isMotionReduced);
      setCurrentIndex(next);
    }, autoPlayInterval);
    return () => clearTimeout(timer);
  });
  useEffect(() => showCurrentItem(currentIndex), [currentIndex]);

  const isAtEdge = currentIndex === 0 || currentIndex === numberOfItems - 1;
  return (
    <Animated.FlatList
      ref={list}
      horizontal
      directionalLockEnabled
      nestedScrollEnabled
      showsHorizontalScrollIndicator={false}
      tabIndex={-1}
      data={data}
      keyExtractor={keyExtractor}
      renderItem={({ item, index }) => (
        <CarouselItem
          item={item}
          position={index}
          isCopy={index !== toItemIndex(index, firstPosition, numberOfItems) + firstPosition}
          offset={(index - firstPosition) * itemWidth}
          itemWidth={itemWidth}
          scrollX={scrollX}
          renderItem={renderItem}
          spaceOnTransition={spaceOnTransition}
        />
      )}
      getItemLayout={(_data, index) => ({ index, length: itemWidth, offset: index * itemWidth })}
      initialNumToRender={initialNumToRender}
      initialScrollIndex={initialIndex + firstPosition}
      scrollEnabled={data.length > 1}
      // Browsers snap to whole children, phones to multiples of the width.
      {...(isBrowser ? { pagingEnabled: true } : { snapToInterval: itemWidth, snapToAlignment: 'start' })}
      decelerationRate="fast"
      bounces={!infiniteScroll && (canBounceOnEdges || (numberOfItems > 1 && !isAtEdge))}
      scrollEventThrottle={SCROLL_EVENT_INTERVAL}
      style={style}
      contentContainerStyle={contentContainerStyle}
      testID={testID}
      onScroll={onScroll}
    />
  );
}

/** Calls with the latest value once none has come for a while. */
function useDelayed(action: (value: number) => void, delay: number) {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  return useCallback(
    (value: number) => {
      clearTimeout(timer.current);
      timer.current = setTimeout(() => action(value), delay);
    },
    [action, delay],
  );
}
