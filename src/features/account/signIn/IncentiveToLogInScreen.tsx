import { useNavigation } from '@react-navigation/native';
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
  const navigation = useNavigation();
  const onSignInPress = useCallback(async () => {
    await authenticate(AuthenticateTrackingScreen.Home, Auth0Screen.LogIn);
    // In the browser the traveller may have closed this screen while the provider's page was open.
    if (navigation.isFocused()) {
      navigationService.pop();
    }
  }, [navigation]);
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
