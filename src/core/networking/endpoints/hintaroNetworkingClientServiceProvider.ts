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
export const HintaroNetworkingClientServiceProvider = {
  AirportSuggestions: () => hints('AirportSuggestions', Keys.AirportSuggestions),
  DestinationSuggestions: () => hints('DestinationSuggestions', Keys.DestinationSuggestions),
  LocationDetails: () => hints('LocationDetails', Keys.LocationDetails),
};
