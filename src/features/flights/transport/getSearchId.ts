import type { LanguageAndPlatformBusinessProfileRetriever } from '../../../core/config/languageAndPlatformBusinessProfileRetriever';
import { BusinessProfileType } from '../../../core/config/marketVocabulary';
import { withDependencies } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import { isRecord } from '../../../core/isRecord';
import type { networkingClientOptionsFactory } from '../../../core/networking/client/networkingClientOptionsFactory';
import type { NetworkingClientWithCache } from '../../../core/networking/client/networkingClientWithCache';
import { readText } from '../../../core/readText';
import type { UnixDateFormatter } from '../../../core/services/dates/unixDateFormatter';
import type { FlightSearchPreferences } from '../../search/model/searchRecords';
import { FlightNetworkingClientServiceProvider } from '../backEnd/flightNetworkingClientServiceProvider';

export type TransportSearchRequest = {
  businessProfile: string;
  departure?: string;
  arrival?: string;
  /** Calendar days such as "2027-03-07"; no end for one way. */
  interval: { start: string; end?: string };
  currency?: string;
  /** Children include infants. */
  travellers: { adults: number; children: number; childrenAges: (number | null)[] };
};

export type GetSearchIdBodyBuilder = (preferences: FlightSearchPreferences) => TransportSearchRequest;
export type GetSearchIdService = (
  preferences: FlightSearchPreferences,
  requestId: string,
) => Promise<unknown>;
export type GetSearchIdRepository = (
  preferences: FlightSearchPreferences,
  requestId: string,
) => Promise<string | undefined>;

export function _getSearchIdBodyBuilder(
  businessProfileRetriever: Pick<
    LanguageAndPlatformBusinessProfileRetriever,
    'getBusinessProfile' | 'getCurrency'
  >,
  dateFormatter: Pick<UnixDateFormatter, 'formatToYearMonthDayWithDash'>,
  { origin, destination, departureDate, returnDate, adultsNumber, children }: FlightSearchPreferences,
): TransportSearchRequest {
  return {
    businessProfile: businessProfileRetriever.getBusinessProfile(BusinessProfileType.flight),
    departure: origin?.code,
    arrival: destination?.code,
    interval: {
      start: dateFormatter.formatToYearMonthDayWithDash(departureDate),
      end: returnDate ? dateFormatter.formatToYearMonthDayWithDash(returnDate) : undefined,
    },
    currency: businessProfileRetriever.getCurrency(),
    travellers: {
      adults: adultsNumber,
      children: children.length,
      childrenAges: children.map(({ age }) => age),
    },
  };
}

export const getSearchIdBodyBuilder: GetSearchIdBodyBuilder = withDependencies(
  _getSearchIdBodyBuilder,
  ServiceKeys.BusinessProfileRetriever,
  ServiceKeys.UnixDateFormatter,
);

export const _getSearchIdService = (
  buildBody: GetSearchIdBodyBuilder,
  client: Pick<NetworkingClientWithCache, 'post'>,
  createOptions: typeof networkingClientOptionsFactory,
  preferences: FlightSearchPreferences,
  requestId: string,
): Promise<unknown> =>
  client.post(
    FlightNetworkingClientServiceProvider.TransportSearch(),
    [],
    [],
    createOptions(requestId),
    buildBody(preferences),
  );

export const getSearchIdService: GetSearchIdService = withDependencies(
  _getSearchIdService,
  ServiceKeys.GetSearchIdBodyBuilder,
  ServiceKeys.NetworkingClientWithCache,
  ServiceKeys.NetworkingClientOptionsFactory,
);

export async function _getSearchIdRepository(
  requestSearchId: GetSearchIdService,
  preferences: FlightSearchPreferences,
  requestId: string,
): Promise<string | undefined> {
  const reply = await requestSearchId(preferences, requestId);
  return isRecord(reply) ? readText(reply.searchId) : undefined;
}

export const getSearchIdRepository: GetSearchIdRepository = withDependencies(
  _getSearchIdRepository,
  ServiceKeys.GetSearchIdService,
);
