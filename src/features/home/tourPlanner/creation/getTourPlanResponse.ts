import { FirebaseRemoteConfigKeys } from '../../../../core/config/firebaseRemoteConfigKeys';
import { getErrorMessage } from '../../../../core/errorMessage';
import { isRecord } from '../../../../core/isRecord';
import type { NetworkingClientCancelToken } from '../../../../core/networking/client/networkingClientOptions';
import {
  type NetworkingClientOptionsBuilder,
  networkingClientOptionsBuilder,
} from '../../../../core/networking/client/networkingClientOptionsBuilder';
import type { NetworkingClientWithCache } from '../../../../core/networking/client/networkingClientWithCache';
import { NetworkingClientWithCacheFactory } from '../../../../core/networking/client/networkingClientWithCacheFactory';
import { NetworkingClientDomains } from '../../../../core/networking/endpoints/networkingClientDomains';
import { NetworkingClientServiceGroup } from '../../../../core/networking/endpoints/networkingClientService';
import { withEndpointPath } from '../../../../core/networking/endpoints/withEndpointPath';
import {
  type ErrorMonitoring,
  ErrorMonitoringApi,
} from '../../../../core/services/errorMonitoring/errorMonitoringApi';
import type { SearchLocation } from '../../../search/model/searchRecords';
import type { TourSearchPreferences } from '../tour';

/** What the app reads of a plan. Its entries are checked when they are adapted. */
export type TourPlanResponse = { tour: { title?: unknown; days: readonly unknown[] } };

const ATTEMPTS = 2;

export const TourPlannerNetworkingClientServiceProvider = {
  CreateTripPlan: () =>
    withEndpointPath(
      'CreateTripPlan',
      NetworkingClientDomains.tourPlanner,
      FirebaseRemoteConfigKeys.CreateTripPlan,
      [],
      NetworkingClientServiceGroup.Generic,
    ),
};

const hasDays = (reply: unknown): reply is TourPlanResponse =>
  isRecord(reply) && isRecord(reply.tour) && Array.isArray(reply.tour.days) && reply.tour.days.length > 0;

/** "Rome (RM)" is known as "Rome". */
const withoutSuffix = (text: string) => text.split('(')[0].trim();

const buildQuery = ({ city, country }: SearchLocation, categories: readonly string[]) => [
  { key: 'location', value: withoutSuffix(city) },
  { key: 'country', value: withoutSuffix(country) },
  { key: 'categories', value: categories.join(',') },
];

/** Asks for a plan, and once more when that fails or brings none. Both requests end with the token. */
export async function getTourPlanResponseForTourSearchPreferences(
  preferences: TourSearchPreferences & { destination: SearchLocation },
  onCancelToken: (token: NetworkingClientCancelToken) => void,
  client: Pick<NetworkingClientWithCache, 'get'> = NetworkingClientWithCacheFactory.make(),
  optionsBuilder: Pick<NetworkingClientOptionsBuilder, 'build'> = networkingClientOptionsBuilder,
  errorMonitoring: Pick<ErrorMonitoring, 'recordErrorByName'> = ErrorMonitoringApi.getInstance(),
): Promise<TourPlanResponse | undefined> {
  const options = optionsBuilder.build(true);
  if (options.cancelToken) {
    onCancelToken(options.cancelToken);
  }
  const query = buildQuery(preferences.destination, preferences.categories);
  for (let attempt = 1; attempt <= ATTEMPTS; attempt += 1) {
    try {
      const endpoint = TourPlannerNetworkingClientServiceProvider.CreateTripPlan();
      const reply: unknown = await client.get(endpoint, [], query, options);
      if (hasDays(reply)) {
        return reply;
      }
    } catch (error) {
      if (attempt === ATTEMPTS) {
        void errorMonitoring.recordErrorByName('TourPlannerServiceFailure', {
          errorCode: getErrorMessage(error),
          tourSearchPreferences: JSON.stringify(preferences),
        });
      }
    }
  }
  return undefined;
}
