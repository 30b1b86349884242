/*
 * Draws a call to action inside a bottom bar, at full width up to a maximum of 480.
 */
import { StyleSheet } from 'react-native';
import { CallToActionWithShadow } from '../../../ui/components/buttons/CallToActionWithShadow';
import { BottomBar } from '../../../ui/components/layout/BottomBar';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';

export type PickerButtonProps = { title: string; testID: string; onPress: () => void };

/** The button that confirms a picker's choice. */
export function PickerButton(props: PickerButtonProps) {
  // The title, test ID and press handler go on to the button unchanged; containerStyle comes after
  // the spread, so it is the one that counts.
  return (
    <BottomBar style={styles.bar}>
      <CallToActionWithShadow {...props} containerStyle={styles.button} />
    </BottomBar>
  );
}

const styles = StyleSheet.create({
  bar: { paddingTop: LayoutDimensions.spacing3x },
  button: { alignSelf: 'center', width: '100%', maxWidth: 480 },
});
