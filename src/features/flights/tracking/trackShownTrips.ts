import type { SearchTrackingHelper } from '../../search/tracking/searchTrackingHelper';
import type { FlightAvailability } from '../flightRecords';

/** Tells analytics which offers a page has brought. */
export function trackShownTrips(
  tracking: Pick<SearchTrackingHelper, 'trackTripIds'>,
  { flights, searchOptions, id }: FlightAvailability,
): void {
  tracking.trackTripIds(flights, searchOptions.currentPage ?? 1, id, flights[0]?.requestId);
}
