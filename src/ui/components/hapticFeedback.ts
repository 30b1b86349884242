import { playHaptic } from '../../platform/haptics';

export const HapticFeedbackType = {
  light: 'impactLight',
  medium: 'impactMedium',
  heavy: 'impactHeavy',
  rigid: 'rigid',
  soft: 'soft',
  success: 'notificationSuccess',
  warning: 'notificationWarning',
  error: 'notificationError',
} as const;
export type HapticFeedbackType = (typeof HapticFeedbackType)[keyof typeof HapticFeedbackType];

export function triggerHapticFeedback(type: HapticFeedbackType): void {
  playHaptic(type);
}
