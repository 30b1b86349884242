import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { getLocalizedValueFor } from '../../../../localization/localize';
import type { TranslationKey } from '../../../../localization/translationKey';
import { AnimatedIllustration } from '../../../../ui/components/illustrations/AnimatedIllustration';
import type { AnimationName } from '../../../../ui/components/illustrations/animations';
import { Spinner } from '../../../../ui/components/Spinner';
import { Text } from '../../../../ui/components/Text';
import { Color } from '../../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../../ui/tokens/layoutDimensions';

type Props = { messageKey: TranslationKey; backgroundColor?: string; animation?: AnimationName };

/** Covers the screen for a wait that takes long enough to be told about. */
export function AnimatedMessageOverlayLoader({
  messageKey,
  backgroundColor = Color.gray0,
  animation,
}: Props) {
  const { width } = useWindowDimensions();
  return (
    <View style={[styles.layer, { backgroundColor }]}>
      {animation && (
        <AnimatedIllustration name={animation} style={[styles.animation, { width: width / 2 }]} />
      )}
      <Text aria-live="polite" style={styles.message}>
        {getLocalizedValueFor(messageKey)}
      </Text>
      <Spinner size={34} style={styles.spinner} />
    </View>
  );
}

const styles = StyleSheet.create({
  layer: {
    position: 'absolute',
    inset: 0,
    zIndex: 1,
    alignItems: 'center',
    paddingTop: LayoutDimensions.spacing6x * 4,
  },
  animation: { height: 250 },
  message: {
    ...generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body1, FontAlignment.center, Color.gray800),
    marginHorizontal: LayoutDimensions.spacing8x,
  },
  spinner: { marginTop: LayoutDimensions.spacing4x },
});
