import {
  type ReactNode,
  useCallback,
  useContext,
  useEffect,
  useEffectEvent,
  useMemo,
  useRef,
  useState,
} from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { css } from 'react-native-reanimated';
import { unixDateFormatterUtc, unixDateGenerator } from '../../../core/services/dates/dateServices';
import { dailyDealsStore } from '../../../core/stores/dailyDealsStore';
import { SearchSelectorsNavigationHelper } from '../../../navigation/helpers/searchSelectorsNavigationHelper';
import { BasicStatusBarStyle } from '../../../ui/statusBar/setStatusBarStyle';
import { useStatusBar } from '../../../ui/statusBar/useStatusBar';
import { useAppStateEffect } from '../../../ui/utilities/useAppStateEffect';
import { HomeContext } from '../../home/HomeContext';
import type { SearchLocation } from '../../search/model/searchRecords';
import { SearchProductType } from '../../search/model/searchVocabulary';
import { DailyDealsCarousel } from './DailyDealsCarousel';
import { DailyDealsContextProvider } from './DailyDealsContext';
import { DailyDealsSkeletonContainer } from './DailyDealsSkeleton';
import { dailyDealsTrackingHelper } from './dailyDealsTrackingHelper';
import { loadDailyDeals } from './loadDailyDeals';
import { updateDailyDealsOrigin } from './updateDailyDealsOrigin';

type DailyDealsCarouselContainerProps = {
  height: number;
  /** Of what lies over the pictures: it keeps clear of the phone's status bar. */
  containerStyle?: StyleProp<ViewStyle>;
};

/** The daily deals on top of the home. */
export function DailyDealsCarouselContainer({ height, containerStyle }: DailyDealsCarouselContainerProps) {
  const dailyDeals = dailyDealsStore((state) => state.dailyDeals);
  const origin = dailyDealsStore((state) => state.origin);
  const { isLoading, data: deals } = dailyDeals;
  useLoading(isLoading, origin);
  useStatusBar(isLoading || !deals?.length ? BasicStatusBarStyle.dark : BasicStatusBarStyle.light, isLoading);

  const context = useMemo(() => ({ height }), [height]);
  const logShownDeal = useCallback((index: number) => logDeal(index), []);
  if (!origin) {
    return null;
  }
  return (
    <View style={[styles.section, { height }]}>
      {isLoading ? (
        <DailyDealsSkeletonContainer height={height} containerStyle={containerStyle} />
      ) : (
        <DailyDealsContextProvider value={context}>
          <Appearing>
            <DailyDealsCarousel
              style={containerStyle}
              dailyDeals={deals}
              origin={origin}
              onSnapToItem={logShownDeal}
              onOriginAirportPress={chooseOrigin}
            />
          </Appearing>
        </DailyDealsContextProvider>
      )}
    </View>
  );
}

/** Fades in once: a browser would play the animation each time the traveller comes back to the home. */
function Appearing({ children }: { children: ReactNode }) {
  const [hasAppeared, setHasAppeared] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setHasAppeared(true), DELAY_MS + DURATION_MS);
    return () => clearTimeout(timer);
  }, []);
  return <Animated.View style={!hasAppeared && motion.appearing}>{children}</Animated.View>;
}

/** Loads for a departure that is new here, when the home is pulled down, and on a new day. */
function useLoading(isLoading: boolean, origin: SearchLocation | undefined): void {
  const home = useContext(HomeContext);
  const isRefreshing = home?.isRefreshing ?? false;
  const endRefresh = useEffectEvent(() => home?.setIsRefreshing(false));

  useEffect(() => updateDailyDealsOrigin(), []);
  useEffect(() => {
    if (origin) {
      void loadDailyDeals();
    }
  }, [origin]);
  useEffect(() => {
    if (isRefreshing) {
      const { appSearchId, origin: departure } = dailyDealsStore.getState();
      dailyDealsTrackingHelper.logRefreshed(appSearchId, departure?.city);
      void loadDailyDeals().then(() => endRefresh());
    }
  }, [isRefreshing]);
  const loadedAt = useRef(0);
  useEffect(() => {
    if (!isLoading) {
      loadedAt.current = unixDateGenerator.now();
      endRefresh();
    }
  }, [isLoading]);
  useAppStateEffect('active', () => {
    if (!unixDateGenerator.isSameInDays(loadedAt.current, unixDateGenerator.now())) {
      void loadDailyDeals();
    }
  });
}

function logDeal(index: number): void {
  const { dailyDeals, origin, responseCode, appSearchId } = dailyDealsStore.getState();
  const deal = dailyDeals.data?.[index];
  if (deal) {
    dailyDealsTrackingHelper.logPageShown({
      searchID: appSearchId,
      originName: origin?.city,
      destinationName: deal.destination.displayTitle,
      length_of_stay: deal.nights,
      // Of a built-in deal this month.
      period: unixDateFormatterUtc.formatToYearMonthWithDash(deal.dateFrom),
      price: deal.price,
      user_currency: deal.currency,
      pos: index,
      response_code: responseCode,
      total_offers: dailyDeals.data?.length ?? 0,
    });
  }
}

function chooseOrigin(): void {
  SearchSelectorsNavigationHelper.navigateToOriginDestinationPickerScreen(
    SearchProductType.dp,
    true,
    (location) => {
      const { appSearchId, origin } = dailyDealsStore.getState();
      dailyDealsTrackingHelper.logOriginChanged(appSearchId, origin?.city, location.displayTitle);
      updateDailyDealsOrigin(location);
    },
  );
}

const DELAY_MS = 150;
const DURATION_MS = 300;

const motion = css.create({
  appearing: {
    animationName: { from: { opacity: 0 } },
    animationDelay: DELAY_MS,
    animationDuration: DURATION_MS,
    animationFillMode: 'backwards',
  },
});

const styles = StyleSheet.create({ section: { width: '100%' } });
