import { type ReactElement, useMemo } from 'react';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import type { Pull } from './usePull';

/** Hands the drags over a list on to the pull, while the list scrolls by itself. */
export function PullArea({ pull, children }: { pull: Pull; children: ReactElement }) {
  const gesture = useMemo(() => {
    const pan = Gesture.Pan()
      .onStart(() => pull.begin())
      .onUpdate(({ translationY }) => pull.move(translationY))
      .onEnd(() => pull.end());
    return Gesture.Simultaneous(pan, Gesture.Native());
  }, [pull]);
  return <GestureDetector gesture={gesture}>{children}</GestureDetector>;
}
