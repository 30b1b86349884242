import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { useSharedValue } from 'react-native-reanimated';
import { DRAG_START, type DraggableViewProps, useDragPlace } from './useDragPlace';

/** Follows the finger about the window. Its children can be pressed all the same. */
export function DraggableView({ start, size, children }: DraggableViewProps) {
  const { place, moveTo, style } = useDragPlace(start, size);
  const held = useSharedValue(start);
  const drag = Gesture.Pan()
    .minDistance(DRAG_START)
    .onStart(() => held.set(place.get()))
    .onUpdate(({ translationX, translationY }) =>
      moveTo({ x: held.get().x + translationX, y: held.get().y + translationY }),
    );
  return (
    <GestureDetector gesture={drag}>
      <Animated.View style={style}>{children}</Animated.View>
    </GestureDetector>
  );
}
