import { StyleSheet, View } from 'react-native';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import type { FlightOfferBaggage } from '../flightRecords';
import { BaggageIndicator, BaggageType } from './BaggageIndicator';

type FlightLegBaggageProps = { baggage: FlightOfferBaggage; testID?: string };

/** What the price lets a traveller take along, as pictures. */
export function FlightLegBaggage({ baggage, testID }: FlightLegBaggageProps) {
  return (
    <View style={styles.row}>
      <BaggageIndicator type={BaggageType.smallItem} enabled={baggage.smallItem} testID={testID} />
      <BaggageIndicator type={BaggageType.carryOn} enabled={baggage.carryOn} testID={testID} />
      <BaggageIndicator type={BaggageType.checked} enabled={baggage.checked} testID={testID} />
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: LayoutDimensions.spacing2x } });
