import { getLocalizedValueFor } from '../../../../localization/localize';
import { CommonSwitchItemWithIconList } from '../../../../ui/components/lists/CommonSwitchItemWithIconList';
import { CommonSwitchItemWithIcon } from '../../../../ui/components/lists/commonSwitchItem';
import type { FilterScreenProps } from '../filterScreen';
import { renewAirports } from './renewAirports';

export function FlightAirportsFilterSameAirportSection({
  flightFilters,
  onFlightFiltersChange,
}: FilterScreenProps) {
  const { airports } = flightFilters;
  if (!airports || airports.sameAirport === null) {
    return null;
  }
  const toggle = (isOn: boolean) => {
    if (isOn) {
      // The airports of the flight back follow from those of the flight there.
      for (const airport of [...airports.inboundOrigin, ...airports.inboundDestination]) {
        airport.selected = false;
      }
    }
    onFlightFiltersChange(renewAirports(flightFilters, airports, isOn));
  };
  const title = getLocalizedValueFor('app.flight.results.filters.airports.same_airport.description');
  return (
    <CommonSwitchItemWithIconList
      commonSwitchItems={[new CommonSwitchItemWithIcon(title, airports.sameAirport)]}
      onPress={(_index, isOn) => toggle(isOn)}
    />
  );
}
