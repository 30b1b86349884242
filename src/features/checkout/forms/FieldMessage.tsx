import { StyleSheet } from 'react-native';
import { Text } from '../../../ui/components/Text';
import { Color } from '../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';

export type FieldMessageProps = {
  /** Nothing is drawn without a text. */
  text: string | null | undefined;
  isError?: boolean;
  /** Below something without a frame. */
  isFlush?: boolean;
};

/** A line under a field: what is wrong with it, or what it is for. */
export function FieldMessage({ text, isError = false, isFlush = false }: FieldMessageProps) {
  return text ? (
    <Text
      aria-live={isError ? 'polite' : undefined}
      style={[styles.info, isFlush && styles.flush, isError && styles.error]}
    >
      {text}
    </Text>
  ) : null;
}

const styles = StyleSheet.create({
  info: {
    ...generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body3, FontAlignment.left, Color.gray400),
    marginTop: LayoutDimensions.spacing,
    // Where the text in the frame above begins.
    marginHorizontal: LayoutDimensions.spacing4x + 1,
  },
  flush: {
    marginHorizontal: 0,
  },
  error: {
    color: Color.danger500,
  },
});
