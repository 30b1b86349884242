import { StyleSheet, View } from 'react-native';
import { Icon } from '../../../../ui/components/icons/Icon';
import { Separator } from '../../../../ui/components/layout/Separator';
import { Skeleton, SkeletonBar } from '../../../../ui/components/loaders/Skeleton';
import { Touchable } from '../../../../ui/components/Touchable';
import { Color } from '../../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../../ui/tokens/layoutDimensions';
import type { AccommodationRatingType } from '../../cards/accommodationRatingType';
import { HotelRatingChip } from '../../cards/HotelRatingChip';

type HotelDetailRatingProps = {
  isLoading: boolean;
  rating: number;
  reviewsCount: number;
  reviewsClass: AccommodationRatingType;
  /** There is a page of reviews to open. */
  hasTrustYouReviews: boolean;
  onRatingPress: () => void;
};

export function HotelDetailRating({
  isLoading,
  rating,
  reviewsCount,
  reviewsClass,
  hasTrustYouReviews,
  onRatingPress,
}: HotelDetailRatingProps) {
  return (
    <View style={styles.section}>
      <Separator color={Color.gray50} />
      {isLoading ? (
        <HotelDetailRatingSkeleton />
      ) : (
        <Touchable
          disabled={!hasTrustYouReviews}
          {...(!hasTrustYouReviews && { accessibilityRole: 'text' })}
          hitSlop={LayoutDimensions.spacing3x}
          style={styles.row}
          testID="HotelDetailRating"
          onPress={onRatingPress}
        >
          <HotelRatingChip
            ratingType={reviewsClass}
            reviewCount={reviewsCount}
            ratingNumberValue={rating}
            reviewTextStyle={styles.word}
            additionalReviewTextStyle={styles.count}
          />
          {hasTrustYouReviews && <Icon name="aControlsDisclosureLeft16" size={16} color={Color.gray400} />}
        </Touchable>
      )}
    </View>
  );
}

export function HotelDetailRatingSkeleton() {
  return (
    <Skeleton testID="HotelDetailRatingSkeleton">
      <SkeletonBar width="100%" height={20} />
    </Skeleton>
  );
}

const { left } = FontAlignment;

const styles = StyleSheet.create({
  section: { gap: LayoutDimensions.spacing4x, marginTop: LayoutDimensions.spacing4x },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: 20 },
  word: generateFontStyleWith(FontFamily.ubuntuBold, FontType.body2, left, Color.gray800),
  count: generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body2, left, Color.gray400),
});
