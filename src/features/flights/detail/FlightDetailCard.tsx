import { StyleSheet, View } from 'react-native';
import { Color } from '../../../ui/tokens/color';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import { FlightCard } from '../cards/FlightCard';
import { FlightCardBody } from '../cards/FlightCardBody';
import type { FlightOfferLeg } from '../flightRecords';
import { FlightDetailSchedule } from './FlightDetailSchedule';

type FlightDetailCardProps = {
  leg: FlightOfferLeg;
  hasDifferentDepartureAirport?: boolean;
  hasDifferentArrivalAirport?: boolean;
  testID?: string;
};

/** One way of the trip: a summary, then flight by flight. */
export function FlightDetailCard({
  leg,
  hasDifferentDepartureAirport,
  hasDifferentArrivalAirport,
  testID = '',
}: FlightDetailCardProps) {
  return (
    <FlightCard testID={testID}>
      <FlightCardBody
        outbound={leg}
        hasDifferentDepartureAirport={hasDifferentDepartureAirport}
        hasDifferentArrivalAirport={hasDifferentArrivalAirport}
        testID={testID}
      />
      <FlightDetailFooter leg={leg} testID={testID} />
    </FlightCard>
  );
}

function FlightDetailFooter({ leg, testID }: { leg: FlightOfferLeg; testID: string }) {
  return (
    <View style={styles.footer} testID={`${testID}Footer`}>
      <FlightDetailSchedule leg={leg} testID="FlightSchedule" />
    </View>
  );
}

const styles = StyleSheet.create({
  footer: {
    padding: LayoutDimensions.spacing4x,
    borderTopWidth: 1,
    borderTopColor: Color.gray100,
  },
});
