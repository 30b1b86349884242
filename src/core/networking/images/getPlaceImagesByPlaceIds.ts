import { FirebaseRemoteConfigKeys } from '../../config/firebaseRemoteConfigKeys';
import { withDependencies } from '../../di/container';
import { ServiceKeys } from '../../di/serviceKeys';
import type { ErrorMonitoring } from '../../services/errorMonitoring/errorMonitoringApi';
import type { NetworkingClientOptionsBuilder } from '../client/networkingClientOptionsBuilder';
import type { NetworkingClientWithCache } from '../client/networkingClientWithCache';
import { NetworkingClientDomains } from '../endpoints/networkingClientDomains';
import { NetworkingClientService, NetworkingClientServiceGroup } from '../endpoints/networkingClientService';
import { withEndpointPath } from '../endpoints/withEndpointPath';
import { fromPlaceIdsToRequest, fromResponseToPlaces, type PlaceId, type PlaceImage } from './placeImage';

const imagesNetworkingClientServiceProvider = () =>
  withEndpointPath(
    'StaticDbImages',
    NetworkingClientDomains.staticDB,
    FirebaseRemoteConfigKeys.ImagesBase,
    [],
    NetworkingClientServiceGroup.Generic,
    NetworkingClientService.EXPIRATION_TWO_YEARS,
  );

export async function _getPlaceImagesByPlaceIds(
  client: Pick<NetworkingClientWithCache, 'post'>,
  optionsBuilder: Pick<NetworkingClientOptionsBuilder, 'build'>,
  errorMonitoring: Pick<ErrorMonitoring, 'recordError'>,
  placeIds: readonly PlaceId[],
  skipCache = true,
): Promise<PlaceImage[] | undefined> {
  const request = fromPlaceIdsToRequest(placeIds);
  try {
    const options = optionsBuilder.build(false, skipCache);
    const reply = await client.post(imagesNetworkingClientServiceProvider(), [], [], options, request);
    return reply ? fromResponseToPlaces(reply) : undefined;
  } catch (error) {
    void errorMonitoring.recordError(error, 'getPlaceImagesByPlaceIds', {
      cities: request.cities?.join(','),
      iatas: request.iatas?.join(','),
    });
    return undefined;
  }
}

/** Pictures of cities, airports, tags, countries and hotels. Nothing when they could not be loaded. */
export const getPlaceImagesByPlaceIds = withDependencies(
  _getPlaceImagesByPlaceIds,
  ServiceKeys.NetworkingClientWithCache,
  ServiceKeys.NetworkingClientOptionsBuilder,
  ServiceKeys.ErrorMonitoring,
);

export type GetPlaceImagesByPlaceIds = (
  placeIds: readonly PlaceId[],
  skipCache?: boolean,
) => Promise<PlaceImage[] | undefined>;
