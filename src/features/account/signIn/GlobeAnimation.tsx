import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { css } from 'react-native-reanimated';
import Svg, { Circle, Defs, G, Path, RadialGradient, Stop } from 'react-native-svg';
import { iconShapes } from '../../../ui/components/icons/iconShapes';
import { Color } from '../../../ui/tokens/color';
import { landShape } from './landShape';

/** The map of the land; its height is the globe's. */
const MAP_WIDTH = 400;
const MAP_HEIGHT = 200;
/** Land crosses the map's edges, so a turn needs more than one map. */
const MAP_OFFSETS = [0, MAP_WIDTH, 2 * MAP_WIDTH];

const GLOBE_SHARE = 0.68;
const ORBIT_SHARE = 0.86;
const PLANE_SHARE = 0.14;

/** The earth turns and a plane flies round it, without end. */
export function GlobeAnimation({ height }: { height: number }) {
  return (
    <View style={[styles.stage, { height }]} testID="GlobeImage" aria-hidden>
      <Globe size={height * GLOBE_SHARE} />
      <Orbit size={height * ORBIT_SHARE} planeSize={height * PLANE_SHARE} />
    </View>
  );
}

function Globe({ size }: { size: number }) {
  const mapWidth = (size * MAP_WIDTH) / MAP_HEIGHT;
  const turn = useMemo(
    () => ({
      from: { transform: [{ translateX: -mapWidth }] },
      to: { transform: [{ translateX: 0 }] },
    }),
    [mapWidth],
  );
  return (
    <View style={[styles.globe, { width: size, height: size, borderRadius: size / 2 }]}>
      <Animated.View style={[animations.turning, { width: 2 * mapWidth, animationName: turn }]}>
        <Svg width={2 * mapWidth} height={size} viewBox={`0 0 ${2 * MAP_WIDTH} ${MAP_HEIGHT}`}>
          <G fill={Color.primary400} stroke={Color.primary400} strokeWidth={3} strokeLinejoin="round">
            {MAP_OFFSETS.map((offset) => (
              <Path key={offset} d={landShape} transform={`translate(${offset} 0)`} />
            ))}
          </G>
        </Svg>
      </Animated.View>
      <Svg width={size} height={size} viewBox="0 0 100 100" style={styles.light}>
        <Defs>
          <RadialGradient id="globeLight" cx="36%" cy="30%" r="72%">
            <Stop offset="0" stopColor={Color.gray0} stopOpacity={0.5} />
            <Stop offset="0.45" stopColor={Color.gray0} stopOpacity={0} />
            <Stop offset="1" stopColor={Color.primary600} stopOpacity={0.45} />
          </RadialGradient>
        </Defs>
        <Circle cx={50} cy={50} r={50} fill="url(#globeLight)" />
      </Svg>
    </View>
  );
}

function Orbit({ size, planeSize }: { size: number; planeSize: number }) {
  return (
    <Animated.View style={[styles.orbit, animations.circling, { width: size, height: size }]}>
      <Svg width={size} height={size} viewBox="0 0 100 100">
        <Circle
          cx={50}
          cy={50}
          r={49}
          fill="none"
          stroke={Color.primary100}
          strokeWidth={1.2}
          strokeDasharray={[2, 4]}
          strokeLinecap="round"
        />
      </Svg>
      <Svg
        width={planeSize}
        height={planeSize}
        viewBox="0 0 24 24"
        style={[styles.plane, { top: -planeSize / 2, left: (size - planeSize) / 2 }]}
      >
        <Path d={iconShapes.plane.join('')} fill={Color.primary600} stroke={Color.gray0} strokeWidth={1} />
      </Svg>
    </Animated.View>
  );
}

const endless = { animationIterationCount: 'infinite', animationTimingFunction: 'linear' } as const;

const animations = css.create({
  turning: { animationDuration: '18s', ...endless },
  circling: {
    animationName: { from: { transform: [{ rotate: '0deg' }] }, to: { transform: [{ rotate: '360deg' }] } },
    animationDuration: '9s',
    ...endless,
  },
});

const styles = StyleSheet.create({
  stage: { width: '100%', alignItems: 'center', justifyContent: 'center' },
  globe: { overflow: 'hidden', backgroundColor: Color.primary100 },
  light: { position: 'absolute', top: 0, left: 0 },
  orbit: { position: 'absolute' },
  plane: { position: 'absolute', transform: [{ rotate: '45deg' }] },
});
