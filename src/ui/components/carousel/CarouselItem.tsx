import type { ReactElement } from 'react';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { LayoutDimensions } from '../../tokens/layoutDimensions';
import { useInert } from '../../utilities/useInert';

type CarouselItemProps<T> = {
  item: T;
  position: number;
  /** Stands at an end for the look alone: screen readers and keyboards meet the item itself. */
  isCopy: boolean;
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
  isCopy,
  offset,
  itemWidth,
  scrollX,
  renderItem,
  spaceOnTransition,
}: CarouselItemProps<T>) {
  const page = useInert(isCopy);
  const shiftStyle = useAnimatedStyle(() => {
    if (!spaceOnTransition) {
      return { transform: [] };
    }
    const pagesAway = (offset - scrollX.get()) / itemWidth;
    return { transform: [{ translateX: SPACE * Math.min(1, Math.max(-1, pagesAway)) }] };
  });
  return (
    <Animated.View ref={page} aria-hidden={isCopy} style={[{ width: itemWidth }, shiftStyle]}>
      {renderItem(item, position)}
    </Animated.View>
  );
}
