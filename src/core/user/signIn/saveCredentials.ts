import type { Credentials } from '../../../platform/identityProvider';
import { atomicAction } from '../../di/atomicAction';
import { encryptedAuthenticationTokenProvider } from '../../networking/tokens/encryptedAuthenticationTokenProvider';
import { Resource } from '../../resource';
import { userStore } from '../../stores/userStore';
import { Auth0Service } from './auth0Service';

/** Keeps credentials for their renewal, the access token for requests, and shows it to the app. */
export const _saveCredentials = async function saveCredentials(
  credentials: Credentials,
  identity: Pick<Auth0Service, 'saveCredentials'> = Auth0Service.getInstance(),
  tokenProvider: Pick<
    typeof encryptedAuthenticationTokenProvider,
    'set'
  > = encryptedAuthenticationTokenProvider,
  store: Pick<typeof userStore, 'setState'> = userStore,
) {
  await identity.saveCredentials(credentials);
  await tokenProvider.set(credentials.accessToken);
  store.setState({ authToken: new Resource(credentials.accessToken) });
};

/** A failure is reported without the credentials. */
export const saveCredentials = atomicAction(_saveCredentials, undefined, () => ({}));
