import type { Credentials } from '../../../platform/identityProvider';
import { getErrorMessage } from '../../errorMessage';
import { Auth0Service } from '../signIn/auth0Service';
import { saveCredentials } from '../signIn/saveCredentials';
import { userAuthenticationStoreHandler } from '../userSession';
import { AuthenticationExpiredError, isExpiredSession } from './authError';
import { sessions } from './sessions';
import { signOut } from './signOut';

/**
 * Renews the traveller's session where needed. An expired one signs out and fails with
 * `AuthenticationExpiredError`, and so does one that a sign-out ended meanwhile; any other failure (no connection)
 * comes as it is and clears nothing.
 */
export async function getValidCredentials(
  identity: Pick<Auth0Service, 'getCredentials'> = Auth0Service.getInstance(),
  signOutAction: () => Promise<unknown> = signOut,
  saveCredentialsAction: (credentials: Credentials) => Promise<unknown> = saveCredentials,
  storeHandler: Pick<typeof userAuthenticationStoreHandler, 'userExists'> = userAuthenticationStoreHandler,
): Promise<void> {
  const isSameSession = sessions.join();
  let credentials: Credentials;
  try {
    credentials = await identity.getCredentials();
  } catch (failure) {
    if (!isExpiredSession(getErrorMessage(failure))) {
      throw failure;
    }
    if ((await storeHandler.userExists()) && isSameSession()) {
      await signOutAction();
    }
    throw new AuthenticationExpiredError('expired');
  }
  if (!isSameSession()) {
    throw new AuthenticationExpiredError('expired');
  }
  await saveCredentialsAction(credentials);
}
