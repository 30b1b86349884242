import { useEffect } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { userStore } from '../../../core/stores/userStore';
import { getLocalizedValueFor } from '../../../localization/localize';
import { ProfileAreaNavigationHelper } from '../../../navigation/helpers/profileAreaNavigationHelper';
import { CallToActionWithShadow } from '../../../ui/components/buttons/CallToActionWithShadow';
import { Text } from '../../../ui/components/Text';
import { Color } from '../../../ui/tokens/color';
import { Device } from '../../../ui/tokens/device';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import { supportAnalyticsHelper } from '../supportAnalyticsHelper';
import { useLoggedBackArrow } from './useLoggedBackArrow';

function manageEmails(): void {
  supportAnalyticsHelper.logManageEmailsCta();
  const { data: user } = userStore.getState().user;
  // The traveller may have signed out meanwhile.
  if (user) {
    ProfileAreaNavigationHelper.navigateToEmailAndPasswordScreen(
      !user.isLoggedInWithSocial(),
      user.contactInfo.email ?? '',
    );
  }
}

/** Trips booked under another e-mail address don't show until it is added to the account. */
export default function CannotFindBookingContainer() {
  useLoggedBackArrow(supportAnalyticsHelper.logCannotFindBookingBackCta);
  useEffect(() => supportAnalyticsHelper.logCannotFindBookingShown(), []);
  return <CannotFindBookingScreen onCtaPress={manageEmails} />;
}

function CannotFindBookingScreen({ onCtaPress }: { onCtaPress: () => void }) {
  const paddingHorizontal = Device.getHorizontalMarginValueBasedOnScreenSize();
  return (
    <SafeAreaView edges={['bottom']} style={[styles.screen, { paddingHorizontal }]}>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.texts}>
        <Text style={styles.text}>
          {getLocalizedValueFor('mobile_app.support.cannot_find_booking.content.1')}
        </Text>
        <Text style={styles.text}>
          {getLocalizedValueFor('mobile_app.support.cannot_find_booking.content.2')}
        </Text>
      </ScrollView>
      <CallToActionWithShadow
        title={getLocalizedValueFor('mobile_app.support.cannot_find_booking.manage_cta')}
        containerStyle={styles.button}
        testID="cta"
        onPress={onCtaPress}
      />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Color.gray0 },
  texts: { gap: LayoutDimensions.spacing4x, paddingVertical: LayoutDimensions.spacing4x },
  text: generateFontStyleWith(FontFamily.openSansRegular, FontType.body1, FontAlignment.left, Color.gray800),
  button: { marginVertical: LayoutDimensions.spacing4x },
});
