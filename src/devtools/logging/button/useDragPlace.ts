import type { ReactNode } from 'react';
import { useWindowDimensions } from 'react-native';
import { useAnimatedStyle, useSharedValue } from 'react-native-reanimated';

/** From the window's left upper corner. */
export type Place = { x: number; y: number };

export type DraggableViewProps = { start: Place; size: number; children: ReactNode };

/** Shorter moves belong to a tap. */
export const DRAG_START = 8;

/** Where something of the given size lies that is dragged about the window, and never out of it. */
export function useDragPlace(start: Place, size: number) {
  const { width, height } = useWindowDimensions();
  const place = useSharedValue(start);

  const keepInside = ({ x, y }: Place): Place => {
    'worklet';
    return {
      x: Math.max(0, Math.min(x, width - size)),
      y: Math.max(0, Math.min(y, height - size)),
    };
  };
  const moveTo = (next: Place) => {
    'worklet';
    place.set(keepInside(next));
  };
  const style = useAnimatedStyle(() => {
    const { x, y } = keepInside(place.get());
    return { position: 'absolute', transform: [{ translateX: x }, { translateY: y }] };
  });
  return { place, moveTo, style };
}
