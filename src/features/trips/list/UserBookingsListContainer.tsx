import { userStore } from '../../../core/stores/userStore';
import { AuthenticateTrackingScreen } from '../../../core/user/analytics/authenticateTracking';
import { Auth0Screen } from '../../../core/user/signIn/auth0Vocabulary';
import { authenticate } from '../../../core/user/signIn/authenticate';
import { BookingNavigationHelper } from '../../../navigation/helpers/bookingNavigationHelper';
import { BasicStatusBarStyle } from '../../../ui/statusBar/setStatusBarStyle';
import { useStatusBar } from '../../../ui/statusBar/useStatusBar';
import { BookingSignInScreen } from '../signedOut/BookingSignInScreen';
import { bookingAnalyticsHelper } from '../signedOut/bookingAnalyticsHelper';
import { LoggedUserBookingsListContainer } from './LoggedUserBookingsListContainer';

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
  return isSignedIn ? (
    <LoggedUserBookingsListContainer />
  ) : (
    <BookingSignInScreen onSignInPress={signIn} onCreateAccountPress={createAccount} />
  );
}
