import { Pressable, StyleSheet } from 'react-native';
import Animated, { css, useReducedMotion } from 'react-native-reanimated';
import { Color } from '../tokens/color';
import { LayoutDimensions } from '../tokens/layoutDimensions';
import { getShadowStyle, ShadowType } from '../tokens/shadows';
import type { SwitchProps } from './Switch';
import { spaceKey } from './spaceKey';

/** Browsers have no switch of their own. This one looks like a phone's. */
export function Switch({ value, onValueChange, disabled = false, style, ...props }: SwitchProps) {
  const slide = !useReducedMotion() && motion.slide;
  return (
    <Pressable
      {...props}
      {...spaceKey}
      role="switch"
      aria-checked={value}
      disabled={disabled}
      style={[styles.touchArea, disabled && styles.disabled, style]}
      onPress={() => onValueChange(!value)}
    >
      <Animated.View style={[styles.track, value && styles.trackOn, slide]}>
        <Animated.View style={[styles.thumb, value && styles.thumbOn, slide]} />
      </Animated.View>
    </Pressable>
  );
}

const TRACK = { width: 48, height: 28 };
const GAP = 2;

const motion = css.create({
  slide: { transitionProperty: ['backgroundColor', 'transform'], transitionDuration: '150ms' },
});

const styles = StyleSheet.create({
  // As high as a finger, without growing the row.
  touchArea: {
    alignSelf: 'center',
    justifyContent: 'center',
    height: LayoutDimensions.spacing11x,
    marginVertical: (TRACK.height - LayoutDimensions.spacing11x) / 2,
  },
  disabled: { opacity: 0.5 },
  track: {
    ...TRACK,
    padding: GAP,
    borderRadius: TRACK.height / 2,
    backgroundColor: Color.gray100,
  },
  trackOn: { backgroundColor: Color.primary400 },
  thumb: {
    ...getShadowStyle(ShadowType.shadow3),
    width: TRACK.height - 2 * GAP,
    height: TRACK.height - 2 * GAP,
    borderRadius: TRACK.height / 2,
    backgroundColor: Color.gray0,
    transform: [{ translateX: 0 }],
  },
  thumbOn: { transform: [{ translateX: TRACK.width - TRACK.height }] },
});
