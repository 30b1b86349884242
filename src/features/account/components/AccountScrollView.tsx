import type { Ref } from 'react';
import { Platform, ScrollView, type ScrollViewProps, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { KeyboardAvoidingArea } from '../../../platform/KeyboardAvoidingArea';
import { Color } from '../../../ui/tokens/color';
import { Device } from '../../../ui/tokens/device';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';

type Props = Pick<ScrollViewProps, 'children' | 'keyboardShouldPersistTaps' | 'testID'> & {
  /** Under cards. */
  isGrey?: boolean;
  ref?: Ref<ScrollView>;
};

/** The content of an account screen below its header. The keyboard never covers the field that is typed in. */
export function AccountScrollView({
  isGrey = false,
  keyboardShouldPersistTaps = 'handled',
  ...props
}: Props) {
  const { top, bottom } = useSafeAreaInsets();
  const screen = [styles.screen, isGrey && styles.grey];
  const content = (
    <ScrollView
      {...props}
      automaticallyAdjustKeyboardInsets
      keyboardShouldPersistTaps={keyboardShouldPersistTaps}
      showsVerticalScrollIndicator={false}
      style={screen}
      contentContainerStyle={[
        styles.content,
        {
          paddingBottom: bottom + LayoutDimensions.spacing8x,
          paddingHorizontal: Device.getHorizontalMarginValueBasedOnScreenSize(),
        },
      ]}
    />
  );
  // iOS moves the content by itself.
  return Platform.OS === 'ios' ? (
    content
  ) : (
    <KeyboardAvoidingArea top={top + ANDROID_HEADER_HEIGHT} style={screen}>
      {content}
    </KeyboardAvoidingArea>
  );
}

const ANDROID_HEADER_HEIGHT = 64;

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Color.gray0 },
  grey: { backgroundColor: Color.gray50 },
  content: { gap: LayoutDimensions.spacing6x, paddingTop: LayoutDimensions.spacing4x },
});
