import { FirebaseRemoteConfigKeys } from '../../../core/config/firebaseRemoteConfigKeys';
import type { FirebaseRemoteConfiguration } from '../../../core/config/firebaseRemoteConfiguration';
import type { LanguageEntryReader } from '../../../core/config/jsonConfigDeviceLanguageExtractor';
import type { LanguageAndPlatformBusinessProfileRetriever } from '../../../core/config/languageAndPlatformBusinessProfileRetriever';
import { isWebPage } from '../../../core/networking/client/isWebPage';
import { failWithStatus } from '../../../core/networking/client/networkFailure';
import type { NetworkingClientOptions } from '../../../core/networking/client/networkingClientOptions';
import type { NetworkingClientOptionsBuilder } from '../../../core/networking/client/networkingClientOptionsBuilder';
import type { NetworkingClientWithCache } from '../../../core/networking/client/networkingClientWithCache';
import { NetworkingClientParameters } from '../../../core/networking/endpoints/networkingClientParameter';
import type { SearchMask } from '../../search/model/searchRecords';
import type { SearchOptions } from '../flightRecords';
import { type AvailabilityReply, readAvailabilityReply } from './availabilityReply';
import type { AviqorAvailabilityRequestParametersBuilder } from './aviqorAvailabilityRequestParametersBuilder';
import type {
  AviqorSearchRequestParametersBuilder,
  SearchRequestParameters,
} from './aviqorSearchRequestParametersBuilder';
import { FlightNetworkingClientServiceProvider } from './flightNetworkingClientServiceProvider';

/** The newest request for offers, whichever service sent it: every lookup in the registry makes a new one. */
let latestAvailability: NetworkingClientOptions | undefined;

/** The flight back end. Its calls fail with the bare status. */
export class AviqorFlightFunnelService {
  constructor(
    private readonly client: Pick<NetworkingClientWithCache, 'post'>,
    private readonly searchRequestBuilder: AviqorSearchRequestParametersBuilder,
    private readonly availabilityRequestBuilder: AviqorAvailabilityRequestParametersBuilder,
    private readonly optionsBuilder: Pick<NetworkingClientOptionsBuilder, 'build'>,
    private readonly businessProfileRetriever: Pick<
      LanguageAndPlatformBusinessProfileRetriever,
      'getBusinessProfile'
    >,
    private readonly remoteConfiguration: Pick<
      FirebaseRemoteConfiguration,
      'getConfigurationAsString' | 'getConfigurationAsJson'
    >,
    private readonly languageExtractor: LanguageEntryReader,
  ) {}

  /** Begins a search and gives its id. */
  async search(search: SearchMask, clickId: string | null = null): Promise<string> {
    const searchId = await this.client
      .post(
        FlightNetworkingClientServiceProvider.AviqorFlightSearch(),
        [],
        [{ key: 'businessProfile', value: this.businessProfileRetriever.getBusinessProfile() }],
        this.optionsBuilder.build(),
        this.searchRequestBuilder.build(search, clickId),
      )
      .catch(failWithStatus);
    if (typeof searchId !== 'string' || !searchId || isWebPage(searchId)) {
      throw new Error('A search without an id');
    }
    return searchId;
  }

  /** The address of the same search on the web site; empty when the configuration names no site. */
  getSearch(search: SearchMask): string {
    const site = this.getWebSite();
    if (!site) {
      return '';
    }
    const path = this.remoteConfiguration.getConfigurationAsString(
      FirebaseRemoteConfigKeys.WebviewFlightUrlSearchSharePath,
    );
    return `${site}${path}?${buildShareQuery(this.searchRequestBuilder.build(search))}`;
  }

  private getWebSite(): unknown {
    try {
      return this.languageExtractor.getTypedConfigBasedOnDeviceLanguage(
        this.remoteConfiguration.getConfigurationAsJson(FirebaseRemoteConfigKeys.WebviewFlightBaseUrl),
      );
    } catch {
      // The flights are there all the same, they just can't be shared.
      return undefined;
    }
  }

  /** One page of the offers of a search. It cancels the request for another page that is still under way. */
  async availability(searchId: string, searchOptions?: SearchOptions): Promise<AvailabilityReply> {
    latestAvailability?.cancelToken?.cancel();
    const options = this.optionsBuilder.build(true);
    latestAvailability = options;
    const reply = await this.client
      .post(
        FlightNetworkingClientServiceProvider.AviqorFlightAvailability(),
        [{ key: NetworkingClientParameters.CartId, value: searchId }],
        [],
        options,
        this.availabilityRequestBuilder.build(searchOptions),
      )
      .catch(failWithStatus);
    return readAvailabilityReply(reply);
  }
}

function buildShareQuery({
  vtSubSource,
  fareType,
  itinerary,
  cabinClass,
  passengers,
}: SearchRequestParameters): string {
  const fields: [string, string | number | null | undefined][] = [
    ['vtSubSource', vtSubSource],
    ['fareType', fareType],
    ...itinerary.path.flatMap<[string, string | undefined]>(({ departure, arrival, date }, index) => [
      [`itinerary.path[${index}].departure`, departure],
      [`itinerary.path[${index}].arrival`, arrival],
      [`itinerary.path[${index}].date`, date.replaceAll('-', '')],
    ]),
    ['itinerary.type', itinerary.type],
    ...(cabinClass ? [['cabinClass', cabinClass] satisfies [string, string]] : []),
    ['passengers.infants', passengers.infants],
    ['passengers.children', passengers.children],
    ['passengers.adults', passengers.adults],
  ];
  // Codes may have come with a link: they must not add fields of their own.
  return fields.map(([key, value]) => `${key}=${encodeURIComponent(value ?? '')}`).join('&');
}
