import { FlashList, type FlashListRef, type ListRenderItem } from '@shopify/flash-list';
import { type ReactElement, type Ref, useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import { ListCell } from '../../../platform/ListCell';
import { growingList } from '../../../ui/components/lists/growingList';
import { Device } from '../../../ui/tokens/device';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import { HotelOpenSearchCardItem } from './HotelOpenSearchCardItem';
import type { OpenSearchCard } from './openSearchCard';

export type HotelOpenSearchResultsListProps = {
  cards: readonly OpenSearchCard[];
  onCardPress: (productId: number, position: number) => void;
  listEmptyComponent?: ReactElement;
  listHeaderComponent?: ReactElement;
  listFooterComponent?: ReactElement;
  onEndReached?: () => void;
  /** Begins the test id of every card. */
  testID?: string;
  ref?: Ref<FlashListRef<OpenSearchCard>>;
};

/** Destinations, one under the other. */
export function HotelOpenSearchResultsList({
  cards,
  onCardPress,
  listEmptyComponent,
  listHeaderComponent,
  listFooterComponent,
  onEndReached,
  testID = '',
  ref,
}: HotelOpenSearchResultsListProps) {
  const renderItem: ListRenderItem<OpenSearchCard> = useCallback(
    ({ item: { productId, ...card }, index }) => (
      <HotelOpenSearchCardItem
        {...card}
        testID={`${testID}OpenCard#${index}`}
        onCardPress={() => onCardPress(productId, index)}
      />
    ),
    [onCardPress, testID],
  );
  return (
    <FlashList
      {...growingList}
      ref={ref}
      data={cards}
      keyExtractor={getKey}
      renderItem={renderItem}
      CellRendererComponent={ListCell}
      showsVerticalScrollIndicator={false}
      ItemSeparatorComponent={Gap}
      ListEmptyComponent={listEmptyComponent}
      ListHeaderComponent={listHeaderComponent}
      ListFooterComponent={listFooterComponent}
      onEndReachedThreshold={1}
      onEndReached={onEndReached}
      contentContainerStyle={{ paddingHorizontal: Device.getHorizontalMarginValueBasedOnScreenSize() }}
      testID={testID}
    />
  );
}

const getKey = ({ productId }: OpenSearchCard) => String(productId);

function Gap() {
  return <View style={styles.gap} />;
}

const styles = StyleSheet.create({ gap: { height: LayoutDimensions.spacing3x } });
