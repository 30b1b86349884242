import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import { SearchProductsCTA } from './SearchProductsCTA';
import { SearchProductUniqueSellingPoint } from './SearchProductUniqueSellingPoint';

type Props = { onTap: () => void; containerStyle?: StyleProp<ViewStyle> };

/** Holiday packages. */
export function SearchProductBodyForTourOperator(properties: Props) {
  return (
    <SellingPointBody {...properties}>
      <SearchProductUniqueSellingPoint
        image="search_product_usp_to"
        title="mobile_app.search.usp.to.title"
        subtitle="mobile_app.search.usp.to.subtitle"
      />
    </SellingPointBody>
  );
}

export function SearchProductBodyForHotelSunrise(properties: Props) {
  return (
    <SellingPointBody {...properties}>
      <SearchProductUniqueSellingPoint
        image="search_product_usp_hotel"
        title="mobile_app.search.usp.hotel.title"
        subtitle="mobile_app.search.usp.hotel.subtitle"
      />
    </SellingPointBody>
  );
}

export function SearchProductBodyForFrenchTo(properties: Props) {
  return (
    <SellingPointBody {...properties}>
      <SearchProductUniqueSellingPoint
        image="frenchToBanner"
        title="mobile_app.search.french.to.title"
        subtitle="mobile_app.search.french.to.subtitle"
      />
    </SellingPointBody>
  );
}

/** A product that has no fields here: what speaks for it, and the way to its page. */
function SellingPointBody({ onTap, containerStyle, children }: Props & { children: ReactNode }) {
  return (
    <View style={[styles.body, containerStyle]}>
      {children}
      <SearchProductsCTA primary onTap={onTap} testID="SearchMaskFind" />
    </View>
  );
}

const styles = StyleSheet.create({
  body: { gap: LayoutDimensions.spacing6x, paddingVertical: LayoutDimensions.spacing6x },
});
