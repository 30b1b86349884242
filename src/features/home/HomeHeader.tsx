import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';
import { localDeviceUtility } from '../../core/services/device/localDeviceUtility';
import { CoastPicture } from './CoastPicture';
import type { CoastMood } from './coastMoods';

export const HEADER_HEIGHT = localDeviceUtility.getWindowHeight() * 0.6;

const FADE_IN_DELAY = 150;
/** How much it has grown when it is pulled down by half its height. */
const PULLED_SCALE = 1.5;

const { EXTEND, CLAMP } = Extrapolation;
const beyondTop = { extrapolateLeft: EXTEND, extrapolateRight: CLAMP };

const MORNING = 6;
const EVENING = 17;

/** Scrolls away with the list. Pulled down past the top, it follows at half the speed and grows. */
export function HomeHeader({ scrollOffset }: { scrollOffset: SharedValue<number> }) {
  const [mood] = useState(() => getMood(new Date()));
  const opacity = useSharedValue(0);
  // Once only: an entering animation would begin anew in the browser each time the home is uncovered.
  useEffect(() => opacity.set(withDelay(FADE_IN_DELAY, withTiming(1))), [opacity]);
  const pictureStyle = useAnimatedStyle(() => {
    const offset = scrollOffset.get();
    return {
      opacity: opacity.get(),
      transform: [
        { translateY: interpolate(offset, [-HEADER_HEIGHT, 0], [-HEADER_HEIGHT / 2, 0], beyondTop) },
        { scale: interpolate(offset, [-HEADER_HEIGHT / 2, 0], [PULLED_SCALE, 1], beyondTop) },
      ],
    };
  });
  return (
    <Animated.View style={[styles.place, pictureStyle]}>
      <CoastPicture mood={mood} />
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
