import { StyleSheet, View } from 'react-native';
import { PredefinedConsent } from '../../../core/services/consent/consentVocabulary';
import { getLocalizedValueFor } from '../../../localization/localize';
import { ConsentNavigationHelper } from '../../../navigation/helpers/consentNavigationHelper';
import {
  CallToActionWithShadow,
  CallToActionWithShadowType,
} from '../../../ui/components/buttons/CallToActionWithShadow';
import { Text } from '../../../ui/components/Text';
import { Touchable } from '../../../ui/components/Touchable';
import { Color } from '../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import { consentAnalyticsHelper } from '../analytics/consentAnalyticsHelper';
import { ConsentManagementEntryPoints } from '../consentManagementEntryPoints';
import { useConsentSaving } from '../useConsentSaving';
import { choosePredefinedConsent } from './choosePredefinedConsent';

type ConsentOnboardingActionsContainerProps = {
  /** The buttons' test ids begin with it. */
  testID: string;
  onClose: () => void;
};

/** Refusing takes as little as accepting. */
export function ConsentOnboardingActionsContainer({
  testID,
  onClose,
}: ConsentOnboardingActionsContainerProps) {
  const saveOnce = useConsentSaving();
  const manageSettings = async () => {
    consentAnalyticsHelper.onboardingElementClicked(PredefinedConsent.ManageSettings);
    ConsentNavigationHelper.navigateToConsentManagement(ConsentManagementEntryPoints.Onboarding, onClose);
    return undefined;
  };

  return (
    <View style={styles.actions}>
      <CallToActionWithShadow
        title={getLocalizedValueFor('mobile_app.consent.general.accept_all')}
        onPress={() => saveOnce(() => choosePredefinedConsent(PredefinedConsent.All))}
        testID={`${testID}AcceptAllCTA`}
      />
      <CallToActionWithShadow
        type={CallToActionWithShadowType.extraLight}
        containerStyle={styles.denyAll}
        title={getLocalizedValueFor('mobile_app.consent.general.deny_all')}
        onPress={() => saveOnce(() => choosePredefinedConsent(PredefinedConsent.NecessaryOnly))}
        testID={`${testID}DenyAllCTA`}
      />
      <Touchable
        activeOpacity={0.75}
        style={styles.manage}
        onPress={() => saveOnce(manageSettings)}
        testID={`${testID}ManageSettingsCTA`}
      >
        <Text style={styles.manageText}>
          {getLocalizedValueFor('mobile_app.consent.onboarding.manage_settings')}
        </Text>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  actions: { gap: LayoutDimensions.spacing3x },
  /** As easy to see as the button above it. */
  denyAll: { borderWidth: 1, borderColor: Color.primary400 },
  manage: { justifyContent: 'center', minHeight: LayoutDimensions.spacing11x },
  manageText: {
    ...generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body1, FontAlignment.center, Color.gray800),
    textDecorationLine: 'underline',
  },
});
