import { firebaseRemoteConfiguration } from '../../../core/config/firebaseRemoteConfiguration';
import { jsonConfigDeviceLanguageExtractor } from '../../../core/config/jsonConfigDeviceLanguageExtractor';
import { languageAndPlatformBusinessProfileRetriever } from '../../../core/config/languageAndPlatformBusinessProfileRetriever';
import { NetworkingClientOptionsBuilder } from '../../../core/networking/client/networkingClientOptionsBuilder';
import type { NetworkingClientWithCache } from '../../../core/networking/client/networkingClientWithCache';
import { NetworkingClientWithCacheFactory } from '../../../core/networking/client/networkingClientWithCacheFactory';
import { UnixDateFormatter } from '../../../core/services/dates/unixDateFormatter';
import {
  AviqorAvailabilityRequestGlobalFiltersBuilder,
  AviqorAvailabilityRequestParametersBuilder,
  AviqorAvailabilityRequestWayFiltersBuilder,
} from './aviqorAvailabilityRequestParametersBuilder';
import { AviqorFlightFunnelService } from './aviqorFlightFunnelService';
import { AviqorSearchRequestParametersBuilder } from './aviqorSearchRequestParametersBuilder';
import {
  AviqorAvailabilityRequestBaggageBuilder,
  AviqorAvailabilityRequestBudgetBuilder,
  AviqorAvailabilityRequestClosedPathBuilder,
  AviqorAvailabilityRequestDepartureTimesBuilder,
  AviqorAvailabilityRequestPlusPricesBuilder,
  AviqorAvailabilityRequestProvidersBuilder,
  AviqorAvailabilityRequestSelectedCodesBuilder,
  AviqorAvailabilityRequestServicesBuilder,
  AviqorAvailabilityRequestStopDurationBuilder,
  AviqorAvailabilityRequestWayDurationBuilder,
} from './filterRequestBuilders';

export function createFlightFunnelService(
  client: Pick<NetworkingClientWithCache, 'post'> = NetworkingClientWithCacheFactory.make(),
): AviqorFlightFunnelService {
  return new AviqorFlightFunnelService(
    client,
    new AviqorSearchRequestParametersBuilder(new UnixDateFormatter()),
    new AviqorAvailabilityRequestParametersBuilder(
      new AviqorAvailabilityRequestGlobalFiltersBuilder(
        new AviqorAvailabilityRequestProvidersBuilder(),
        new AviqorAvailabilityRequestStopDurationBuilder(),
        new AviqorAvailabilityRequestWayDurationBuilder(),
        new AviqorAvailabilityRequestServicesBuilder(),
        new AviqorAvailabilityRequestClosedPathBuilder(),
        new AviqorAvailabilityRequestPlusPricesBuilder(),
        new AviqorAvailabilityRequestBaggageBuilder(new AviqorAvailabilityRequestSelectedCodesBuilder()),
        new AviqorAvailabilityRequestBudgetBuilder(),
      ),
      new AviqorAvailabilityRequestWayFiltersBuilder(
        new AviqorAvailabilityRequestSelectedCodesBuilder(),
        new AviqorAvailabilityRequestDepartureTimesBuilder(),
      ),
    ),
    new NetworkingClientOptionsBuilder(),
    languageAndPlatformBusinessProfileRetriever,
    firebaseRemoteConfiguration,
    jsonConfigDeviceLanguageExtractor,
  );
}
