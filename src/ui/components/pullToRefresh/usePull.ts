import { useEffect, useMemo } from 'react';
import { type SharedValue, useSharedValue, withSpring, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { followDrag, getRealScrollY, HEADER_HEIGHT } from './pullDistance';

/** How a list follows a finger. Everything here runs where the gesture is recognised. */
export type Pull = {
  /** How far the content is pulled down. */
  translationY: SharedValue<number>;
  scrollY: SharedValue<number>;
  begin: () => void;
  move: (distance: number) => void;
  end: () => void;
};

/** What an area that recognises drags needs of it. */
export type PulledByDrag = Pick<Pull, 'begin' | 'move' | 'end'> & {
  translationY: Pick<SharedValue<number>, 'get'>;
};

export function usePull(refreshing: boolean, onRefresh: () => void, scrollToTop: () => void): Pull {
  const translationY = useSharedValue(0);
  /** Added to the way of a drag. */
  const offsetY = useSharedValue(0);
  const scrollY = useSharedValue(0);
  const isRefreshing = useSharedValue(false);

  useEffect(() => {
    isRefreshing.set(refreshing);
    translationY.set(refreshing ? withSpring(HEADER_HEIGHT) : withTiming(0));
  }, [isRefreshing, refreshing, translationY]);

  return useMemo(() => {
    const isScrolled = () => {
      'worklet';
      return getRealScrollY(scrollY.get(), translationY.get()) > 0;
    };
    return {
      translationY,
      scrollY,
      begin: () => {
        'worklet';
        offsetY.set(translationY.get());
      },
      move: (dragged) => {
        'worklet';
        const next = followDrag(dragged, { isScrolled: isScrolled(), offsetY: offsetY.get() });
        offsetY.set(next.offsetY);
        translationY.set(next.pull);
      },
      end: () => {
        'worklet';
        if (isScrolled()) {
          return;
        }
        if (translationY.get() >= HEADER_HEIGHT) {
          if (isRefreshing.get()) {
            translationY.set(withSpring(refreshing ? HEADER_HEIGHT : 0));
          } else {
            isRefreshing.set(true);
            scheduleOnRN(onRefresh);
          }
        } else if (translationY.get() > 0) {
          translationY.set(
            withTiming(0, undefined, (isFinished) => {
              if (isFinished) {
                scheduleOnRN(scrollToTop);
              }
            }),
          );
        }
      },
    };
  }, [isRefreshing, offsetY, onRefresh, refreshing, scrollToTop, scrollY, translationY]);
}
