import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

const DOUBLE_TAP_TIME = 300;

/**
 * Takes the second tap of the double tap that has opened a screen or a sheet. It would press whatever comes in under the
 * finger, or close the sheet again. By the clock and not by the transition, which is over at once for travellers who
 * want less motion.
 */
export function ArrivalShield() {
  const [isUp, setIsUp] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setIsUp(false), DOUBLE_TAP_TIME);
    return () => clearTimeout(timer);
  }, []);
  return isUp && <View collapsable={false} style={StyleSheet.absoluteFill} testID="ArrivalShield" />;
}
