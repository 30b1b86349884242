import { useCallback } from 'react';
import { localDeviceUtility } from '../../../core/services/device/localDeviceUtility';
import { AuthenticateTrackingScreen } from '../../../core/user/analytics/authenticateTracking';
import { Auth0Screen } from '../../../core/user/signIn/auth0Vocabulary';
import { authenticate } from '../../../core/user/signIn/authenticate';
import { AuthenticationNavigationHelper } from '../../../navigation/helpers/authenticationNavigationHelper';
import { navigationService } from '../../../navigation/navigationService';
import { withUserLoader } from '../../../ui/components/loaders/withUserLoader';
import { IncentiveToLogInView } from './IncentiveToLogInView';

function IncentiveToLogIn() {
  const onSignInPress = useCallback(async () => {
    await authenticate(AuthenticateTrackingScreen.Home, Auth0Screen.LogIn);
    navigationService.pop();
  }, []);
  const onRegisterPress = useCallback(async () => {
    await authenticate(AuthenticateTrackingScreen.Home, Auth0Screen.SignUp);
    AuthenticationNavigationHelper.navigateToAlmostDoneConfirmationScreen();
  }, []);
  return (
    <IncentiveToLogInView
      onSignInPress={onSignInPress}
      onRegisterPress={onRegisterPress}
      isSmallDevice={localDeviceUtility.isSmallDevice()}
    />
  );
}

export const IncentiveToLogInScreen = withUserLoader(IncentiveToLogIn);
