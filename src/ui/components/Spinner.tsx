import type { StyleProp, ViewStyle } from 'react-native';
import Animated, { css } from 'react-native-reanimated';
import Svg, { Circle } from 'react-native-svg';
import { getLocalizedValueFor } from '../../localization/localize';
import { Color } from '../tokens/color';

type SpinnerProps = {
  color?: string;
  size?: number;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

const TRACK_OPACITY = 0.2;
const VISIBLE_PART = 0.28;

/** A turning ring. It keeps turning while the script thread is busy. */
export function Spinner({ color = Color.primary400, size = 24, style, testID }: SpinnerProps) {
  const strokeWidth = Math.max(2, size / 12);
  const radius = (size - strokeWidth) / 2;
  const length = 2 * Math.PI * radius;
  const ring = { cx: size / 2, cy: size / 2, r: radius, stroke: color, strokeWidth, fill: 'none' };
  return (
    <Animated.View
      accessible
      accessibilityRole="progressbar"
      aria-label={getLocalizedValueFor('mobile_app.general.loading')}
      style={[{ width: size, height: size }, styles.turning, style]}
      testID={testID}
    >
      <Svg width={size} height={size}>
        <Circle {...ring} strokeOpacity={TRACK_OPACITY} />
        <Circle {...ring} strokeLinecap="round" strokeDasharray={[length * VISIBLE_PART, length]} />
      </Svg>
    </Animated.View>
  );
}

const styles = css.create({
  turning: {
    animationName: { from: { transform: [{ rotate: '0deg' }] }, to: { transform: [{ rotate: '360deg' }] } },
    animationDuration: '900ms',
    animationIterationCount: 'infinite',
    animationTimingFunction: 'linear',
  },
});
