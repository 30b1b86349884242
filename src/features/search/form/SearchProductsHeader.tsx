import { StyleSheet, View } from 'react-native';
import { getLocalizedValueFor } from '../../../localization/localize';
import { Icon } from '../../../ui/components/icons/Icon';
import { Text } from '../../../ui/components/Text';
import { Touchable } from '../../../ui/components/Touchable';
import { Color } from '../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import type { SearchProductViewModel } from '../model/searchProductViewModel';

const LINE_HEIGHT = 2;
const ICON_SIZE = 20;

type HeaderProps = {
  products: readonly SearchProductViewModel[];
  selectedProduct?: SearchProductViewModel;
  onTap: (product: SearchProductViewModel) => void;
  expanded: boolean;
};

/** The tabs of the products. */
export function SearchProductsHeader({ products, selectedProduct, onTap, expanded }: HeaderProps) {
  return (
    <View role="tablist" style={styles.row}>
      <View style={styles.baseLine} />
      {products.map((product) => (
        <SearchProductHeaderItem
          key={product.type}
          searchProduct={product}
          selected={product.type === selectedProduct?.type}
          expanded={expanded}
          onTap={() => onTap(product)}
        />
      ))}
    </View>
  );
}

type ItemProps = {
  searchProduct: SearchProductViewModel;
  selected: boolean;
  onTap: () => void;
  expanded: boolean;
};

function SearchProductHeaderItem({ searchProduct, selected, onTap, expanded }: ItemProps) {
  const title = getLocalizedValueFor(searchProduct.titleKey);
  const color = selected ? Color.primary400 : Color.gray800;
  return (
    <Touchable
      accessibilityRole="tab"
      aria-label={title}
      aria-selected={selected}
      style={styles.tab}
      testID={`${searchProduct.type}SearchHeaderTab`}
      onPress={onTap}
    >
      <View style={[styles.content, expanded && styles.wideContent]}>
        <Icon name={searchProduct.icon} size={ICON_SIZE} color={color} />
        <Text numberOfLines={1} style={[styles.title, { color }]}>
          {title}
        </Text>
      </View>
      <View style={[styles.underline, selected && styles.selectedUnderline]} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center' },
  // Drawn first, so that the selected tab's line covers it.
  baseLine: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    height: LINE_HEIGHT,
    backgroundColor: Color.gray50,
  },
  tab: { flexShrink: 1 },
  content: {
    alignItems: 'center',
    gap: LayoutDimensions.spacing,
    paddingTop: LayoutDimensions.spacing3x,
    paddingBottom: LayoutDimensions.spacing2x,
    paddingHorizontal: LayoutDimensions.spacing2x,
  },
  wideContent: { paddingHorizontal: LayoutDimensions.spacing3x },
  title: generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body2, FontAlignment.center, Color.gray800),
  underline: { height: LINE_HEIGHT, backgroundColor: Color.gray50 },
  selectedUnderline: { backgroundColor: Color.primary400 },
});
