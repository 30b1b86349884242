import { withDependencies } from '../../../../core/di/container';
import { ServiceKeys } from '../../../../core/di/serviceKeys';
import type { networkingClientOptionsFactory } from '../../../../core/networking/client/networkingClientOptionsFactory';
import type { NetworkingClientWithCache } from '../../../../core/networking/client/networkingClientWithCache';
import type { HotelDetailClientServiceProvider } from '../../../../core/networking/endpoints/hotelDetailClientServiceProvider';
import { readCreatedId } from './createPricing';

export type CreateCartProductIdService = (
  pricingId: string,
  rateId: string,
  requestId: string,
) => Promise<unknown>;
/** Gives the id under which the checkout finds the chosen room. */
export type CreateCartProductIdRepository = (
  ...selection: Parameters<CreateCartProductIdService>
) => Promise<string>;

export const _createCartProductIdService = (
  client: Pick<NetworkingClientWithCache, 'post'>,
  createOptions: typeof networkingClientOptionsFactory,
  getEndpoint: typeof HotelDetailClientServiceProvider.GetCartProductId,
  pricingId: string,
  rateId: string,
  requestId: string,
): Promise<unknown> => client.post(getEndpoint(), [], [], createOptions(requestId), { pricingId, rateId });

export const createCartProductIdService: CreateCartProductIdService = withDependencies(
  _createCartProductIdService,
  ServiceKeys.NetworkingClientWithCache,
  ServiceKeys.NetworkingClientOptionsFactory,
  ServiceKeys.GetCartProductIdClientServiceProviderFactory,
);

export const createCartProductIdRepository: CreateCartProductIdRepository = withDependencies(
  async (create: CreateCartProductIdService, ...selection: Parameters<CreateCartProductIdService>) =>
    readCreatedId(await create(...selection)),
  ServiceKeys.CreateCartProductIdService,
);
