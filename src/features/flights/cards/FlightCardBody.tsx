import { StyleSheet, View } from 'react-native';
import { Color } from '../../../ui/tokens/color';
import type { FlightOfferLeg } from '../flightRecords';
import { FlightLeg } from './FlightLeg';

export type FlightCardBodyProps = {
  outbound: FlightOfferLeg;
  inbound?: FlightOfferLeg | null;
  /** The return leaves from elsewhere than the outbound flight landed. */
  hasDifferentDepartureAirport?: boolean;
  /** The return lands elsewhere than the trip began. */
  hasDifferentArrivalAirport?: boolean;
  /** A second row per leg, with its airlines and luggage. */
  showAirportAndBaggageInfo?: boolean;
  testID?: string;
};

/** Marks the airports that a traveller would take for the same on both ways, each at both of its ends. */
export function FlightCardBody({
  outbound,
  inbound,
  hasDifferentDepartureAirport = false,
  hasDifferentArrivalAirport = false,
  showAirportAndBaggageInfo = false,
  testID = '',
}: FlightCardBodyProps) {
  return (
    <View testID={`${testID}Body`}>
      <FlightLeg
        leg={outbound}
        highlightDepartureAirport={hasDifferentArrivalAirport}
        highlightArrivalAirport={hasDifferentDepartureAirport}
        showAirportAndBaggageInfo={showAirportAndBaggageInfo}
        testID="Outbound"
      />
      {inbound && (
        <>
          <View style={styles.divider} />
          <FlightLeg
            leg={inbound}
            highlightDepartureAirport={hasDifferentDepartureAirport}
            highlightArrivalAirport={hasDifferentArrivalAirport}
            showAirportAndBaggageInfo={showAirportAndBaggageInfo}
            testID="Inbound"
          />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ divider: { height: 1, backgroundColor: Color.gray100 } });
