import { StyleSheet, View } from 'react-native';
import { getLocalizedValueFor } from '../../../localization/localize';
import { Icon } from '../../../ui/components/icons/Icon';
import { Text } from '../../../ui/components/Text';
import { Touchable } from '../../../ui/components/Touchable';
import { Color } from '../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import type { PromotionType } from '../promotionType';
import {
  getPromotionHotelMapMarkerIconStyle,
  getPromotionHotelMapMarkerSelectionColor,
  mapShadow,
} from './markerStyles';

type HotelMapMarkerProps = {
  /** For those who don't see where it stands. */
  hotelName: string;
  /** None for a hotel that is sold out. */
  price?: string;
  mainPromotionType?: PromotionType;
  isSelected: boolean;
  /** Without its price, which would cover another one. */
  isSmall: boolean;
  /** How far from the middle a small one can be pressed. */
  reach?: number;
  onPress: () => void;
};

/** The price of a hotel, whose tip stands on it. */
export function HotelMapMarker({
  hotelName,
  price,
  mainPromotionType,
  isSelected,
  isSmall,
  reach = SMALL / 2,
  onPress,
}: HotelMapMarkerProps) {
  const promotion = getPromotionHotelMapMarkerIconStyle(mainPromotionType);
  const isSoldOut = price === undefined;
  const isDot = isSmall || isSoldOut;
  const color = isSelected ? getPromotionHotelMapMarkerSelectionColor(mainPromotionType) : Color.gray0;
  return (
    <Touchable
      aria-label={`${hotelName}, ${price ?? getLocalizedValueFor('mobile_app.search.hotel.soldout')}`}
      accessibilityState={{ selected: isSelected }}
      hitSlop={isDot ? undefined : HIT_SLOP}
      style={isDot ? [styles.reach, { width: 2 * reach, height: 2 * reach }] : styles.marker}
      testID="HotelMapMarker"
      onPress={onPress}
    >
      {isDot ? (
        <View style={[styles.small, isSoldOut && styles.soldOut]} />
      ) : (
        <>
          <View style={[styles.box, { backgroundColor: color }]}>
            {promotion && (
              <View style={[styles.icon, { backgroundColor: promotion.backgroundColor }]}>
                <Icon name={promotion.icon} size={14} color={Color.gray0} />
              </View>
            )}
            <Text numberOfLines={1} style={[styles.price, isSelected && styles.selectedPrice]}>
              {price}
            </Text>
          </View>
          <View style={[styles.tip, { borderTopColor: color }]} />
        </>
      )}
    </Touchable>
  );
}

const BOX = 26;
const TIP = 6;
/** Makes it as high as a finger. */
const HIT_SLOP = { top: 6, bottom: 6, left: 2, right: 2 };
const SMALL = 14;
const RADIUS = LayoutDimensions.spacing2x;

const styles = StyleSheet.create({
  // The centre of the whole stands on the hotel: as much room below the tip as there is above it.
  marker: { alignItems: 'center', marginBottom: BOX + TIP, pointerEvents: 'auto' },
  reach: { alignItems: 'center', justifyContent: 'center', pointerEvents: 'auto' },
  small: {
    width: SMALL,
    height: SMALL,
    borderWidth: 2,
    borderRadius: SMALL / 2,
    borderColor: Color.gray0,
    backgroundColor: Color.primary400,
    boxShadow: mapShadow,
  },
  soldOut: { backgroundColor: Color.gray400 },
  box: {
    flexDirection: 'row',
    alignItems: 'stretch',
    height: BOX,
    borderRadius: RADIUS,
    boxShadow: mapShadow,
  },
  icon: {
    justifyContent: 'center',
    paddingHorizontal: LayoutDimensions.spacing,
    borderTopLeftRadius: RADIUS,
    borderBottomLeftRadius: RADIUS,
  },
  price: {
    ...generateFontStyleWith(FontFamily.ubuntuBold, FontType.body2, FontAlignment.center, Color.gray800),
    alignSelf: 'center',
    paddingHorizontal: LayoutDimensions.spacing1Half,
  },
  selectedPrice: { color: Color.gray0 },
  tip: {
    width: 0,
    height: 0,
    borderLeftWidth: TIP,
    borderRightWidth: TIP,
    borderTopWidth: TIP,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
  },
});
