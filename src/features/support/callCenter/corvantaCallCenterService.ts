import type { NetworkingClientOptionsBuilder } from '../../../core/networking/client/networkingClientOptionsBuilder';
import type { NetworkingClientWithCache } from '../../../core/networking/client/networkingClientWithCache';
import type { CallCenterProductType } from '../../../navigation/callCenterProductType';
import { readCallCenterContact } from './callCenterInformations';
import { SupportNetworkingClientServiceProvider } from './supportNetworkingClientServiceProvider';

const CallCenterServiceType = { sales: 'SALE' } as const;
const CallCenterContactType = { phone: 'PHONE_APP' } as const;

/** Asks for the phone line that sells a product in a market. */
export class CorvantaCallCenterService {
  constructor(
    private readonly client: Pick<NetworkingClientWithCache, 'get'>,
    private readonly optionsBuilder: Pick<NetworkingClientOptionsBuilder, 'build'>,
  ) {}

  getCallCenterSalesPhoneInfo(
    brand: string,
    country: string,
    locale: string,
    product: CallCenterProductType,
  ): Promise<unknown> {
    return this.client.get(
      SupportNetworkingClientServiceProvider.CallCenter(),
      [],
      [
        { key: 'brand', value: brand },
        { key: 'country', value: country },
        { key: 'locale', value: locale },
        { key: 'product', value: product },
        { key: 'service_type', value: CallCenterServiceType.sales },
        { key: 'contact_type', value: CallCenterContactType.phone },
      ],
      {
        ...this.optionsBuilder.build(),
        isWorthKeeping: (reply) => readCallCenterContact(reply) !== undefined,
      },
    );
  }
}
