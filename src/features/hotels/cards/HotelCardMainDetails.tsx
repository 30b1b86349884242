import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Icon } from '../../../ui/components/icons/Icon';
import { Text } from '../../../ui/components/Text';
import { Color } from '../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import { HotelRatingReviewSection, type HotelRatingReviewSectionProps } from './HotelRatingReviewSection';

type HotelCardMainDetailsProps = Pick<
  HotelRatingReviewSectionProps,
  'stars' | 'rating' | 'ratingType' | 'reviewCount'
> & {
  location: string;
  name: string;
  /** Empty for none. */
  lengthOfStay?: string;
  reviewSectionStyle?: StyleProp<ViewStyle>;
};

export function HotelCardMainDetails({
  location,
  name,
  lengthOfStay = '',
  reviewSectionStyle,
  ...rating
}: HotelCardMainDetailsProps) {
  return (
    <View style={styles.column}>
      <Text style={styles.location}>{location.trim()}</Text>
      <Text style={styles.name}>{name}</Text>
      <HotelRatingReviewSection {...rating} style={reviewSectionStyle} />
      {lengthOfStay !== '' && <HotelCardLengthOfStay text={lengthOfStay} />}
    </View>
  );
}

export function HotelCardLengthOfStay({ text }: { text: string }) {
  return (
    <View style={styles.stay}>
      <Icon name="moon" size={16} color={Color.gray800} />
      <Text style={styles.stayText}>{text}</Text>
    </View>
  );
}

const { left } = FontAlignment;

const styles = StyleSheet.create({
  column: { gap: LayoutDimensions.spacing },
  location: generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body3, left, Color.gray400),
  name: generateFontStyleWith(FontFamily.ubuntuBold, FontType.title2, left, Color.gray800),
  stay: { flexDirection: 'row', alignItems: 'center', gap: LayoutDimensions.spacing2x },
  stayText: {
    ...generateFontStyleWith(FontFamily.ubuntuBold, FontType.body2, left, Color.gray800),
    flexShrink: 1,
  },
});
