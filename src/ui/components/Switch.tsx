// biome-ignore lint/style/noRestrictedImports: this is the one that all others take
import { Switch as NativeSwitch, Platform, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Color } from '../tokens/color';
import { SharedStyle } from '../tokens/sharedStyle';

/** On iOS the system's switch is too large for our rows. */
const switchTransformValue = Platform.OS === 'ios' ? 0.75 : 1;

export type SwitchProps = {
  value: boolean;
  onValueChange: (value: boolean) => void;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  'aria-label'?: string;
  /** Instead of a label, where it can't be put in words: the `nativeID` of what says it. iOS doesn't read it. */
  'aria-labelledby'?: string;
};

/** The system's own switch in the brand's colours. */
export function Switch({ 'aria-label': label, 'aria-labelledby': labelId, style, ...props }: SwitchProps) {
  return (
    <NativeSwitch
      {...props}
      // Unlike other components the switch hands these on without translating the names that browsers know.
      accessibilityLabel={label}
      accessibilityLabelledBy={labelId}
      hitSlop={SharedStyle.hitSlop}
      trackColor={{ false: Color.gray100, true: Color.primary400 }}
      thumbColor={Color.gray0}
      ios_backgroundColor={Color.gray100}
      style={[styles.switch, style]}
    />
  );
}

const styles = StyleSheet.create({
  switch: {
    alignSelf: 'center',
    transform: [{ scaleX: switchTransformValue }, { scaleY: switchTransformValue }],
  },
});
