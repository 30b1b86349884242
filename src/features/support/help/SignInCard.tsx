import { StyleSheet, View } from 'react-native';
import { getLocalizedValueFor } from '../../../localization/localize';
import { CallToActionWithShadow } from '../../../ui/components/buttons/CallToActionWithShadow';
import { Illustration } from '../../../ui/components/illustrations/Illustration';
import { Text } from '../../../ui/components/Text';
import { Color } from '../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';

/** Help with a trip begins with the account that it belongs to. */
export function SignInCard({ onCtaPress }: { onCtaPress: () => void }) {
  return (
    <View style={styles.card}>
      <Illustration name="prioritySupport" height={110} style={styles.picture} />
      <Text role="heading" style={styles.title}>
        {getLocalizedValueFor('mobile_app.support.sign_in_banner.title')}
      </Text>
      <Text style={styles.description}>
        {getLocalizedValueFor('mobile_app.support.sign_in_banner.description')}
      </Text>
      <CallToActionWithShadow
        title={getLocalizedValueFor('mobile_app.general.tab.signin')}
        containerStyle={styles.button}
        textStyle={styles.buttonText}
        testID="SignIn"
        onPress={onCtaPress}
      />
    </View>
  );
}

const { left } = FontAlignment;

const styles = StyleSheet.create({
  card: {
    alignItems: 'flex-start',
    padding: LayoutDimensions.spacing4x,
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: Color.gray100,
    borderRadius: 8,
  },
  // Cut off by the card's corner.
  picture: { position: 'absolute', right: -LayoutDimensions.spacing5x, bottom: -LayoutDimensions.spacing5x },
  title: generateFontStyleWith(FontFamily.ubuntuBold, FontType.title2, left, Color.gray800),
  description: {
    ...generateFontStyleWith(FontFamily.openSansRegular, FontType.body2, left, Color.gray800),
    maxWidth: 250,
    marginTop: LayoutDimensions.spacing,
    marginBottom: LayoutDimensions.spacing6x,
  },
  button: { width: 144 },
  buttonText: { marginVertical: LayoutDimensions.spacing2x },
});
