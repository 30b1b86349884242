import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { localDeviceUtility } from '../../../core/services/device/localDeviceUtility';
import { AuthenticateTrackingScreen } from '../../../core/user/analytics/authenticateTracking';
import { Auth0Screen } from '../../../core/user/signIn/auth0Vocabulary';
import { authenticate } from '../../../core/user/signIn/authenticate';
import { AuthenticationNavigationHelper } from '../../../navigation/helpers/authenticationNavigationHelper';
import { navigationService } from '../../../navigation/navigationService';
import { FullScreenLoader } from '../../../ui/components/loaders/FullScreenLoader';
import { withUserLoader } from '../../../ui/components/loaders/withUserLoader';
import { IncentiveToLogInView } from './IncentiveToLogInView';

const InvitationWithUserLoader = withUserLoader(IncentiveToLogInView);

export function IncentiveToLogInScreen() {
  const navigation = useNavigation();
  const [isSigningIn, setSigningIn] = useState(false);
  const onSignInPress = async () => {
    setSigningIn(true);
    await authenticate(AuthenticateTrackingScreen.Home, Auth0Screen.LogIn);
    // In the browser the traveller may have closed this screen while the provider's page was open.
    if (navigation.isFocused()) {
      navigationService.pop();
    } else {
      setSigningIn(false);
    }
  };
  const onRegisterPress = async () => {
    await authenticate(AuthenticateTrackingScreen.Home, Auth0Screen.SignUp);
    AuthenticationNavigationHelper.navigateToAlmostDoneConfirmationScreen();
  };
  // Until the screen has gone: nobody who has just signed in is invited again.
  return isSigningIn ? (
    <FullScreenLoader />
  ) : (
    <InvitationWithUserLoader
      onSignInPress={onSignInPress}
      onRegisterPress={onRegisterPress}
      isSmallDevice={localDeviceUtility.isSmallDevice()}
    />
  );
}
