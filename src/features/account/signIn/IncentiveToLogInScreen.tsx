import { localDeviceUtility } from '../../../core/services/device/localDeviceUtility';
import { AuthenticateTrackingScreen } from '../../../core/user/analytics/authenticateTracking';
import { authenticate } from '../../../core/user/signIn/authenticate';
import { FullScreenLoader } from '../../../ui/components/loaders/FullScreenLoader';
import { withUserLoader } from '../../../ui/components/loaders/withUserLoader';
import { IncentiveToLogInView } from './IncentiveToLogInView';
import { signUp } from './signUp';
import { useInvitation } from './useInvitation';

const InvitationWithUserLoader = withUserLoader(IncentiveToLogInView);

/** Closes after a sign-in, whatever comes of it. */
async function signIn(): Promise<boolean> {
  await authenticate(AuthenticateTrackingScreen.Home);
  return true;
}

export function IncentiveToLogInScreen() {
  const [isSigningIn, accept] = useInvitation();
  return isSigningIn ? (
    <FullScreenLoader />
  ) : (
    <InvitationWithUserLoader
      onSignInPress={() => accept(signIn)}
      onRegisterPress={() => accept(() => signUp(AuthenticateTrackingScreen.Home))}
      isSmallDevice={localDeviceUtility.isSmallDevice()}
    />
  );
}
