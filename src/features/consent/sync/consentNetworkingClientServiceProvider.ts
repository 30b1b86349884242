import { FirebaseRemoteConfigKeys } from '../../../core/config/firebaseRemoteConfigKeys';
import { NetworkingClientDomains } from '../../../core/networking/endpoints/networkingClientDomains';
import { NetworkingClientServiceGroup } from '../../../core/networking/endpoints/networkingClientService';
import { withEndpointPath } from '../../../core/networking/endpoints/withEndpointPath';

/** The endpoint of the company's record of consents. */
export class ConsentNetworkingClientServiceProvider {
  static StoreConsentsClientService = () =>
    withEndpointPath(
      'StoreConsentsClientService',
      NetworkingClientDomains.consentHub,
      FirebaseRemoteConfigKeys.StoreConsents,
      [],
      NetworkingClientServiceGroup.Generic,
    );
}
