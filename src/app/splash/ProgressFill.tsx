import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';
import { Color } from '../../ui/tokens/color';

const MOVE_MS = 500;

/** Fills its track to the given part, from 0 to 1. It moves by itself, while the script thread is busy with the work. */
export function ProgressFill({ progress }: { progress: number }) {
  const [filled] = useState(() => new Animated.Value(0));
  useEffect(() => {
    Animated.timing(filled, {
      toValue: progress,
      duration: MOVE_MS,
      easing: ease,
      useNativeDriver: true,
    }).start();
  }, [filled, progress]);
  const translateX = filled.interpolate({ inputRange: [0, 1], outputRange: ['-100%', '0%'] });
  return <Animated.View style={[styles.fill, { transform: [{ translateX }] }]} />;
}

const curve = new Map<number, number>();

/** The usual curve. Every move asks for the same points of it, and the thread that works them out is busy. */
function ease(time: number): number {
  const point = curve.get(time) ?? Easing.inOut(Easing.ease)(time);
  curve.set(time, point);
  return point;
}

const styles = StyleSheet.create({
  fill: { height: '100%', borderRadius: 3, backgroundColor: Color.gray0 },
});
