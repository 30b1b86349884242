import type { LanguageAndPlatformBusinessProfileRetriever } from '../../../core/config/languageAndPlatformBusinessProfileRetriever';
import { withDependencies } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import type { networkingClientOptionsFactory } from '../../../core/networking/client/networkingClientOptionsFactory';
import type { NetworkingClientWithCache } from '../../../core/networking/client/networkingClientWithCache';
import { NetworkingClientParameters } from '../../../core/networking/endpoints/networkingClientParameter';
import type { FlightSearchPreferences } from '../../search/model/searchRecords';
import { FlightNetworkingClientServiceProvider } from '../backEnd/flightNetworkingClientServiceProvider';

const PAGE_SIZE = 20;

export const RetrieveSearchSort = {
  recommended: 'RECOMMENDED',
  cheapest: 'CHEAPEST',
  duration: 'DURATION',
  lessEmissions: 'LESS_EMISSIONS',
} as const;
export type RetrieveSearchSort = (typeof RetrieveSearchSort)[keyof typeof RetrieveSearchSort];

export type TransportSearchRetrieveRequest = {
  metadata: boolean;
  facets: string[];
  page: { number: number; size: number };
  sort: { name: RetrieveSearchSort; ascending: boolean };
  staticData: { enabled: boolean; language: string };
};

export type RetrieveSearchBodyBuilder = () => TransportSearchRetrieveRequest;
/** The reply comes as it is. */
export type RetrieveSearch = (
  searchId: string,
  preferences: FlightSearchPreferences,
  requestId: string,
) => Promise<unknown>;

export const _retrieveSearchBodyBuilder = (
  businessProfileRetriever: Pick<LanguageAndPlatformBusinessProfileRetriever, 'getLanguageAndCountry'>,
): TransportSearchRetrieveRequest => ({
  metadata: true,
  facets: [],
  page: { number: 1, size: PAGE_SIZE },
  sort: { name: RetrieveSearchSort.recommended, ascending: true },
  staticData: { enabled: true, language: businessProfileRetriever.getLanguageAndCountry().language },
});

export const retrieveSearchBodyBuilder: RetrieveSearchBodyBuilder = withDependencies(
  _retrieveSearchBodyBuilder,
  ServiceKeys.BusinessProfileRetriever,
);

export const _retrieveSearchService = (
  buildBody: RetrieveSearchBodyBuilder,
  client: Pick<NetworkingClientWithCache, 'post'>,
  createOptions: typeof networkingClientOptionsFactory,
  searchId: string,
  _preferences: FlightSearchPreferences,
  requestId: string,
): Promise<unknown> =>
  client.post(
    FlightNetworkingClientServiceProvider.TransportSearchRetrieve(),
    [{ key: NetworkingClientParameters.SearchId, value: searchId }],
    [],
    createOptions(requestId),
    buildBody(),
  );

export const retrieveSearchService: RetrieveSearch = withDependencies(
  _retrieveSearchService,
  ServiceKeys.RetrieveSearchBodyBuilder,
  ServiceKeys.NetworkingClientWithCache,
  ServiceKeys.NetworkingClientOptionsFactory,
);

export const retrieveSearchRepository: RetrieveSearch = withDependencies(
  (retrieve: RetrieveSearch, ...search: Parameters<RetrieveSearch>) => retrieve(...search),
  ServiceKeys.RetrieveSearchService,
);
