import { failWithStatus } from '../../../core/networking/client/networkFailure';
import type { NetworkingClientOptionsBuilder } from '../../../core/networking/client/networkingClientOptionsBuilder';
import type { NetworkingClientWithCache } from '../../../core/networking/client/networkingClientWithCache';
import { FlightNetworkingClientServiceProvider } from '../../flights/backEnd/flightNetworkingClientServiceProvider';
import type { CheckoutFlight } from '../../flights/checkoutFlight';
import type { AviqorShoppingRequestParametersBuilder } from './aviqorShoppingRequestParametersBuilder';

const HTTP_CREATED = 201;

export class AviqorFlightCheckoutService {
  constructor(
    private readonly client: Pick<NetworkingClientWithCache, 'post'>,
    private readonly shoppingRequestParametersBuilder: AviqorShoppingRequestParametersBuilder,
    private readonly networkingClientOptionsBuilder: Pick<NetworkingClientOptionsBuilder, 'build'>,
  ) {}

  /** The address of the page on which the flight is paid. Fails with the bare status. */
  async shopping(searchId: string, flight: CheckoutFlight, priceType: string): Promise<string> {
    const { status, headers } = await this.client
      .post(
        FlightNetworkingClientServiceProvider.AviqorFlightShopping(),
        [],
        [],
        this.networkingClientOptionsBuilder.build(false, false, true),
        this.shoppingRequestParametersBuilder.build(searchId, flight, priceType),
      )
      .catch(failWithStatus);
    if (status !== HTTP_CREATED || !headers.location) {
      throw status;
    }
    return String(headers.location);
  }
}
