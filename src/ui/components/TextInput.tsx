import type { Ref } from 'react';
// biome-ignore lint/style/noRestrictedImports: this is the one that all others take
import { TextInput as NativeTextInput, StyleSheet, type TextInputProps } from 'react-native';
import { Color } from '../tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../tokens/fonts';

export type TextInputHandle = NativeTextInput;

/** The bare line in which travellers type; the fields around it draw frame and label. */
export function TextInput({ style, ref, ...props }: TextInputProps & { ref?: Ref<TextInputHandle> }) {
  return (
    <NativeTextInput
      ref={ref}
      allowFontScaling={false}
      cursorColor={Color.primary400}
      selectionColor={Color.primary400}
      placeholderTextColor={Color.gray400}
      underlineColorAndroid={Color.transparent}
      {...props}
      style={[styles.input, style]}
    />
  );
}

const styles = StyleSheet.create({
  input: {
    ...generateFontStyleWith(
      FontFamily.ubuntuRegular,
      FontType.body1,
      FontAlignment.left,
      Color.gray800,
      false,
    ),
    padding: 0,
    // Browsers give it a width of its own, which would push what stands beside it off a narrow screen.
    minWidth: 0,
    // The frame of the field shows the focus. Browsers ignore the width of their own ring: it needs a style, too.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
});
