import { useEffect, useEffectEvent, useRef } from 'react';
import type { View } from 'react-native';
import Animated from 'react-native-reanimated';
import { type DragPoint, listenToDrags } from '../../../ui/components/gestures/listenToDrags';
import { DRAG_START, type DraggableViewProps, type Place, useDragPlace } from './useDragPlace';

type Drag = { from: DragPoint; held: Place; isActive: boolean };

/** Follows finger and mouse about the window. Its children can be pressed all the same. */
export function DraggableView({ start, size, children }: DraggableViewProps) {
  const { place, moveTo, style } = useDragPlace(start, size);
  const view = useRef<View>(null);
  const drag = useRef<Drag>(undefined);

  const begin = useEffectEvent((from: DragPoint) => {
    drag.current = { from, held: place.get(), isActive: false };
  });
  const move = useEffectEvent((point: DragPoint): boolean => {
    const current = drag.current;
    if (!current) {
      return false;
    }
    const [right, down] = [point.x - current.from.x, point.y - current.from.y];
    current.isActive ||= Math.hypot(right, down) >= DRAG_START;
    if (current.isActive) {
      moveTo({ x: current.held.x + right, y: current.held.y + down });
    }
    return current.isActive;
  });
  const end = useEffectEvent((): boolean => {
    const wasActive = drag.current?.isActive ?? false;
    drag.current = undefined;
    return wasActive;
  });

  useEffect(() => {
    const element: unknown = view.current;
    return element instanceof HTMLElement ? listenToDrags(element, { begin, move, end }) : undefined;
  }, []);

  return (
    <Animated.View ref={view} style={style}>
      {children}
    </Animated.View>
  );
}
