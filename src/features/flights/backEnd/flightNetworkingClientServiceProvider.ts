import {
  type FirebaseRemoteConfigKey,
  FirebaseRemoteConfigKeys as Keys,
} from '../../../core/config/firebaseRemoteConfigKeys';
import { NetworkingClientDomains } from '../../../core/networking/endpoints/networkingClientDomains';
import { NetworkingClientParameters } from '../../../core/networking/endpoints/networkingClientParameter';
import { NetworkingClientServiceGroup } from '../../../core/networking/endpoints/networkingClientService';
import { withEndpointPath } from '../../../core/networking/endpoints/withEndpointPath';

const { aviqor, apiCorvanta } = NetworkingClientDomains;

const endpoint = (
  name: string,
  domain: NetworkingClientDomains,
  pathKey: FirebaseRemoteConfigKey,
  ...segments: string[]
) => withEndpointPath(name, domain, pathKey, segments, NetworkingClientServiceGroup.Generic);

/** The endpoints of flight searches. Their replies are never kept. */
export class FlightNetworkingClientServiceProvider {
  static AviqorFlightSearch = () => endpoint('FlightSearch', aviqor, Keys.AviqorFlightSearch);
  static AviqorFlightAvailability = () =>
    endpoint('FlightAvailability', aviqor, Keys.AviqorFlightAvailability, NetworkingClientParameters.CartId);
  static AviqorFlightShopping = () => endpoint('FlightShopping', aviqor, Keys.AviqorFlightShopping);
  static TransportSearch = () => endpoint('TransportFlightSearch', apiCorvanta, Keys.TransportFlightSearch);
  static TransportSearchRetrieve = () =>
    endpoint('TransportFlightSearchRetrieve', apiCorvanta, Keys.TransportFlightSearchRetrieve);
}
