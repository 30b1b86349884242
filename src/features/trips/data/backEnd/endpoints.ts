import {
  type FirebaseRemoteConfigKey,
  FirebaseRemoteConfigKeys as Keys,
} from '../../../../core/config/firebaseRemoteConfigKeys';
import { NetworkingClientDomains } from '../../../../core/networking/endpoints/networkingClientDomains';
import { NetworkingClientParameters } from '../../../../core/networking/endpoints/networkingClientParameter';
import {
  NetworkingClientService,
  NetworkingClientServiceGroup,
} from '../../../../core/networking/endpoints/networkingClientService';
import { withEndpointPath } from '../../../../core/networking/endpoints/withEndpointPath';

const { kestBe, mobileBff, postman } = NetworkingClientDomains;
const { EXPIRATION_TWO_YEARS } = NetworkingClientService;

/** What was loaded once is there without a network, until the traveller signs out. */
const kept = (name: string, domain: NetworkingClientDomains, pathKey: FirebaseRemoteConfigKey) =>
  withEndpointPath(name, domain, pathKey, [], NetworkingClientServiceGroup.User, EXPIRATION_TWO_YEARS);

/** Orders and their documents. */
export class BookingNetworkingClientServiceProvider {
  static BookingOrders = () => kept('BookingOrders', kestBe, Keys.BookingOrders);
  static BookingOrdersPostmanMockedResponse = () =>
    kept('BookingOrdersPostmanMockedResponse', postman, Keys.BookingOrdersPostmanMockedResponse);
  /** The booking names the whole path. */
  static BoardingPasses = () =>
    new NetworkingClientService(
      'BoardingPasses',
      kestBe,
      NetworkingClientParameters.ResourcePath,
      NetworkingClientServiceGroup.User,
      EXPIRATION_TWO_YEARS,
    );
  static PostmanMockDocument = () => kept('MockDocument', postman, Keys.PostmanMockDocument);
  static LondonEyeTicket = () => kept('LondonEyeTicket', kestBe, Keys.LondonEye);
}

export const tripListUrlProvider = {
  tripListUrl: () => kept('TripList', kestBe, Keys.TripList),
  tripListPostmanUrl: () =>
    kept('TripListPostmanMockedResponse', postman, Keys.TripListPostmanMockedResponse),
};
export type TripListUrlProvider = typeof tripListUrlProvider;

export const tripMergedListUrlProvider: TripListUrlProvider = {
  tripListUrl: () => kept('TripMergedList', mobileBff, Keys.TripMergedList),
  tripListPostmanUrl: () =>
    kept('TripMergedListPostmanMockedResponse', postman, Keys.TripMergedListPostmanMockedResponse),
};

export const tripsUrlProvider = {
  tripDetailsUrl: () => kept('TripDetails', kestBe, Keys.TripDetails),
  tripDetailsPostmanUrl: () =>
    kept('TripDetailsPostmanMockedResponse', postman, Keys.TripDetailsPostmanMockedResponse),
};
export type TripsUrlProvider = typeof tripsUrlProvider;
