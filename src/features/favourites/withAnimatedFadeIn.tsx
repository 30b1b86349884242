import type { ComponentType } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';

const DELAY = 150;

/** Fills its parent with the component, which fades in when it is first shown. */
export function withAnimatedFadeIn<P extends object>(Component: ComponentType<P>): ComponentType<P> {
  return function Fading(properties: P) {
    return (
      <Animated.View entering={FadeIn.delay(DELAY)} style={styles.filling}>
        <Component {...properties} />
      </Animated.View>
    );
  };
}

const styles = StyleSheet.create({ filling: { flex: 1 } });
