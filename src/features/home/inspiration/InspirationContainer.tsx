import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { getLocalizedValueFor } from '../../../localization/localize';
import { Text } from '../../../ui/components/Text';
import { Color } from '../../../ui/tokens/color';
import { Device } from '../../../ui/tokens/device';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import { DepartureLocationChipContainer } from './DepartureLocationChip';
import { InspirationList } from './InspirationList';
import { loadInspirationCategories } from './inspirationCategories';

/** Packages by theme, for travellers who don't know yet where to go. */
export function InspirationContainer() {
  const [categories] = useState(() => loadInspirationCategories());
  if (!categories) {
    return null;
  }
  return (
    <View style={styles.section}>
      <View style={{ marginHorizontal: Device.getHorizontalMarginValueBasedOnScreenSize() }}>
        <Text role="heading" style={styles.title}>
          {getLocalizedValueFor('mobile_app.home.inspiration.title')}
        </Text>
        <Text style={styles.description}>
          {getLocalizedValueFor('mobile_app.home.inspiration.description')}
        </Text>
        <DepartureLocationChipContainer style={styles.chip} />
      </View>
      <InspirationList categories={categories} />
    </View>
  );
}

const styles = StyleSheet.create({
  section: { marginBottom: LayoutDimensions.spacing4x },
  title: generateFontStyleWith(FontFamily.ubuntuBold, FontType.title1, FontAlignment.left, Color.gray800),
  description: generateFontStyleWith(
    FontFamily.ubuntuRegular,
    FontType.body1,
    FontAlignment.left,
    Color.gray400,
  ),
  chip: { alignSelf: 'flex-start', marginTop: LayoutDimensions.spacing3x },
});
