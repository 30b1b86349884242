import { StyleSheet, View } from 'react-native';
import { getLocalizedValueFor } from '../../../localization/localize';
import {
  CallToActionWithShadow,
  CallToActionWithShadowType,
} from '../../../ui/components/buttons/CallToActionWithShadow';
import { Illustration } from '../../../ui/components/illustrations/Illustration';
import { ScrollViewWithFixedBottom } from '../../../ui/components/layout/ScrollViewWithFixedBottom';
import { Text } from '../../../ui/components/Text';
import { Touchable } from '../../../ui/components/Touchable';
import { Color } from '../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import { CookiePolicyText } from '../CookiePolicyText';

export type ConsentOnboardingProps = {
  isSmallDevice: boolean;
  onAcceptAllPress: () => void;
  onDenyAllPress: () => void;
  onManageSettingsPress: () => void;
  onCookiePolicyPress: () => void;
};

/** Refusing takes as little as accepting. */
export function ConsentOnboarding({
  isSmallDevice,
  onAcceptAllPress,
  onDenyAllPress,
  onManageSettingsPress,
  onCookiePolicyPress,
}: ConsentOnboardingProps) {
  const manageSettings = getLocalizedValueFor('mobile_app.consent.onboarding.manage_settings');
  return (
    <ScrollViewWithFixedBottom
      shouldAddSafeAreaOnTop
      scrollViewContent={
        <View style={styles.intro}>
          <Illustration name="consent" height={isSmallDevice ? 120 : 132} style={styles.picture} />
          <Text role="heading" style={styles.title}>
            {getLocalizedValueFor('mobile_app.consent.onboarding.title')}
          </Text>
          <CookiePolicyText
            textKey="mobile_app.consent.onboarding.description"
            onLinkPress={onCookiePolicyPress}
            style={styles.description}
            testID="ConsentOnboardingDescription"
          />
        </View>
      }
      bottomContent={
        <View style={styles.actions}>
          <CallToActionWithShadow
            title={getLocalizedValueFor('mobile_app.consent.general.accept_all')}
            onPress={onAcceptAllPress}
            testID="ConsentOnboardingAcceptAllCTA"
          />
          <CallToActionWithShadow
            type={CallToActionWithShadowType.extraLight}
            containerStyle={styles.denyAll}
            title={getLocalizedValueFor('mobile_app.consent.general.deny_all')}
            onPress={onDenyAllPress}
            testID="ConsentOnboardingDenyAllCTA"
          />
          <Touchable
            style={styles.manage}
            onPress={onManageSettingsPress}
            testID="ConsentOnboardingManageSettingsCTA"
          >
            <Text style={styles.manageText}>{manageSettings}</Text>
          </Touchable>
        </View>
      }
    />
  );
}

const styles = StyleSheet.create({
  intro: {
    flexGrow: 1,
    justifyContent: 'center',
    gap: LayoutDimensions.spacing4x,
    paddingVertical: LayoutDimensions.spacing4x,
  },
  picture: { alignSelf: 'center' },
  title: {
    ...generateFontStyleWith(FontFamily.ubuntuBold, FontType.title1, FontAlignment.center, Color.gray800),
    paddingHorizontal: LayoutDimensions.spacing2x,
  },
  description: generateFontStyleWith(
    FontFamily.ubuntuRegular,
    FontType.body2,
    FontAlignment.left,
    Color.gray800,
  ),
  actions: { gap: LayoutDimensions.spacing3x },
  /** As easy to see as the button above it. */
  denyAll: { borderWidth: 1, borderColor: Color.primary400 },
  manage: { justifyContent: 'center', minHeight: LayoutDimensions.spacing11x },
  manageText: {
    ...generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body1, FontAlignment.center, Color.gray800),
    textDecorationLine: 'underline',
  },
});
