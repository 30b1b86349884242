import { useDeferredValue, useLayoutEffect, useRef, useState } from 'react';
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent, ScrollView } from 'react-native';
import { countDrawnMonths, getFirstDrawnMonth, type Place } from './monthLayout';

const SCROLL_EVENT_INTERVAL = 16;
const MONTHS_AT_FIRST = 3;

/**
 * Only the months around the screen exist, always the same number of them. Drawn under its `key`, a month that leaves
 * at one end lends its views to the one that comes at the other.
 */
export function useRecycledMonths(places: readonly Place[], windowHeight: number, initialTop: number) {
  const list = useRef<ScrollView>(null);
  const [start] = useState(initialTop);
  const screen = useRef<Place>({ top: start, height: windowHeight });
  const count = countDrawnMonths(places, windowHeight);
  const [first, setFirst] = useState(() => getFirstDrawnMonth(places, count, start));

  useLayoutEffect(() => list.current?.scrollTo({ y: start, animated: false }), [start]);

  // The screen opens with the months that it shows. Those around them follow when there is time.
  const drawnCount = useDeferredValue(count, MONTHS_AT_FIRST);
  const drawnMonths = Array.from({ length: drawnCount }, (_, i) => ({
    position: first + i,
    key: (first + i) % count,
  }));
  const listProperties = {
    ref: list,
    scrollEventThrottle: SCROLL_EVENT_INTERVAL,
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => {
      screen.current.height = nativeEvent.layout.height;
    },
    onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      screen.current.top = nativeEvent.contentOffset.y;
      setFirst(getFirstDrawnMonth(places, count, screen.current.top));
    },
  };
  return { list, screen, drawnMonths, listProperties };
}
