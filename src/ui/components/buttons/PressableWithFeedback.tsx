import { Pressable, type PressableProps, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { HapticFeedbackType, triggerHapticFeedback } from '../hapticFeedback';

type PressableWithFeedbackProps = Omit<PressableProps, 'style' | 'onPress'> & {
  style?: StyleProp<ViewStyle>;
  onPress: () => void;
};

/** Dims while pressed and gives a light tick. */
export function PressableWithFeedback({ style, onPress, ...props }: PressableWithFeedbackProps) {
  const press = () => {
    triggerHapticFeedback(HapticFeedbackType.light);
    onPress();
  };
  return (
    <Pressable
      accessibilityRole="button"
      {...props}
      style={({ pressed }) => [pressed && styles.pressed, style]}
      onPress={press}
    />
  );
}

const styles = StyleSheet.create({
  pressed: { opacity: 0.5 },
});
