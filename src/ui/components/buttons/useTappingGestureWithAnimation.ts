import { useMemo } from 'react';
import { Gesture } from 'react-native-gesture-handler';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

const TAP_OPACITY = 0.5;
/** A touch that goes further turns a page or scrolls; in browsers a mouse could do both at once. */
const LARGEST_MOVE = 10;

/** A tap that dims its view without waiting for the script thread. */
export function useTappingGestureWithAnimation(onPress: () => void, disabled = false) {
  const isTapping = useSharedValue(false);

  const tapGesture = useMemo(
    () =>
      Gesture.Tap()
        .enabled(!disabled)
        .maxDistance(LARGEST_MOVE)
        .onBegin(() => {
          isTapping.set(true);
        })
        .onEnd((_event, success) => {
          isTapping.set(false);
          if (success) {
            scheduleOnRN(onPress);
          }
        })
        .onFinalize(() => {
          isTapping.set(false);
        }),
    [disabled, isTapping, onPress],
  );

  const tapGestureAnimationStyle = useAnimatedStyle(
    () => ({ opacity: disabled ? 1 : withTiming(isTapping.get() ? TAP_OPACITY : 1) }),
    [disabled],
  );

  return { tapGesture, tapGestureAnimationStyle };
}
