import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { unixDateGenerator } from '../../../../core/services/dates/dateServices';
import {
  getLocalizedValueFor,
  getLocalizedWithPlaceHoldersValueFor,
} from '../../../../localization/localize';
import { LinearGradient } from '../../../../platform/LinearGradient';
import { Icon } from '../../../../ui/components/icons/Icon';
import { Text } from '../../../../ui/components/Text';
import { Color } from '../../../../ui/tokens/color';
import { Device } from '../../../../ui/tokens/device';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../../ui/tokens/layoutDimensions';
import { useFormattedDate } from '../../../trips/timeline/useFormattedDate';
import type { HotelPromotion } from '../../cards/hotelCard';
import { PromotionTimer } from '../../cards/PromotionTimer';
import { isSecretHotel } from '../../promotionType';
import {
  getHotelDetailPromotionBannerStyle,
  type PromotionBannerBackground,
} from '../adapters/getHotelDetailPromotionBannerStyle';

const ONE_DAY = 1;

/** What makes the hotel cheaper today, and until when. */
export function HotelDetailPromotionBanner({ promotions }: { promotions: readonly HotelPromotion[] }) {
  const style = getHotelDetailPromotionBannerStyle(promotions);
  const timed = promotions.find(({ expirationTime }) => expirationTime !== 0);
  const isSecret = isSecretHotel(promotions);
  // It expires at the midnight after its last day.
  const lastDay = timed && unixDateGenerator.subtractDays(timed.expirationTime, ONE_DAY);
  const lastDayText = useFormattedDate(lastDay, 'D MMMM YYYY');
  if (!style) {
    return null;
  }
  const date: string | ReactElement = lastDayText ? (
    <Text key="date" style={styles.date}>
      {lastDayText}
    </Text>
  ) : (
    ''
  );
  return (
    <LinearGradient
      colors={backgrounds[style.background]}
      start={UPPER_LEFT}
      end={LOWER_RIGHT}
      style={[styles.banner, { paddingHorizontal: Device.getHorizontalMarginValueBasedOnScreenSize() }]}
    >
      <View testID="HotelDetailPromotionBanner">
        <View style={styles.row}>
          <Icon name={style.icon} size={24} color={Color.gray0} />
          <Text style={styles.title} testID="HotelDetailPromotionBannerTitle">
            {getLocalizedValueFor(style.labelKey)}
          </Text>
          {timed && !isSecret && <PromotionTimer hotelPromotion={timed} showIcon={false} />}
        </View>
        <Text style={styles.description} testID="HotelDetailPromotionBannerDescription">
          {getLocalizedWithPlaceHoldersValueFor(style.descriptionKey, [date])}
        </Text>
      </View>
    </LinearGradient>
  );
}

/** Dark enough for white texts from edge to edge. */
const backgrounds: Readonly<Record<PromotionBannerBackground, readonly [string, string]>> = {
  flashSalesBanner: [Color.flash_sales_secondary, Color.velamask_hotel],
  selVaneBanner: ['#12676F', '#1F7F89'],
  appOnlyBanner: [Color.plus_dark, Color.primary400],
  velaMaskBanner: ['#3D1550', Color.velamask_hotel],
  corVantaDealsBanner: [Color.primary600, Color.primary400],
  multipleDealsBanner: [Color.plus_dark, Color.velamask_hotel],
};

const UPPER_LEFT = { x: 0, y: 0 };
const LOWER_RIGHT = { x: 1, y: 1 };
const { left } = FontAlignment;
const text = generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body2, left, Color.gray0);

const styles = StyleSheet.create({
  banner: { paddingVertical: LayoutDimensions.spacing4x },
  row: { flexDirection: 'row', alignItems: 'center', gap: LayoutDimensions.spacing2x },
  title: {
    ...generateFontStyleWith(FontFamily.ubuntuBold, FontType.title3, left, Color.gray0),
    flex: 1,
  },
  description: { ...text, marginTop: LayoutDimensions.spacing },
  date: { ...text, ...generateFontStyleWith(FontFamily.ubuntuBold, FontType.body2, left, Color.gray0) },
});
