import type { ComponentRef, Ref } from 'react';
import { TouchableOpacity, type TouchableOpacityProps } from 'react-native';

const PRESSED_OPACITY = 0.6;

export type TouchableHandle = ComponentRef<typeof TouchableOpacity>;
export type TouchableProps = Omit<TouchableOpacityProps, 'activeOpacity'> & { ref?: Ref<TouchableHandle> };

/** What can be pressed and dims meanwhile. State it with `aria-label`, `aria-checked`, `aria-expanded` ... */
export function Touchable(props: TouchableProps) {
  return <TouchableOpacity accessibilityRole="button" {...props} activeOpacity={PRESSED_OPACITY} />;
}
