import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { getLocalizedValueFor } from '../../../localization/localize';
import type { TranslationKey } from '../../../localization/translationKey';
import { Illustration } from '../../../ui/components/illustrations/Illustration';
import type { IllustrationName } from '../../../ui/components/illustrations/illustrations';
import { Text } from '../../../ui/components/Text';
import { Color } from '../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import { SearchProductsCTA } from './SearchProductsCTA';

const IMAGE_HEIGHT = 120;

type SellingPoint = { image: IllustrationName; title: TranslationKey; subtitle: TranslationKey };

/** The products that are searched on web pages. */
type WebPageProduct = 'holiday' | 'hotel-sunrise' | 'french-to';

const sellingPoints: Readonly<Record<WebPageProduct, SellingPoint>> = {
  holiday: {
    image: 'search_product_usp_to',
    title: 'mobile_app.search.usp.to.title',
    subtitle: 'mobile_app.search.usp.to.subtitle',
  },
  'hotel-sunrise': {
    image: 'search_product_usp_hotel',
    title: 'mobile_app.search.usp.hotel.title',
    subtitle: 'mobile_app.search.usp.hotel.subtitle',
  },
  'french-to': {
    image: 'frenchToBanner',
    title: 'mobile_app.search.french.to.title',
    subtitle: 'mobile_app.search.french.to.subtitle',
  },
};

type Props = { productType: WebPageProduct; onTap: () => void; containerStyle?: StyleProp<ViewStyle> };

/** What speaks for a product that has no fields here, and the way to its page. */
export function SearchProductSellingPointBody({ productType, onTap, containerStyle }: Props) {
  const { image, title, subtitle } = sellingPoints[productType];
  return (
    <View style={[styles.body, containerStyle]}>
      <View style={styles.sellingPoint}>
        <Illustration name={image} height={IMAGE_HEIGHT} />
        <Text style={styles.title}>{getLocalizedValueFor(title)}</Text>
        <Text style={styles.subtitle}>{getLocalizedValueFor(subtitle)}</Text>
      </View>
      <SearchProductsCTA primary onTap={onTap} testID="SearchMaskFind" />
    </View>
  );
}

const styles = StyleSheet.create({
  body: { gap: LayoutDimensions.spacing6x, paddingVertical: LayoutDimensions.spacing6x },
  sellingPoint: { alignItems: 'center', gap: LayoutDimensions.spacing2x },
  title: generateFontStyleWith(FontFamily.ubuntuBold, FontType.title3, FontAlignment.center, Color.gray800),
  subtitle: generateFontStyleWith(
    FontFamily.ubuntuRegular,
    FontType.body2,
    FontAlignment.center,
    Color.gray400,
  ),
});
