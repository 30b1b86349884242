import { ScrollView, StyleSheet } from 'react-native';
import { getLocalizedValueFor } from '../../../localization/localize';
import { LinearGradient } from '../../../platform/LinearGradient';
import { Landscape } from '../../../ui/components/illustrations/Landscape';
import { ShadowView } from '../../../ui/components/ShadowView';
import { Text } from '../../../ui/components/Text';
import { Touchable } from '../../../ui/components/Touchable';
import { Color } from '../../../ui/tokens/color';
import { Device } from '../../../ui/tokens/device';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import { ShadowType } from '../../../ui/tokens/shadows';
import { openInspiration } from './inspirationActions';
import type { InspirationCategory } from './inspirationCategories';

export function InspirationList({ categories }: { categories: readonly InspirationCategory[] }) {
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={[
        styles.row,
        { paddingHorizontal: Device.getHorizontalMarginValueBasedOnScreenSize() },
      ]}
    >
      {categories.map((category) => (
        <InspirationCard key={category.key} item={category} onPress={() => openInspiration(category.key)} />
      ))}
    </ScrollView>
  );
}

function InspirationCard({ item, onPress }: { item: InspirationCategory; onPress: () => void }) {
  return (
    <ShadowView type={ShadowType.shadow6} borderRadius={RADIUS}>
      <Touchable style={styles.card} onPress={onPress}>
        <Landscape name={item.imageSource} style={StyleSheet.absoluteFill} />
        <LinearGradient
          colors={[Color.dark0, Color.dark0, DARK]}
          locations={[0, 0.57, 0.8]}
          style={StyleSheet.absoluteFill}
        />
        <Text style={styles.title}>{getLocalizedValueFor(item.titleKey)}</Text>
      </Touchable>
    </ShadowView>
  );
}

const RADIUS = LayoutDimensions.spacing4x;
const DARK = 'rgba(0, 0, 0, 0.4)';

const styles = StyleSheet.create({
  row: {
    gap: LayoutDimensions.spacing3x,
    paddingTop: LayoutDimensions.spacing4x,
    paddingBottom: LayoutDimensions.spacing6x,
  },
  card: { justifyContent: 'flex-end', width: 160, height: 200, borderRadius: RADIUS, overflow: 'hidden' },
  title: {
    ...generateFontStyleWith(FontFamily.ubuntuBold, FontType.title2, FontAlignment.left, Color.gray0),
    margin: LayoutDimensions.spacing3x,
  },
});
