import { useScrollToTop } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { userStore } from '../../../core/stores/userStore';
import { AuthenticateTrackingScreen } from '../../../core/user/analytics/authenticateTracking';
import { signOut } from '../../../core/user/session/signOut';
import { Auth0Screen } from '../../../core/user/signIn/auth0Vocabulary';
import { authenticate } from '../../../core/user/signIn/authenticate';
import { encryptedUserStorage } from '../../../core/user/storage/encryptedUserStorage';
import { kestBackendUserAdapter, kestBackendUserSessionService } from '../../../core/user/userSession';
import { UserSubscription } from '../../../core/user/userSubscription';
import { getLocalizedValueFor } from '../../../localization/localize';
import type { TranslationKey } from '../../../localization/translationKey';
import { AuthenticationNavigationHelper } from '../../../navigation/helpers/authenticationNavigationHelper';
import { ProfileAreaNavigationHelper } from '../../../navigation/helpers/profileAreaNavigationHelper';
import { withUserLoader } from '../../../ui/components/loaders/withUserLoader';
import { ToastNotification } from '../../../ui/components/toast/ToastNotification';
import { ToastNotificationType } from '../../../ui/components/toast/toast';
import { useToastNotification } from '../../../ui/components/toast/useToastNotification';
import { BasicStatusBarStyle } from '../../../ui/statusBar/setStatusBarStyle';
import { useStatusBar } from '../../../ui/statusBar/useStatusBar';
import { Color } from '../../../ui/tokens/color';
import { Device } from '../../../ui/tokens/device';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import { BetaFeaturesWarningModal } from './BetaFeaturesWarningModal';
import { hasAtLeastOneBetaFeatureEnabled } from './hasAtLeastOneBetaFeatureEnabled';
import { PrivacyAndDataSection } from './PrivacyAndDataSection';
import { ProfileHeader } from './ProfileHeader';
import { ProfilePresenter } from './profilePresenter';
import { SignInProfileHeader } from './SignInProfileHeader';
import { SignOutModal } from './SignOutModal';
import { WhiteCallToAction } from './WhiteCallToAction';

const signIn = () => void authenticate(AuthenticateTrackingScreen.Account);
async function createAccount(): Promise<void> {
  const isSignedIn = await authenticate(AuthenticateTrackingScreen.Account, Auth0Screen.SignUp);
  if (!isSignedIn) {
    // A new member must confirm the e-mail address first.
    AuthenticationNavigationHelper.navigateToAlmostDoneConfirmationScreen();
  }
}

/** The profile tab, and the way to every screen of the account. */
function Profile() {
  const { top, bottom } = useSafeAreaInsets();
  const user = userStore((state) => state.user.data);
  const [openSheet, setOpenSheet] = useState<'betaWarning' | 'signOut'>();
  const [userSubscription, showUserSubscription] = useState<UserSubscription>(UserSubscription.standard);
  const [toast, showToast, hideToast] = useToastNotification();
  const list = useRef<ScrollView>(null);
  useScrollToTop(list);
  useStatusBar(BasicStatusBarStyle.dark);

  useEffect(() => {
    const presenter = new ProfilePresenter(
      { showUserSubscription },
      encryptedUserStorage,
      kestBackendUserSessionService,
      kestBackendUserAdapter,
      userStore,
    );
    void presenter.onStart();
  }, []);

  const showSuccess = (message: TranslationKey) =>
    showToast({ message: getLocalizedValueFor(message), type: ToastNotificationType.success });
  const close = () => setOpenSheet(undefined);
  const askBeforeSignOut = () =>
    setOpenSheet(hasAtLeastOneBetaFeatureEnabled() && user?.isBetaUser() ? 'betaWarning' : 'signOut');
  const turnOffBetaFeatures = () => {
    close();
    ProfileAreaNavigationHelper.navigateToBetaFeaturesScreen();
  };
  const confirmSignOut = () => {
    close();
    void signOut();
    list.current?.scrollTo({ x: 0, y: 0 });
  };

  return (
    <View style={styles.screen}>
      <ScrollView
        ref={list}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[
          styles.content,
          {
            paddingTop: top + LayoutDimensions.spacing10x,
            paddingBottom: bottom + LayoutDimensions.spacing4x,
            paddingHorizontal: Device.getHorizontalMarginValueBasedOnScreenSize(),
          },
        ]}
      >
        {!user && (
          <SignInProfileHeader
            subtitle={getLocalizedValueFor('flights_app.multi_home.signin_page.join_now')}
            onPress={signIn}
            onCreateAccountPress={createAccount}
          />
        )}
        <ProfileHeader
          user={user}
          userSubscription={userSubscription}
          showPersonalInfoUpdateSuccess={() => showSuccess('app.account.save.personal_details.toast.success')}
          onDeleteAccountSuccess={() => showSuccess('app.account.personal_details.delete.toast.success')}
        />
        <PrivacyAndDataSection />
        {user && (
          <WhiteCallToAction
            title={getLocalizedValueFor('flights_app.multi_home.profile.log_out')}
            testID="Logout"
            onPress={askBeforeSignOut}
          />
        )}
      </ScrollView>
      <View style={[styles.statusBar, { height: top }]} />
      <BetaFeaturesWarningModal
        isVisible={openSheet === 'betaWarning'}
        onContinuePress={() => setOpenSheet('signOut')}
        onTurnOffPress={turnOffBetaFeatures}
      />
      <SignOutModal
        isVisible={openSheet === 'signOut'}
        onPrimaryCtaPress={confirmSignOut}
        onDismiss={close}
      />
      <ToastNotification
        {...toast}
        bottom={bottom + LayoutDimensions.spacing2x}
        visible={toast !== null}
        onPress={hideToast}
      />
    </View>
  );
}

export default withUserLoader(Profile);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Color.gray0 },
  content: { gap: LayoutDimensions.spacing6x },
  /** The content scrolls under it. */
  statusBar: { position: 'absolute', top: 0, left: 0, right: 0, backgroundColor: Color.gray0 },
});
