import { StyleSheet, View } from 'react-native';
import { LayoutDimensions } from '../../tokens/layoutDimensions';

/** Between the cards of a list. */
export function ListGap() {
  return <View style={styles.gap} />;
}

const styles = StyleSheet.create({ gap: { height: LayoutDimensions.spacing4x } });
