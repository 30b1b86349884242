/*
 * Draws the day on which a trip both starts and ends, by handing DefaultDay a ring as its child.
 */
import { StyleSheet, View } from 'react-native';
import { Color } from '../../../../ui/tokens/color';
import { LayoutDimensions } from '../../../../ui/tokens/layoutDimensions';
import { type DayProps, DefaultDay } from './DefaultDay';

/** A trip of one day has a ring in its circle. */
export function SameDepartureReturnDay(properties: DayProps) {
  // DefaultDay puts the ring inside the highlight and draws the number after it, so the number
  // stays on top.
  return (
    <DefaultDay {...properties}>
      <View style={styles.ring} />
    </DefaultDay>
  );
}

const styles = StyleSheet.create({
  ring: {
    flex: 1,
    margin: LayoutDimensions.spacing,
    borderRadius: LayoutDimensions.spacing6x,
    borderWidth: 2,
    borderColor: Color.gray0,
  },
});
