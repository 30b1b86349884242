import { useFocusEffect, useScrollToTop } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import { Animated, Platform, type ScrollView, StyleSheet } from 'react-native';
import { Color } from '../../ui/tokens/color';
import { LayoutDimensions } from '../../ui/tokens/layoutDimensions';
import { afterArrival } from '../../ui/utilities/afterArrival';
import { SearchContainer } from '../search/form/SearchContainer';
import { HEADER_HEIGHT, HomeHeader } from './HomeHeader';
import { homeAnalyticsHelper } from './homeAnalyticsHelper';
import { startHome } from './startUp/startHome';

/** The first tab. */
export default function HomeScreen() {
  const scrollViewRef = useRef<ScrollView>(null);
  const [{ scrollOffset, followScroll }] = useState(createScrollOffset);
  useScrollToTop(scrollViewRef);
  useEffect(() => startHome(), []);
  useEffect(
    () =>
      afterArrival(() => {
        // The next screen, so that it opens at once. What can't be fetched now is fetched at the tap.
        import('../search/form/SearchScreen').catch(() => undefined);
      }),
    [],
  );
  useFocusEffect(useCallback(() => homeAnalyticsHelper.logHomeShown(), []));

  return (
    <Animated.ScrollView
      ref={scrollViewRef}
      bounces
      showsVerticalScrollIndicator={false}
      onScroll={followScroll}
      scrollEventThrottle={16}
      style={styles.screen}
      contentContainerStyle={styles.content}
      testID="HomeScreenScrollView"
    >
      <HomeHeader scrollOffset={scrollOffset} />
      <SearchContainer showShadow expanded={false} style={styles.searchBox} />
    </Animated.ScrollView>
  );
}

function createScrollOffset() {
  const scrollOffset = new Animated.Value(0);
  const followScroll = Animated.event([{ nativeEvent: { contentOffset: { y: scrollOffset } } }], {
    useNativeDriver: Platform.OS !== 'web',
  });
  return { scrollOffset, followScroll };
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Color.gray0 },
  content: { paddingTop: HEADER_HEIGHT },
  searchBox: { marginTop: -LayoutDimensions.spacing6x, marginBottom: LayoutDimensions.spacing6x },
});
