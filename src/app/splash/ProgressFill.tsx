import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';
import { Color } from '../../ui/tokens/color';

const MOVE_MS = 500;

/** Fills its track to the given part, from 0 to 1. It moves by itself, while the script thread is busy with the work. */
export function ProgressFill({ progress }: { progress: number }) {
  const [filled] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const easing = Easing.inOut(Easing.ease);
    Animated.timing(filled, {
      toValue: progress,
      duration: MOVE_MS,
      easing,
      useNativeDriver: true,
    }).start();
  }, [filled, progress]);
  const translateX = filled.interpolate({ inputRange: [0, 1], outputRange: ['-100%', '0%'] });
  return <Animated.View style={[styles.fill, { transform: [{ translateX }] }]} />;
}

const styles = StyleSheet.create({
  fill: { height: '100%', borderRadius: 3, backgroundColor: Color.gray0 },
});
