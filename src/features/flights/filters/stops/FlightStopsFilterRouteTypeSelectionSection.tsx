/*
 * Lists the stop choices of each flight under its title and cities. A press flips the item in
 * place, then a new stops group with the same lists and connection time goes to the parent in a
 * copy of the filters.
 */
import {
  CommonCheckMarkItemSectionList,
  CommonCheckmarkItemsSection,
} from '../../../../ui/components/lists/CommonCheckMarkItemSectionList';
import { CommonCheckmarkType } from '../../../../ui/components/lists/commonCheckmarkItem';
import { FlightFilterStops } from '../../flightFilters';
import { describeWays } from '../describeWays';
import type { WayFilterScreenProps } from '../filterScreen';
import { toCheckmarkItems } from '../toCheckmarkItems';

/** How often each flight may stop. */
export function FlightStopsFilterRouteTypeSelectionSection({
  tripCities,
  flightFilters,
  onFlightFiltersChange,
}: WayFilterScreenProps) {
  const { stops } = flightFilters;
  if (!stops) {
    return null;
  }
  const { outbound, inbound, connectionTime } = stops;
  const ways = describeWays(tripCities);
  const sections = [{ ...ways.outbound, items: outbound }];
  // A one-way trip has no inbound stops, and its section is left out rather than shown empty.
  if (inbound.length > 0) {
    sections.push({ ...ways.inbound, items: inbound });
  }
  return (
    <CommonCheckMarkItemSectionList
      type={CommonCheckmarkType.boxedCheckmark}
      commonCheckmarkSections={sections.map(
        ({ title, subtitle, items }) =>
          new CommonCheckmarkItemsSection(title, subtitle, toCheckmarkItems(items)),
      )}
      onPress={(_section, _index, { item }) => {
        // The item itself belongs to one of the two lists, so the section and index are not needed
        // to find it.
        item.selected = !item.selected;
        onFlightFiltersChange(
          flightFilters.with({ stops: new FlightFilterStops(outbound, inbound, connectionTime) }),
        );
      }}
    />
  );
}
