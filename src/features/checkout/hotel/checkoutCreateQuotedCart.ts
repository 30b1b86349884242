import { withDependencies } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import { isRecord } from '../../../core/isRecord';
import type { networkingClientOptionsFactory } from '../../../core/networking/client/networkingClientOptionsFactory';
import type { NetworkingClientWithCache } from '../../../core/networking/client/networkingClientWithCache';
import { CheckoutNetworkingClientServiceProvider } from '../../../core/networking/endpoints/checkoutNetworkingClientServiceProvider';
import type { BuildCheckoutCartCreationParameters } from './checkoutCartCreationParameters';
import type { QuotedCartInputs } from './quotedCartVocabulary';

type Request = [...QuotedCartInputs, requestId: string];
export type CheckoutCreateQuotedCartService = (...request: Request) => Promise<unknown>;
/** Gives the id of the new cart. */
export type CheckoutCreateQuotedCartRepository = (...request: Request) => Promise<string>;

export const _checkoutCreateQuotedCartService = async (
  client: Pick<NetworkingClientWithCache, 'post'>,
  createOptions: typeof networkingClientOptionsFactory,
  buildParameters: BuildCheckoutCartCreationParameters,
  ...[
    productType,
    businessProfileType,
    rooms,
    price,
    priceScale,
    shoppingId,
    actionId,
    appSearchId,
    productCategory,
    requestId,
  ]: Request
): Promise<unknown> => {
  const body = await buildParameters(
    productType,
    businessProfileType,
    rooms,
    price,
    priceScale,
    shoppingId,
    actionId,
    appSearchId,
    productCategory,
  );
  return client.post(
    CheckoutNetworkingClientServiceProvider.NewQuotedCart(),
    [],
    [],
    createOptions(requestId),
    body,
  );
};

export const checkoutCreateQuotedCartService: CheckoutCreateQuotedCartService = withDependencies(
  _checkoutCreateQuotedCartService,
  ServiceKeys.NetworkingClientWithCache,
  ServiceKeys.NetworkingClientOptionsFactory,
  ServiceKeys.BuildCheckoutCartCreationParameters,
);

export const checkoutCreateQuotedCartRepository: CheckoutCreateQuotedCartRepository = withDependencies(
  async (create: CheckoutCreateQuotedCartService, ...request: Request) => {
    const reply = await create(...request);
    if (!isRecord(reply) || typeof reply.cartId !== 'string' || !reply.cartId) {
      throw new Error('A quoted cart without an id');
    }
    return reply.cartId;
  },
  ServiceKeys.CheckoutCreateQuotedCartService,
);
