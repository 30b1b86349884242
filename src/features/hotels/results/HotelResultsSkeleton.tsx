import { FlashList, type ListRenderItem } from '@shopify/flash-list';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Device } from '../../../ui/tokens/device';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import { HotelResultsCardSkeleton } from '../cards/HotelResultsCardSkeleton';
import type { PartialHotelProduct } from '../hotelProduct';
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
  return (
    <View style={styles.list} testID={testID}>
      <FlashList<PartialHotelProduct | undefined>
        data={partialHotelProducts.length > 0 ? partialHotelProducts : EMPTY_CARDS}
        keyExtractor={getKey}
        renderItem={renderCard}
        showsVerticalScrollIndicator={false}
        ItemSeparatorComponent={Gap}
        ListHeaderComponent={<HotelResultsSkeletonHeader isLoading />}
        contentContainerStyle={{ paddingHorizontal: Device.getHorizontalMarginValueBasedOnScreenSize() }}
      />
    </View>
  );
}

const EMPTY_CARDS = [undefined, undefined];
const getKey = (hotel: PartialHotelProduct | undefined, index: number) => String(hotel?.id ?? index);
const renderCard: ListRenderItem<PartialHotelProduct | undefined> = ({ item }) => (
  <HotelResultsCardSkeleton isLoading partialHotelProduct={item} />
);

function Gap() {
  return <View style={styles.gap} />;
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  gap: { height: LayoutDimensions.spacing4x },
});
