import { withDependencies } from '../../../../core/di/container';
import { ServiceKeys } from '../../../../core/di/serviceKeys';
import type { networkingClientOptionsFactory } from '../../../../core/networking/client/networkingClientOptionsFactory';
import type { NetworkingClientWithCache } from '../../../../core/networking/client/networkingClientWithCache';
import type { HotelDetailClientServiceProvider } from '../../../../core/networking/endpoints/hotelDetailClientServiceProvider';
import type { NetworkingClientParameter } from '../../../../core/networking/endpoints/networkingClientParameter';
import {
  type ErrorMonitoring,
  ErrorMonitoringApi,
} from '../../../../core/services/errorMonitoring/errorMonitoringApi';
import type { RoomsPricing } from '../../hotelDetailRecords';
import type { AdaptGetPricingResponse } from '../adapters/adaptGetPricingResponse';
import { readPricingReply } from './pricingReply';

export type GetGetPricingPathParameters = (pricingId: string) => NetworkingClientParameter[];
export type GetPricingService = (pricingId: string, requestId: string) => Promise<unknown>;
export type GetPricingRepository = (
  pricing: { pricingId: string; nights: number },
  requestId: string,
) => Promise<RoomsPricing>;

export const getGetPricingPathParameters: GetGetPricingPathParameters = (pricingId) => [
  { key: '{id}', value: pricingId },
];

export const _getPricingService = (
  getPathParameters: GetGetPricingPathParameters,
  client: Pick<NetworkingClientWithCache, 'get'>,
  createOptions: typeof networkingClientOptionsFactory,
  getEndpoint: typeof HotelDetailClientServiceProvider.GetPricing,
  pricingId: string,
  requestId: string,
): Promise<unknown> => client.get(getEndpoint(), getPathParameters(pricingId), [], createOptions(requestId));

export const getPricingService: GetPricingService = withDependencies(
  _getPricingService,
  ServiceKeys.GetGetPricingPathParameters,
  ServiceKeys.NetworkingClientWithCache,
  ServiceKeys.NetworkingClientOptionsFactory,
  ServiceKeys.GetPricingClientServiceProviderFactory,
);

export async function _getPricingRepository(
  request: GetPricingService,
  adapt: AdaptGetPricingResponse,
  { pricingId, nights }: { pricingId: string; nights: number },
  requestId: string,
  errorMonitoring: Pick<ErrorMonitoring, 'recordErrorByName'> = ErrorMonitoringApi.getInstance(),
): Promise<RoomsPricing> {
  const reply = readPricingReply(
    await request(pricingId, requestId),
    (count) => void errorMonitoring.recordErrorByName('UnreadableRoomRates', { count }),
  );
  return adapt(reply, nights);
}

export const getPricingRepository: GetPricingRepository = withDependencies(
  _getPricingRepository,
  ServiceKeys.GetPricingService,
  ServiceKeys.AdaptGetPricingResponse,
);
