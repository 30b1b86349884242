import { StyleSheet } from 'react-native';
import { getLocalizedValueFor } from '../../../localization/localize';
import type { TranslationKey } from '../../../localization/translationKey';
import { ShadowView } from '../../../ui/components/ShadowView';
import { Touchable } from '../../../ui/components/Touchable';
import { Color } from '../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import { ShadowType } from '../../../ui/tokens/shadows';
import { FittingText } from './FittingText';

type Props = { titleKey: TranslationKey; onPress: () => void };

/** Stands where a field could be, and offers to add it. */
export function SearchScreenCtaSelectorField({ titleKey, onPress }: Props) {
  const title = getLocalizedValueFor(titleKey);
  return (
    <ShadowView type={ShadowType.shadow3} borderRadius={LayoutDimensions.spacing} viewStyle={styles.frame}>
      <Touchable aria-label={title} style={styles.button} onPress={onPress}>
        <FittingText style={styles.title}>{title}</FittingText>
      </Touchable>
    </ShadowView>
  );
}

const styles = StyleSheet.create({
  frame: {
    flex: 1,
    alignSelf: 'center',
    margin: LayoutDimensions.spacing2x,
    backgroundColor: Color.gray0,
  },
  button: {
    justifyContent: 'center',
    minHeight: LayoutDimensions.spacing11x,
    paddingHorizontal: LayoutDimensions.spacing2x,
  },
  title: generateFontStyleWith(
    FontFamily.ubuntuRegular,
    FontType.body2,
    FontAlignment.center,
    Color.primary400,
  ),
});
