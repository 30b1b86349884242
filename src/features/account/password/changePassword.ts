import { NetworkingClientErrorCodes } from '../../../core/networking/client/networkingClientErrorCodes';
import { encryptedAuthenticationTokenProvider } from '../../../core/networking/tokens/encryptedAuthenticationTokenProvider';
import { Resource } from '../../../core/resource';
import { userStore } from '../../../core/stores/userStore';
import { UserNetworkingClientServiceProvider } from '../../../core/user/account/userNetworkingClientServiceProvider';
import { sessions } from '../../../core/user/session/sessions';
import { Auth0Service } from '../../../core/user/signIn/auth0Service';
import { type AccountClient, accountClient } from '../accountClient';

type Collaborators = {
  client: Pick<AccountClient, 'ask'>;
  tokenProvider: Pick<typeof encryptedAuthenticationTokenProvider, 'set'>;
  identity: Pick<Auth0Service, 'getCredentials' | 'saveCredentials'>;
  store: Pick<typeof userStore, 'setState'>;
};

const getCollaborators = (): Collaborators => ({
  client: accountClient,
  tokenProvider: encryptedAuthenticationTokenProvider,
  identity: Auth0Service.getInstance(),
  store: userStore,
});

/** Changes the account's password and keeps the access token that comes with the new one. Fails with a status. */
export async function changePassword(
  oldPassword: string,
  newPassword: string,
  { client, tokenProvider, identity, store }: Collaborators = getCollaborators(),
): Promise<void> {
  const isSameSession = sessions.join();
  const { token: accessToken } = await client.ask((networking, options) =>
    networking.put(UserNetworkingClientServiceProvider.ChangePassword(), [], options, {
      oldPassword,
      newPassword,
    }),
  );
  if (typeof accessToken !== 'string' || !accessToken) {
    throw NetworkingClientErrorCodes.Unknown;
  }
  // Nobody who has signed out meanwhile comes back.
  if (!isSameSession()) {
    return;
  }
  await tokenProvider.set(accessToken);
  if (isSameSession()) {
    store.setState({ authToken: new Resource(accessToken) });
  }
  // The next start takes the token out of these. Without them it keeps the one that is stored.
  const credentials = await identity.getCredentials().catch(() => undefined);
  if (credentials && isSameSession()) {
    await identity.saveCredentials({ ...credentials, accessToken }).catch(() => undefined);
  }
}
