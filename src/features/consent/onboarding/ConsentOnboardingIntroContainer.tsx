import { StyleSheet, View } from 'react-native';
import { PredefinedConsent } from '../../../core/services/consent/consentVocabulary';
import { localDeviceUtility } from '../../../core/services/device/localDeviceUtility';
import { getLocalizedValueFor } from '../../../localization/localize';
import { Illustration } from '../../../ui/components/illustrations/Illustration';
import { Text } from '../../../ui/components/Text';
import { Color } from '../../../ui/tokens/color';
import { Device } from '../../../ui/tokens/device';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import { consentAnalyticsHelper } from '../analytics/consentAnalyticsHelper';
import { CookiePolicyText } from '../CookiePolicyText';

/** What the choice is about. */
export function ConsentOnboardingIntroContainer() {
  return (
    <View style={styles.intro}>
      <ConsentOnboardingHeader />
      <ConsentOnboardingText />
    </View>
  );
}

function ConsentOnboardingHeader() {
  return <Illustration name="consent" height={getPictureHeight()} style={styles.picture} />;
}

/** On the smallest phones the text has to go on visibly below the edge: it ends with the right to refuse. */
function getPictureHeight(): number {
  if (Device.isSmall()) {
    return 64;
  }
  return localDeviceUtility.isSmallDevice() ? 120 : 132;
}

function ConsentOnboardingText() {
  return (
    <>
      <Text role="heading" aria-level={1} style={styles.title}>
        {getLocalizedValueFor('mobile_app.consent.onboarding.title')}
      </Text>
      <CookiePolicyText
        textKey="mobile_app.consent.onboarding.description"
        onLinkPress={() => consentAnalyticsHelper.onboardingElementClicked(PredefinedConsent.CookiePolicy)}
        style={styles.description}
        testID="ConsentOnboardingDescription"
      />
    </>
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
});
