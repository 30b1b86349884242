import { StyleSheet, View } from 'react-native';
import { getLocalizedValueFor } from '../../../../localization/localize';
import { Icon } from '../../../../ui/components/icons/Icon';
import { Text } from '../../../../ui/components/Text';
import { Color } from '../../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../../ui/tokens/layoutDimensions';

type HotelDetailFooterTextProps = {
  soldOut: boolean;
  /** Per night and room. */
  price?: string;
  roomsCount: number;
};

export function HotelDetailFooterText({ soldOut, price, roomsCount }: HotelDetailFooterTextProps) {
  if (soldOut) {
    return (
      <View style={styles.row} testID="HotelDetailFooterTextSoldOut">
        <Icon name="information" size={20} color={Color.warning800} />
        <Text numberOfLines={3} style={styles.soldOut} testID="HotelDetailFooterTextSoldOutText">
          {getLocalizedValueFor('mobile_app.hdp.detail.fully_booked.soldout')}
        </Text>
      </View>
    );
  }
  if (!price) {
    return null;
  }
  const room = roomsCount > 1 ? getLocalizedValueFor('mobile_app.hdp.detail.room') : '';
  return (
    <Text style={styles.text} testID="HotelDetailFooterTextPrice">
      {`${getLocalizedValueFor('mobile_app.search.cards.hdp.price.from')} `}
      <Text style={styles.price}>{price}</Text>
      {` ${room}/${getLocalizedValueFor('mobile_app.search.cards.night')}`}
    </Text>
  );
}

const { left } = FontAlignment;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: LayoutDimensions.spacing2x },
  soldOut: {
    ...generateFontStyleWith(FontFamily.ubuntuBold, FontType.body2, left, Color.warning800),
    flex: 1,
  },
  text: generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body2, left, Color.gray800),
  price: generateFontStyleWith(FontFamily.ubuntuBold, FontType.title2, left, Color.gray800),
});
