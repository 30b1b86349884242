import { otherWindows } from '../../../platform/otherWindows';
import { webViewCookies } from '../../../platform/webView/webViewCookies';
import { atomicAction } from '../../di/atomicAction';
import { Auth0Service } from '../signIn/auth0Service';
import { clearAuthentication } from './clearAuthentication';
import { clearUserStorage } from './clearUserStorage';
import { resetBookings } from './resetBookings';
import { sessions } from './sessions';

/** What the other windows of a browser are told. */
export const SIGNED_OUT = 'signed-out';

/** When the identity provider can't forget its credentials, nothing else is cleared: the traveller stays in. */
export const _signOut = async function signOut(
  identity: Pick<Auth0Service, 'clearCredentials'> = Auth0Service.getInstance(),
  clearAuthenticationAction: () => void = clearAuthentication,
  clearUserStorageAction: () => Promise<unknown> = clearUserStorage,
  resetBookingsAction: () => Promise<unknown> = resetBookings,
) {
  sessions.begin();
  await identity.clearCredentials();
  // The pages inside the app held the login, too.
  void webViewCookies.clearAll().catch(() => undefined);
  clearAuthenticationAction();
  await resetBookingsAction();
  await clearUserStorageAction();
  otherWindows.tell(SIGNED_OUT);
};

export const signOut = atomicAction(_signOut);
