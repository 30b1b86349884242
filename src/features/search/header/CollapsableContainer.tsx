import { type ReactNode, useState } from 'react';
import { type LayoutChangeEvent, StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';

/** Unfolds to the height of its content. */
export function CollapsableContainer({ expanded, children }: { expanded: boolean; children: ReactNode }) {
  const { width } = useWindowDimensions();
  const [measuredHeight, setMeasuredHeight] = useState(0);
  const measure = ({ nativeEvent }: LayoutChangeEvent) => {
    const { height } = nativeEvent.layout;
    if (height > 0 && height !== measuredHeight) {
      setMeasuredHeight(height);
    }
  };
  const unfolding = useAnimatedStyle(() => ({ height: withTiming(expanded ? measuredHeight : 0) }));
  return (
    <Animated.View style={[styles.outer, unfolding]} testID="CollapsableContainer">
      <View style={[styles.inner, { width }]} testID="CollapsableContainerAnimatedView" onLayout={measure}>
        {children}
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  outer: { overflow: 'hidden' },
  // Outside the flow: it keeps its own height while the outer box is lower.
  inner: { position: 'absolute' },
});
