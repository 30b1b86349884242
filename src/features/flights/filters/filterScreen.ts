import type { FlightFilters } from '../flightFilters';
import type { TripCities } from '../flightRecords';

/** What a filter is given. It changes the chosen items in place and hands on a copy of the filters. */
export type FilterScreenProps = {
  flightFilters: FlightFilters;
  onFlightFiltersChange: (flightFilters: FlightFilters) => void;
};

export type WayFilterScreenProps = FilterScreenProps & { tripCities: TripCities };
