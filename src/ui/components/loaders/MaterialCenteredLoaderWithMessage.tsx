import { StyleSheet } from 'react-native';
import { Color } from '../../tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../tokens/fonts';
import { LayoutDimensions } from '../../tokens/layoutDimensions';
import { Spinner } from '../Spinner';
import { Text } from '../Text';

type MaterialCenteredLoaderWithMessageProps = { message?: string; size?: number };

/** A spinner with a line below it. The parent places the two. */
export function MaterialCenteredLoaderWithMessage({
  message,
  size = 40,
}: MaterialCenteredLoaderWithMessageProps) {
  return (
    <>
      <Spinner size={size} />
      {message ? <Text style={styles.message}>{message}</Text> : null}
    </>
  );
}

const styles = StyleSheet.create({
  message: {
    ...generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body2, FontAlignment.center, Color.gray800),
    marginTop: LayoutDimensions.spacing2x,
  },
});
