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
export class HotelDetailClientServiceProvider {
  static Accommodation = () => shopping('HotelDetailAccommodation', Keys.HotelDetailAccommodationPath);
  static CreatePricing = () => shopping('HotelDetailCreatePricing', Keys.HotelDetailCreatePricingPath);
  static GetPricing = () => shopping('HotelDetailGetPricing', Keys.HotelDetailGetPricingPath);
  static GetCartProductId = () =>
    shopping('HotelDetailGetCartProductId', Keys.HotelDetailGetCartProductIdPath);
}
