import { ScrollView, StyleSheet, View } from 'react-native';
import { getLocalizedValueFor } from '../../../../localization/localize';
import { Text } from '../../../../ui/components/Text';
import { Color } from '../../../../ui/tokens/color';
import { Device } from '../../../../ui/tokens/device';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../../ui/tokens/layoutDimensions';

/** How far a generated plan can be relied on. */
export default function TourPlannerDisclaimerScreen() {
  return (
    <ScrollView style={styles.screen}>
      <View style={[styles.card, { marginHorizontal: Device.getHorizontalMarginValueBasedOnScreenSize() }]}>
        <Text style={styles.text}>{getLocalizedValueFor('app.tour_planner.disclaimer.description')}</Text>
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Color.gray50 },
  card: {
    marginVertical: LayoutDimensions.spacing4x,
    padding: LayoutDimensions.spacing4x,
    borderRadius: LayoutDimensions.spacing2x,
    backgroundColor: Color.gray0,
  },
  text: generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body1, FontAlignment.left, Color.gray400),
});
