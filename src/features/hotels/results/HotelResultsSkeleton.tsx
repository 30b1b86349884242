import { FlashList, type ListRenderItem } from '@shopify/flash-list';
import type { ReactElement, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ListCell } from '../../../platform/ListCell';
import { ListGap } from '../../../ui/components/lists/ListGap';
import { Color } from '../../../ui/tokens/color';
import { Device } from '../../../ui/tokens/device';
import { useInert } from '../../../ui/utilities/useInert';
import { HotelResultsCardSkeleton } from '../cards/HotelResultsCardSkeleton';
import type { PartialHotelProduct } from '../hotelProduct';
import { HotelResultsTwoEmptyCardsSkeleton } from './HotelResultsFooters';
import { HotelResultsSkeletonHeader } from './HotelResultsListHeader';

export type HotelResultsSkeletonProps = {
  isLoading: boolean;
  /** Hotels that have been found before all prices are in. */
  partialHotelProducts?: readonly PartialHotelProduct[];
  /** Stands above the cards; the line of the hotel results when left out. */
  header?: ReactElement;
  testID?: string;
  children?: ReactNode;
};

/**
 * Lies over its children, the list of results, while they load. The list stays below: a new order then only changes its
 * cards, and the first cards of a search find it ready.
 */
export function HotelResultsSkeleton({
  isLoading,
  partialHotelProducts = [],
  header = <HotelResultsSkeletonHeader isLoading />,
  testID,
  children,
}: HotelResultsSkeletonProps) {
  const results = useInert(isLoading);
  return (
    <View style={styles.screen}>
      <View ref={results} aria-hidden={isLoading} style={styles.screen}>
        {children}
      </View>
      {isLoading && (
        <View style={styles.skeleton} testID={testID}>
          <Placeholders partialHotelProducts={partialHotelProducts} header={header} />
        </View>
      )}
    </View>
  );
}

type PlaceholdersProps = { partialHotelProducts: readonly PartialHotelProduct[]; header: ReactElement };

function Placeholders({ partialHotelProducts, header }: PlaceholdersProps) {
  const margin = { paddingHorizontal: Device.getHorizontalMarginValueBasedOnScreenSize() };
  return partialHotelProducts.length > 0 ? (
    <FlashList
      data={partialHotelProducts}
      keyExtractor={getKey}
      renderItem={renderCard}
      showsVerticalScrollIndicator={false}
      // Nothing in it takes the focus, and it can be longer than the screen.
      tabIndex={0}
      CellRendererComponent={ListCell}
      ItemSeparatorComponent={ListGap}
      ListHeaderComponent={header}
      contentContainerStyle={margin}
    />
  ) : (
    <View style={margin}>
      {header}
      <HotelResultsTwoEmptyCardsSkeleton isLoading />
    </View>
  );
}

const getKey = ({ id }: PartialHotelProduct) => String(id);
const renderCard: ListRenderItem<PartialHotelProduct> = ({ item }) => (
  <HotelResultsCardSkeleton isLoading partialHotelProduct={item} />
);

const styles = StyleSheet.create({
  screen: { flex: 1 },
  skeleton: { ...StyleSheet.absoluteFill, overflow: 'hidden', backgroundColor: Color.gray0 },
});
