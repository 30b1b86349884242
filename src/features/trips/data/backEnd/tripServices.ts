import { withDependencies } from '../../../../core/di/container';
import { ServiceKeys } from '../../../../core/di/serviceKeys';
import type { NetworkingClientWithCache } from '../../../../core/networking/client/networkingClientWithCache';
import type { NetworkingClientParameter } from '../../../../core/networking/endpoints/networkingClientParameter';
import type { EncryptedAuthenticationTokenProvider } from '../../../../core/networking/tokens/encryptedAuthenticationTokenProvider';
import type { TripDetailsReply, TripListReply, TripMergedListReply } from '../tripReplies';
import { expectReply, isTripDetails, isTripList, isTripMergedList } from './checkReply';
import { TripRequestId } from './tripRequestId';
import type {
  GetTripDetailsServiceConfiguration,
  GetTripListServiceConfiguration,
  TripServiceConfiguration,
} from './tripServiceConfiguration';

export type TripListService = (skipCache?: boolean, requestId?: string) => Promise<TripListReply>;
export type TripMergedListService = (
  skipCache?: boolean,
  upcomingOnly?: boolean,
  requestId?: string,
) => Promise<TripMergedListReply>;
export type TripDetailsService = (
  orderId: number,
  skipCache?: boolean,
  requestId?: string,
) => Promise<TripDetailsReply>;

type Client = Pick<NetworkingClientWithCache, 'get'>;
type TokenProvider = Pick<EncryptedAuthenticationTokenProvider, 'get'>;

async function request<T>(
  client: Client,
  { networkingClientService, params, networkingClientOptions }: TripServiceConfiguration,
  isExpected: (reply: unknown) => reply is T,
  pathParameters: NetworkingClientParameter[] = [],
): Promise<T> {
  const options = { ...networkingClientOptions, isWorthKeeping: isExpected };
  return expectReply(await client.get(networkingClientService, pathParameters, params, options), isExpected);
}

export async function _tripListService(
  client: Client,
  tokenProvider: TokenProvider,
  getConfiguration: GetTripListServiceConfiguration,
  skipCache?: boolean,
  requestId: string = TripRequestId.Trips,
): Promise<TripListReply> {
  const token = await tokenProvider.get();
  return request(client, getConfiguration(skipCache, requestId, [], token), isTripList);
}

export const tripListService: TripListService = withDependencies(
  _tripListService,
  ServiceKeys.NetworkingClientWithCache,
  ServiceKeys.AuthenticationTokenProvider,
  ServiceKeys.GetTripListServiceConfiguration,
);

export async function _tripMergedListService(
  client: Client,
  tokenProvider: TokenProvider,
  getConfiguration: GetTripListServiceConfiguration,
  skipCache?: boolean,
  upcomingOnly = false,
  requestId: string = TripRequestId.TripsMerged,
): Promise<TripMergedListReply> {
  const token = await tokenProvider.get();
  const extraParams = [{ key: 'upcomingOnly', value: upcomingOnly }];
  return request(client, getConfiguration(skipCache, requestId, extraParams, token), isTripMergedList);
}

export const tripMergedListService: TripMergedListService = withDependencies(
  _tripMergedListService,
  ServiceKeys.NetworkingClientWithCache,
  ServiceKeys.AuthenticationTokenProvider,
  ServiceKeys.GetTripMergedListServiceConfiguration,
);

export async function _tripDetailsService(
  client: Client,
  tokenProvider: TokenProvider,
  getConfiguration: GetTripDetailsServiceConfiguration,
  orderId: number,
  skipCache?: boolean,
  requestId: string = TripRequestId.TripDetails,
): Promise<TripDetailsReply> {
  const token = await tokenProvider.get();
  const configuration = getConfiguration(orderId, token, skipCache, requestId);
  return request(client, configuration, isTripDetails, [{ key: '{orderId}', value: orderId }]);
}

export const tripDetailsService: TripDetailsService = withDependencies(
  _tripDetailsService,
  ServiceKeys.NetworkingClientWithCache,
  ServiceKeys.AuthenticationTokenProvider,
  ServiceKeys.GetTripDetailsServiceConfiguration,
);
