import { StyleSheet } from 'react-native';
import { Text } from '../../../ui/components/Text';
import { Color } from '../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';

export type FieldMessageProps = {
  /** Nothing is drawn without a text. */
  text: string | null | undefined;
  isError?: boolean;
};

/** A line under a field: what is wrong with it, or what it is for. */
export function FieldMessage({ text, isError = false }: FieldMessageProps) {
  return text ? (
    <Text aria-live={isError ? 'polite' : undefined} style={[styles.info, isError && styles.error]}>
      {text}
    </Text>
  ) : null;
}

const styles = StyleSheet.create({
  info: {
    ...generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body3, FontAlignment.left, Color.gray400),
    marginTop: LayoutDimensions.spacing,
    marginHorizontal: LayoutDimensions.spacing4x,
  },
  error: {
    color: Color.danger400,
  },
});
