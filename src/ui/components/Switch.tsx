import { Switch as NativeSwitch, Platform, StyleSheet } from 'react-native';
import { Color } from '../tokens/color';

/** On iOS the system's switch is too large for our rows. */
const switchTransformValue = Platform.OS === 'ios' ? 0.75 : 1;

export type SwitchProps = {
  value: boolean;
  onValueChange: (value: boolean) => void;
  disabled?: boolean;
  testID?: string;
  'aria-label'?: string;
  /** Instead of a label: the `nativeID` of the text that says what is switched. */
  'aria-labelledby'?: string;
};

/** The system's own switch in the brand's colours. */
export function Switch(props: SwitchProps) {
  return (
    <NativeSwitch
      {...props}
      hitSlop={HIT_SLOP}
      trackColor={{ false: Color.gray100, true: Color.primary400 }}
      thumbColor={Color.gray0}
      ios_backgroundColor={Color.gray100}
      style={styles.switch}
    />
  );
}

const HIT_SLOP = 12;

const styles = StyleSheet.create({
  switch: {
    alignSelf: 'center',
    transform: [{ scaleX: switchTransformValue }, { scaleY: switchTransformValue }],
  },
});
