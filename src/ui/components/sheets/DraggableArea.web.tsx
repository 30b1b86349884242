import { useEffect, useEffectEvent, useRef } from 'react';
import type { View } from 'react-native';
import Animated from 'react-native-reanimated';
import { type DragPoint, listenToDrags } from '../gestures/listenToDrags';
import type { DraggableAreaProps } from './DraggableArea';
import { isSwipedAway, returnFrom } from './dragEnd';

const DRAG_START = 8;

type Drag = {
  start: DragPoint;
  last: DragPoint & { time: number };
  velocity: number;
  isActive: boolean;
};

/** Follows a downward drag that starts while its content is scrolled to the top. */
export function DraggableArea({
  drag,
  isEnabled = true,
  onSwipeAway,
  style,
  testID,
  children,
}: DraggableAreaProps) {
  const area = useRef<View>(null);
  const current = useRef<Drag | null>(null);

  const begin = useEffectEvent((point: DragPoint, target: EventTarget | null) => {
    current.current =
      !isEnabled || isScrolled(target, area.current)
        ? null
        : { start: point, last: { ...point, time: performance.now() }, velocity: 0, isActive: false };
  });

  /** Tells whether the area follows this move. */
  const move = useEffectEvent((point: DragPoint): boolean => {
    const held = current.current;
    if (!held) {
      return false;
    }
    const [down, sideways] = [point.y - held.start.y, Math.abs(point.x - held.start.x)];
    if (!held.isActive && Math.max(Math.abs(down), sideways) >= DRAG_START) {
      if (down < sideways) {
        current.current = null;
        return false;
      }
      held.isActive = true;
    }
    const time = performance.now();
    held.velocity = ((point.y - held.last.y) / Math.max(1, time - held.last.time)) * 1000;
    held.last = { ...point, time };
    if (held.isActive) {
      drag.set(Math.max(0, down));
    }
    return held.isActive;
  });

  const end = useEffectEvent((isCancelled = false): boolean => {
    const held = current.current;
    current.current = null;
    if (!held?.isActive) {
      return false;
    }
    const height = asElement(area.current)?.offsetHeight ?? 0;
    const isAway = !isCancelled && isSwipedAway(drag.get(), held.velocity, height);
    drag.set(returnFrom(isAway));
    if (isAway) {
      onSwipeAway();
    }
    return true;
  });

  useEffect(() => {
    const element = asElement(area.current);
    if (!element) {
      return undefined;
    }
    return listenToDrags(element, { begin, move, end });
  }, []);

  useEffect(() => nameDialog(asElement(area.current)));

  return (
    <Animated.View ref={area} testID={testID} style={style}>
      {children}
    </Animated.View>
  );
}

const asElement = (view: unknown): HTMLElement | null => (view instanceof HTMLElement ? view : null);

/** Screen readers announce a sheet by its heading, or else by its first words. */
function nameDialog(sheet: HTMLElement | null): void {
  const name = sheet?.querySelector('[role="heading"], h1, h2') ?? sheet?.querySelector('[dir="auto"]');
  sheet?.closest('[aria-modal]')?.setAttribute('aria-label', name?.textContent ?? '');
}

/** Whether anything between the touched element and the area could still scroll up. */
function isScrolled(target: EventTarget | null, area: unknown): boolean {
  for (let element = asElement(target); element && element !== area; element = element.parentElement) {
    if (element.scrollTop > 0) {
      return true;
    }
  }
  return false;
}
