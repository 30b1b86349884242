import { StyleSheet } from 'react-native';
import { getLocalizedValueFor } from '../../../localization/localize';
import type { TranslationKey } from '../../../localization/translationKey';
import { Color } from '../../tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../tokens/fonts';
import { LayoutDimensions } from '../../tokens/layoutDimensions';
import { Text } from '../Text';
import { LoaderLayer } from './LoaderLayer';

type MessageOverlayLoaderProps = { messageKey: TranslationKey; backgroundColor?: string };

/** Covers its parent with a large spinner and a message. */
export function MessageOverlayLoader({
  messageKey,
  backgroundColor = Color.gray0,
}: MessageOverlayLoaderProps) {
  return (
    <LoaderLayer backgroundColor={backgroundColor}>
      <Text aria-live="polite" style={styles.message}>
        {getLocalizedValueFor(messageKey)}
      </Text>
    </LoaderLayer>
  );
}

const styles = StyleSheet.create({
  message: {
    ...generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body1, FontAlignment.center, Color.gray800),
    marginTop: LayoutDimensions.spacing7x,
    marginHorizontal: LayoutDimensions.spacing8x,
  },
});
