import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { getLocalizedValueFor } from '../../../localization/localize';
import { Color } from '../../tokens/color';
import { LayoutDimensions } from '../../tokens/layoutDimensions';
import { Touchable } from '../Touchable';

type ModalHandleProps = {
  /** Leaves its place empty: the sheet can't be pulled away. */
  isHidden?: boolean;
  style?: StyleProp<ViewStyle>;
  /** Makes it a button that closes the sheet, for who can't pull. */
  onPress?: () => void;
};

/** The grab bar at the top of a sheet. */
export function ModalHandle({ isHidden = false, style, onPress }: ModalHandleProps) {
  const bar = <View style={[styles.bar, isHidden && styles.hidden]} />;
  return (
    <View testID="ModalHandleContainer" style={[styles.container, style]}>
      {onPress ? (
        <Touchable
          aria-label={getLocalizedValueFor('app.general.close')}
          style={styles.button}
          onPress={onPress}
        >
          {bar}
        </Touchable>
      ) : (
        bar
      )}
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
  button: {
    paddingHorizontal: LayoutDimensions.spacing6x,
  },
  bar: {
    width: 44,
    height: 4,
    marginTop: LayoutDimensions.spacing2x,
    marginBottom: LayoutDimensions.spacing3x,
    borderRadius: 4,
    backgroundColor: Color.gray200,
  },
  hidden: {
    opacity: 0,
  },
});
