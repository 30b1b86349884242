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
  /** Instead of a label, where it can't be put in words: the `nativeID` of what says it. iOS doesn't read it. */
  'aria-labelledby'?: string;
};

/** The system's own switch in the brand's colours. */
export function Switch({ 'aria-label': label, 'aria-labelledby': labelId, ...props }: SwitchProps) {
  return (
    <NativeSwitch
      {...props}
      // Unlike other components the switch hands these on without translating the names that browsers know.
      accessibilityLabel={label}
      accessibilityLabelledBy={labelId}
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
