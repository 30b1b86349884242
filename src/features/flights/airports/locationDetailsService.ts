import type { LanguageAndCountryHelper } from '../../../core/config/languageAndCountryHelper';
import { withDependencies } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import type { NetworkingClientOptionsBuilder } from '../../../core/networking/client/networkingClientOptionsBuilder';
import type { NetworkingClientWithCache } from '../../../core/networking/client/networkingClientWithCache';
import type { HintaroNetworkingClientServiceProvider } from '../../../core/networking/endpoints/hintaroNetworkingClientServiceProvider';
import { readPlaceFields } from '../../search/places/readPlaceFields';

/** Codes of the places in question. */
export type LocationDetailsQuery = { airports?: string[]; cities?: string[]; tags?: string[] };

export type LocationDetailsItem = {
  /** One of `HintaroLocationType`. */
  type: string;
  id: string;
  code: string;
  name: string;
  /** The city of an airport. */
  location: string;
  additionalInfo: string;
  countryCode: string;
};

export type LocationDetailsService = (
  query: LocationDetailsQuery,
) => Promise<LocationDetailsItem[] | undefined>;

const readItem = (item: unknown): LocationDetailsItem =>
  readPlaceFields(item, ['type', 'id', 'code', 'name', 'location', 'additionalInfo', 'countryCode']);

export async function _locationDetailsService(
  languageHelper: Pick<LanguageAndCountryHelper, 'getLanguage'>,
  endpoints: Pick<typeof HintaroNetworkingClientServiceProvider, 'LocationDetails'>,
  client: Pick<NetworkingClientWithCache, 'get'>,
  optionsBuilder: Pick<NetworkingClientOptionsBuilder, 'build'>,
  { airports, cities, tags }: LocationDetailsQuery,
): Promise<LocationDetailsItem[] | undefined> {
  const codes = Object.entries({ airports, cities, tags }).flatMap(([key, list]) =>
    list ? [{ key, value: list.join(',') }] : [],
  );
  const reply = await client.get(
    endpoints.LocationDetails(),
    [],
    [{ key: 'languageCode', value: languageHelper.getLanguage() }, ...codes],
    { ...optionsBuilder.build(), isWorthKeeping: Array.isArray },
  );
  return Array.isArray(reply) ? reply.map(readItem) : undefined;
}

/** Tells the names of places that are known by their codes alone. */
export const locationDetailsService: LocationDetailsService = withDependencies(
  _locationDetailsService,
  ServiceKeys.LanguageAndCountryHelper,
  ServiceKeys.HintaroClientServiceProvider,
  ServiceKeys.NetworkingClientWithCache,
  ServiceKeys.NetworkingClientOptionsBuilder,
);
