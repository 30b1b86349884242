import { memo, useDeferredValue } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { LoadFailureAlert } from '../../../ui/components/alerts/LoadFailureAlert';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import { HotelResultsCardSkeleton } from '../cards/HotelResultsCardSkeleton';

type HotelResultsListFooterProps = {
  /** There are further pages. */
  shouldShowSkeleton: boolean;
  /** Asks for the next page again; given when it could not be had. */
  onRetryPress?: () => void;
  testID?: string;
};

/** Stands for the next page, and at the end keeps the last card clear of the pills that float over the list. */
export const HotelResultsListFooter = memo(function HotelResultsListFooter({
  shouldShowSkeleton,
  onRetryPress,
  testID = '',
}: HotelResultsListFooterProps) {
  // The cards above come first.
  const isSkeletonVisible = useDeferredValue(shouldShowSkeleton, false);
  if (onRetryPress) {
    return <NextPageFailure onRetryPress={onRetryPress} />;
  }
  return isSkeletonVisible ? (
    <HotelResultsTwoEmptyCardsSkeleton isLoading style={styles.nextPage} testID={`${testID}ResultsFooter`} />
  ) : (
    <View style={styles.end} testID={`${testID}ResultsFooterSpacer`} />
  );
});

/** In place of a page that could not be had. */
export const NextPageFailure = ({ onRetryPress }: { onRetryPress: () => void }) => (
  <View style={styles.failure}>
    <LoadFailureAlert onRetryPress={onRetryPress} />
  </View>
);

type HotelResultsTwoEmptyCardsSkeletonProps = {
  isLoading: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

export function HotelResultsTwoEmptyCardsSkeleton({
  isLoading,
  style,
  testID,
}: HotelResultsTwoEmptyCardsSkeletonProps) {
  return (
    <View style={[styles.cards, style]} testID={testID}>
      <HotelResultsCardSkeleton isLoading={isLoading} />
      <HotelResultsCardSkeleton isLoading={isLoading} />
    </View>
  );
}

const ROOM_FOR_PILLS = 96;

const styles = StyleSheet.create({
  cards: { gap: LayoutDimensions.spacing4x },
  nextPage: { marginTop: LayoutDimensions.spacing4x },
  failure: { marginTop: LayoutDimensions.spacing4x, marginBottom: ROOM_FOR_PILLS },
  end: { height: ROOM_FOR_PILLS },
});
