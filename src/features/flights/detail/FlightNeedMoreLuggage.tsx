import { StyleSheet, View } from 'react-native';
import { getLocalizedValueFor } from '../../../localization/localize';
import { Illustration } from '../../../ui/components/illustrations/Illustration';
import { Text } from '../../../ui/components/Text';
import { Color } from '../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';

/** Tells that luggage can still be added. */
export function FlightNeedMoreLuggage() {
  return (
    <View style={styles.box}>
      <Illustration name="luggage" style={styles.picture} />
      <View style={styles.words}>
        <Text style={styles.title}>
          {getLocalizedValueFor('mobile_app.flight.detail.purchase_baggage.title')}
        </Text>
        <Text style={styles.body}>
          {getLocalizedValueFor('mobile_app.flight.detail.purchase_baggage.body')}
        </Text>
      </View>
    </View>
  );
}

const { left } = FontAlignment;

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: LayoutDimensions.spacing4x,
    marginTop: LayoutDimensions.spacing6x,
    padding: LayoutDimensions.spacing4x,
    borderWidth: 1,
    borderColor: Color.gray100,
    borderRadius: LayoutDimensions.spacing2x,
    backgroundColor: Color.gray0,
  },
  picture: { width: 64, height: 64 },
  words: { flex: 1 },
  title: generateFontStyleWith(FontFamily.ubuntuBold, FontType.title3, left, Color.gray800),
  body: generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body2, left, Color.gray400),
});
