import { getLocalizedValueFor } from '../../../../localization/localize';
import { CommonCheckmarkItemsSection } from '../../../../ui/components/lists/CommonCheckMarkItemSectionList';
import { CommonCheckMarkItemSectionListWithHeader } from '../../../../ui/components/lists/CommonCheckMarkItemSectionListWithHeader';
import { CommonCheckmarkType } from '../../../../ui/components/lists/commonCheckmarkItem';
import type { SelectableItem } from '../../flightFilterVocabulary';
import { describeWays, type WayTitle } from '../describeWays';
import type { WayFilterScreenProps } from '../filterScreen';
import { toCheckmarkItems } from '../toCheckmarkItems';
import { renewAirports } from './renewAirports';

export function FlightAirportsFilterSelectionSection({
  tripCities,
  flightFilters,
  onFlightFiltersChange,
}: WayFilterScreenProps) {
  const { airports } = flightFilters;
  if (!airports) {
    return null;
  }
  const { sameAirport, outboundOrigin, outboundDestination, inboundOrigin, inboundDestination } = airports;
  const { outbound, inbound } = describeWays(tripCities);
  const toggle = (airport: SelectableItem) => {
    airport.selected = !airport.selected;
    onFlightFiltersChange(renewAirports(flightFilters, airports));
  };
  return (
    <>
      <WayAirports {...outbound} origin={outboundOrigin} destination={outboundDestination} onPress={toggle} />
      {!sameAirport && (
        <WayAirports {...inbound} origin={inboundOrigin} destination={inboundDestination} onPress={toggle} />
      )}
    </>
  );
}

type WayAirportsProps = WayTitle & {
  origin: SelectableItem[];
  destination: SelectableItem[];
  onPress: (airport: SelectableItem) => void;
};

function WayAirports({ title, subtitle, origin, destination, onPress }: WayAirportsProps) {
  const sections = [
    { titleKey: 'app.flight.results.filters.airports.departure_airport.title', airports: origin } as const,
    { titleKey: 'app.flight.results.filters.airports.arrival_airport.title', airports: destination } as const,
  ].filter(({ airports }) => airports.length > 0);
  return sections.length > 0 ? (
    <CommonCheckMarkItemSectionListWithHeader
      title={title}
      subtitle={subtitle}
      type={CommonCheckmarkType.boxedCheckmark}
      commonCheckmarkSections={sections.map(
        ({ titleKey, airports }) =>
          new CommonCheckmarkItemsSection(
            getLocalizedValueFor(titleKey),
            undefined,
            toCheckmarkItems(airports),
          ),
      )}
      onPress={(_section, _index, { item }) => onPress(item)}
    />
  ) : null;
}
