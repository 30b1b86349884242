import type { ReactElement } from 'react';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { LayoutDimensions } from '../../tokens/layoutDimensions';

export type CarouselItemProps<T> = {
  item: T;
  position: number;
  /** The value of `scrollX` at which this page fills its place. */
  offset: number;
  itemWidth: number;
  scrollX: SharedValue<number>;
  renderItem: (item: T, position: number) => ReactElement | null;
  spaceOnTransition: boolean;
};

const SPACE = LayoutDimensions.spacing2x;

/** A page of the carousel. On its way it keeps a little distance to its neighbours. */
export function CarouselItem<T>({
  item,
  position,
  offset,
  itemWidth,
  scrollX,
  renderItem,
  spaceOnTransition,
}: CarouselItemProps<T>) {
  const shiftStyle = useAnimatedStyle(() => {
    if (!spaceOnTransition) {
      return { transform: [] };
    }
    const pagesAway = (offset - scrollX.get()) / itemWidth;
    return { transform: [{ translateX: SPACE * Math.min(1, Math.max(-1, pagesAway)) }] };
  });
  return (
    <Animated.View style={[{ width: itemWidth }, shiftStyle]}>{renderItem(item, position)}</Animated.View>
  );
}
