import { ScrollView, StyleSheet } from 'react-native';
import { Color } from '../tokens/color';
import { LayoutDimensions } from '../tokens/layoutDimensions';
import { AlertsSection } from './sections/AlertsSection';
import { ButtonsSection } from './sections/ButtonsSection';
import { ChipsSection } from './sections/ChipsSection';
import { ChoicesSection } from './sections/ChoicesSection';
import { HeadersSection } from './sections/HeadersSection';
import { IconsSection } from './sections/IconsSection';
import { IllustrationsSection } from './sections/IllustrationsSection';
import { LayoutSection } from './sections/LayoutSection';
import { PicturesSection } from './sections/PicturesSection';
import { PullToRefreshSection } from './sections/PullToRefreshSection';
import { RowListsSection } from './sections/RowListsSection';
import { SheetsSection } from './sections/SheetsSection';
import { SlidersSection } from './sections/SlidersSection';
import { StatesSection } from './sections/StatesSection';
import { TextsSection } from './sections/TextsSection';
import { ToastsSection } from './sections/ToastsSection';

/** The components side by side, for a look at all of them in one place. */
export function ComponentGallery() {
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <SheetsSection />
      <ButtonsSection />
      <TextsSection />
      <ToastsSection />
      <HeadersSection />
      <ChoicesSection />
      <ChipsSection />
      <RowListsSection />
      <SlidersSection />
      <LayoutSection />
      <PicturesSection />
      <AlertsSection />
      <StatesSection />
      <PullToRefreshSection />
      <IllustrationsSection />
      <IconsSection />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Color.gray0 },
  content: { padding: LayoutDimensions.spacing4x, gap: LayoutDimensions.spacing10x },
});
