import { FlashList, type ListRenderItem } from '@shopify/flash-list';
import { GridCell } from '../../../platform/ListCell';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import type { FavouriteCitySection } from '../favouriteRecords';
import { FavouritesCitiesSectionsItemContainer } from './FavouritesCitiesSectionsItemContainer';

/** A tile for each city, two in a row. */
export function FavouritesCitiesSections({ sections }: { sections: readonly FavouriteCitySection[] }) {
  return (
    <FlashList
      data={sections}
      numColumns={2}
      keyExtractor={getKey}
      renderItem={renderItem}
      CellRendererComponent={GridCell}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={contentStyle}
    />
  );
}

const getKey = ({ id }: FavouriteCitySection) => String(id);
const renderItem: ListRenderItem<FavouriteCitySection> = ({ item }) => (
  <FavouritesCitiesSectionsItemContainer section={item} />
);

// With the margins of the tiles they begin where the title of the screen does.
const contentStyle = { paddingHorizontal: LayoutDimensions.spacing2x };
