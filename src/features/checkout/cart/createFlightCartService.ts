import { languageAndPlatformBusinessProfileRetriever } from '../../../core/config/languageAndPlatformBusinessProfileRetriever';
import { NetworkingClientOptionsBuilder } from '../../../core/networking/client/networkingClientOptionsBuilder';
import { NetworkingClientWithCacheFactory } from '../../../core/networking/client/networkingClientWithCacheFactory';
import { jwtTokenUUIDProvider } from '../../../core/networking/tokens/jwTokenUUIDProvider';
import { qortivApiKeyProvider } from '../../../core/networking/tokens/qortivApiKeyProvider';
import { unixDateFormatterUtc } from '../../../core/services/dates/dateServices';
import { localNetworkUtility } from '../../../core/services/device/localNetworkUtility';
import { localizedTranslationRepository } from '../../../localization/localizedTranslationRepository';
import {
  CartAddressParameterBuilder,
  CartCheckoutContactInfoParameterBuilder,
  CartPhoneParameterBuilder,
} from './cartContactParameterBuilders';
import { CheckoutFaresParameterBuilder, FlightCartParameterBuilder } from './cartProductParameterBuilders';
import { CorvantaCreateCartParameterBuilder } from './corvantaCreateCartParameterBuilder';
import { CorvantaFlightCartService } from './corvantaFlightCartService';
import { TravellersCartParameterBuilder } from './travellersCartParameterBuilder';

type Client = ConstructorParameters<typeof CorvantaFlightCartService>[0];

export const createFlightCartService = (client: Client = NetworkingClientWithCacheFactory.make()) =>
  new CorvantaFlightCartService(
    client,
    new CorvantaCreateCartParameterBuilder(
      languageAndPlatformBusinessProfileRetriever,
      localizedTranslationRepository,
      localNetworkUtility,
    ),
    new NetworkingClientOptionsBuilder(),
    jwtTokenUUIDProvider,
    qortivApiKeyProvider,
    new CartCheckoutContactInfoParameterBuilder(
      new CartPhoneParameterBuilder(),
      new CartAddressParameterBuilder(),
    ),
    new FlightCartParameterBuilder(),
    new TravellersCartParameterBuilder(unixDateFormatterUtc),
    new CheckoutFaresParameterBuilder(),
  );
