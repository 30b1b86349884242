import {
  type FirebaseRemoteConfigKey,
  FirebaseRemoteConfigKeys as Keys,
} from '../../config/firebaseRemoteConfigKeys';
import { NetworkingClientDomains } from './networkingClientDomains';
import { NetworkingClientServiceGroup } from './networkingClientService';
import { withEndpointPath } from './withEndpointPath';

const shopping = (name: string, pathKey: FirebaseRemoteConfigKey) =>
  withEndpointPath(name, NetworkingClientDomains.shopping, pathKey, [], NetworkingClientServiceGroup.Generic);

/** The endpoints of a hotel's details and prices. */
export const HotelDetailClientServiceProvider = {
  Accommodation: () => shopping('HotelDetailAccommodation', Keys.HotelDetailAccommodationPath),
  CreatePricing: () => shopping('HotelDetailCreatePricing', Keys.HotelDetailCreatePricingPath),
  GetPricing: () => shopping('HotelDetailGetPricing', Keys.HotelDetailGetPricingPath),
  GetCartProductId: () => shopping('HotelDetailGetCartProductId', Keys.HotelDetailGetCartProductIdPath),
};
