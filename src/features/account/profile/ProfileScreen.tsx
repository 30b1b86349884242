import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ToastNotificationType } from '../../../core/services/events/toast';
import { userStore } from '../../../core/stores/userStore';
import { KestBackendUserSessionServiceFactory } from '../../../core/user/account/kestBackendUserSessionServiceFactory';
import { AuthenticateTrackingScreen } from '../../../core/user/analytics/authenticateTracking';
import { signOut } from '../../../core/user/session/signOut';
import { authenticate } from '../../../core/user/signIn/authenticate';
import { encryptedUserStorage } from '../../../core/user/storage/encryptedUserStorage';
import { kestBackendUserAdapter } from '../../../core/user/userSession';
import { UserSubscription } from '../../../core/user/userSubscription';
import { getLocalizedValueFor } from '../../../localization/localize';
import { ProfileAreaNavigationHelper } from '../../../navigation/helpers/profileAreaNavigationHelper';
import { withUserLoader } from '../../../ui/components/loaders/withUserLoader';
import { BasicStatusBarStyle } from '../../../ui/statusBar/setStatusBarStyle';
import { useStatusBar } from '../../../ui/statusBar/useStatusBar';
import { Color } from '../../../ui/tokens/color';
import { Device } from '../../../ui/tokens/device';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import { type ShowScreenToast, useScreenToast } from '../components/useScreenToast';
import { signUp } from '../signIn/signUp';
import { BetaFeaturesWarningModal } from './BetaFeaturesWarningModal';
import { getSupportUrls } from './getSupportUrls';
import { hasAtLeastOneBetaFeatureEnabled } from './hasAtLeastOneBetaFeatureEnabled';
import { PrivacyAndDataSection } from './PrivacyAndDataSection';
import { ProfileHeader } from './ProfileHeader';
import { ProfilePresenter } from './profilePresenter';
import { SignInProfileHeader } from './SignInProfileHeader';
import { SignOutModal } from './SignOutModal';
import { SupportSection } from './SupportSection';
import { WhiteCallToAction } from './WhiteCallToAction';
import { withScrollToTop } from './withScrollToTop';
import { YourAppSection } from './YourAppSection';

const ScrollViewWithScrollToTop = withScrollToTop(ScrollView);

const onSignInCtaPress = () => void authenticate(AuthenticateTrackingScreen.Account);
const onCreateAccountCtaPress = () => void signUp(AuthenticateTrackingScreen.Account);

type ProfileProps = { userSubscription: UserSubscription; showToast: ShowScreenToast };

function Profile({ userSubscription, showToast }: ProfileProps) {
  const { top, bottom } = useSafeAreaInsets();
  const user = userStore((state) => state.user.data);
  const [isBetaWarningVisible, setIsBetaWarningVisible] = useState(false);
  const [isSignOutModalVisible, setIsSignOutModalVisible] = useState(false);
  const [supportUrls] = useState(() => getSupportUrls());
  const listRef = useRef<ScrollView>(null);
  useStatusBar(BasicStatusBarStyle.dark);

  const showPersonalInfoUpdateSuccess = () =>
    showToast('app.account.save.personal_details.toast.success', ToastNotificationType.success);
  const onDeleteAccountSuccess = () =>
    showToast('app.account.personal_details.delete.toast.success', ToastNotificationType.success);

  const showSignOutConfirmationModal = () => setIsSignOutModalVisible(true);
  const onBackdropPress = () => setIsSignOutModalVisible(false);
  const onSignOutCtaPress = () => {
    if (hasAtLeastOneBetaFeatureEnabled() && user?.isBetaUser()) {
      setIsBetaWarningVisible(true);
    } else {
      showSignOutConfirmationModal();
    }
  };
  const onSignOutConfirmCtaPress = () => {
    setIsSignOutModalVisible(false);
    void signOut();
    listRef.current?.scrollTo({ x: 0, y: 0 });
  };

  return (
    <View style={styles.screen}>
      <ScrollViewWithScrollToTop
        listRef={listRef}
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
            onPress={onSignInCtaPress}
            onCreateAccountPress={onCreateAccountCtaPress}
          />
        )}
        <ProfileHeader
          user={user}
          userSubscription={userSubscription}
          showPersonalInfoUpdateSuccess={showPersonalInfoUpdateSuccess}
          onDeleteAccountSuccess={onDeleteAccountSuccess}
        />
        <SupportSection />
        <PrivacyAndDataSection supportUrls={supportUrls} />
        <YourAppSection supportUrls={supportUrls} />
        {user && (
          <WhiteCallToAction
            title={getLocalizedValueFor('flights_app.multi_home.profile.log_out')}
            testID="Logout"
            onPress={onSignOutCtaPress}
          />
        )}
      </ScrollViewWithScrollToTop>
      <View style={[styles.statusBar, { height: top }]} />
      <BetaFeaturesWarningModal
        isVisible={isBetaWarningVisible}
        onContinuePress={() => {
          setIsBetaWarningVisible(false);
          showSignOutConfirmationModal();
        }}
        onTurnOffPress={() => {
          setIsBetaWarningVisible(false);
          ProfileAreaNavigationHelper.navigateToBetaFeaturesScreen();
        }}
      />
      <SignOutModal
        isVisible={isSignOutModalVisible}
        onPrimaryCtaPress={onSignOutConfirmCtaPress}
        onDismiss={onBackdropPress}
      />
    </View>
  );
}

const ProfileWithUserLoader = withUserLoader(Profile);

/** The profile tab, and the way to every screen of the account. */
export default function ProfileScreen() {
  // Not in the profile itself: a sign-in, also one on a screen above it, shows its loader instead and then a new profile.
  const [userSubscription, showUserSubscription] = useState<UserSubscription>(UserSubscription.standard);
  const [toast, showToast] = useScreenToast();

  useEffect(() => {
    const presenter = new ProfilePresenter(
      { showUserSubscription },
      encryptedUserStorage,
      KestBackendUserSessionServiceFactory.make(),
      kestBackendUserAdapter,
      userStore,
    );
    void presenter.onStart();
  }, []);

  return (
    <View style={styles.screen}>
      <ProfileWithUserLoader userSubscription={userSubscription} showToast={showToast} />
      {toast}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Color.gray0 },
  content: { gap: LayoutDimensions.spacing9x },
  /** The content scrolls under it. */
  statusBar: { position: 'absolute', top: 0, left: 0, right: 0, backgroundColor: Color.gray0 },
});
