import { StyleSheet } from 'react-native';
import { getLocalizedValueFor } from '../../../localization/localize';
import type { TranslationKey } from '../../../localization/translationKey';
import { Color } from '../../tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../tokens/fonts';
import { LayoutDimensions } from '../../tokens/layoutDimensions';
import { ShadowType } from '../../tokens/shadows';
import { ShadowView } from '../ShadowView';
import { Text } from '../Text';
import { Touchable } from '../Touchable';

type CallToActionInformativeWithShadowProps = {
  titleKey: TranslationKey;
  onPress: () => void;
  disabled?: boolean;
};

/** The button inside information alerts. */
export function CallToActionInformativeWithShadow({
  titleKey,
  onPress,
  disabled = false,
}: CallToActionInformativeWithShadowProps) {
  return (
    <ShadowView
      type={disabled ? ShadowType.none : ShadowType.shadow3}
      borderRadius={LayoutDimensions.spacing}
      viewStyle={styles.frame}
    >
      <Touchable disabled={disabled} hitSlop={LayoutDimensions.spacingHalf} onPress={onPress}>
        <Text style={styles.title}>{getLocalizedValueFor(titleKey)}</Text>
      </Touchable>
    </ShadowView>
  );
}

const styles = StyleSheet.create({
  // White on the lighter blue of these alerts is hard to read.
  frame: { backgroundColor: Color.info500 },
  title: {
    ...generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body1, FontAlignment.center, Color.gray0),
    marginVertical: LayoutDimensions.spacing2x,
    marginHorizontal: LayoutDimensions.spacing4x,
  },
});
