import { UnixDateGenerator } from '../../services/dates/unixDateGenerator';
import { localDeviceUtility } from '../../services/device/localDeviceUtility';
import { APICachedKeyGroupManager } from '../cache/apiCachedKeyGroupManager';
import { APICachedResponseManager } from '../cache/apiCachedResponseManager';
import { CryptoHashService } from '../cache/cryptoHashService';
import { corvantaNetworkingClientDomainUrlProvider } from '../endpoints/corvantaNetworkingClientDomainUrlProvider';
import { encryptedKeyValueStorage } from '../storage/encryptedKeyValueStorage';
import { keyValueStorage } from '../storage/keyValueStorage';
import { encryptedAuthenticationTokenProvider } from '../tokens/encryptedAuthenticationTokenProvider';
import { encryptedStorageMPTokenProvider } from '../tokens/encryptedStorageMPTokenProvider';
import { createTracingHeaders } from './createTracingHeaders';
import { NetworkingClientWithCache, type ResponseParser } from './networkingClientWithCache';

export const APICachedResponseManagerFactory = {
  make: () =>
    new APICachedResponseManager(
      new UnixDateGenerator(),
      new APICachedKeyGroupManager(keyValueStorage, encryptedKeyValueStorage),
      new CryptoHashService(),
    ),
};

/** Clients keep nothing of their own: all of them share the tokens and the cached replies on the device. */
export const NetworkingClientWithCacheFactory = {
  make: (responseParser?: ResponseParser) =>
    new NetworkingClientWithCache(
      APICachedResponseManagerFactory.make(),
      corvantaNetworkingClientDomainUrlProvider,
      localDeviceUtility,
      encryptedStorageMPTokenProvider,
      encryptedAuthenticationTokenProvider,
      createTracingHeaders,
      responseParser,
    ),
};
