import { StyleSheet, View } from 'react-native';
import { getLocalizedValueFor } from '../../../localization/localize';
import { Illustration } from '../../../ui/components/illustrations/Illustration';
import { Text } from '../../../ui/components/Text';
import { Color } from '../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';

/** Tells a traveller without trips what there will be. */
export function ChatBanner() {
  return (
    <View style={styles.card}>
      <Illustration name="prioritySupport" height={46} />
      <View style={styles.texts}>
        <Text style={styles.title}>{getLocalizedValueFor('mobile_app.chat.intermediate_title')}</Text>
        <Text style={styles.text}>{getLocalizedValueFor('mobile_app.support.chat_banner.text')}</Text>
      </View>
    </View>
  );
}

const { left } = FontAlignment;

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: LayoutDimensions.spacing4x,
    padding: LayoutDimensions.spacing4x,
    borderWidth: 1,
    borderColor: Color.gray100,
    borderRadius: 8,
  },
  texts: { flex: 1, gap: LayoutDimensions.spacing },
  title: generateFontStyleWith(FontFamily.ubuntuBold, FontType.title3, left, Color.gray800),
  text: generateFontStyleWith(FontFamily.openSansRegular, FontType.title4, left, Color.gray400),
});
