import type { FlightFilters } from '../flightFilters';
import { FilterType } from '../flightFilterVocabulary';
import type { TripCities } from '../flightRecords';
import { FlightAirlinesFilterScreen } from './airlines/FlightAirlinesFilterScreen';
import { FlightAirportsFilterScreen } from './airports/FlightAirportsFilterScreen';
import { FlightBaggageFilterScreen } from './baggage/FlightBaggageFilterScreen';
import { FlightBudgetFilterScreen } from './budget/FlightBudgetFilterScreen';
import { FlightSortFilterScreen } from './sort/FlightSortFilterScreen';
import { FlightStopsFilterScreen } from './stops/FlightStopsFilterScreen';
import { FlightTimesFilterScreen } from './times/FlightTimesFilterScreen';

type Props = {
  type: FilterType;
  /** Known with the first results, like everything that can be filtered by. */
  tripCities?: TripCities;
  flightFilters: FlightFilters;
  onFlightFiltersChange: (flightFilters: FlightFilters, type: FilterType, shouldClose: boolean) => void;
};

/** What the tab of a filter shows. */
export function SelectedFilter({ type, tripCities, flightFilters, onFlightFiltersChange }: Props) {
  const filter = {
    flightFilters,
    onFlightFiltersChange: (filters: FlightFilters, shouldClose = false) =>
      onFlightFiltersChange(filters, type, shouldClose),
  };
  switch (type) {
    case FilterType.sort:
      return <FlightSortFilterScreen {...filter} />;
    case FilterType.stops:
      return tripCities ? <FlightStopsFilterScreen tripCities={tripCities} {...filter} /> : null;
    case FilterType.times:
      return tripCities ? <FlightTimesFilterScreen tripCities={tripCities} {...filter} /> : null;
    case FilterType.budget:
      return <FlightBudgetFilterScreen {...filter} />;
    case FilterType.baggage:
      return <FlightBaggageFilterScreen {...filter} />;
    case FilterType.airlines:
      return <FlightAirlinesFilterScreen {...filter} />;
    case FilterType.airports:
      return tripCities ? <FlightAirportsFilterScreen tripCities={tripCities} {...filter} /> : null;
  }
}
