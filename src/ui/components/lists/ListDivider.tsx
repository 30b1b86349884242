import { StyleSheet, View, type ViewProps } from 'react-native';
import { Color } from '../../tokens/color';

/** The line between two rows of a card. */
export function ListDivider({ style, testID }: Pick<ViewProps, 'style' | 'testID'>) {
  return <View style={[styles.line, style]} testID={testID} />;
}

const styles = StyleSheet.create({
  line: { height: 1, backgroundColor: Color.gray100 },
});
