import { diContainer } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import { userStore } from '../../../core/stores/userStore';
import { AuthenticateTrackingScreen } from '../../../core/user/analytics/authenticateTracking';
import { Auth0Screen } from '../../../core/user/signIn/auth0Vocabulary';
import { authenticate } from '../../../core/user/signIn/authenticate';
import { BookingNavigationHelper } from '../../../navigation/helpers/bookingNavigationHelper';
import { ProfileAreaNavigationHelper } from '../../../navigation/helpers/profileAreaNavigationHelper';
import { BasicStatusBarStyle } from '../../../ui/statusBar/setStatusBarStyle';
import { useStatusBar } from '../../../ui/statusBar/useStatusBar';
import { SupportScreenNames } from '../../support/supportTracking';
import { BookingSignInScreen } from '../signedOut/BookingSignInScreen';
import { bookingAnalyticsHelper } from '../signedOut/bookingAnalyticsHelper';
import { LoggedUserBookingsListContainer } from './LoggedUserBookingsListContainer';
import { useHelpButton } from './useHelpButton';

function signIn(): void {
  bookingAnalyticsHelper.logMyBookingsSignIn();
  void authenticate(AuthenticateTrackingScreen.Bookings, Auth0Screen.LogIn);
}

function createAccount(): void {
  bookingAnalyticsHelper.logMyBookingsCreateAccount();
  BookingNavigationHelper.navigateToCreateAccountHelpScreen();
}

/** The trips tab: the trips of who is signed in, or the way to an account. */
export default function UserBookingsListContainer() {
  const isSignedIn = userStore((state) => state.user.hasData());
  useStatusBar(BasicStatusBarStyle.dark);
  return isSignedIn ? <LoggedUserBookingsListContainer /> : <SignedOutBookingsContainer />;
}

function SignedOutBookingsContainer() {
  useHelpButton('BookingSignIn', () => {
    diContainer
      .get(ServiceKeys.SupportAnalyticsHelper)
      .logNeedHelpScreenEntryCta(SupportScreenNames.BookingList);
    ProfileAreaNavigationHelper.navigateToNeedHelpRevampScreen();
  });
  return <BookingSignInScreen onSignInPress={signIn} onCreateAccountPress={createAccount} />;
}
