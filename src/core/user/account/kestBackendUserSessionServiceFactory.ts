import { NetworkingClientOptionsBuilder } from '../../networking/client/networkingClientOptionsBuilder';
import { NetworkingClientWithCacheFactory } from '../../networking/client/networkingClientWithCacheFactory';
import { encryptedAuthenticationTokenProvider } from '../../networking/tokens/encryptedAuthenticationTokenProvider';
import { KestBackendUserSessionService } from './kestBackendUserSessionService';

/** For screens that ask for the account with a client of their own. */
export const KestBackendUserSessionServiceFactory = {
  make: () =>
    new KestBackendUserSessionService(
      NetworkingClientWithCacheFactory.make(),
      new NetworkingClientOptionsBuilder(),
      encryptedAuthenticationTokenProvider,
    ),
};
