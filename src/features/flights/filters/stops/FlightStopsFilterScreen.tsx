/*
 * Stacks the three parts of the stops filter. Each reads the same filters and decides for itself
 * whether to show, so a change in one can hide another. The cities go to the one part that names
 * them.
 */
import { FilterCards } from '../FilterCards';
import type { WayFilterScreenProps } from '../filterScreen';
import { FlightStopsFilterConnectionTimeSection } from './FlightStopsFilterConnectionTimeSection';
import { FlightStopsFilterDirectOnlyRouteSection } from './FlightStopsFilterDirectOnlyRouteSection';
import { FlightStopsFilterRouteTypeSelectionSection } from './FlightStopsFilterRouteTypeSelectionSection';

export function FlightStopsFilterScreen({ tripCities, ...filter }: WayFilterScreenProps) {
  return (
    <FilterCards>
      <FlightStopsFilterDirectOnlyRouteSection {...filter} />
      <FlightStopsFilterRouteTypeSelectionSection tripCities={tripCities} {...filter} />
      <FlightStopsFilterConnectionTimeSection {...filter} />
    </FilterCards>
  );
}
