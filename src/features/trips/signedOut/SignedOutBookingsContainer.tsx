import { diContainer } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import { AuthenticateTrackingScreen } from '../../../core/user/analytics/authenticateTracking';
import { Auth0Screen } from '../../../core/user/signIn/auth0Vocabulary';
import { authenticate } from '../../../core/user/signIn/authenticate';
import { BookingNavigationHelper } from '../../../navigation/helpers/bookingNavigationHelper';
import { ProfileAreaNavigationHelper } from '../../../navigation/helpers/profileAreaNavigationHelper';
import { SupportScreenNames } from '../../support/supportTracking';
import { useHelpButton } from '../list/useHelpButton';
import { BookingSignInScreen } from './BookingSignInScreen';
import { bookingAnalyticsHelper } from './bookingAnalyticsHelper';

function signIn(): void {
  bookingAnalyticsHelper.logMyBookingsSignIn();
  void authenticate(AuthenticateTrackingScreen.Bookings, Auth0Screen.LogIn);
}

function createAccount(): void {
  bookingAnalyticsHelper.logMyBookingsCreateAccount();
  BookingNavigationHelper.navigateToCreateAccountHelpScreen();
}

/** Stands where trips would be, until somebody signs in. */
export function SignedOutBookingsContainer() {
  useHelpButton('BookingSignIn', () => {
    diContainer
      .get(ServiceKeys.SupportAnalyticsHelper)
      .logNeedHelpScreenEntryCta(SupportScreenNames.BookingList);
    ProfileAreaNavigationHelper.navigateToNeedHelpRevampScreen();
  });
  return <BookingSignInScreen onSignInPress={signIn} onCreateAccountPress={createAccount} />;
}
