import { type ReactNode, useContext } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { scrollTo, useAnimatedRef, useAnimatedScrollHandler } from 'react-native-reanimated';
import { DragHandOffContext } from './DraggableArea';

const SCROLL_EVENT_INTERVAL = 16;

export type SheetScrollViewProps = {
  style?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
  testID?: string;
  children: ReactNode;
};

/** The scrolling content of a sheet. A downward drag moves it back to its top before it moves the sheet. */
export function SheetScrollView(props: SheetScrollViewProps) {
  const handOff = useContext(DragHandOffContext);
  const scrollView = useAnimatedRef<Animated.ScrollView>();

  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => {
    if (handOff && handOff.drag.get() > 0) {
      // The finger holds the sheet: the content stays where it is.
      scrollTo(scrollView, 0, 0, false);
    } else {
      handOff?.scrollOffset.set(contentOffset.y);
    }
  });

  return (
    <GestureDetector gesture={handOff?.scroll ?? Gesture.Native()}>
      <Animated.ScrollView
        {...props}
        ref={scrollView}
        bounces={false}
        keyboardShouldPersistTaps="handled"
        scrollEventThrottle={SCROLL_EVENT_INTERVAL}
        showsVerticalScrollIndicator={false}
        onScroll={onScroll}
      />
    </GestureDetector>
  );
}
