import { diContainer } from '../di/container';
import { ServiceKeys } from '../di/serviceKeys';
import { cancelOngoingRequest } from './client/cancelOngoingRequest';
import {
  hasKnownErrorCodesArrayData,
  hasKnownErrorCodesWithArgsArrayData,
} from './client/hasKnownErrorCodes';
import { NetworkingCancelTokenManager } from './client/networkingCancelTokenManager';
import {
  type NetworkingClientOptionsBuilder,
  networkingClientOptionsBuilder,
} from './client/networkingClientOptionsBuilder';
import { networkingClientOptionsFactory } from './client/networkingClientOptionsFactory';
import type { NetworkingClientWithCache } from './client/networkingClientWithCache';
import { NetworkingClientWithCacheFactory } from './client/networkingClientWithCacheFactory';
import {
  type CorvantaNetworkingClientDomainUrlProvider,
  corvantaNetworkingClientDomainUrlProvider,
} from './endpoints/corvantaNetworkingClientDomainUrlProvider';
import { HintaroNetworkingClientServiceProvider } from './endpoints/hintaroNetworkingClientServiceProvider';
import { HotelDetailClientServiceProvider } from './endpoints/hotelDetailClientServiceProvider';
import type { NetworkingClientService } from './endpoints/networkingClientService';
import {
  type AdaptCloudinaryImageToTargetSize,
  adaptCloudinaryImageToTargetSize,
} from './images/adaptCloudinaryImageToTargetSize';
import {
  type AdaptPlaceImageToTargetSize,
  adaptPlaceImageToTargetSize,
} from './images/adaptPlaceImageToTargetSize';
import { type GetPlaceImagesByPlaceIds, getPlaceImagesByPlaceIds } from './images/getPlaceImagesByPlaceIds';
import { KeyValueStorage } from './storage/keyValueStorage';
import {
  type EncryptedStorageMPTokenProvider,
  encryptedStorageMPTokenProvider,
} from './tokens/encryptedStorageMPTokenProvider';
import { type JWTokenUUIDProvider, jwtTokenUUIDProvider } from './tokens/jwTokenUUIDProvider';

declare module '../di/container' {
  interface ServiceRegistry {
    [ServiceKeys.KeyValueStorage]: KeyValueStorage;
    [ServiceKeys.NetworkingClientDomainUrlProvider]: CorvantaNetworkingClientDomainUrlProvider;
    [ServiceKeys.NetworkingClientWithCache]: NetworkingClientWithCache;
    [ServiceKeys.NetworkingClientOptionsFactory]: typeof networkingClientOptionsFactory;
    [ServiceKeys.NetworkingClientOptionsBuilder]: NetworkingClientOptionsBuilder;
    [ServiceKeys.HintaroClientServiceProvider]: typeof HintaroNetworkingClientServiceProvider;
    [ServiceKeys.UUIDProvider]: JWTokenUUIDProvider;
    [ServiceKeys.EncryptedStorageMPTokenProvider]: EncryptedStorageMPTokenProvider;
    [ServiceKeys.CancelRequest]: (requestId: string) => void;
    [ServiceKeys.NetworkingCancelTokenManager]: NetworkingCancelTokenManager;
    [ServiceKeys.HasKnownErrorCodesArrayData]: typeof hasKnownErrorCodesArrayData;
    [ServiceKeys.HasKnownErrorCodesWithArgsArrayData]: typeof hasKnownErrorCodesWithArgsArrayData;
    [ServiceKeys.CreatePricingClientServiceProviderFactory]: () => NetworkingClientService;
    [ServiceKeys.GetPricingClientServiceProviderFactory]: () => NetworkingClientService;
    [ServiceKeys.GetCartProductIdClientServiceProviderFactory]: () => NetworkingClientService;
    [ServiceKeys.AdaptCloudinaryImageToTargetSize]: AdaptCloudinaryImageToTargetSize;
    [ServiceKeys.AdaptPlaceImageToTargetSize]: AdaptPlaceImageToTargetSize;
    [ServiceKeys.GetPlaceImagesByPlaceIds]: GetPlaceImagesByPlaceIds;
  }
}

diContainer.register(ServiceKeys.KeyValueStorage, () => new KeyValueStorage());
diContainer.register(
  ServiceKeys.NetworkingClientDomainUrlProvider,
  () => corvantaNetworkingClientDomainUrlProvider,
);
diContainer.register(ServiceKeys.NetworkingClientWithCache, () => NetworkingClientWithCacheFactory.make());
diContainer.register(ServiceKeys.NetworkingClientOptionsFactory, () => networkingClientOptionsFactory);
diContainer.register(ServiceKeys.NetworkingClientOptionsBuilder, () => networkingClientOptionsBuilder);
diContainer.register(ServiceKeys.HintaroClientServiceProvider, () => HintaroNetworkingClientServiceProvider);
diContainer.register(ServiceKeys.UUIDProvider, () => jwtTokenUUIDProvider);
diContainer.register(ServiceKeys.EncryptedStorageMPTokenProvider, () => encryptedStorageMPTokenProvider);
diContainer.register(ServiceKeys.CancelRequest, () => cancelOngoingRequest);
diContainer.register(ServiceKeys.NetworkingCancelTokenManager, () =>
  NetworkingCancelTokenManager.getInstance(),
);
diContainer.register(ServiceKeys.HasKnownErrorCodesArrayData, () => hasKnownErrorCodesArrayData);
diContainer.register(
  ServiceKeys.HasKnownErrorCodesWithArgsArrayData,
  () => hasKnownErrorCodesWithArgsArrayData,
);
diContainer.register(
  ServiceKeys.CreatePricingClientServiceProviderFactory,
  () => HotelDetailClientServiceProvider.CreatePricing,
);
diContainer.register(
  ServiceKeys.GetPricingClientServiceProviderFactory,
  () => HotelDetailClientServiceProvider.GetPricing,
);
diContainer.register(
  ServiceKeys.GetCartProductIdClientServiceProviderFactory,
  () => HotelDetailClientServiceProvider.GetCartProductId,
);
diContainer.register(ServiceKeys.AdaptCloudinaryImageToTargetSize, () => adaptCloudinaryImageToTargetSize);
diContainer.register(ServiceKeys.AdaptPlaceImageToTargetSize, () => adaptPlaceImageToTargetSize);
diContainer.register(ServiceKeys.GetPlaceImagesByPlaceIds, () => getPlaceImagesByPlaceIds);
