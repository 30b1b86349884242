import { createContext, type ReactNode, useMemo } from 'react';
import type { LayoutChangeEvent, StyleProp, ViewStyle } from 'react-native';
import { Gesture, GestureDetector, type NativeGesture } from 'react-native-gesture-handler';
import Animated, { type AnimatedStyle, type SharedValue, useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { isSwipedAway, returnFrom } from './dragEnd';

const DRAG_START = 8;
const SIDEWAYS_LIMIT = 16;

export type DraggableAreaProps = {
  /** How far the finger holds the area below its place. */
  drag: SharedValue<number>;
  /** Off where the content itself is turned up and down. */
  isEnabled?: boolean;
  onSwipeAway: () => void;
  style: StyleProp<AnimatedStyle<StyleProp<ViewStyle>>>;
  testID?: string;
  children: ReactNode;
};

/** What the scrolling content of the area shares with it, so that only one of them follows the finger. */
type DragHandOff = {
  scroll: NativeGesture;
  scrollOffset: SharedValue<number>;
  drag: SharedValue<number>;
};
export const DragHandOffContext = createContext<DragHandOff | null>(null);

/** Follows a downward drag that starts while its content is scrolled to the top. */
export function DraggableArea({
  drag,
  isEnabled = true,
  onSwipeAway,
  style,
  testID,
  children,
}: DraggableAreaProps) {
  const scrollOffset = useSharedValue(0);
  const isDragging = useSharedValue(false);
  const height = useSharedValue(0);

  const scroll = useMemo(() => Gesture.Native(), []);
  const pan = useMemo(
    () =>
      Gesture.Pan()
        .enabled(isEnabled)
        .activeOffsetY(DRAG_START)
        .failOffsetX([-SIDEWAYS_LIMIT, SIDEWAYS_LIMIT])
        .simultaneousWithExternalGesture(scroll)
        .onStart(() => {
          isDragging.set(scrollOffset.get() <= 0);
        })
        .onUpdate(({ translationY }) => {
          if (isDragging.get()) {
            drag.set(Math.max(0, translationY));
          }
        })
        .onFinalize(({ velocityY }, success) => {
          const isAway = success && isDragging.get() && isSwipedAway(drag.get(), velocityY, height.get());
          isDragging.set(false);
          drag.set(returnFrom(isAway));
          if (isAway) {
            scheduleOnRN(onSwipeAway);
          }
        }),
    [drag, height, isDragging, isEnabled, onSwipeAway, scroll, scrollOffset],
  );
  const handOff = useMemo(() => ({ scroll, scrollOffset, drag }), [scroll, scrollOffset, drag]);

  return (
    <DragHandOffContext value={handOff}>
      <GestureDetector gesture={pan}>
        <Animated.View
          testID={testID}
          style={style}
          onLayout={({ nativeEvent }: LayoutChangeEvent) => height.set(nativeEvent.layout.height)}
        >
          {children}
        </Animated.View>
      </GestureDetector>
    </DragHandOffContext>
  );
}
