import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '../components/Text';
import { Color } from '../tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../tokens/fonts';
import { LayoutDimensions } from '../tokens/layoutDimensions';

/** A titled block of the gallery with room between its examples. */
export function GallerySection({ title, children }: { title: string; children: ReactNode }) {
  return (
    <View testID={`Gallery${title}`} style={styles.section}>
      <Text style={styles.title}>{title}</Text>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  section: {
    gap: LayoutDimensions.spacing4x,
  },
  title: generateFontStyleWith(FontFamily.ubuntuBold, FontType.title1, FontAlignment.left, Color.gray800),
});
