import { type ReactNode, useContext } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { scrollTo, useAnimatedRef, useAnimatedScrollHandler } from 'react-native-reanimated';
import { DragHandOffContext } from './DraggableArea';
import { useTopOfContent } from './useTopOfContent';

const SCROLL_EVENT_INTERVAL = 16;

export type SheetScrollViewProps = {
  style?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
  /** Names the content where it changes. */
  contentKey?: string;
  testID?: string;
  children: ReactNode;
};

/** A list without rows of its own: long lists among its children draw only what is near the screen. */
const NO_ROWS: never[] = [];

/** The scrolling content of a sheet. A downward drag moves it back to its top before it moves the sheet. */
export function SheetScrollView({
  children,
  contentContainerStyle,
  contentKey,
  ...props
}: SheetScrollViewProps) {
  const handOff = useContext(DragHandOffContext);
  const scrollView = useAnimatedRef<Animated.FlatList<never>>();
  useTopOfContent(scrollView, contentKey);

  // The handler runs on another thread and takes along whatever it names: the gesture must stay here.
  const { drag, scrollOffset } = handOff ?? {};
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => {
    if (drag && drag.get() > 0) {
      // The finger holds the sheet: the content stays where it is.
      scrollTo(scrollView, 0, 0, false);
    } else {
      scrollOffset?.set(contentOffset.y);
    }
  });

  return (
    <GestureDetector gesture={handOff?.scroll ?? Gesture.Native()}>
      <Animated.FlatList
        {...props}
        ref={scrollView}
        data={NO_ROWS}
        renderItem={null}
        // biome-ignore lint/complexity/noUselessFragments: the list wants an element, children may be anything
        ListHeaderComponent={<>{children}</>}
        ListHeaderComponentStyle={[styles.content, contentContainerStyle]}
        contentContainerStyle={styles.content}
        bounces={false}
        keyboardShouldPersistTaps="handled"
        scrollEventThrottle={SCROLL_EVENT_INTERVAL}
        showsVerticalScrollIndicator={false}
        onScroll={onScroll}
      />
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  // Short content can spread over the sheet.
  content: { flexGrow: 1 },
});
