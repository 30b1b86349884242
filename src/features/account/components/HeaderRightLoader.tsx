import { StyleSheet, View } from 'react-native';
import { Spinner } from '../../../ui/components/Spinner';
import { Device } from '../../../ui/tokens/device';

/** Stands in the header for the button whose task is running. */
export function HeaderRightLoader() {
  return (
    <View style={[styles.row, { paddingRight: Device.getHorizontalMarginValueBasedOnScreenSize() }]}>
      <Spinner size={24} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end' },
});
