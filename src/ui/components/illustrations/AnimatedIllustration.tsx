import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { useReducedMotion } from 'react-native-reanimated';
import Svg from 'react-native-svg';
import { type AnimationLayer, type AnimationName, animations } from './animations';
import { ILLUSTRATION_FIELD } from './illustrations';

const LARGEST_WIDTH = 280;

type AnimatedIllustrationProps = {
  name: AnimationName;
  /** Without it the drawing moves once. */
  loop?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/** Plays by itself, fitted into its box. It stands still for travellers who asked their system for less motion. */
export function AnimatedIllustration({ name, loop = true, style, testID }: AnimatedIllustrationProps) {
  const isStill = useReducedMotion();
  const layers: AnimationLayer[] = animations[name];
  const { width, height } = ILLUSTRATION_FIELD;
  return (
    <View style={[styles.box, style]} testID={testID}>
      <View style={styles.field}>
        {layers.map((layer) => (
          <Animated.View
            key={layer.id}
            style={[StyleSheet.absoluteFill, !isStill && getMotionStyle(layer, loop)]}
          >
            <Svg width="100%" height="100%" viewBox={`0 0 ${width} ${height}`}>
              {layer.drawing}
            </Svg>
          </Animated.View>
        ))}
      </View>
    </View>
  );
}

function getMotionStyle({ motion, duration, origin }: AnimationLayer, loop: boolean) {
  return (
    motion && {
      animationName: motion,
      animationDuration: duration,
      animationIterationCount: loop ? ('infinite' as const) : 1,
      animationTimingFunction: 'ease-in-out' as const,
      transformOrigin: origin,
    }
  );
}

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    justifyContent: 'center',
  },
  field: {
    width: '100%',
    maxWidth: LARGEST_WIDTH,
    aspectRatio: ILLUSTRATION_FIELD.width / ILLUSTRATION_FIELD.height,
  },
});
