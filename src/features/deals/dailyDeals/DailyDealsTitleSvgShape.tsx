import { StyleSheet } from 'react-native';
import { getLocalizedValueFor } from '../../../localization/localize';
import { Icon } from '../../../ui/components/icons/Icon';
import { Text } from '../../../ui/components/Text';
import { Color } from '../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import { SlantedBanner, type SlantedBannerProps } from './SlantedBanner';

const getCorners: SlantedBannerProps['getCorners'] = ({ width, height }) => [
  [0, 4],
  [width, 0],
  [width - 15, height],
  [3, height - 1],
];

export const DailyDealsTitleSvgShape = () => (
  <SlantedBanner color={Color.primary400} getCorners={getCorners} style={styles.banner}>
    <Icon name="dailyOffers" color={Color.gray0} />
    <Text role="heading" aria-level={1} numberOfLines={1} style={styles.title}>
      {getLocalizedValueFor('mobile_app.general.daily_offers.title')}
    </Text>
  </SlantedBanner>
);

const styles = StyleSheet.create({
  banner: {
    gap: LayoutDimensions.spacing1Half,
    maxWidth: '100%',
    paddingLeft: 10,
    paddingRight: LayoutDimensions.spacing5x,
    paddingVertical: LayoutDimensions.spacing,
  },
  title: {
    ...generateFontStyleWith(FontFamily.ubuntuBold, FontType.title1, FontAlignment.left, Color.gray0),
    flexShrink: 1,
  },
});
