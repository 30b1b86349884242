import { StyleSheet, View } from 'react-native';
import { getLocalizedValueFor } from '../../../localization/localize';
import { Icon } from '../../../ui/components/icons/Icon';
import { replaceStringLinkToElements } from '../../../ui/components/markdown/replaceStringLinkToElements';
import { Text } from '../../../ui/components/Text';
import { Color } from '../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import type { PerkRecord } from './getPerks';

export function Perk({ titleKey, descriptionKey, imageSource, linkTextKey, link }: PerkRecord) {
  const description = getLocalizedValueFor(descriptionKey);
  return (
    <View style={styles.perk}>
      <View style={styles.picture}>
        <Icon name={imageSource} size={28} color={Color.primary400} />
      </View>
      <View style={styles.texts}>
        <Text style={styles.title}>{getLocalizedValueFor(titleKey)}</Text>
        <Text style={styles.description}>
          {link && linkTextKey
            ? replaceStringLinkToElements(description, getLocalizedValueFor(linkTextKey), link, styles.link)
            : description}
        </Text>
      </View>
    </View>
  );
}

const PICTURE_SIZE = LayoutDimensions.spacing14x;

const styles = StyleSheet.create({
  perk: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 90,
    marginBottom: LayoutDimensions.spacing2x,
  },
  picture: {
    alignItems: 'center',
    justifyContent: 'center',
    width: PICTURE_SIZE,
    height: PICTURE_SIZE,
    borderRadius: PICTURE_SIZE / 2,
    backgroundColor: Color.gray0,
  },
  texts: { flex: 1, marginLeft: LayoutDimensions.spacing5x },
  title: generateFontStyleWith(FontFamily.ubuntuBold, FontType.title3, FontAlignment.left, Color.gray800),
  description: generateFontStyleWith(
    FontFamily.ubuntuRegular,
    FontType.body2,
    FontAlignment.left,
    Color.gray800,
  ),
  link: { color: Color.primary400 },
});
