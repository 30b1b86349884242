import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Color } from '../../../../ui/tokens/color';
import { getColumnHeights } from './getColumnHeights';

const HISTOGRAM_HEIGHT = 50;
const MINIMUM_HEIGHT = HISTOGRAM_HEIGHT / 10;
/** Of its share of the width. */
const COLUMN_WIDTH = 0.8;

/** How many hotels there are at each price, the lowest first. */
export function BudgetHistogram({ counts }: { counts: readonly number[] }) {
  const heights = useMemo(() => getColumnHeights(counts, HISTOGRAM_HEIGHT, MINIMUM_HEIGHT), [counts]);
  const width = `${(100 * COLUMN_WIDTH) / counts.length}%` as const;
  return (
    <View aria-hidden style={styles.columns} testID="BudgetHistogram">
      {heights.map((height, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: columns have no identity beyond their place
        <View key={index} style={[styles.column, { width, height }]} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  columns: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'space-between',
    height: HISTOGRAM_HEIGHT,
    pointerEvents: 'none',
  },
  column: { borderTopLeftRadius: 2, borderTopRightRadius: 2, backgroundColor: Color.primary24 },
});
