import { FirebaseRemoteConfigKeys } from '../../config/firebaseRemoteConfigKeys';
import { NetworkingClientDomains } from './networkingClientDomains';
import { NetworkingClientServiceGroup } from './networkingClientService';
import { withEndpointPath } from './withEndpointPath';

export class UtilityNetworkingClientServiceProvider {
  static RefreshDistributedSession = () =>
    withEndpointPath(
      'RefreshDistributedSession',
      NetworkingClientDomains.qortiv,
      FirebaseRemoteConfigKeys.RefreshDistributedSession,
      [],
      NetworkingClientServiceGroup.Generic,
    );
}
