/*
 * Draws the home tab around one animated scroll offset, which the scroll view writes and the
 * header and the pulled content read. The header frame and the search box render at once, while
 * deals and sections come from a module that is imported later. A pull starts the refresh through
 * the platform's refresh control or, on the web, through the pull area, and its state reaches the
 * content through the context.
 */
import { useFocusEffect, useScrollToTop } from '@react-navigation/native';
import { memo, startTransition, useCallback, useEffect, useRef, useState } from 'react';
import {
  Animated,
  type NativeScrollEvent,
  Platform,
  RefreshControl,
  type ScrollView,
  StyleSheet,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { localNetworkUtility } from '../../core/services/device/localNetworkUtility';
import { Color } from '../../ui/tokens/color';
import { LayoutDimensions } from '../../ui/tokens/layoutDimensions';
import { afterArrival } from '../../ui/utilities/afterArrival';
import { SearchContainer } from '../search/form/SearchContainer';
import { HomeContext } from './HomeContext';
import { HEADER_HEIGHT, HomeHeader } from './HomeHeader';
import { HomePullArea, PulledContent } from './HomePullArea';
import { homeAnalyticsHelper } from './homeAnalyticsHelper';
import { startHome } from './startUp/startHome';
import { useHomeRefresh } from './useHomeRefresh';

/**
 * A type import alone, which is erased on compiling, so it doesn't pull the module into the first
 * load.
 */
type HomeContent = typeof import('./HomeContent');

/** The first tab: the deals of the day, the search, and below it whatever invites to travel. */
export default function HomeScreen() {
  const { top } = useSafeAreaInsets();
  const scrollViewRef = useRef<ScrollView>(null);
  const content = useHomeContent();
  const { refresh, startRefresh, followOffset } = useHomeRefresh();
  // The initializer runs once, so the animated value and its scroll handler stay the same through
  // every render. A new value would start at 0 and lose the position.
  const [{ scrollOffset, followScroll }] = useState(() => createScrollOffset(followOffset));
  useScrollToTop(scrollViewRef);
  useEffect(() => startHome(), []);
  useFocusEffect(useCallback(() => homeAnalyticsHelper.logHomeShown(), []));

  return (
    <HomeContext.Provider value={refresh}>
      <HomePullArea scrollOffset={scrollOffset} onRefresh={startRefresh}>
        <Animated.ScrollView
          ref={scrollViewRef}
          bounces
          showsVerticalScrollIndicator={false}
          onScroll={followScroll}
          scrollEventThrottle={16}
          refreshControl={
            Platform.OS === 'web' ? undefined : (
              <RefreshControl
                refreshing={refresh.isRefreshing}
                onRefresh={startRefresh}
                progressViewOffset={top}
                colors={[Color.primary400]}
              />
            )
          }
          style={styles.screen}
          testID="HomeScreenScrollView"
        >
          <PulledContent scrollOffset={scrollOffset} style={styles.content}>
            <HomeHeader scrollOffset={scrollOffset}>
              {content && <content.HomeDeals height={HEADER_HEIGHT} />}
            </HomeHeader>
            <SearchBox />
            {content && <content.HomeSections />}
          </PulledContent>
        </Animated.ScrollView>
      </HomePullArea>
    </HomeContext.Provider>
  );
}

/**
 * It takes no props, so a render of the screen, such as the one when the content arrives, passes
 * it by.
 */
const SearchBox = memo(() => <SearchContainer showShadow expanded={false} style={styles.searchBox} />);

/**
 * Everything but the search comes once the home is there, in one go. What can't be fetched now comes with the
 * connection, or when the traveller comes back to the tab.
 */
function useHomeContent(): HomeContent | undefined {
  const [content, setContent] = useState<HomeContent>();
  // The effect depends on this flag: when the content arrives, the cleanup drops the subscription,
  // and the new run ends at once.
  const isThere = content !== undefined;
  useFocusEffect(
    useCallback(() => {
      if (isThere) {
        return undefined;
      }
      const load = () => {
        // A failed import leaves the content undefined, so the next connection or focus tries
        // again. The transition lets the large first render of the sections give way to urgent
        // updates such as a touch.
        import('./HomeContent').then(
          (loaded) => startTransition(() => setContent(loaded)),
          () => undefined,
        );
        // The next screen, so that it opens at once. What can't be fetched now is fetched at the tap.
        import('../search/form/SearchScreen').catch(() => undefined);
      };
      const callOff = afterArrival(load);
      const unsubscribe = localNetworkUtility.subscribe({ onOnline: load, onOffline: () => undefined });
      // Runs when the tab loses focus too, so a home in the background neither starts a waiting
      // load nor reacts to the connection.
      return () => {
        callOff();
        unsubscribe();
      };
    }, [isThere]),
  );
  return content;
}

function createScrollOffset(onScrolled: (y: number) => void) {
  const scrollOffset = new Animated.Value(0);
  const followScroll = Animated.event<NativeScrollEvent>(
    [{ nativeEvent: { contentOffset: { y: scrollOffset } } }],
    {
      useNativeDriver: Platform.OS !== 'web',
      // Called in JavaScript even where the native driver moves the value, so the refresh hook
      // learns the offset on every platform.
      listener: ({ nativeEvent }) => onScrolled(nativeEvent.contentOffset.y),
    },
  );
  return { scrollOffset, followScroll };
}

/**
 * The search box moves up over the lower edge of the header by its negative top margin.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Color.gray0 },
  content: { paddingTop: HEADER_HEIGHT },
  searchBox: { marginTop: -LayoutDimensions.spacing6x, marginBottom: LayoutDimensions.spacing6x },
});
