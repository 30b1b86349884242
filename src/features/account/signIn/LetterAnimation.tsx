import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { css } from 'react-native-reanimated';
import Svg, { Circle, Path, Rect } from 'react-native-svg';
import { Color } from '../../../ui/tokens/color';

type LayerProps = { size: number; children: ReactNode };

const Layer = ({ size, children }: LayerProps) => (
  <Svg width={size} height={size} viewBox="0 0 200 200">
    {children}
  </Svg>
);

/** A letter that looks out of its envelope, again and again. */
export function LetterAnimation({ size }: { size: number }) {
  return (
    <View style={{ width: size, height: size }} aria-hidden>
      <View style={styles.layer}>
        <Layer size={size}>
          <Circle cx={100} cy={100} r={92} fill={Color.primary50} />
          <Circle cx={28} cy={62} r={4} fill={Color.primary100} />
          <Circle cx={172} cy={48} r={6} fill={Color.primary100} />
          <Circle cx={182} cy={112} r={3} fill={Color.flash_sales_primary} />
          <Circle cx={22} cy={128} r={5} fill={Color.flash_sales_primary} />
          <Path d="M44 94 94 62a11 11 0 0 1 12 0l50 32v16H44z" fill={Color.primary600} />
        </Layer>
      </View>
      <Animated.View style={[styles.layer, animations.rising]}>
        <Layer size={size}>
          <Rect x={58} y={52} width={84} height={96} rx={8} fill={Color.gray0} />
          <Rect x={70} y={66} width={34} height={7} rx={3.5} fill={Color.primary400} />
          <Rect x={70} y={82} width={60} height={5} rx={2.5} fill={Color.primary100} />
          <Rect x={70} y={93} width={52} height={5} rx={2.5} fill={Color.primary100} />
        </Layer>
      </Animated.View>
      <View style={styles.layer}>
        <Layer size={size}>
          <Path
            d="M44 92 94 126a10 10 0 0 0 12 0l50-34v56a10 10 0 0 1-10 10H54a10 10 0 0 1-10-10z"
            fill={Color.primary400}
          />
          <Path
            d="m54 150 36-27m56 27-36-27"
            stroke={Color.primary600}
            strokeWidth={2.5}
            strokeLinecap="round"
          />
        </Layer>
      </View>
      <Animated.View style={[styles.layer, animations.beating]}>
        <Layer size={size}>
          <Circle cx={152} cy={150} r={20} fill={Color.success400} stroke={Color.gray0} strokeWidth={5} />
          <Path
            d="m143 150 6 6 12-12"
            fill="none"
            stroke={Color.gray0}
            strokeWidth={5}
            strokeLinecap="round"
            strokeLinejoin="round"
          />
        </Layer>
      </Animated.View>
    </View>
  );
}

const endless = {
  animationIterationCount: 'infinite',
  animationDirection: 'alternate',
  animationTimingFunction: 'ease-in-out',
} as const;

const animations = css.create({
  rising: {
    animationName: {
      from: { transform: [{ translateY: '4%' }] },
      to: { transform: [{ translateY: '-7%' }] },
    },
    animationDuration: '1.8s',
    ...endless,
  },
  beating: {
    animationName: { from: { transform: [{ scale: 0.96 }] }, to: { transform: [{ scale: 1.06 }] } },
    animationDuration: '0.9s',
    transformOrigin: '76% 75%',
    ...endless,
  },
});

const styles = StyleSheet.create({ layer: { position: 'absolute', top: 0, left: 0 } });
