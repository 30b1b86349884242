import { memo, type ReactElement } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { Color } from '../../tokens/color';
import { Device } from '../../tokens/device';
import { LayoutDimensions } from '../../tokens/layoutDimensions';

/** In heights of the visible part: enough rows for a fast swipe. */
const WINDOW_SIZE = 5;

type RenderRow<T> = (item: T, index: number, isLastItem: boolean) => ReactElement;

type CardListProps<T> = {
  items: readonly T[];
  renderRow: RenderRow<T>;
  header?: ReactElement;
};

/** A list whose rows form one white card. Only rows near the screen exist; the header scrolls with them. */
export function CardList<T>({ items, renderRow, header }: CardListProps<T>) {
  return (
    <FlatList
      data={items}
      keyExtractor={(_item, index) => String(index)}
      windowSize={WINDOW_SIZE}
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
