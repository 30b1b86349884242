import { getLocalizedValueFor } from '../../../localization/localize';
import type { TripCities } from '../flightRecords';

export type WayTitle = { title: string; subtitle: string };

/** What stands above the filters of the outbound and of the return flight. */
export function describeWays({ origin, destination }: TripCities): { outbound: WayTitle; inbound: WayTitle } {
  return {
    outbound: {
      title: getLocalizedValueFor('flights_app.trip_search.departing'),
      subtitle: `${origin} - ${destination}`,
    },
    inbound: {
      title: getLocalizedValueFor('flights_app.trip_search.returning'),
      subtitle: `${destination} - ${origin}`,
    },
  };
}
