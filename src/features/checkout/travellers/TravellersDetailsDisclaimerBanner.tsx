import { StyleSheet, View } from 'react-native';
import { getLocalizedValueFor } from '../../../localization/localize';
import type { TranslationKey } from '../../../localization/translationKey';
import { Icon } from '../../../ui/components/icons/Icon';
import { Text } from '../../../ui/components/Text';
import { Color } from '../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';

const prefix = 'app.flight.checkout.travellers.documents.disclaimer';
/** Some of the texts bring blanks of their own. */
const read = (key: TranslationKey) => getLocalizedValueFor(key).trim();

/** Whose name isn't as in the passport doesn't fly. */
export function TravellersDetailsDisclaimerBanner() {
  return (
    <View style={styles.frame}>
      <Icon name="passport" size={32} color={Color.primary400} />
      <View style={styles.texts}>
        <Text style={styles.title}>{getLocalizedValueFor('app.flight.checkout.travellers.details')}</Text>
        <Text style={styles.body}>
          {read(`${prefix}.intro`)} <Text style={styles.bold}>{read(`${prefix}.matches`)}</Text>{' '}
          {read(`${prefix}.your`)} <Text style={styles.bold}>{read(`${prefix}.documents`)}</Text>
        </Text>
      </View>
    </View>
  );
}

const bodyOf = (family: FontFamily) =>
  generateFontStyleWith(family, FontType.body2, FontAlignment.left, Color.gray800);

const styles = StyleSheet.create({
  frame: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: LayoutDimensions.spacing4x,
    padding: LayoutDimensions.spacing4x,
    borderWidth: 1,
    borderColor: Color.gray100,
    borderRadius: 8,
  },
  texts: { flex: 1 },
  title: generateFontStyleWith(FontFamily.ubuntuBold, FontType.title3, FontAlignment.left, Color.gray800),
  body: bodyOf(FontFamily.ubuntuRegular),
  bold: bodyOf(FontFamily.ubuntuBold),
});
