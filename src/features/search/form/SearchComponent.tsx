import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ShadowView } from '../../../ui/components/ShadowView';
import { Color } from '../../../ui/tokens/color';
import { Device } from '../../../ui/tokens/device';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import { ShadowType } from '../../../ui/tokens/shadows';
import type { SearchProductViewModel } from '../model/searchProductViewModel';
import { SearchProductType } from '../model/searchVocabulary';
import { searchTrackingHelper } from '../tracking/searchTrackingHelper';
import { SearchProductBody, type SearchProductBodyProps } from './SearchProductBody';
import {
  SearchProductBodyForFrenchTo,
  SearchProductBodyForHotelSunrise,
  SearchProductBodyForTourOperator,
} from './SearchProductSellingPointBodies';
import { SearchProductsCTA } from './SearchProductsCTA';
import { SearchProductsHeader } from './SearchProductsHeader';

type BodyProps = Omit<SearchProductBodyProps, 'onTap' | 'containerStyle' | 'testID'> & {
  selectedProduct?: SearchProductViewModel;
  onSearchTap: () => void;
};

type Props = BodyProps & {
  products: readonly SearchProductViewModel[];
  onProductTap: (product: SearchProductViewModel) => void;
  onFindTap: () => void;
  showShadow: boolean;
  /** The whole form; otherwise the tabs and a button that leads to it. */
  expanded: boolean;
  style?: StyleProp<ViewStyle>;
};

export function SearchComponent({
  products,
  onProductTap,
  onFindTap,
  showShadow,
  expanded,
  style,
  ...body
}: Props) {
  const margin = Device.getHorizontalMarginValueBasedOnScreenSize();
  return (
    <ShadowView
      type={showShadow ? ShadowType.shadow10 : ShadowType.none}
      borderRadius={expanded ? 0 : LayoutDimensions.spacing4x}
      viewStyle={[styles.card, !expanded && [styles.collapsedCard, { marginHorizontal: margin }], style]}
    >
      <SearchProductsHeader
        products={products}
        selectedProduct={body.selectedProduct}
        expanded={expanded}
        onTap={onProductTap}
      />
      <View style={[styles.content, expanded && [styles.form, { paddingHorizontal: margin }]]}>
        {expanded ? (
          <SearchProductBodySwitch {...body} />
        ) : (
          <SearchProductsCTA primary={false} onTap={onFindTap} testID="HomeFind" />
        )}
      </View>
    </ShadowView>
  );
}

/** Products of web pages have no fields of their own. */
function SearchProductBodySwitch({ selectedProduct, onSearchTap, ...body }: BodyProps) {
  const openPage = () => {
    onSearchTap();
    searchTrackingHelper.trackToSecondarySearchTap(body.productType);
  };
  switch (selectedProduct?.type) {
    case SearchProductType.holiday:
      return <SearchProductBodyForTourOperator onTap={openPage} />;
    case SearchProductType.hotelSunrise:
      return <SearchProductBodyForHotelSunrise onTap={openPage} />;
    case SearchProductType.frenchTo:
      return <SearchProductBodyForFrenchTo onTap={openPage} />;
    default:
      return <SearchProductBody {...body} onTap={onSearchTap} />;
  }
}

const styles = StyleSheet.create({
  card: { backgroundColor: Color.gray0 },
  collapsedCard: { borderWidth: 1, borderColor: Color.gray100 },
  content: { padding: LayoutDimensions.spacing4x },
  // The white cards of the fields stand out on it.
  form: { backgroundColor: Color.gray50 },
});
