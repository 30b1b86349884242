import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { StarClassification } from '../../../ui/components/classification/StarClassification';
import { Color } from '../../../ui/tokens/color';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import type { AccommodationRatingType } from './accommodationRatingType';
import { HotelRatingChip } from './HotelRatingChip';

export type HotelRatingReviewSectionProps = {
  stars?: number;
  /** Out of 100. */
  rating?: number;
  ratingType?: AccommodationRatingType;
  reviewCount?: number;
  shortLabel?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** The hotel's category, and what its guests think. */
export function HotelRatingReviewSection({
  stars,
  rating,
  ratingType,
  reviewCount,
  shortLabel,
  style,
}: HotelRatingReviewSectionProps) {
  return (
    <View style={[styles.row, style]}>
      <StarClassification stars={stars} style={styles.stars} />
      {Boolean(stars) && ratingType && <View style={styles.line} />}
      {ratingType && (
        <HotelRatingChip
          ratingType={ratingType}
          ratingNumberValue={rating}
          reviewCount={reviewCount}
          shortLabel={shortLabel}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: LayoutDimensions.spacing2x, minHeight: 24 },
  // As wide as its stars.
  stars: { flexGrow: 0, flexShrink: 0, flexBasis: 'auto', marginVertical: 0 },
  line: { width: 1, height: 18, backgroundColor: Color.gray100 },
});
