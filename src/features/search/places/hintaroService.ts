/*
 * Builds and sends the request for place suggestions. Product and field decide between the
 * airports and the destinations endpoint, and the query parameters follow the same decision. The
 * reply is returned unchecked as unknown; reading it is left to the adapters.
 */
import { languageAndCountryHelper } from '../../../core/config/languageAndCountryHelper';
import { diContainer } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import {
  type NetworkingClientOptionsBuilder,
  networkingClientOptionsBuilder,
} from '../../../core/networking/client/networkingClientOptionsBuilder';
import type { NetworkingClientWithCache } from '../../../core/networking/client/networkingClientWithCache';
import { HintaroNetworkingClientServiceProvider } from '../../../core/networking/endpoints/hintaroNetworkingClientServiceProvider';
import type { NetworkingClientParameter } from '../../../core/networking/endpoints/networkingClientParameter';
import { SearchProductType } from '../model/searchVocabulary';
import { isListOfPlaces } from './hintaroAdapters';
import { shouldUseHintaroAirportsEndpoint } from './hintaroVocabulary';

/** A typed text, and the field of a search that it was typed for. */
export type LocationQuery = { query: string; productType: SearchProductType; isSelectingOrigin: boolean };

/** The service wants the language in both places: "de-de". */
export function getHintaroPathParameters(
  languageHelper: Pick<typeof languageAndCountryHelper, 'getLanguage'> = languageAndCountryHelper,
): NetworkingClientParameter[] {
  // One value fills both placeholders of the path.
  const value = languageHelper.getLanguage();
  return [
    { key: '{languageCode}', value },
    { key: '{countryCode}', value },
  ];
}

export function getHintaroQueryParameters({
  query,
  productType,
  isSelectingOrigin,
}: LocationQuery): NetworkingClientParameter[] {
  // Only packages ask with "Package"; flights and stays both send "Standalone".
  const parameters = [
    { key: 'purpose', value: productType === SearchProductType.dp ? 'Package' : 'Standalone' },
    { key: 'phrase', value: query },
  ];
  // Only the airports endpoint gets a courseType. The origin of a flight or package sends
  // "Departure" and the destination of a flight "Arrival", while the destination of a package
  // sends none.
  return shouldUseHintaroAirportsEndpoint(productType, isSelectingOrigin)
    ? [{ key: 'courseType', value: isSelectingOrigin ? 'Departure' : 'Arrival' }, ...parameters]
    : parameters;
}

/** Asks for the places that a typed text may mean. */
export function hintaroService(
  locationQuery: LocationQuery,
  getPathParameters = getHintaroPathParameters,
  getQueryParameters = getHintaroQueryParameters,
  client: Pick<NetworkingClientWithCache, 'get'> = diContainer.get(ServiceKeys.NetworkingClientWithCache),
  optionsBuilder: Pick<NetworkingClientOptionsBuilder, 'build'> = networkingClientOptionsBuilder,
): Promise<unknown> {
  // The defaults above are evaluated on each call, so the client is taken from the container when
  // a request is made and not when the module loads.
  const { AirportSuggestions, DestinationSuggestions } = HintaroNetworkingClientServiceProvider;
  const { productType, isSelectingOrigin } = locationQuery;
  // The endpoint is picked by the same function as the courseType and, later, the adapter. If they
  // differed, a reply would be read as the wrong kind. isListOfPlaces goes along with the options
  // to tell a list of places, even an empty one, from any other reply.
  return client.get(
    shouldUseHintaroAirportsEndpoint(productType, isSelectingOrigin)
      ? AirportSuggestions()
      : DestinationSuggestions(),
    getPathParameters(),
    getQueryParameters(locationQuery),
    { ...optionsBuilder.build(), isWorthKeeping: isListOfPlaces },
  );
}
