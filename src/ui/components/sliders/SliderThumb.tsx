import { type AccessibilityActionEvent, Platform, StyleSheet, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { Color } from '../../tokens/color';
import { LayoutDimensions } from '../../tokens/layoutDimensions';
import { getShadowStyle, ShadowType } from '../../tokens/shadows';
import { type SliderScale, toPosition } from './sliderScale';
import { THUMB_SIZE } from './useSliding';

export const TOUCH_SIZE = LayoutDimensions.spacing11x;
/** How many gestures of a screen reader lead from one end of the track to the other. */
const LARGE_STEPS = 20;

type SliderThumbProps = {
  scale: SliderScale;
  shownValues: SharedValue<readonly number[]>;
  thumb: number;
  value: number;
  label: string;
  valueText: string;
  disabled: boolean;
  testID: string;
  onMove: (stops: number) => void;
  onLetGo: () => void;
};

/** What keyboards and screen readers find of a slider. Drags belong to the whole track. */
export function SliderThumb({
  scale,
  shownValues,
  thumb,
  value,
  label,
  valueText,
  disabled,
  testID,
  onMove,
  onLetGo,
}: SliderThumbProps) {
  const { min, max, step } = scale;
  const largeStep = Math.max(1, Math.round((max - min) / step / LARGE_STEPS));
  const place = useAnimatedStyle(() => {
    const shown = shownValues.get();
    return { left: `${100 * toPosition({ min, max, step }, shown[thumb], thumb === shown.length - 1)}%` };
  }, [min, max, step, thumb]);

  return (
    <Animated.View
      // Locked for a moment it keeps the focus, and its keys do nothing.
      {...(Platform.OS === 'web' &&
        keyboardAccess(largeStep, disabled ? doNothing : onMove, disabled ? doNothing : onLetGo))}
      accessible
      role="slider"
      aria-disabled={disabled}
      aria-label={label}
      aria-valuemin={min}
      aria-valuemax={max}
      aria-valuenow={value}
      aria-valuetext={valueText}
      accessibilityActions={disabled ? [] : ACTIONS}
      style={[styles.touchArea, place]}
      testID={testID}
      onAccessibilityAction={({ nativeEvent }: AccessibilityActionEvent) => {
        onMove(nativeEvent.actionName === 'increment' ? largeStep : -largeStep);
        onLetGo();
      }}
    >
      <View style={styles.thumb} />
    </Animated.View>
  );
}

const doNothing = () => undefined;
const ACTIONS = [{ name: 'increment' }, { name: 'decrement' }];

function keyboardAccess(largeStep: number, onMove: (stops: number) => void, onLetGo: () => void) {
  const stopsByKey: Readonly<Record<string, number>> = {
    ArrowRight: 1,
    ArrowUp: 1,
    ArrowLeft: -1,
    ArrowDown: -1,
    PageUp: largeStep,
    PageDown: -largeStep,
    Home: -Infinity,
    End: Infinity,
  };
  return {
    tabIndex: 0 as const,
    onKeyDown: (event: { key: string; preventDefault: () => void }) => {
      const stops = stopsByKey[event.key];
      if (stops) {
        event.preventDefault();
        onMove(stops);
      }
    },
    onKeyUp: onLetGo,
    onBlur: onLetGo,
  };
}

const styles = StyleSheet.create({
  touchArea: {
    position: 'absolute',
    alignItems: 'center',
    justifyContent: 'center',
    width: TOUCH_SIZE,
    height: TOUCH_SIZE,
    marginLeft: -TOUCH_SIZE / 2,
    borderRadius: TOUCH_SIZE / 2,
  },
  thumb: {
    ...getShadowStyle(ShadowType.shadow3),
    width: THUMB_SIZE,
    height: THUMB_SIZE,
    borderRadius: THUMB_SIZE / 2,
    borderWidth: 2,
    borderColor: Color.primary400,
    backgroundColor: Color.gray0,
  },
});
