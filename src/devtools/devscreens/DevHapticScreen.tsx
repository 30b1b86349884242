import { ScrollView, StyleSheet } from 'react-native';
import { CallToActionWithShadow } from '../../ui/components/buttons/CallToActionWithShadow';
import { HapticFeedbackType, triggerHapticFeedback } from '../../ui/components/hapticFeedback';
import { LayoutDimensions } from '../../ui/tokens/layoutDimensions';
import { devScreenStyles } from './devScreenStyles';

const kinds = [
  ['Light', HapticFeedbackType.light],
  ['Medium', HapticFeedbackType.medium],
  ['Heavy', HapticFeedbackType.heavy],
  ['Rigid', HapticFeedbackType.rigid],
  ['Soft', HapticFeedbackType.soft],
  ['Success', HapticFeedbackType.success],
  ['Warning', HapticFeedbackType.warning],
  ['Error', HapticFeedbackType.error],
] as const;

export default function DevHapticScreen() {
  return (
    <ScrollView style={devScreenStyles.screen} contentContainerStyle={devScreenStyles.content}>
      {kinds.map(([title, type]) => (
        <CallToActionWithShadow
          key={title}
          title={title}
          containerStyle={styles.button}
          onPress={() => triggerHapticFeedback(type)}
        />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ button: { marginVertical: LayoutDimensions.spacing2x } });
