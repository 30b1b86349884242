import { withDependencies } from '../../../../core/di/container';
import { ServiceKeys } from '../../../../core/di/serviceKeys';
import type { NetworkingClientOptions } from '../../../../core/networking/client/networkingClientOptions';
import type { networkingClientOptionsFactory } from '../../../../core/networking/client/networkingClientOptionsFactory';
import type { NetworkingClientParameter } from '../../../../core/networking/endpoints/networkingClientParameter';
import type { NetworkingClientService } from '../../../../core/networking/endpoints/networkingClientService';
import { BetaFeatureKey } from '../../../../core/services/betaFeatures/betaFeature';
import type { TripListUrlProvider, TripsUrlProvider } from './endpoints';
import { TripRequestId } from './tripRequestId';

/** All trips come in one page. */
const PAGE_SIZE = 1000;

export type TripServiceConfiguration = {
  networkingClientService: NetworkingClientService;
  /** The query. */
  params: NetworkingClientParameter[];
  networkingClientOptions: NetworkingClientOptions;
};

export type GetTripListServiceConfiguration = (
  skipCache?: boolean,
  requestId?: string,
  extraParams?: NetworkingClientParameter[],
  authenticationToken?: string,
) => TripServiceConfiguration;
export type GetTripDetailsServiceConfiguration = (
  orderId: number,
  authenticationToken?: string,
  skipCache?: boolean,
  requestId?: string,
) => TripServiceConfiguration;

type IsBetaFeatureOn = (key: BetaFeatureKey) => boolean | undefined;

/** The mocked server answers developers, and never learns a token. */
export function _getTripListServiceConfiguration(
  isBetaFeatureOn: IsBetaFeatureOn,
  createOptions: typeof networkingClientOptionsFactory,
  urlProvider: TripListUrlProvider,
  skipCache = false,
  requestId: string = TripRequestId.Trips,
  extraParams: NetworkingClientParameter[] = [],
  authenticationToken?: string,
): TripServiceConfiguration {
  return isBetaFeatureOn(BetaFeatureKey.BookingsListMockedResponse)
    ? {
        networkingClientService: urlProvider.tripListPostmanUrl(),
        params: [],
        networkingClientOptions: createOptions(requestId, skipCache),
      }
    : {
        networkingClientService: urlProvider.tripListUrl(),
        params: [{ key: 'pageSize', value: PAGE_SIZE }, ...extraParams],
        networkingClientOptions: createOptions(requestId, skipCache, false, authenticationToken),
      };
}

export const getTripListServiceConfiguration: GetTripListServiceConfiguration = withDependencies(
  _getTripListServiceConfiguration,
  ServiceKeys.GetValueForBetaFeatureKey,
  ServiceKeys.NetworkingClientOptionsFactory,
  ServiceKeys.TripListUrlProvider,
);

export const getTripMergedListServiceConfiguration: GetTripListServiceConfiguration = withDependencies(
  _getTripListServiceConfiguration,
  ServiceKeys.GetValueForBetaFeatureKey,
  ServiceKeys.NetworkingClientOptionsFactory,
  ServiceKeys.TripMergedListUrlProvider,
);

export function _getTripDetailsServiceConfiguration(
  isBetaFeatureOn: IsBetaFeatureOn,
  createOptions: typeof networkingClientOptionsFactory,
  urlProvider: TripsUrlProvider,
  orderId: number,
  authenticationToken?: string,
  skipCache = false,
  requestId: string = TripRequestId.TripDetails,
): TripServiceConfiguration {
  const cancelId = `${requestId}${orderId}`;
  return isBetaFeatureOn(BetaFeatureKey.BookingsListMockedResponse)
    ? {
        networkingClientService: urlProvider.tripDetailsPostmanUrl(),
        params: [{ key: 'bookingId', value: orderId }],
        networkingClientOptions: createOptions(cancelId, skipCache),
      }
    : {
        networkingClientService: urlProvider.tripDetailsUrl(),
        params: [],
        networkingClientOptions: createOptions(cancelId, skipCache, false, authenticationToken),
      };
}

export const getTripDetailsServiceConfiguration: GetTripDetailsServiceConfiguration = withDependencies(
  _getTripDetailsServiceConfiguration,
  ServiceKeys.GetValueForBetaFeatureKey,
  ServiceKeys.NetworkingClientOptionsFactory,
  ServiceKeys.TripsUrlProvider,
);
