import { type RefObject, useEffect } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';

/** While cards come and go, the list is left alone. */
const REST = 250;

const places = new WeakMap<Element, number>();
const timers = new WeakMap<Element, ReturnType<typeof setTimeout>>();

type ListCellProps = ViewProps & { index: number; ref: RefObject<unknown> };

/**
 * Holds a card of a `FlashList` with one column, as its `CellRendererComponent`. A list that is first drawn while its
 * screen still grows into place measures itself too narrow, and would keep its cards so.
 */
export const ListCell = ({ style, ...cell }: ListCellProps) => (
  <GridCell {...cell} style={[style, styles.wholeRow]} />
);

/**
 * Holds a card of a `FlashList` with several columns. The list reuses cards for other places without moving them in
 * the page, where keyboard and screen readers would meet them in an older order.
 */
export function GridCell({ index, ref, ...view }: ListCellProps) {
  useEffect(() => {
    const cell = ref.current;
    if (cell instanceof Element && cell.parentElement) {
      const list = cell.parentElement;
      places.set(cell, index);
      clearTimeout(timers.get(list));
      timers.set(
        list,
        setTimeout(() => putInOrder(list), REST),
      );
    }
  }, [index, ref]);
  return <View {...view} ref={ref as RefObject<View | null>} />;
}

/** Moves few cards: after scrolling, those in the middle mostly stand right. */
function putInOrder(list: Element): void {
  const cells = [...list.children].sort((one, other) => (places.get(one) ?? 0) - (places.get(other) ?? 0));
  const focused = cells.findIndex((cell) => cell.contains(document.activeElement));
  // A card that is moved loses the focus.
  const fixed = focused < 0 ? Math.floor(cells.length / 2) : focused;
  for (let index = fixed - 1; index >= 0; index--) {
    if (cells[index].nextSibling !== cells[index + 1]) {
      cells[index + 1].before(cells[index]);
    }
  }
  for (let index = fixed + 1; index < cells.length; index++) {
    if (cells[index].previousSibling !== cells[index - 1]) {
      cells[index - 1].after(cells[index]);
    }
  }
}

const styles = StyleSheet.create({
  wholeRow: { width: '100%' },
});
