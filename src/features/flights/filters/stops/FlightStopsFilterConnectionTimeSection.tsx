/*
 * Lets the traveller limit the connection time by a duration slider. The slider gives a new range,
 * which goes into a new stops group beside the unchanged lists of stops.
 */
import { getLocalizedValueFor } from '../../../../localization/localize';
import { FlightFilterStops } from '../../flightFilters';
import type { FilterScreenProps } from '../filterScreen';
import { DurationCard } from '../times/DurationCard';

/** Direct flights have no connections. */
export function FlightStopsFilterConnectionTimeSection({
  flightFilters,
  onFlightFiltersChange,
}: FilterScreenProps) {
  const { stops } = flightFilters;
  // Hidden without a range, and also while direct flights alone are selected.
  return stops?.connectionTime && !stops.areOnlyDirectFlightsSelected() ? (
    <DurationCard
      title={getLocalizedValueFor('app.flight.filter.stops.connection_time.title')}
      range={stops.connectionTime}
      onChange={(connectionTime) =>
        onFlightFiltersChange(
          flightFilters.with({ stops: new FlightFilterStops(stops.outbound, stops.inbound, connectionTime) }),
        )
      }
    />
  ) : null;
}
