import { type Bound, diContainer } from '../di/container';
import { ServiceKeys } from '../di/serviceKeys';
import { cancelOngoingRequest } from './client/cancelOngoingRequest';
import {
  hasKnownErrorCodesArrayData,
  hasKnownErrorCodesWithArgsArrayData,
} from './client/hasKnownErrorCodes';
import { NetworkingCancelTokenManager } from './client/networkingCancelTokenManager';
import { networkingClientOptionsBuilder } from './client/networkingClientOptionsBuilder';
import { networkingClientOptionsFactory } from './client/networkingClientOptionsFactory';
import { NetworkingClientWithCacheFactory } from './client/networkingClientWithCacheFactory';
import { corvantaNetworkingClientDomainUrlProvider } from './endpoints/corvantaNetworkingClientDomainUrlProvider';
import { HintaroNetworkingClientServiceProvider } from './endpoints/hintaroNetworkingClientServiceProvider';
import { HotelDetailClientServiceProvider } from './endpoints/hotelDetailClientServiceProvider';
import { adaptCloudinaryImageToTargetSize } from './images/adaptCloudinaryImageToTargetSize';
import { adaptPlaceImageToTargetSize } from './images/adaptPlaceImageToTargetSize';
import { getPlaceImagesByPlaceIds } from './images/getPlaceImagesByPlaceIds';
import { KeyValueStorage } from './storage/keyValueStorage';
import { encryptedStorageMPTokenProvider } from './tokens/encryptedStorageMPTokenProvider';
import { jwtTokenUUIDProvider } from './tokens/jwTokenUUIDProvider';

const services = {
  [ServiceKeys.KeyValueStorage]: () => new KeyValueStorage(),
  [ServiceKeys.NetworkingClientDomainUrlProvider]: () => corvantaNetworkingClientDomainUrlProvider,
  [ServiceKeys.NetworkingClientWithCache]: () => NetworkingClientWithCacheFactory.make(),
  [ServiceKeys.NetworkingClientOptionsFactory]: () => networkingClientOptionsFactory,
  [ServiceKeys.NetworkingClientOptionsBuilder]: () => networkingClientOptionsBuilder,
  [ServiceKeys.HintaroClientServiceProvider]: () => HintaroNetworkingClientServiceProvider,
  [ServiceKeys.UUIDProvider]: () => jwtTokenUUIDProvider,
  [ServiceKeys.EncryptedStorageMPTokenProvider]: () => encryptedStorageMPTokenProvider,
  [ServiceKeys.CancelRequest]: () => cancelOngoingRequest,
  [ServiceKeys.NetworkingCancelTokenManager]: () => NetworkingCancelTokenManager.getInstance(),
  [ServiceKeys.HasKnownErrorCodesArrayData]: () => hasKnownErrorCodesArrayData,
  [ServiceKeys.HasKnownErrorCodesWithArgsArrayData]: () => hasKnownErrorCodesWithArgsArrayData,
  [ServiceKeys.CreatePricingClientServiceProviderFactory]: () =>
    HotelDetailClientServiceProvider.CreatePricing,
  [ServiceKeys.GetPricingClientServiceProviderFactory]: () => HotelDetailClientServiceProvider.GetPricing,
  [ServiceKeys.GetCartProductIdClientServiceProviderFactory]: () =>
    HotelDetailClientServiceProvider.GetCartProductId,
  [ServiceKeys.AdaptCloudinaryImageToTargetSize]: () => adaptCloudinaryImageToTargetSize,
  [ServiceKeys.AdaptPlaceImageToTargetSize]: () => adaptPlaceImageToTargetSize,
  [ServiceKeys.GetPlaceImagesByPlaceIds]: () => getPlaceImagesByPlaceIds,
};

declare module '../di/container' {
  interface ServiceRegistry extends Bound<typeof services> {}
}

diContainer.registerAll(services);
