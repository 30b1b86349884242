import { StyleSheet, View } from 'react-native';
import { getLocalizedValueFor } from '../../../localization/localize';
import type { TranslationKey } from '../../../localization/translationKey';
import { Text } from '../../../ui/components/Text';
import { Touchable } from '../../../ui/components/Touchable';
import { Color } from '../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';

type Props = {
  titleKey: TranslationKey;
  link?: { titleKey: TranslationKey; onPress: () => void; disabled?: boolean; testID: string };
};

/** Names a part of an account screen, with what can be done there. */
export function AccountSectionHeader({ titleKey, link }: Props) {
  return (
    <View style={styles.row}>
      <Text role="heading" style={styles.title}>
        {getLocalizedValueFor(titleKey)}
      </Text>
      {link && (
        <Touchable disabled={link.disabled} style={styles.link} testID={link.testID} onPress={link.onPress}>
          <Text style={[styles.linkText, link.disabled && styles.disabled]}>
            {getLocalizedValueFor(link.titleKey)}
          </Text>
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: LayoutDimensions.spacing4x,
    minHeight: LayoutDimensions.spacing11x,
  },
  title: {
    ...generateFontStyleWith(FontFamily.ubuntuBold, FontType.title2, FontAlignment.left, Color.gray800),
    flex: 1,
  },
  link: { justifyContent: 'center', minHeight: LayoutDimensions.spacing11x },
  linkText: generateFontStyleWith(
    FontFamily.ubuntuRegular,
    FontType.body1,
    FontAlignment.right,
    Color.primary400,
  ),
  disabled: { color: Color.gray200 },
});
