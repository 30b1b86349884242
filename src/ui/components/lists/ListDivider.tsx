import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Color } from '../../tokens/color';

/** The line between two rows of a card. */
export function ListDivider({ style }: { style?: StyleProp<ViewStyle> }) {
  return <View style={[styles.line, style]} />;
}

const styles = StyleSheet.create({
  line: { height: 1, backgroundColor: Color.gray100 },
});
