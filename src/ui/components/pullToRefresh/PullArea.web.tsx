import { type ReactElement, useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { listenToDrags } from '../gestures/listenToDrags';
import type { PulledByDrag } from './usePull';

const DRAG_START = 8;

type Drag = { start: { x: number; y: number }; isActive: boolean };

/** Hands the drags over a list on to the pull, while the browser scrolls the list. */
export function PullArea({ pull, children }: { pull: PulledByDrag; children: ReactElement }) {
  const area = useRef<View>(null);
  const current = useRef<Drag | null>(null);

  const begin = useEffectEvent((point: Drag['start']) => {
    current.current = { start: point, isActive: false };
  });
  const move = useEffectEvent((point: Drag['start']): boolean => {
    const drag = current.current;
    if (!drag) {
      return false;
    }
    const [down, sideways] = [point.y - drag.start.y, Math.abs(point.x - drag.start.x)];
    if (!drag.isActive) {
      if (Math.max(Math.abs(down), sideways) < DRAG_START) {
        return false;
      }
      if (Math.abs(down) < sideways) {
        current.current = null;
        return false;
      }
      drag.isActive = true;
      pull.begin();
    }
    pull.move(down);
    return pull.translationY.get() > 0;
  });
  const end = useEffectEvent((): boolean => {
    const drag = current.current;
    current.current = null;
    if (!drag?.isActive) {
      return false;
    }
    const hasPulled = pull.translationY.get() > 0;
    pull.end();
    return hasPulled;
  });

  useEffect(
    () =>
      area.current instanceof HTMLElement ? listenToDrags(area.current, { begin, move, end }) : undefined,
    [],
  );

  return (
    <View ref={area} style={styles.area}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1 },
});
