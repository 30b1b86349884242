import { StyleSheet, View } from 'react-native';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import type { FlightOfferLeg } from '../flightRecords';
import { flightHelper } from '../offer/flightHelper';
import { FlightLegAirline } from './FlightLegAirline';
import { FlightLegBaggage } from './FlightLegBaggage';
import { FlightLegSegment } from './FlightLegSegment';
import { FlightLegStops } from './FlightLegStops';
import { getLegAirlines } from './getLegAirlines';

type FlightLegProps = {
  leg?: FlightOfferLeg | null;
  highlightDepartureAirport?: boolean;
  highlightArrivalAirport?: boolean;
  showAirportAndBaggageInfo?: boolean;
  testID?: string;
};

/** One way of a trip at a glance. */
export function FlightLeg({
  leg,
  highlightDepartureAirport = false,
  highlightArrivalAirport = false,
  showAirportAndBaggageInfo = false,
  testID = '',
}: FlightLegProps) {
  if (!leg) {
    return null;
  }
  const { segments, dayDifferenceToDisplay, baggage } = leg;
  const { departureTime, departureIataCode } = flightHelper.getFirstSegment(segments);
  const { arrivalTime, arrivalIataCode } = flightHelper.getLastSegment(segments);
  return (
    <View style={styles.leg}>
      <View style={styles.row} testID={`Container${testID}`}>
        <FlightLegSegment
          time={departureTime}
          iataCode={departureIataCode}
          shouldHighlight={highlightDepartureAirport}
          testID={`${testID}Departure`}
        />
        <FlightLegStops leg={leg} shouldShowMoonIcon={Boolean(dayDifferenceToDisplay)} testID={testID} />
        <FlightLegSegment
          isReturn
          time={arrivalTime}
          iataCode={arrivalIataCode}
          shouldHighlight={highlightArrivalAirport}
          dayDifference={dayDifferenceToDisplay}
          testID={`${testID}Arrival`}
        />
      </View>
      {showAirportAndBaggageInfo && (
        <View style={styles.details}>
          <FlightLegAirline airlines={getLegAirlines(segments)} testID={testID} />
          {baggage && <FlightLegBaggage baggage={baggage} testID={testID} />}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  leg: { padding: LayoutDimensions.spacing4x, gap: LayoutDimensions.spacing3x },
  row: { flexDirection: 'row', alignItems: 'center', gap: LayoutDimensions.spacing4x },
  details: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: LayoutDimensions.spacing3x,
  },
});
