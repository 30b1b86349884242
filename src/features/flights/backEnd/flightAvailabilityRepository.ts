import { withDependencies } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import type { FlightAvailability, SearchOptions } from '../flightRecords';
import type { AviqorAvailabilityResponseAdapter } from './aviqorAvailabilityResponseAdapter';
import type { AviqorFlightFunnelService } from './aviqorFlightFunnelService';

export async function _flightAvailabilityRepository(
  service: Pick<AviqorFlightFunnelService, 'availability'>,
  adapter: Pick<AviqorAvailabilityResponseAdapter, 'adapt'>,
  searchId: string,
  searchOptions?: SearchOptions,
): Promise<FlightAvailability> {
  return adapter.adapt(await service.availability(searchId, searchOptions), searchId);
}

export type FlightAvailabilityRepository = (
  searchId: string,
  searchOptions?: SearchOptions,
) => Promise<FlightAvailability>;

/** One page of the offers of a search, in the app's own records. */
export const flightAvailabilityRepository: FlightAvailabilityRepository = withDependencies(
  _flightAvailabilityRepository,
  ServiceKeys.FlightFunnelService,
  ServiceKeys.AvailabilityResponseAdapter,
);
