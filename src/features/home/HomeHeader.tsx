import { type PropsWithChildren, startTransition, useEffect, useState } from 'react';
import { Animated, Platform, StyleSheet, View } from 'react-native';
import { localDeviceUtility } from '../../core/services/device/localDeviceUtility';
import { CoastPicture } from './CoastPicture';
import type { CoastMood } from './coastMoods';

export const HEADER_HEIGHT = localDeviceUtility.getWindowHeight() * 0.6;

const FADE_IN_DELAY = 150;
const FADE_IN_DURATION = 300;
/** How much it has grown when it is pulled down by half its height. */
const PULLED_SCALE = 1.5;

const MORNING = 6;
const EVENING = 17;

type Props = PropsWithChildren<{ scrollOffset: Animated.Value }>;

/**
 * Scrolls away with the list. Pulled down past the top, it follows at half the speed and grows. The coast shows until
 * its children do, and whenever they draw nothing.
 */
export function HomeHeader({ scrollOffset, children }: Props) {
  const [mood] = useState(() => getMood(new Date()));
  const [opacity] = useState(() => new Animated.Value(0));
  const [isPictureThere, setIsPictureThere] = useState(false);
  useEffect(() => {
    // The tabs and the search box come first.
    const timer = setTimeout(() => startTransition(() => setIsPictureThere(true)), FADE_IN_DELAY);
    return () => clearTimeout(timer);
  }, []);
  useEffect(() => {
    if (isPictureThere) {
      const useNativeDriver = Platform.OS !== 'web';
      Animated.timing(opacity, { toValue: 1, duration: FADE_IN_DURATION, useNativeDriver }).start();
    }
  }, [opacity, isPictureThere]);

  const translateY = scrollOffset.interpolate({
    inputRange: [-HEADER_HEIGHT, 0],
    outputRange: [-HEADER_HEIGHT / 2, 0],
    extrapolateRight: 'clamp',
  });
  const scale = scrollOffset.interpolate({
    inputRange: [-HEADER_HEIGHT / 2, 0],
    outputRange: [PULLED_SCALE, 1],
    extrapolateRight: 'clamp',
  });
  return (
    <Animated.View style={[styles.place, { opacity, transform: [{ translateY }, { scale }] }]}>
      {isPictureThere && <CoastPicture mood={mood} />}
      {children && <View style={StyleSheet.absoluteFill}>{children}</View>}
    </Animated.View>
  );
}

function getMood(now: Date): CoastMood {
  const hour = now.getHours();
  return hour >= MORNING && hour < EVENING ? 'day' : 'evening';
}

const styles = StyleSheet.create({
  place: {
    position: 'absolute',
    top: 0,
    right: 0,
    left: 0,
    height: HEADER_HEIGHT,
    overflow: 'hidden',
  },
});
