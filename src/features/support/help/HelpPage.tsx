import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Color } from '../../../ui/tokens/color';
import { Device } from '../../../ui/tokens/device';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';

/** The page on which the sections of help stand. */
export function HelpPage({ children }: { children: ReactNode }) {
  const { bottom } = useSafeAreaInsets();
  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      style={styles.page}
      contentContainerStyle={[
        styles.content,
        {
          paddingHorizontal: Device.getHorizontalMarginValueBasedOnScreenSize(),
          paddingBottom: bottom + LayoutDimensions.spacing6x,
        },
      ]}
    >
      {children}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Color.gray0 },
  content: { gap: LayoutDimensions.spacing8x, paddingTop: LayoutDimensions.spacing4x },
});
