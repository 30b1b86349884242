import { StyleSheet } from 'react-native';
import { getLocalizedValueFor } from '../../../localization/localize';
import { PressableWithFeedback } from '../../../ui/components/buttons/PressableWithFeedback';
import { Icon } from '../../../ui/components/icons/Icon';
import { Text } from '../../../ui/components/Text';
import { Color } from '../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import type { SearchLocation } from '../../search/model/searchRecords';
import { SlantedBanner, type SlantedBannerProps } from './SlantedBanner';

const OVERHANG = LayoutDimensions.spacing5x;

const getCorners: SlantedBannerProps['getCorners'] = ({ width, height }) => [
  [0.5, 0],
  [0, height - 3],
  [width, height],
  [width + OVERHANG, 0],
];

type Props = { origin: SearchLocation; onOriginAirportPress: () => void };

/** Where the deals depart from. It hangs from under the title. */
export function DailyDealsOriginSvgShape({ origin, onOriginAirportPress }: Props) {
  const label = getLocalizedValueFor('mobile_app.home.inspiration.from');
  return (
    <PressableWithFeedback
      aria-label={`${label} ${origin.city}`}
      style={styles.pressable}
      testID="DailyDealsOrigin"
      onPress={onOriginAirportPress}
    >
      <SlantedBanner color={Color.gray0} getCorners={getCorners} overhang={OVERHANG} style={styles.banner}>
        <Text style={styles.label}>{label}</Text>
        <Text numberOfLines={1} style={styles.city}>
          {origin.city}
        </Text>
        <Icon name="collapsible_arrow" size={20} color={Color.flash_sales_secondary} />
      </SlantedBanner>
    </PressableWithFeedback>
  );
}

const { flash_sales_secondary } = Color;

const styles = StyleSheet.create({
  pressable: {
    zIndex: -1,
    alignSelf: 'flex-start',
    maxWidth: '90%',
    marginTop: -LayoutDimensions.spacing,
    marginLeft: LayoutDimensions.spacing5x,
    paddingRight: OVERHANG,
    // The strip is lower than a finger needs.
    paddingBottom: LayoutDimensions.spacing4x,
  },
  banner: {
    gap: LayoutDimensions.spacing,
    maxWidth: '100%',
    paddingLeft: LayoutDimensions.spacing2x,
    paddingVertical: LayoutDimensions.spacing,
  },
  label: generateFontStyleWith(
    FontFamily.ubuntuRegular,
    FontType.body2,
    FontAlignment.left,
    flash_sales_secondary,
  ),
  city: {
    ...generateFontStyleWith(
      FontFamily.ubuntuBold,
      FontType.body2,
      FontAlignment.left,
      flash_sales_secondary,
    ),
    flexShrink: 1,
  },
});
