import { StyleSheet, View } from 'react-native';
import { getLocalizedValueFor } from '../../../localization/localize';
import type { TranslationKey } from '../../../localization/translationKey';
import { Color } from '../../tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../tokens/fonts';
import { LayoutDimensions } from '../../tokens/layoutDimensions';
import { Spinner } from '../Spinner';
import { Text } from '../Text';

const SPINNER_SIZE = 74;

export type MessageOverlayLoaderProps = { messageKey: TranslationKey; backgroundColor?: string };

/** Covers its parent with a large spinner and a message. */
export function MessageOverlayLoader({
  messageKey,
  backgroundColor = Color.gray0,
}: MessageOverlayLoaderProps) {
  return (
    <View style={[styles.layer, { backgroundColor }]}>
      <Spinner size={SPINNER_SIZE} />
      <Text aria-live="polite" style={styles.message}>
        {getLocalizedValueFor(messageKey)}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: {
    position: 'absolute',
    inset: 0,
    zIndex: 1,
    alignItems: 'center',
    justifyContent: 'center',
  },
  message: {
    ...generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body1, FontAlignment.center, Color.gray800),
    marginTop: LayoutDimensions.spacing7x,
    marginHorizontal: LayoutDimensions.spacing8x,
  },
});
