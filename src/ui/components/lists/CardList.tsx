import { memo, type ReactElement } from 'react';
import { FlatList, Platform, StyleSheet, View } from 'react-native';
import { Color } from '../../tokens/color';
import { Device } from '../../tokens/device';
import { LayoutDimensions } from '../../tokens/layoutDimensions';

/**
 * In heights of the visible part: enough rows for a fast swipe. In browsers the Tab key leads through all of them, which
 * follow soon after the first ones.
 */
const extent =
  Platform.OS === 'web'
    ? { windowSize: Number.MAX_SAFE_INTEGER, maxToRenderPerBatch: 50 }
    : { windowSize: 5 };

type RenderRow<T> = (item: T, index: number, isLastItem: boolean) => ReactElement;

type CardListProps<T> = {
  items: readonly T[];
  renderRow: RenderRow<T>;
  header?: ReactElement;
};

/** A list whose rows form one white card. On phones only rows near the screen exist; the header scrolls with them. */
export function CardList<T>({ items, renderRow, header }: CardListProps<T>) {
  return (
    <FlatList
      data={items}
      keyExtractor={(_item, index) => String(index)}
      {...extent}
      ListHeaderComponent={header}
      renderItem={({ item, index }) => (
        <Row item={item} index={index} isLastItem={index === items.length - 1} renderRow={renderRow} />
      )}
    />
  );
}

type RowProps<T> = { item: T; index: number; isLastItem: boolean; renderRow: RenderRow<T> };

/** Scrolling draws new rows only. */
const Row = memo(function Row<T>({ item, index, isLastItem, renderRow }: RowProps<T>) {
  const marginHorizontal = Device.getHorizontalMarginValueBasedOnScreenSize();
  return (
    <View style={[styles.card, { marginHorizontal }, index === 0 && styles.top, isLastItem && styles.bottom]}>
      {renderRow(item, index, isLastItem)}
    </View>
  );
}) as <T>(props: RowProps<T>) => ReactElement;

const radius = LayoutDimensions.spacing2x;

const styles = StyleSheet.create({
  card: { backgroundColor: Color.gray0 },
  top: { borderTopLeftRadius: radius, borderTopRightRadius: radius },
  bottom: { borderBottomLeftRadius: radius, borderBottomRightRadius: radius },
});
