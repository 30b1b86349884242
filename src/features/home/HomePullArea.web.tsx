/*
 * Turns a drag at the top of the list into a negative scroll offset. The pull object writes that
 * offset into the shared animated value, and its own listener reads each change back, so the
 * content, the release check and the distance shown all follow one number. That holds while the
 * component is mounted, since the listener comes and goes with the effect.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Animated } from 'react-native';
import { PullArea } from '../../ui/components/pullToRefresh/PullArea';
import { followDrag, HEADER_HEIGHT } from '../../ui/components/pullToRefresh/pullDistance';
import type { HomePullAreaProps, PulledContentProps } from './HomePullArea';

const RETURN_DURATION = 250;

/** Browsers stop a list at its top. A drag goes on from there, as a scroll offset below zero. */
export function HomePullArea({ scrollOffset, onRefresh, children }: HomePullAreaProps) {
  const refresh = useEffectEvent(onRefresh);
  const [pull] = useState(() => createPull(scrollOffset));
  useEffect(() => pull.connect(() => refresh()), [pull]);
  return <PullArea pull={pull}>{children}</PullArea>;
}

function createPull(scrollOffset: Animated.Value) {
  let offset = 0;
  let offsetY = 0;
  let refresh = () => {};
  return {
    translationY: { get: () => Math.max(0, -offset) },
    begin: () => {
      offsetY = 0;
    },
    move: (distance: number) => {
      const next = followDrag(distance, { isScrolled: offset > 0, offsetY });
      offsetY = next.offsetY;
      // While the list is scrolled, the drag is still followed but nothing is written, so the
      // list's real offset stays.
      if (offset <= 0) {
        scrollOffset.setValue(-next.pull);
      }
    },
    end: () => {
      if (offset >= 0) {
        return;
      }
      // The offset is negative here, so with a header of 300 a pull to -300 refreshes and one to
      // -299 just slides back.
      if (-offset >= HEADER_HEIGHT) {
        refresh();
      }
      Animated.timing(scrollOffset, {
        toValue: 0,
        duration: RETURN_DURATION,
        useNativeDriver: false,
      }).start();
    },
    connect: (onRefresh: () => void) => {
      refresh = onRefresh;
      const listener = scrollOffset.addListener(({ value }) => {
        offset = value;
      });
      return () => scrollOffset.removeListener(listener);
    },
  };
}

export function PulledContent({ scrollOffset, style, children }: PulledContentProps) {
  // An offset of -40 moves the content down by 40; above zero the clamp keeps it still.
  const translateY = scrollOffset.interpolate({
    inputRange: [-1, 0],
    outputRange: [1, 0],
    extrapolateRight: 'clamp',
  });
  return <Animated.View style={[style, { transform: [{ translateY }] }]}>{children}</Animated.View>;
}
