import { StyleSheet, View } from 'react-native';
import { getLocalizedValueFor } from '../../../localization/localize';
import { Icon } from '../../../ui/components/icons/Icon';
import { Text } from '../../../ui/components/Text';
import { Color } from '../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import type { HotelPromotion } from './hotelCard';
import { getPromotionPillStyle, type PromotionPillStyle } from './promotionStyles';

/** The main promotion stands last, nearest to the edge of the card. */
export function HotelCardPromotions({
  promotions,
}: {
  promotions: readonly Pick<HotelPromotion, 'promotionType'>[];
}) {
  const pills = promotions
    .flatMap(({ promotionType }) => getPromotionPillStyle(promotionType) ?? [])
    .reverse();
  return (
    pills.length > 0 && (
      <View style={styles.row}>
        {pills.map((pill) => (
          <Pill key={pill.labelKey} {...pill} />
        ))}
      </View>
    )
  );
}

function Pill({ icon, labelKey, backgroundColor, color }: PromotionPillStyle) {
  return (
    <View style={[styles.pill, { backgroundColor }]}>
      <Icon name={icon} size={14} color={color} />
      <Text style={[styles.label, { color }]}>{getLocalizedValueFor(labelKey)}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'flex-end',
    gap: LayoutDimensions.spacing,
  },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: LayoutDimensions.spacing,
    height: 28,
    paddingHorizontal: LayoutDimensions.spacing2x,
    borderRadius: LayoutDimensions.spacing,
  },
  label: generateFontStyleWith(FontFamily.ubuntuBold, FontType.body3, FontAlignment.left, Color.gray0),
});
