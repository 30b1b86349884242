import { useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import Svg, { Path } from 'react-native-svg';
import { getLocalizedValueFor } from '../../../localization/localize';
import { Carousel } from '../../../ui/components/carousel/Carousel';
import { Text } from '../../../ui/components/Text';
import { Color } from '../../../ui/tokens/color';
import { Device } from '../../../ui/tokens/device';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import { searchTrackingHelper } from '../../search/tracking/searchTrackingHelper';
import { DottedPagination } from './DottedPagination';
import { getPaginatedPerks, type PerkRecord } from './getPerks';
import { Perk } from './Perk';

/** Why flight and hotel are better booked together. */
export function PerksContainer() {
  const [pages] = useState(() => getPaginatedPerks());
  return (
    <View>
      <Svg width="100%" height={EDGE_HEIGHT} viewBox="0 0 390 30" preserveAspectRatio="none">
        <Path d="M0 30V24Q195-16 390 24V30z" fill={PANEL_COLOR} />
      </Svg>
      <View style={styles.panel}>
        <View
          style={[styles.heading, { marginHorizontal: Device.getHorizontalMarginValueBasedOnScreenSize() }]}
        >
          <Text role="heading" style={styles.title}>
            {getLocalizedValueFor('mobile_app.home.dp_upsell.title')}
            {'\n'}
            {getLocalizedValueFor('mobile_app.home.dp_upsell.flight_hotel')}
          </Text>
        </View>
        <PerksCarousel data={pages} />
      </View>
    </View>
  );
}

export function PerksCarousel({ data }: { data: readonly PerkRecord[][] }) {
  const { width } = useWindowDimensions();
  const scrollX = useSharedValue(0);
  const [page, setPage] = useState(0);
  // The carousel also tells of the page that it begins with.
  const loggedPage = useRef(0);
  const turnTo = (nextPage: number) => {
    if (nextPage !== loggedPage.current) {
      loggedPage.current = nextPage;
      searchTrackingHelper.trackPerksCarouselScroll(nextPage);
      setPage(nextPage);
    }
  };
  return (
    <>
      <Carousel
        // A browser's window can change its width.
        key={width}
        items={data}
        itemWidth={width}
        scrollX={scrollX}
        renderItem={renderPage}
        keyExtractor={(_page, position) => String(position)}
        onSnapToItem={turnTo}
      />
      <DottedPagination numberOfItems={data.length} currentPage={page} />
    </>
  );
}

const renderPage = (perks: PerkRecord[]) => (
  <View style={{ paddingHorizontal: Device.getHorizontalMarginValueBasedOnScreenSize() }}>
    {perks.map((perk) => (
      <Perk key={perk.titleKey} {...perk} />
    ))}
  </View>
);

const EDGE_HEIGHT = 30;
/** The two last digits are its opacity: 80 %. */
const PANEL_COLOR = `${Color.gray50}CC`;

const styles = StyleSheet.create({
  panel: { backgroundColor: PANEL_COLOR },
  heading: { marginTop: LayoutDimensions.spacing6x, marginBottom: LayoutDimensions.spacing7x },
  title: generateFontStyleWith(FontFamily.ubuntuBold, FontType.title1, FontAlignment.left, Color.gray800),
});
