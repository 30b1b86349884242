import type { FirebaseRemoteConfigKey } from '../../config/firebaseRemoteConfigKeys';
import {
  type FirebaseRemoteConfiguration,
  firebaseRemoteConfiguration,
} from '../../config/firebaseRemoteConfiguration';
import type { NetworkingClientDomains } from './networkingClientDomains';
import { NetworkingClientService, NetworkingClientServiceGroup } from './networkingClientService';

/** Makes the endpoint whose path is the value of a remote-configuration key, followed by the segments. */
export function withEndpointPath(
  name: string,
  domain: NetworkingClientDomains,
  pathKey: FirebaseRemoteConfigKey,
  segments: readonly string[] = [],
  group: NetworkingClientServiceGroup = NetworkingClientServiceGroup.User,
  cacheExpirationInMinutes?: number,
  remoteConfiguration: Pick<
    FirebaseRemoteConfiguration,
    'getConfigurationAsString'
  > = firebaseRemoteConfiguration,
): NetworkingClientService {
  const path = [remoteConfiguration.getConfigurationAsString(pathKey), ...segments].join('/');
  return new NetworkingClientService(name, domain, path, group, cacheExpirationInMinutes);
}
