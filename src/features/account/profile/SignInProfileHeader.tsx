import { StyleSheet, View } from 'react-native';
import { getLocalizedValueFor } from '../../../localization/localize';
import {
  CallToActionWithShadow,
  CallToActionWithShadowType,
} from '../../../ui/components/buttons/CallToActionWithShadow';
import { Text } from '../../../ui/components/Text';
import { Color } from '../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import { GlobeAnimation } from '../signIn/GlobeAnimation';

const GLOBE_HEIGHT = 160;
const BUTTON_WIDTH = 240;

type SignInProfileHeaderProps = {
  subtitle: string;
  onPress: () => void;
  onCreateAccountPress: () => void;
};

/** What a traveller who isn't signed in sees first. */
export function SignInProfileHeader({ subtitle, onPress, onCreateAccountPress }: SignInProfileHeaderProps) {
  return (
    <View style={styles.column} testID="SignInProfileHeaderTestID">
      <GlobeAnimation height={GLOBE_HEIGHT} />
      <Text role="heading" aria-level={1} style={styles.subtitle}>
        {subtitle}
      </Text>
      <CallToActionWithShadow
        title={getLocalizedValueFor('flights_app.account.signin_register.cta')}
        containerStyle={styles.button}
        testID="signInRegisterCTATestID"
        onPress={onPress}
      />
      <CallToActionWithShadow
        title={getLocalizedValueFor('mobile_app.general.tab.create_account')}
        type={CallToActionWithShadowType.extraLight}
        containerStyle={styles.button}
        testID="createAccountCTATestID"
        onPress={onCreateAccountPress}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: LayoutDimensions.spacing3x },
  subtitle: {
    ...generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body1, FontAlignment.center, Color.gray800),
    marginVertical: LayoutDimensions.spacing3x,
  },
  button: { minWidth: BUTTON_WIDTH },
});
