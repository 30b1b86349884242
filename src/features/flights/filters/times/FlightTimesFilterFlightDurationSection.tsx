/*
 * Shows the slider for the longest flight duration when the times group has one. A change builds a
 * new times group from the new duration and the same departure ranges, so times chosen there are
 * kept.
 */
import { getLocalizedValueFor } from '../../../../localization/localize';
import { FlightFilterTimes } from '../../flightFilters';
import type { FilterScreenProps } from '../filterScreen';
import { DurationCard } from './DurationCard';

export function FlightTimesFilterFlightDurationSection({
  flightFilters,
  onFlightFiltersChange,
}: FilterScreenProps) {
  const { times } = flightFilters;
  return times?.flightDuration ? (
    <DurationCard
      title={getLocalizedValueFor('app.flight.results.filters.flight_duration.title')}
      range={times.flightDuration}
      onChange={(flightDuration) =>
        onFlightFiltersChange(
          flightFilters.with({
            times: new FlightFilterTimes(times.outboundTimeRange, times.inboundTimeRange, flightDuration),
          }),
        )
      }
    />
  ) : null;
}
