import { ScrollView, StyleSheet } from 'react-native';
import { Color } from '../tokens/color';
import { LayoutDimensions } from '../tokens/layoutDimensions';
import { ButtonsSection } from './sections/ButtonsSection';
import { IconsSection } from './sections/IconsSection';

/** The components side by side, for a look at all of them in one place. */
export function ComponentGallery() {
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <ButtonsSection />
      <IconsSection />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Color.gray0 },
  content: { padding: LayoutDimensions.spacing4x, gap: LayoutDimensions.spacing10x },
});
