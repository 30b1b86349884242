import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { css } from 'react-native-reanimated';
import { Color } from '../../../ui/tokens/color';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';

const POINT_WIDTH = 6;
const SELECTED_POINT_WIDTH = 31;

type Props = { numberOfItems: number; currentPage: number };

/** A row of dots of which the one of the shown page is drawn out. */
export const DottedPagination = memo(function DottedPagination({ numberOfItems, currentPage }: Props) {
  return (
    <View style={styles.row}>
      {Array.from({ length: numberOfItems }, (_, page) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a dot is its position
        <PaginationDot key={page} isSelected={page === currentPage} />
      ))}
    </View>
  );
});

const PaginationDot = ({ isSelected }: { isSelected: boolean }) => (
  <Animated.View style={[dotStyles.dot, isSelected && dotStyles.selected]} />
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    justifyContent: 'center',
    gap: LayoutDimensions.spacing2x,
    marginTop: LayoutDimensions.spacing3x,
    marginBottom: LayoutDimensions.spacing8x,
  },
});

const dotStyles = css.create({
  dot: {
    width: POINT_WIDTH,
    height: 6,
    borderRadius: 10,
    backgroundColor: Color.gray200,
    transitionProperty: ['width', 'backgroundColor'],
    transitionDuration: '300ms',
  },
  selected: { width: SELECTED_POINT_WIDTH, backgroundColor: Color.primary400 },
});
