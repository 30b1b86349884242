import { languageAndCountryHelper } from '../../../core/config/languageAndCountryHelper';
import { withDependencies } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import type { NetworkingClientOptionsBuilder } from '../../../core/networking/client/networkingClientOptionsBuilder';
import type { NetworkingClientWithCache } from '../../../core/networking/client/networkingClientWithCache';
import type { HintaroNetworkingClientServiceProvider } from '../../../core/networking/endpoints/hintaroNetworkingClientServiceProvider';
import type { NetworkingClientParameter } from '../../../core/networking/endpoints/networkingClientParameter';
import { SearchProductType } from '../model/searchVocabulary';
import { type LocationField, shouldUseHintaroAirportsEndpoint } from './hintaroVocabulary';

export type LocationQuery = LocationField & { query: string };

/** The service wants the language in both places: "de-de". */
export function getHintaroPathParameters(
  languageHelper: Pick<typeof languageAndCountryHelper, 'getLanguage'> = languageAndCountryHelper,
): NetworkingClientParameter[] {
  const value = languageHelper.getLanguage();
  return [
    { key: '{languageCode}', value },
    { key: '{countryCode}', value },
  ];
}

export function getHintaroQueryParameters({ query, ...field }: LocationQuery): NetworkingClientParameter[] {
  const { productType, isSelectingOrigin } = field;
  const parameters = [
    { key: 'purpose', value: productType === SearchProductType.dp ? 'Package' : 'Standalone' },
    { key: 'phrase', value: query },
  ];
  return shouldUseHintaroAirportsEndpoint(field)
    ? [{ key: 'courseType', value: isSelectingOrigin ? 'Departure' : 'Arrival' }, ...parameters]
    : parameters;
}

/** Asks for the places that a typed text may mean. */
export const _hintaroService = (
  client: Pick<NetworkingClientWithCache, 'get'>,
  endpoints: typeof HintaroNetworkingClientServiceProvider,
  optionsBuilder: Pick<NetworkingClientOptionsBuilder, 'build'>,
  locationQuery: LocationQuery,
): Promise<unknown> =>
  client.get(
    shouldUseHintaroAirportsEndpoint(locationQuery)
      ? endpoints.AirportSuggestions()
      : endpoints.DestinationSuggestions(),
    getHintaroPathParameters(),
    getHintaroQueryParameters(locationQuery),
    optionsBuilder.build(),
  );

export const hintaroService = withDependencies(
  _hintaroService,
  ServiceKeys.NetworkingClientWithCache,
  ServiceKeys.HintaroClientServiceProvider,
  ServiceKeys.NetworkingClientOptionsBuilder,
);
