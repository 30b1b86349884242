import { useContext, useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '../components/Text';
import { Color } from '../tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../tokens/fonts';
import { LayoutDimensions } from '../tokens/layoutDimensions';
import { ErrorPlaces } from './errorPlaces';

type FieldMessageProps = {
  /** Without it nothing is to be seen. */
  text: string | null | undefined;
  isError?: boolean;
  /** Below something without a frame. */
  isFlush?: boolean;
};

/** A line under a field: what is wrong with it, or what it is for. */
export function FieldMessage({ text, isError = false, isFlush = false }: FieldMessageProps) {
  const place = useRef<View>(null);
  const errorPlaces = useContext(ErrorPlaces);
  useEffect(() => {
    const view = place.current;
    if (isError && view && errorPlaces) {
      errorPlaces.add(view);
      return () => void errorPlaces.delete(view);
    }
  }, [isError, errorPlaces]);
  if (!text && !isError) {
    return null;
  }
  return (
    <View ref={place}>
      {text ? (
        <Text
          aria-live={isError ? 'polite' : undefined}
          style={[styles.info, isFlush && styles.flush, isError && styles.error]}
        >
          {text}
        </Text>
      ) : null}
    </View>
  );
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
