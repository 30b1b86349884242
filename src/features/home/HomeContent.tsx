import { memo, useContext } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Spinner } from '../../ui/components/Spinner';
import { Color } from '../../ui/tokens/color';
import { Device } from '../../ui/tokens/device';
import { LayoutDimensions } from '../../ui/tokens/layoutDimensions';
import { getShadowStyle, ShadowType } from '../../ui/tokens/shadows';
import { DailyDealsCarouselContainer } from '../deals/dailyDeals/DailyDealsCarouselContainer';
import { DynamicCampaignsEntryBannerContainer } from './campaigns/DynamicCampaignsEntryBannerContainer';
import { HomeContext } from './HomeContext';
import { InspirationContainer } from './inspiration/InspirationContainer';
import { PerksContainer } from './perks/PerksContainer';
import { RecentSearchesContainer } from './recentSearches/RecentSearches';
import { StoreRatingComponent } from './storeRating/StoreRatingComponent';
import { TourPlannerEntryBannerContainer } from './tourPlanner/TourPlannerEntryBanner';

/** The deals of the day, on the whole header. */
export const HomeDeals = memo(function HomeDeals({ height }: { height: number }) {
  const top = useSafeAreaInsets().top + LayoutDimensions.spacing3x;
  return (
    <>
      <DailyDealsCarouselContainer height={height} containerStyle={{ paddingTop: top }} />
      {Platform.OS === 'web' && <RefreshSign top={top} />}
    </>
  );
});

/** Browsers don't show that a list is being refreshed. */
function RefreshSign({ top }: { top: number }) {
  return useContext(HomeContext)?.isRefreshing ? (
    <View style={[styles.refreshSign, { top }]}>
      <Spinner />
    </View>
  ) : null;
}

/** What lies below the search. It isn't drawn again with the home, which each pull does twice. */
export const HomeSections = memo(function HomeSections() {
  return (
    <>
      <DynamicCampaignsEntryBannerContainer />
      <RecentSearchesContainer />
      <TourPlannerEntryBannerContainer
        theme="secondary"
        style={[
          styles.tourPlanner,
          { paddingHorizontal: Device.getHorizontalMarginValueBasedOnScreenSize() },
        ]}
      />
      <InspirationContainer />
      <PerksContainer />
      <StoreRatingComponent />
    </>
  );
});

const SIGN_SIZE = 40;

const styles = StyleSheet.create({
  tourPlanner: { marginBottom: LayoutDimensions.spacing6x },
  refreshSign: {
    position: 'absolute',
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    width: SIGN_SIZE,
    height: SIGN_SIZE,
    borderRadius: SIGN_SIZE / 2,
    backgroundColor: Color.gray0,
    ...getShadowStyle(ShadowType.shadow12Dark),
  },
});
