import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { AuthenticateTrackingScreen } from '../../../core/user/analytics/authenticateTracking';
import { Auth0Screen } from '../../../core/user/signIn/auth0Vocabulary';
import { authenticate } from '../../../core/user/signIn/authenticate';
import { AuthenticationNavigationHelper } from '../../../navigation/helpers/authenticationNavigationHelper';
import { bookingAnalyticsHelper } from './bookingAnalyticsHelper';
import { CreateAccountHelpScreen } from './CreateAccountHelpScreen';

/** A new member must confirm the e-mail address, so that request follows however the sign-up ended. */
async function signUp(): Promise<void> {
  bookingAnalyticsHelper.logMyBookingsCreateAccountCTA();
  await authenticate(AuthenticateTrackingScreen.Bookings, Auth0Screen.SignUp);
  AuthenticationNavigationHelper.navigateToAlmostDoneConfirmationScreen();
}

export default function CreateAccountHelpContainer() {
  const navigation = useNavigation();
  useEffect(
    () => navigation.addListener('beforeRemove', bookingAnalyticsHelper.logMyBookingsCreateAccountCancel),
    [navigation],
  );
  return <CreateAccountHelpScreen onPress={signUp} />;
}
