import { FilterCards } from '../FilterCards';
import type { WayFilterScreenProps } from '../filterScreen';
import { FlightAirportsFilterSameAirportSection } from './FlightAirportsFilterSameAirportSection';
import { FlightAirportsFilterSelectionSection } from './FlightAirportsFilterSelectionSection';

export function FlightAirportsFilterScreen({ tripCities, ...filter }: WayFilterScreenProps) {
  return (
    <FilterCards>
      <FlightAirportsFilterSameAirportSection {...filter} />
      <FlightAirportsFilterSelectionSection tripCities={tripCities} {...filter} />
    </FilterCards>
  );
}
