import { useEffect, useMemo } from 'react';
import { type SharedValue, useSharedValue, withSpring, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { followDrag, getRealScrollY, HEADER_HEIGHT } from './pullDistance';

/** How a list follows a finger. Everything here runs where the gesture is recognised. */
export type Pull = {
  distance: SharedValue<number>;
  scrollY: SharedValue<number>;
  begin: () => void;
  move: (distance: number) => void;
  end: () => void;
};

export function usePull(refreshing: boolean, onRefresh: () => void, scrollToTop: () => void): Pull {
  const distance = useSharedValue(0);
  const base = useSharedValue(0);
  const scrollY = useSharedValue(0);
  const isRefreshing = useSharedValue(false);

  useEffect(() => {
    isRefreshing.set(refreshing);
    distance.set(refreshing ? withSpring(HEADER_HEIGHT) : withTiming(0));
  }, [distance, isRefreshing, refreshing]);

  return useMemo(() => {
    const isScrolled = () => {
      'worklet';
      return getRealScrollY(scrollY.get(), distance.get()) > 0;
    };
    return {
      distance,
      scrollY,
      begin: () => {
        'worklet';
        base.set(distance.get());
      },
      move: (dragged) => {
        'worklet';
        const next = followDrag(dragged, { isScrolled: isScrolled(), base: base.get() });
        base.set(next.base);
        distance.set(next.pull);
      },
      end: () => {
        'worklet';
        if (isScrolled()) {
          return;
        }
        if (distance.get() >= HEADER_HEIGHT) {
          if (isRefreshing.get()) {
            distance.set(withSpring(refreshing ? HEADER_HEIGHT : 0));
          } else {
            isRefreshing.set(true);
            scheduleOnRN(onRefresh);
          }
        } else if (distance.get() > 0) {
          distance.set(
            withTiming(0, undefined, (isFinished) => {
              if (isFinished) {
                scheduleOnRN(scrollToTop);
              }
            }),
          );
        }
      },
    };
  }, [base, distance, isRefreshing, onRefresh, refreshing, scrollToTop, scrollY]);
}
