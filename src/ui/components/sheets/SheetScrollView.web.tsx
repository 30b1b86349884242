import { useRef } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import type { SheetScrollViewProps } from './SheetScrollView';
import { useTopOfContent } from './useTopOfContent';

/** A list without rows of its own: long lists among its children draw only what is near the screen. */
const NO_ROWS: never[] = [];

/** The scrolling content of a sheet. The sheet reads from the page how far it is scrolled. */
export function SheetScrollView({
  children,
  contentContainerStyle,
  contentKey,
  ...props
}: SheetScrollViewProps) {
  const list = useRef<FlatList<never>>(null);
  useTopOfContent(list, contentKey);
  return (
    <FlatList
      {...props}
      ref={list}
      data={NO_ROWS}
      renderItem={null}
      // biome-ignore lint/complexity/noUselessFragments: the list wants an element, children may be anything
      ListHeaderComponent={<>{children}</>}
      ListHeaderComponentStyle={[styles.content, contentContainerStyle]}
      contentContainerStyle={styles.content}
      showsVerticalScrollIndicator={false}
      // Texts alone take no focus, and the arrow keys have to scroll them, too.
      tabIndex={0}
    />
  );
}

const styles = StyleSheet.create({
  // Short content can spread over the sheet.
  content: { flexGrow: 1 },
});
