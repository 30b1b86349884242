import type { ReactNode, Ref } from 'react';
import { Platform, ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { KeyboardAvoidingArea } from '../../../platform/KeyboardAvoidingArea';
import { Device } from '../../../ui/tokens/device';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import { FOOTER_OVERLAP } from './FlightCartFooter';
import { HEADER_HEIGHT } from './header/headerHeight';

type Props = { children: ReactNode; testID?: string; ref?: Ref<ScrollView> };

/** The form of a step. Every field stays mounted, and the keyboard never covers the one that is typed in. */
export function StepScrollView({ children, testID, ref }: Props) {
  const { top } = useSafeAreaInsets();
  const form = (
    <ScrollView
      ref={ref}
      automaticallyAdjustKeyboardInsets
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
      style={styles.form}
      contentContainerStyle={[
        styles.content,
        { paddingHorizontal: Device.getHorizontalMarginValueBasedOnScreenSize() },
      ]}
      testID={testID}
    >
      {children}
    </ScrollView>
  );
  // iOS moves the content by itself.
  return Platform.OS === 'ios' ? (
    form
  ) : (
    <KeyboardAvoidingArea top={top + HEADER_HEIGHT} style={styles.form}>
      {form}
    </KeyboardAvoidingArea>
  );
}

const styles = StyleSheet.create({
  form: { flex: 1 },
  content: {
    paddingTop: LayoutDimensions.spacing6x,
    paddingBottom: LayoutDimensions.spacing6x + FOOTER_OVERLAP,
  },
});
