import { memo, useContext } from 'react';
import { type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { AnimatedDottedPagination } from '../../../ui/components/carousel/AnimatedDottedPagination';
import { Carousel } from '../../../ui/components/carousel/Carousel';
import { Color } from '../../../ui/tokens/color';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import type { SearchLocation } from '../../search/model/searchRecords';
import type { DailyDeal } from '../dailyDeal';
import { DailyDealsContext } from './DailyDealsContext';
import { DailyDealsItemContainer } from './DailyDealsItemContainer';
import { DailyDealsOriginSvgShape } from './DailyDealsOriginSvgShape';
import { DailyDealsTitleSvgShape } from './DailyDealsTitleSvgShape';
import { DailyDealsStyleConfigurations } from './dailyDealsStyleConfigurations';

const FIRST_PAGES = 3;

type DailyDealsCarouselProps = {
  /** Of the banners: it can set their distance to the top. */
  style?: StyleProp<ViewStyle>;
  dailyDeals?: readonly DailyDeal[];
  origin: SearchLocation;
  onSnapToItem: (index: number) => void;
  onOriginAirportPress: () => void;
};

/** A page for each deal; after the last one comes the first again. */
export const DailyDealsCarousel = memo(function DailyDealsCarousel({
  style,
  dailyDeals = [],
  origin,
  onSnapToItem,
  onOriginAirportPress,
}: DailyDealsCarouselProps) {
  const { height } = useContext(DailyDealsContext);
  const { width } = useWindowDimensions();
  const scrollX = useSharedValue(0);
  if (dailyDeals.length === 0) {
    return null;
  }
  return (
    <View style={[styles.carousel, { height }]} testID="DailyDealsCarousel">
      <Carousel
        // A browser's window can change its width.
        key={width}
        items={dailyDeals}
        itemWidth={width}
        scrollX={scrollX}
        renderItem={renderDeal}
        keyExtractor={getPageKey}
        onSnapToItem={onSnapToItem}
        spaceOnTransition={false}
        infiniteScroll
        initialNumToRender={Math.min(FIRST_PAGES, dailyDeals.length)}
      />
      <View style={[styles.banners, style]}>
        <DailyDealsTitleSvgShape />
        <DailyDealsOriginSvgShape origin={origin} onOriginAirportPress={onOriginAirportPress} />
      </View>
      <AnimatedDottedPagination
        numberOfItems={dailyDeals.length}
        scrollX={scrollX}
        itemWidth={width}
        style={styles.dots}
      />
    </View>
  );
});

const renderDeal = (item: DailyDeal) => <DailyDealsItemContainer item={item} />;
const getPageKey = (_item: DailyDeal, position: number) => String(position);

const styles = StyleSheet.create({
  carousel: { backgroundColor: Color.gray50 },
  banners: {
    position: 'absolute',
    top: 0,
    left: LayoutDimensions.spacing4x,
    right: 0,
    paddingTop: DailyDealsStyleConfigurations.topPadding,
    pointerEvents: 'box-none',
  },
  dots: {
    position: 'absolute',
    bottom: DailyDealsStyleConfigurations.bottomPadding - LayoutDimensions.spacing6x,
    marginTop: 0,
    marginBottom: 0,
  },
});
