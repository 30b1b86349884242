import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Color } from '../../tokens/color';

export function VerticalDivider({ style }: { style?: StyleProp<ViewStyle> }) {
  return <View style={[styles.line, style]} />;
}

const styles = StyleSheet.create({
  line: { width: 1, height: '100%', backgroundColor: Color.gray100 },
});
