import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Icon } from '../../../ui/components/icons/Icon';
import { Color } from '../../../ui/tokens/color';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import { getTourCategoryImage } from './getTourCategoryImage';

/** The interests of a tour as small pictures. */
export function TourCategoryChips({
  categories,
  style,
}: {
  categories: readonly string[];
  style?: StyleProp<ViewStyle>;
}) {
  return (
    <View style={[styles.row, style]}>
      {categories.map((category) => {
        const image = getTourCategoryImage(category);
        return (
          <View key={category} accessible aria-label={category} role="img" style={styles.chip}>
            {image && <Icon name={image} size={16} color={Color.gray800} />}
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: LayoutDimensions.spacing2x },
  chip: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: LayoutDimensions.spacing10x,
    height: LayoutDimensions.spacing8x,
    borderRadius: LayoutDimensions.spacing4x,
    backgroundColor: Color.gray50,
  },
});
