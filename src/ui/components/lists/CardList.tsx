import type { ReactElement } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { Color } from '../../tokens/color';
import { Device } from '../../tokens/device';
import { LayoutDimensions } from '../../tokens/layoutDimensions';

/** In heights of the visible part: enough rows for a fast swipe. */
const WINDOW_SIZE = 5;

export type CardListProps<T> = {
  items: readonly T[];
  renderRow: (item: T, index: number, isLastItem: boolean) => ReactElement;
  header?: ReactElement;
};

/** A list whose rows form one white card. Only rows near the screen exist; the header scrolls with them. */
export function CardList<T>({ items, renderRow, header }: CardListProps<T>) {
  const marginHorizontal = Device.getHorizontalMarginValueBasedOnScreenSize();
  const lastIndex = items.length - 1;
  return (
    <FlatList
      data={items}
      keyExtractor={(_item, index) => String(index)}
      windowSize={WINDOW_SIZE}
      ListHeaderComponent={header}
      renderItem={({ item, index }) => (
        <View
          style={[
            styles.card,
            { marginHorizontal },
            index === 0 && styles.top,
            index === lastIndex && styles.bottom,
          ]}
        >
          {renderRow(item, index, index === lastIndex)}
        </View>
      )}
    />
  );
}

const radius = LayoutDimensions.spacing2x;

const styles = StyleSheet.create({
  card: { backgroundColor: Color.gray0 },
  top: { borderTopLeftRadius: radius, borderTopRightRadius: radius },
  bottom: { borderBottomLeftRadius: radius, borderBottomRightRadius: radius },
});
