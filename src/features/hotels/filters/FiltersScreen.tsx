import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { Color } from '../../../ui/tokens/color';

/** The sections of the filters above the bar that applies them. */
export const FiltersScreen = ({ children }: PropsWithChildren) => (
  <View style={styles.screen}>{children}</View>
);

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: Color.gray50 } });
