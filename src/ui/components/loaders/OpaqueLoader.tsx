import { StyleSheet, View } from 'react-native';
import { Color } from '../../tokens/color';

/** A veil that keeps touches from what lies below, while a button shows that something is going on. */
export function OpaqueLoader() {
  return <View style={styles.veil} />;
}

const styles = StyleSheet.create({
  veil: {
    position: 'absolute',
    inset: 0,
    zIndex: 2,
    backgroundColor: Color.light5,
  },
});
