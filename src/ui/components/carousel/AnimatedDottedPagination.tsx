import { memo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle, useDerivedValue } from 'react-native-reanimated';
import { Color } from '../../tokens/color';
import { LayoutDimensions } from '../../tokens/layoutDimensions';
import { getActiveIndex } from './getActiveIndex';

const OPACITY_ACTIVE = 1;
const OPACITY_INACTIVE = 0.4;
const SCALE_ACTIVE = 1.2;

type AnimatedDottedPaginationProps = {
  numberOfItems: number;
  /** The value that the carousel writes. */
  scrollX: SharedValue<number>;
  itemWidth: number;
  style?: StyleProp<ViewStyle>;
};

/** A row of dots of which the one of the shown page is lit. */
export const AnimatedDottedPagination = memo(function AnimatedDottedPagination({
  numberOfItems,
  scrollX,
  itemWidth,
  style,
}: AnimatedDottedPaginationProps) {
  const activeIndex = useDerivedValue(() => getActiveIndex(scrollX.get(), itemWidth, numberOfItems));
  if (numberOfItems < 2) {
    return null;
  }
  return (
    <View style={[styles.row, style]}>
      {Array.from({ length: numberOfItems }, (_, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a dot is its position
        <Dot key={index} index={index} activeIndex={activeIndex} />
      ))}
    </View>
  );
});

function Dot({ index, activeIndex }: { index: number; activeIndex: SharedValue<number> }) {
  const stateStyle = useAnimatedStyle(() => {
    const isActive = activeIndex.get() === index;
    return {
      opacity: isActive ? OPACITY_ACTIVE : OPACITY_INACTIVE,
      transform: [{ scale: isActive ? SCALE_ACTIVE : 1 }],
    };
  });
  return <Animated.View style={[styles.dot, stateStyle]} />;
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    justifyContent: 'center',
    width: '100%',
    marginTop: LayoutDimensions.spacing3x,
    marginBottom: LayoutDimensions.spacing8x,
    pointerEvents: 'none',
  },
  dot: {
    width: 6,
    height: 6,
    marginRight: LayoutDimensions.spacing2x,
    borderRadius: 10,
    backgroundColor: Color.gray0,
  },
});
