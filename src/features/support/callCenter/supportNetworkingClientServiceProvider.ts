import { FirebaseRemoteConfigKeys } from '../../../core/config/firebaseRemoteConfigKeys';
import { NetworkingClientDomains } from '../../../core/networking/endpoints/networkingClientDomains';
import { NetworkingClientServiceGroup } from '../../../core/networking/endpoints/networkingClientService';
import { withEndpointPath } from '../../../core/networking/endpoints/withEndpointPath';

const CACHE_MINUTES = 5;

export class SupportNetworkingClientServiceProvider {
  static CallCenter = () =>
    withEndpointPath(
      'CallCenter',
      NetworkingClientDomains.apiCorvanta,
      FirebaseRemoteConfigKeys.CallCenter,
      [],
      NetworkingClientServiceGroup.Generic,
      CACHE_MINUTES,
    );
}
