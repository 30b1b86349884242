import { StyleSheet, View } from 'react-native';
import { getLocalizedValueFor } from '../../../localization/localize';
import { Icon } from '../../../ui/components/icons/Icon';
import { Text } from '../../../ui/components/Text';
import { Color } from '../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';

/** In place of a hotel's price. */
export function SoldOutLine() {
  return (
    <View style={styles.line}>
      <Icon name="information" size={16} color={Color.warning800} />
      <Text style={styles.text}>{getLocalizedValueFor('mobile_app.search.hotel.soldout')}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: LayoutDimensions.spacing2x },
  text: {
    ...generateFontStyleWith(FontFamily.ubuntuBold, FontType.body2, FontAlignment.left, Color.warning800),
    flexShrink: 1,
  },
});
