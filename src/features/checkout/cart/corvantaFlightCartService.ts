import { AtomicActionError } from '../../../core/di/atomicAction';
import { isRecord } from '../../../core/isRecord';
import { isWebPage } from '../../../core/networking/client/isWebPage';
import { failWithStatus, type NetworkFailure } from '../../../core/networking/client/networkFailure';
import { NetworkingClientErrorCodes } from '../../../core/networking/client/networkingClientErrorCodes';
import type { NetworkingClientOptions } from '../../../core/networking/client/networkingClientOptions';
import type { NetworkingClientOptionsBuilder } from '../../../core/networking/client/networkingClientOptionsBuilder';
import type { NetworkingClientWithCache } from '../../../core/networking/client/networkingClientWithCache';
import { CheckoutNetworkingClientServiceProvider as Endpoints } from '../../../core/networking/endpoints/checkoutNetworkingClientServiceProvider';
import { NetworkingClientParameters } from '../../../core/networking/endpoints/networkingClientParameter';
import type { JWTokenUUIDProvider } from '../../../core/networking/tokens/jwTokenUUIDProvider';
import type { QortivApiKeyProvider } from '../../../core/networking/tokens/qortivApiKeyProvider';
import { readField } from '../../../core/readField';
import type { FlightOffer } from '../../flights/flightRecords';
import type { CartCheckoutContactInfoParameterBuilder } from './cartContactParameterBuilders';
import {
  CartProductType,
  type CheckoutFaresParameterBuilder,
  type FlightCartParameterBuilder,
} from './cartProductParameterBuilders';
import type { CheckoutContactInfo } from './checkoutContactInfo';
import type { CheckoutFare } from './checkoutFare';
import type {
  CorvantaCreateCartParameterBuilder,
  SearchTravellers,
} from './corvantaCreateCartParameterBuilder';
import type { Traveller } from './traveller';
import type { TravellersCartParameterBuilder } from './travellersCartParameterBuilder';

const cartOf = (cartId: string) => [{ key: NetworkingClientParameters.CartId, value: cartId }];
const firstOf = (reply: unknown): unknown => (Array.isArray(reply) ? reply[0] : undefined);

/** Takes an identifier out of a reply that is worth nothing without it. */
function requireText(record: unknown, field: string): string {
  const value = isRecord(record) ? record[field] : undefined;
  if (typeof value !== 'string' || !value) {
    throw NetworkingClientErrorCodes.Unknown;
  }
  return value;
}

const noAnswer: NetworkFailure = { errorType: AtomicActionError.NetworkServiceError };

/** For calls whose reply says nothing. */
function refuseWebPage(reply: unknown): unknown {
  if (isWebPage(reply)) {
    throw noAnswer;
  }
  return reply;
}

/** The company's cart, in which a flight is put together until it is paid. */
export class CorvantaFlightCartService {
  constructor(
    private readonly client: Pick<NetworkingClientWithCache, 'get' | 'post' | 'put' | 'delete'>,
    private readonly createCartBuilder: CorvantaCreateCartParameterBuilder,
    private readonly optionsBuilder: Pick<NetworkingClientOptionsBuilder, 'build'>,
    private readonly uuidProvider: Pick<JWTokenUUIDProvider, 'get'>,
    private readonly apiKeyProvider: Pick<QortivApiKeyProvider, 'get'>,
    private readonly contactInfoBuilder: CartCheckoutContactInfoParameterBuilder,
    private readonly flightBuilder: FlightCartParameterBuilder,
    private readonly travellersBuilder: TravellersCartParameterBuilder,
    private readonly fareBuilder: CheckoutFaresParameterBuilder,
  ) {}

  async createEmpty(
    travellers: SearchTravellers,
    currency: string,
    actionId: string,
    priceType: string,
  ): Promise<string> {
    const uuid = await this.uuidProvider.get();
    const body = await this.createCartBuilder.buildEmpty(travellers, currency, uuid, actionId, priceType);
    const reply = await this.client
      .post(Endpoints.FlightCartCreateEmpty(), [], [], this.buildOptions(), body)
      .catch(failWithStatus);
    return requireText(reply, 'cartId');
  }

  async getSummary(cartId: string): Promise<unknown> {
    return this.client.get(Endpoints.FlightCartSummary(), cartOf(cartId), [], await this.identify());
  }

  async addFlight(flight: Pick<FlightOffer, 'mac'>, cartId: string): Promise<string> {
    const reply = await this.addProduct(this.flightBuilder.build(flight), cartId);
    return requireText(firstOf(reply), 'productId');
  }

  async getConfig(cartId: string): Promise<unknown> {
    return this.client
      .get(Endpoints.FlightCartConfiguration(), cartOf(cartId), [], await this.identify())
      .catch(failWithStatus);
  }

  async quote(cartId: string): Promise<unknown> {
    const options = await this.identify();
    return refuseWebPage(await this.client.post(Endpoints.FlightCartQuote(), cartOf(cartId), [], options));
  }

  async addTravellers(travellers: readonly Traveller[], cartId: string): Promise<unknown> {
    const body = travellers.map((traveller, index) => this.travellersBuilder.build(traveller, index));
    return refuseWebPage(
      await this.client.put(Endpoints.FlightCartAddTravellers(), cartOf(cartId), await this.identify(), body),
    );
  }

  async addContactInfo(contactInfo: CheckoutContactInfo, cartId: string): Promise<unknown> {
    const body = this.contactInfoBuilder.build(contactInfo);
    return refuseWebPage(
      await this.client.post(
        Endpoints.FlightCartAddContact(),
        cartOf(cartId),
        [],
        await this.identify(),
        body,
      ),
    );
  }

  /** The fares on sale for the cart's flight; null when there are none. */
  async getFares(cartId: string): Promise<unknown> {
    const query = [
      { key: 'cartId', value: cartId },
      { key: 'productType', value: CartProductType.Fare },
    ];
    const reply = await this.client
      .get(Endpoints.FlightCartGetProducts(), [], query, await this.identify())
      .catch(failWithStatus);
    return readField(readField(reply, 'products'), CartProductType.Fare) ?? null;
  }

  /** What the cart made of the fare; nothing when it didn't take it. */
  async addFare(fare: CheckoutFare, cartId: string): Promise<unknown> {
    return firstOf(await this.addProduct(this.fareBuilder.build(fare), cartId));
  }

  async removeFare({ cartProductId }: Pick<CheckoutFare, 'cartProductId'>, cartId: string): Promise<unknown> {
    const options = await this.identify();
    return refuseWebPage(
      await this.client.delete(Endpoints.FlightCartDeleteProduct(), cartOf(cartId), options, [cartProductId]),
    );
  }

  private async addProduct(products: unknown, cartId: string): Promise<unknown> {
    return this.client
      .post(Endpoints.FlightCartAddProduct(), cartOf(cartId), [], await this.identify(), products)
      .catch(failWithStatus);
  }

  private async identify(): Promise<NetworkingClientOptions> {
    return this.buildOptions(await this.uuidProvider.get());
  }

  private buildOptions(uuid?: string): NetworkingClientOptions {
    return this.optionsBuilder.build(false, false, false, undefined, uuid, this.apiKeyProvider.get());
  }
}
