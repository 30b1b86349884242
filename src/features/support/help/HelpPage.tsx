import type { ReactNode } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useInertWhileCovered } from '../../../navigation/useInertWhileCovered';
import { Color } from '../../../ui/tokens/color';
import { Device } from '../../../ui/tokens/device';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';

type HelpPageProps = { contentStyle?: StyleProp<ViewStyle>; children: ReactNode };

/** The page on which the sections of help stand. The chat opens over it. */
export function HelpPage({ contentStyle, children }: HelpPageProps) {
  const { bottom } = useSafeAreaInsets();
  return (
    <View ref={useInertWhileCovered()} style={styles.page}>
      <ScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[
          styles.content,
          {
            paddingHorizontal: Device.getHorizontalMarginValueBasedOnScreenSize(),
            paddingBottom: bottom + LayoutDimensions.spacing6x,
          },
          contentStyle,
        ]}
      >
        {children}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Color.gray0 },
  content: { gap: LayoutDimensions.spacing8x, paddingTop: LayoutDimensions.spacing4x },
});
