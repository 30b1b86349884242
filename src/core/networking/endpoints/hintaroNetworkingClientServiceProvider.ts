import {
  type FirebaseRemoteConfigKey,
  FirebaseRemoteConfigKeys as Keys,
} from '../../config/firebaseRemoteConfigKeys';
import { NetworkingClientDomains } from './networkingClientDomains';
import { NetworkingClientServiceGroup } from './networkingClientService';
import { withEndpointPath } from './withEndpointPath';

const CACHE_MINUTES = 60;

const hints = (name: string, pathKey: FirebaseRemoteConfigKey) =>
  withEndpointPath(
    name,
    NetworkingClientDomains.apiCorvanta,
    pathKey,
    [],
    NetworkingClientServiceGroup.Generic,
    CACHE_MINUTES,
  );

/** The endpoints of location suggestions. */
export class HintaroNetworkingClientServiceProvider {
  static AirportSuggestions = () => hints('AirportSuggestions', Keys.AirportSuggestions);
  static DestinationSuggestions = () => hints('DestinationSuggestions', Keys.DestinationSuggestions);
  static LocationDetails = () => hints('LocationDetails', Keys.LocationDetails);
}
