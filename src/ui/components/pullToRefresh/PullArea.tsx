import { type ReactElement, useMemo } from 'react';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import type { PulledByDrag } from './usePull';

const DRAG_START = 8;
const SIDEWAYS_LIMIT = 16;

/** Hands the drags over a list on to the pull, while the list scrolls by itself. */
export function PullArea({ pull, children }: { pull: PulledByDrag; children: ReactElement }) {
  const gesture = useMemo(() => {
    const pan = Gesture.Pan()
      // What goes sideways belongs to the rows.
      .activeOffsetY([-DRAG_START, DRAG_START])
      .failOffsetX([-SIDEWAYS_LIMIT, SIDEWAYS_LIMIT])
      .onStart(() => pull.begin())
      .onUpdate(({ translationY }) => pull.move(translationY))
      .onEnd(() => pull.end());
    return Gesture.Simultaneous(pan, Gesture.Native());
  }, [pull]);
  return <GestureDetector gesture={gesture}>{children}</GestureDetector>;
}
