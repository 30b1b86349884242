/*
 * Puts the departure times above the flight duration. Both edit the same times group, each keeping
 * the other's values, and each draws nothing without its range.
 */
import { FilterCards } from '../FilterCards';
import type { WayFilterScreenProps } from '../filterScreen';
import { FlightTimesFilterDepartingReturningSection } from './FlightTimesFilterDepartingReturningSection';
import { FlightTimesFilterFlightDurationSection } from './FlightTimesFilterFlightDurationSection';

export function FlightTimesFilterScreen({ tripCities, ...filter }: WayFilterScreenProps) {
  return (
    <FilterCards>
      <FlightTimesFilterDepartingReturningSection tripCities={tripCities} {...filter} />
      <FlightTimesFilterFlightDurationSection {...filter} />
    </FilterCards>
  );
}
