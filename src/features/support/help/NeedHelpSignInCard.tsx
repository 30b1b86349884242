import { StyleSheet, View } from 'react-native';
import { getLocalizedValueFor } from '../../../localization/localize';
import { Illustration } from '../../../ui/components/illustrations/Illustration';
import { Text } from '../../../ui/components/Text';
import { Touchable } from '../../../ui/components/Touchable';
import { Color } from '../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';

export function NeedHelpSignInCard({ onSignInPress }: { onSignInPress: () => void }) {
  return (
    <View style={styles.card}>
      <View style={styles.picture}>
        <Illustration name="prioritySupport" height={68} />
      </View>
      <View style={styles.texts}>
        <Text style={styles.text}>{getLocalizedValueFor('app.sign_in.need_help.text')}</Text>
        <Touchable style={styles.link} onPress={onSignInPress}>
          <Text style={styles.linkText}>
            {getLocalizedValueFor('app.authentication.sign_in.register.title')}
          </Text>
        </Touchable>
      </View>
    </View>
  );
}

const { left } = FontAlignment;

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 100,
    padding: LayoutDimensions.spacing2x,
    borderWidth: 1,
    borderColor: Color.gray100,
    borderRadius: 8,
  },
  picture: { width: '30%', alignItems: 'center' },
  texts: { width: '65%' },
  text: generateFontStyleWith(FontFamily.openSansRegular, FontType.body1, left, Color.gray800),
  link: { justifyContent: 'center', minHeight: LayoutDimensions.spacing11x },
  linkText: generateFontStyleWith(FontFamily.ubuntuBold, FontType.title3, left, Color.primary400),
});
