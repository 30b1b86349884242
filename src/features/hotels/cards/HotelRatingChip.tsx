import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Text } from '../../../ui/components/Text';
import { Color } from '../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import type { AccommodationRatingType } from './accommodationRatingType';
import { getHotelRatingDisplayOptions } from './hotelRatingDisplayOptions';

const NO_BREAK_SPACE = '\u00a0';

type HotelRatingChipProps = {
  ratingType: AccommodationRatingType;
  reviewCount?: number;
  /** The hotel's own rating; without it the chip speaks of the class. */
  ratingNumberValue?: number;
  /** Leaves the word for the class out. */
  shortLabel?: boolean;
  style?: StyleProp<ViewStyle>;
  valueTextStyle?: StyleProp<TextStyle>;
  reviewTextStyle?: StyleProp<TextStyle>;
  additionalReviewTextStyle?: StyleProp<TextStyle>;
};

/** What guests think of a hotel: "88 Excellent (120 reviews)". */
export function HotelRatingChip({
  ratingType,
  reviewCount,
  ratingNumberValue,
  shortLabel = false,
  style,
  valueTextStyle,
  reviewTextStyle,
  additionalReviewTextStyle,
}: HotelRatingChipProps) {
  const { color, ratingLabel, ratingValue, ratingCount } = getHotelRatingDisplayOptions(
    ratingType,
    ratingNumberValue?.toString(),
    reviewCount,
  );
  // Goes to the next line as a whole. Where it stands alone there is less room.
  const count = `(${shortLabel ? ratingCount : ratingCount.replaceAll(' ', NO_BREAK_SPACE)})`;
  const hasText = !shortLabel || ratingCount !== '';
  return (
    <View style={[styles.row, style]}>
      <View style={[styles.box, { backgroundColor: color }]}>
        <Text style={[styles.value, valueTextStyle]}>{ratingValue}</Text>
      </View>
      {hasText && (
        <Text numberOfLines={2} style={[styles.label, reviewTextStyle]}>
          {!shortLabel && `${ratingLabel} `}
          {ratingCount !== '' && <Text style={additionalReviewTextStyle}>{count}</Text>}
        </Text>
      )}
    </View>
  );
}

const { left, center } = FontAlignment;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', flexShrink: 1, gap: LayoutDimensions.spacing1Half },
  box: {
    minWidth: 28,
    paddingHorizontal: LayoutDimensions.spacing,
    paddingVertical: LayoutDimensions.spacingHalf,
    borderRadius: LayoutDimensions.spacing,
  },
  // White would be hard to read on the greens and yellows of the classes.
  value: generateFontStyleWith(FontFamily.ubuntuBold, FontType.body3, center, Color.gray1000),
  label: {
    ...generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body3, left, Color.gray400),
    flexShrink: 1,
  },
});
