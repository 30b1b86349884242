import { useEffect, useState } from 'react';
import { Animated, Pressable, StyleSheet } from 'react-native';
import { Color } from '../tokens/color';
import { LayoutDimensions } from '../tokens/layoutDimensions';
import { getShadowStyle, ShadowType } from '../tokens/shadows';
import type { SwitchProps } from './Switch';

/** Browsers have no switch of their own. This one looks like a phone's. */
export function Switch({ value, onValueChange, disabled = false, ...props }: SwitchProps) {
  const [position] = useState(() => new Animated.Value(value ? 1 : 0));
  useEffect(() => {
    Animated.timing(position, {
      toValue: value ? 1 : 0,
      duration: SLIDE_DURATION,
      useNativeDriver: false,
    }).start();
  }, [position, value]);

  const backgroundColor = position.interpolate({
    inputRange: [0, 1],
    outputRange: [Color.gray100, Color.primary400],
  });
  const translateX = position.interpolate({
    inputRange: [0, 1],
    outputRange: [0, TRACK.width - TRACK.height],
  });

  return (
    <Pressable
      {...props}
      role="switch"
      aria-checked={value}
      disabled={disabled}
      style={[styles.touchArea, disabled && styles.disabled]}
      onPress={() => onValueChange(!value)}
    >
      <Animated.View style={[styles.track, { backgroundColor }]}>
        <Animated.View style={[styles.thumb, { transform: [{ translateX }] }]} />
      </Animated.View>
    </Pressable>
  );
}

const SLIDE_DURATION = 150;
const TRACK = { width: 48, height: 28 };
const GAP = 2;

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
  },
  thumb: {
    ...getShadowStyle(ShadowType.shadow3),
    width: TRACK.height - 2 * GAP,
    height: TRACK.height - 2 * GAP,
    borderRadius: TRACK.height / 2,
    backgroundColor: Color.gray0,
  },
});
