import { FirebaseRemoteConfigKeys } from '../../config/firebaseRemoteConfigKeys';
import { type ErrorMonitoring, ErrorMonitoringApi } from '../../services/errorMonitoring/errorMonitoringApi';
import {
  type NetworkingClientOptionsBuilder,
  networkingClientOptionsBuilder,
} from '../client/networkingClientOptionsBuilder';
import type { NetworkingClientWithCache } from '../client/networkingClientWithCache';
import { NetworkingClientWithCacheFactory } from '../client/networkingClientWithCacheFactory';
import { NetworkingClientDomains } from '../endpoints/networkingClientDomains';
import { NetworkingClientService, NetworkingClientServiceGroup } from '../endpoints/networkingClientService';
import { withEndpointPath } from '../endpoints/withEndpointPath';
import {
  fromPlaceIdsToRequest,
  fromResponseToPlaces,
  isPlaceImagesReply,
  type PlaceId,
  type PlaceImage,
} from './placeImage';

export const imagesNetworkingClientServiceProvider = () =>
  withEndpointPath(
    'StaticDbImages',
    NetworkingClientDomains.staticDB,
    FirebaseRemoteConfigKeys.ImagesBase,
    [],
    NetworkingClientServiceGroup.Generic,
    NetworkingClientService.EXPIRATION_TWO_YEARS,
  );

/** Pictures of cities, airports, tags, countries and hotels. Nothing when they could not be loaded. */
export async function getPlaceImagesByPlaceIds(
  placeIds: readonly PlaceId[],
  skipCache = true,
  endpointProvider = imagesNetworkingClientServiceProvider,
  client: Pick<NetworkingClientWithCache, 'post'> = NetworkingClientWithCacheFactory.make(),
  optionsBuilder: Pick<NetworkingClientOptionsBuilder, 'build'> = networkingClientOptionsBuilder,
  errorMonitoring: Pick<ErrorMonitoring, 'recordError'> = ErrorMonitoringApi.getInstance(),
): Promise<PlaceImage[] | undefined> {
  const request = fromPlaceIdsToRequest(placeIds);
  try {
    const options = { ...optionsBuilder.build(false, skipCache), isWorthKeeping: isPlaceImagesReply };
    const reply = await client.post(endpointProvider(), [], [], options, request);
    return reply ? fromResponseToPlaces(reply) : undefined;
  } catch (error) {
    void errorMonitoring.recordError(error, 'getPlaceImagesByPlaceIds', {
      cities: request.cities?.join(','),
      iatas: request.iatas?.join(','),
    });
    return undefined;
  }
}

export type GetPlaceImagesByPlaceIds = (
  placeIds: readonly PlaceId[],
  skipCache?: boolean,
) => Promise<PlaceImage[] | undefined>;
