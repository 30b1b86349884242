import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Color } from '../../tokens/color';
import { LayoutDimensions } from '../../tokens/layoutDimensions';

/** The grab bar at the top of a sheet. */
export function ModalHandle({ style }: { style?: StyleProp<ViewStyle> }) {
  return (
    <View testID="ModalHandleContainer" style={[styles.container, style]}>
      <View style={styles.bar} />
    </View>
  );
}

const styles = StyleSheet.create({
  container: {
    alignItems: 'center',
    zIndex: 10,
    backgroundColor: Color.gray0,
    borderTopLeftRadius: LayoutDimensions.spacing4x,
    borderTopRightRadius: LayoutDimensions.spacing4x,
  },
  bar: {
    width: 44,
    height: 4,
    marginTop: LayoutDimensions.spacing2x,
    marginBottom: LayoutDimensions.spacing3x,
    borderRadius: 4,
    backgroundColor: Color.gray200,
  },
});
