import { isValidElement, type ReactElement, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { getLocalizedValueFor } from '../../../localization/localize';
import { Text } from '../../../ui/components/Text';
import { Color } from '../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import type { PromotionType } from '../promotionType';
import { getPriceColorFromPromotionType } from './promotionStyles';

type HotelPriceDetailsProps = {
  productLabel: string;
  /** Gives the price its colour. */
  mainPromotionType?: PromotionType;
  /** The price was found a while ago and may have changed. */
  isCachedPrice?: boolean;
  price: string;
  /** What the price is for: "/night". */
  priceText?: string;
  strikethroughPrice?: string;
  /** Stands before the prices; a text is struck through. */
  strikethroughPriceText?: string | ReactElement;
  totalPriceDisplayText?: string;
  hideFullPrice?: boolean;
  showProductLabel?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  rowStyle?: StyleProp<ViewStyle>;
};

export function HotelPriceDetails({
  productLabel,
  mainPromotionType,
  isCachedPrice = false,
  price,
  priceText,
  strikethroughPrice,
  strikethroughPriceText,
  totalPriceDisplayText,
  hideFullPrice = false,
  showProductLabel = false,
  containerStyle,
  rowStyle,
}: HotelPriceDetailsProps) {
  const priceColor = { color: getPriceColorFromPromotionType(mainPromotionType) };
  return (
    <View style={[styles.column, containerStyle]}>
      {showProductLabel && (
        <View style={rowStyle} testID={`ProductLabel-${productLabel}`}>
          <Text style={styles.productLabel}>{productLabel.toUpperCase()}</Text>
        </View>
      )}
      <View style={[styles.row, rowStyle]}>
        {isCachedPrice && (
          <Text style={styles.small}>{getLocalizedValueFor('mobile_app.search.cards.hdp.price.from')}</Text>
        )}
        {isValidElement(strikethroughPriceText)
          ? strikethroughPriceText
          : Boolean(strikethroughPriceText) && <StruckPrice>{strikethroughPriceText}</StruckPrice>}
        {Boolean(strikethroughPrice) && strikethroughPrice !== price && (
          <StruckPrice>{strikethroughPrice}</StruckPrice>
        )}
        <Text style={[styles.price, priceColor]}>
          {price}
          <Text style={[styles.small, priceColor]}>{separate(priceText)}</Text>
        </Text>
      </View>
      {!hideFullPrice && Boolean(totalPriceDisplayText) && (
        <View style={rowStyle}>
          <Text style={styles.total}>{totalPriceDisplayText}</Text>
        </View>
      )}
    </View>
  );
}

/** Who hears two prices doesn't know which one holds. */
const StruckPrice = ({ children }: { children: ReactNode }) => (
  <Text aria-hidden style={styles.struck}>
    {children}
  </Text>
);

/** "£65/night", but "£65 room/night". */
const separate = (priceText = '') => (/^[^/]/.test(priceText) ? ` ${priceText}` : priceText);

const { right } = FontAlignment;
const small = generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body2, right, Color.gray400);

const styles = StyleSheet.create({
  column: { alignItems: 'flex-end' },
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'baseline',
    justifyContent: 'flex-end',
    columnGap: LayoutDimensions.spacing1Half,
  },
  productLabel: generateFontStyleWith(FontFamily.ubuntuBold, FontType.body3, right, Color.product_label),
  small,
  struck: { ...small, textDecorationLine: 'line-through' },
  price: generateFontStyleWith(FontFamily.ubuntuBold, FontType.extraLarge, right, Color.primary400),
  total: generateFontStyleWith(FontFamily.ubuntuBold, FontType.extraSmall, right, Color.gray800),
});
