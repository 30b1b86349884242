import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Skeleton, SkeletonBar } from '../../../ui/components/loaders/Skeleton';
import { ShadowView } from '../../../ui/components/ShadowView';
import { Color } from '../../../ui/tokens/color';
import { Device } from '../../../ui/tokens/device';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import { ShadowType } from '../../../ui/tokens/shadows';
import { NextPageFailure } from '../../hotels/results/HotelResultsFooters';
import { CARD_HEIGHT } from './HotelOpenSearchCardItem';
import { type OpenDestination, OpenSearchTitleRow } from './HotelOpenSearchResultsListHeader';

type FooterProps = {
  /** There are further pages. */
  isVisible: boolean;
  /** Asks for the next page again; given when it could not be had. */
  onRetryPress?: () => void;
  testID?: string;
};

/** Stands for the next page. */
export function HotelOpenSearchResultsListFooter({ isVisible, onRetryPress, testID = '' }: FooterProps) {
  if (onRetryPress) {
    return <NextPageFailure onRetryPress={onRetryPress} />;
  }
  return isVisible ? (
    <HotelOpenResultsCardsListSkeleton style={styles.nextPage} testID={`${testID}ResultsFooter`} />
  ) : null;
}

const CARDS = [0, 1, 2, 3, 4];

export const HotelOpenResultsCardsListSkeleton = ({
  style,
  testID,
}: {
  style?: StyleProp<ViewStyle>;
  testID?: string;
}) => (
  <View style={[styles.cards, style]} testID={testID}>
    {CARDS.map((card) => (
      <HotelOpenSearchResultsCardSkeleton key={card} isLoading />
    ))}
  </View>
);

export function HotelOpenSearchResultsCardSkeleton({ isLoading }: { isLoading: boolean }) {
  const Blocks = isLoading ? Skeleton : View;
  return (
    <ShadowView type={ShadowType.shadow6} borderRadius={LayoutDimensions.spacing2x} viewStyle={styles.card}>
      <Blocks style={styles.names}>
        <SkeletonBar width={99} height={24} />
        <SkeletonBar width={66} height={17} />
      </Blocks>
    </ShadowView>
  );
}

type HotelOpenSearchResultsSkeletonProps = {
  isLoading: boolean;
  destination: OpenDestination;
  testID?: string;
};

/** The screen while it loads, with its title. */
export const HotelOpenSearchResultsSkeleton = ({
  isLoading,
  destination,
  testID,
}: HotelOpenSearchResultsSkeletonProps) =>
  isLoading ? (
    <View
      style={[styles.screen, { paddingHorizontal: Device.getHorizontalMarginValueBasedOnScreenSize() }]}
      testID={testID}
    >
      <OpenSearchTitleRow destination={destination}>
        <Skeleton>
          <SkeletonBar width={40} height={20} />
        </Skeleton>
      </OpenSearchTitleRow>
      <HotelOpenResultsCardsListSkeleton />
    </View>
  ) : null;

const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden' },
  cards: { gap: LayoutDimensions.spacing3x },
  nextPage: { marginTop: LayoutDimensions.spacing3x },
  card: {
    justifyContent: 'flex-end',
    height: CARD_HEIGHT,
    padding: LayoutDimensions.spacing4x,
    backgroundColor: Color.gray0,
  },
  names: { gap: LayoutDimensions.spacing },
});
