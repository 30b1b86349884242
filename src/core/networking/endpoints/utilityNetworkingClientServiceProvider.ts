import { FirebaseRemoteConfigKeys } from '../../config/firebaseRemoteConfigKeys';
import { NetworkingClientDomains } from './networkingClientDomains';
import { NetworkingClientServiceGroup } from './networkingClientService';
import { withEndpointPath } from './withEndpointPath';

export const UtilityNetworkingClientServiceProvider = {
  RefreshDistributedSession: () =>
    withEndpointPath(
      'RefreshDistributedSession',
      NetworkingClientDomains.qortiv,
      FirebaseRemoteConfigKeys.RefreshDistributedSession,
      [],
      NetworkingClientServiceGroup.Generic,
    ),
};
