import { StyleSheet, View } from 'react-native';
import { HorizontalDivider } from '../../../../ui/components/layout/HorizontalDivider';
import { LayoutDimensions } from '../../../../ui/tokens/layoutDimensions';
import { LegRow } from '../../timeline/LegRow';
import { summarizeLeg } from '../../timeline/summarizeLeg';
import { detailStyles } from '../detailStyles';
import {
  FlightLegScheduleActionsBox,
  type FlightLegScheduleActionsBoxProps,
} from './FlightLegScheduleActionsBox';
import { LegSegmentSchedule } from './LegSegmentSchedule';

/** A flight leg in short, flight by flight, and with its references. */
export function FlightLegScheduleCard({ leg, onPnrPress, onEticketPress }: FlightLegScheduleActionsBoxProps) {
  return (
    <View style={[detailStyles.card, styles.card]}>
      <LegRow {...summarizeLeg(leg)} />
      <HorizontalDivider style={styles.divider} />
      {leg.segments.map((segment, index) => (
        <LegSegmentSchedule
          key={segment.segmentId}
          first={index === 0}
          departureAirportName={segment.departure.airport.name}
          departureAirportTerminal={segment.departure.airport.terminal}
          departureAirportIataCode={segment.departure.airport.iataCode}
          departureTime={segment.departure.date}
          arrivalAirportName={segment.arrival.airport.name}
          arrivalAirportTerminal={segment.arrival.airport.terminal}
          arrivalAirportIataCode={segment.arrival.airport.iataCode}
          arrivalTime={segment.arrival.date}
          airlineName={segment.airline.name ?? ''}
          airlineCode={segment.airline.code}
          flightNumber={segment.flight.number}
          flightClass={segment.flight.class}
          nextDepartureTime={leg.segments[index + 1]?.departure.date}
        />
      ))}
      <FlightLegScheduleActionsBox leg={leg} onPnrPress={onPnrPress} onEticketPress={onEticketPress} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { marginTop: LayoutDimensions.spacing4x },
  // Its length is that of the card: it must not share in the free height.
  divider: { flexGrow: 0, marginVertical: LayoutDimensions.spacing4x },
});
