import { FlashList, type ListRenderItem } from '@shopify/flash-list';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Device } from '../../../ui/tokens/device';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import { HotelResultsCardSkeleton } from '../cards/HotelResultsCardSkeleton';
import type { PartialHotelProduct } from '../hotelProduct';
import { HotelResultsTwoEmptyCardsSkeleton } from './HotelResultsFooters';
import { HotelResultsSkeletonHeader } from './HotelResultsListHeader';

export type HotelResultsSkeletonProps = {
  isLoading: boolean;
  /** Hotels that have been found before all prices are in. */
  partialHotelProducts?: readonly PartialHotelProduct[];
  testID?: string;
  children?: ReactNode;
};

/** The results while they load, then its children. */
export function HotelResultsSkeleton({
  isLoading,
  partialHotelProducts = [],
  testID,
  children,
}: HotelResultsSkeletonProps) {
  if (!isLoading) {
    return children;
  }
  const margin = { paddingHorizontal: Device.getHorizontalMarginValueBasedOnScreenSize() };
  return (
    <View style={styles.list} testID={testID}>
      {partialHotelProducts.length > 0 ? (
        <FlashList
          data={partialHotelProducts}
          keyExtractor={getKey}
          renderItem={renderCard}
          showsVerticalScrollIndicator={false}
          ItemSeparatorComponent={Gap}
          ListHeaderComponent={<HotelResultsSkeletonHeader isLoading />}
          contentContainerStyle={margin}
        />
      ) : (
        <View style={[styles.empty, margin]}>
          <HotelResultsSkeletonHeader isLoading />
          <HotelResultsTwoEmptyCardsSkeleton isLoading />
        </View>
      )}
    </View>
  );
}

const getKey = ({ id }: PartialHotelProduct) => String(id);
const renderCard: ListRenderItem<PartialHotelProduct> = ({ item }) => (
  <HotelResultsCardSkeleton isLoading partialHotelProduct={item} />
);

function Gap() {
  return <View style={styles.gap} />;
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  empty: { flex: 1, overflow: 'hidden' },
  gap: { height: LayoutDimensions.spacing4x },
});
