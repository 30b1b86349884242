/*
 * Offers one switch for direct flights on the whole trip. It has no state of its own: it shows
 * what the stops group says, and turning it changes the selected stops of both flights in place
 * before a copy of the filters goes to the parent.
 */
import { View } from 'react-native';
import { getLocalizedValueFor } from '../../../../localization/localize';
import { CommonSwitchItemWithIconList } from '../../../../ui/components/lists/CommonSwitchItemWithIconList';
import { CommonSwitchItemWithIcon } from '../../../../ui/components/lists/commonSwitchItem';
import { FlightFilterStops } from '../../flightFilters';
import { FlightFilterStopType, type SelectableItem } from '../../flightFilterVocabulary';
import type { FilterScreenProps } from '../filterScreen';

const isDirect = ({ key }: SelectableItem) => key === FlightFilterStopType.direct;

/** Shown where a traveller can fly directly there and back. */
export function FlightStopsFilterDirectOnlyRouteSection({
  flightFilters,
  onFlightFiltersChange,
}: FilterScreenProps) {
  const { stops } = flightFilters;
  // An empty list has no direct item, so a one-way trip gets no switch.
  if (!stops?.outbound.some(isDirect) || !stops.inbound.some(isDirect)) {
    return null;
  }
  const toggle = (isOn: boolean) => {
    // On selects direct and clears the rest, so one stop chosen before is lost. Off clears direct
    // and leaves the other stops as they are.
    for (const item of [...stops.outbound, ...stops.inbound]) {
      if (isDirect(item)) {
        item.selected = isOn;
      } else if (isOn) {
        item.selected = false;
      }
    }
    const { outbound, inbound, connectionTime } = stops;
    onFlightFiltersChange(
      flightFilters.with({ stops: new FlightFilterStops(outbound, inbound, connectionTime) }),
    );
  };
  const title = getLocalizedValueFor('app.flight.filter.stops.direct_routes_only.title');
  return (
    <View testID="FlightStopsFilterDirectOnlyRouteSection">
      <CommonSwitchItemWithIconList
        commonSwitchItems={[new CommonSwitchItemWithIcon(title, stops.areOnlyDirectFlightsSelected())]}
        onPress={(_index, isOn) => toggle(isOn)}
      />
    </View>
  );
}
