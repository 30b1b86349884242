import { type ReactNode, useEffect, useEffectEvent } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withRepeat, withTiming } from 'react-native-reanimated';

const LARGEST_SCALE = 1.2;

type PulseViewProps = {
  animate: boolean;
  pulseTimes?: number;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** Grows and shrinks a few times, to be noticed. */
export function PulseView({ animate, pulseTimes = 5, style, children }: PulseViewProps) {
  const scale = useSharedValue(1);
  const pulse = useEffectEvent((isOn: boolean) => {
    scale.set(isOn ? withRepeat(withTiming(LARGEST_SCALE), pulseTimes * 2, true) : withTiming(1));
  });
  useEffect(() => pulse(animate), [animate]);

  const scaleStyle = useAnimatedStyle(() => ({ transform: [{ scale: scale.get() }] }));
  return <Animated.View style={[scaleStyle, style]}>{children}</Animated.View>;
}
