import { useScrollToTop } from '@react-navigation/native';
import { createElement, type ReactElement, type RefObject, useCallback, useRef, useState } from 'react';
import { type DefaultSectionT, SectionList, type SectionListProps, StyleSheet, View } from 'react-native';
import Animated, {
  useAnimatedReaction,
  useAnimatedScrollHandler,
  useAnimatedStyle,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { MaterialCenteredLoaderWithMessage } from '../loaders/MaterialCenteredLoaderWithMessage';
import { PullArea } from './PullArea';
import { HEADER_HEIGHT, toScrollY } from './pullDistance';
import { usePull } from './usePull';

const SCROLL_EVENT_INTERVAL = 16;

/** Wrapping a list loses its type parameters. */
const AnimatedSectionList = Animated.createAnimatedComponent(SectionList) as unknown as <Item, Section>(
  properties: Omit<SectionListProps<Item, Section>, 'onScroll'> & {
    ref: RefObject<SectionList | null>;
    onScroll: ReturnType<typeof useAnimatedScrollHandler>;
  },
) => ReactElement;

type LoadingOnPullSectionListProps<Item, Section = DefaultSectionT> = Omit<
  SectionListProps<Item, Section>,
  'style' | 'onScroll'
> & {
  /** The owner answers `onRefresh` by turning this on, and off again when it is done. */
  refreshing: boolean;
  onRefresh: () => void;
};

/** A sectioned list that refreshes when it is pulled down at its top and uncovers a spinner meanwhile. */
export function LoadingOnPullSectionList<Item, Section = DefaultSectionT>({
  refreshing,
  onRefresh,
  ListHeaderComponent,
  ...listProps
}: LoadingOnPullSectionListProps<Item, Section>) {
  const list = useRef<SectionList>(null);
  useScrollToTop(list);
  const scrollToTop = useCallback(() => list.current?.getScrollResponder()?.scrollTo({ y: 0 }), []);
  const pull = usePull(refreshing, onRefresh, scrollToTop);

  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => {
    pull.scrollY.set(toScrollY(contentOffset.y));
  });
  // Stands before everything else in the list and pushes it down.
  const gapStyle = useAnimatedStyle(() => ({ height: pull.translationY.get() }));

  // The spinner turns only while it can be seen.
  const [isUncovered, setIsUncovered] = useState(false);
  useAnimatedReaction(
    () => pull.translationY.get() > 0,
    (isPulled, wasPulled) => {
      if (isPulled !== (wasPulled ?? false)) {
        scheduleOnRN(setIsUncovered, isPulled);
      }
    },
  );
  const headerStyle = useAnimatedStyle(() => {
    const distance = pull.translationY.get();
    return {
      // Fades where the content covers it, so that nothing shines through between the rows.
      opacity: Math.min(1, Math.max(0, (distance - pull.scrollY.get()) / HEADER_HEIGHT)),
      transform: [{ translateY: Math.max(0, distance - HEADER_HEIGHT) }],
    };
  });

  return (
    <View style={styles.container}>
      <Animated.View style={[styles.header, headerStyle]}>
        {isUncovered && <MaterialCenteredLoaderWithMessage />}
      </Animated.View>
      <PullArea pull={pull}>
        <AnimatedSectionList
          bounces={false}
          {...listProps}
          ref={list}
          scrollEventThrottle={SCROLL_EVENT_INTERVAL}
          style={styles.list}
          ListHeaderComponent={
            <>
              <Animated.View style={gapStyle} />
              {renderComponent(ListHeaderComponent)}
            </>
          }
          onScroll={onScroll}
        />
      </PullArea>
    </View>
  );
}

function renderComponent(component: SectionListProps<unknown>['ListHeaderComponent']) {
  return typeof component === 'function' ? createElement(component) : component;
}

const styles = StyleSheet.create({
  container: {
    flex: 1,
  },
  header: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    alignItems: 'center',
    justifyContent: 'center',
    height: HEADER_HEIGHT,
  },
  list: {
    flex: 1,
  },
});
