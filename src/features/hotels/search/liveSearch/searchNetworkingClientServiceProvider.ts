import {
  type FirebaseRemoteConfigKey,
  FirebaseRemoteConfigKeys as Keys,
} from '../../../../core/config/firebaseRemoteConfigKeys';
import { NetworkingClientDomains } from '../../../../core/networking/endpoints/networkingClientDomains';
import { NetworkingClientServiceGroup } from '../../../../core/networking/endpoints/networkingClientService';
import { withEndpointPath } from '../../../../core/networking/endpoints/withEndpointPath';

const endpoint = (name: string, pathKey: FirebaseRemoteConfigKey) =>
  withEndpointPath(name, NetworkingClientDomains.hostRove, pathKey, [], NetworkingClientServiceGroup.Generic);

/** The endpoints of hotel and package searches. Their replies are never kept. */
export class HDPSearchNetworkingClientServiceProvider {
  static SearchAndFilters = () => endpoint('HDPSearch', Keys.SearchAndFilters);
  static ProgressStatus = () => endpoint('HDPProgressStatus', Keys.HdpProgressStatus);
}
