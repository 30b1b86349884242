import { StyleSheet, View } from 'react-native';
import { getLocalizedValueFor } from '../../../localization/localize';
import type { TranslationKey } from '../../../localization/translationKey';
import { Illustration } from '../../../ui/components/illustrations/Illustration';
import type { IllustrationName } from '../../../ui/components/illustrations/illustrations';
import { Text } from '../../../ui/components/Text';
import { Color } from '../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';

const IMAGE_HEIGHT = 120;

/** What the tables hold for a product that nobody has written about. */
const UNWRITTEN = /^(<\[EMPTY\]>|\.)$/;

type Props = { image: IllustrationName; title: TranslationKey; subtitle: TranslationKey };

/** What speaks for a product. */
export function SearchProductUniqueSellingPoint({ image, title, subtitle }: Props) {
  const [titleText, subtitleText] = [title, subtitle]
    .map((key) => getLocalizedValueFor(key))
    .map((text) => (UNWRITTEN.test(text) ? '' : text));
  return (
    <View style={styles.sellingPoint}>
      <Illustration name={image} height={IMAGE_HEIGHT} />
      {titleText ? <Text style={styles.title}>{titleText}</Text> : null}
      {subtitleText ? <Text style={styles.subtitle}>{subtitleText}</Text> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  sellingPoint: { alignItems: 'center', gap: LayoutDimensions.spacing2x },
  title: generateFontStyleWith(FontFamily.ubuntuBold, FontType.title3, FontAlignment.center, Color.gray800),
  subtitle: generateFontStyleWith(
    FontFamily.ubuntuRegular,
    FontType.body2,
    FontAlignment.center,
    Color.gray400,
  ),
});
