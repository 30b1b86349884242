import type { AuthenticateTrackingScreen } from '../../../core/user/analytics/authenticateTracking';
import { Auth0Screen } from '../../../core/user/signIn/auth0Vocabulary';
import { authenticate } from '../../../core/user/signIn/authenticate';
import { AuthenticationNavigationHelper } from '../../../navigation/helpers/authenticationNavigationHelper';

/** Registers a new member on the identity provider's page. Tells whether somebody is signed in after it. */
export async function signUp(screenName: AuthenticateTrackingScreen): Promise<boolean> {
  const answer = await authenticate(screenName, Auth0Screen.SignUp);
  // A new member must confirm the e-mail address first, and whoever closes the page may have just registered there.
  if (answer === false) {
    AuthenticationNavigationHelper.navigateToAlmostDoneConfirmationScreen();
  }
  return answer === true;
}
