import type { ComponentRef, ReactNode, Ref } from 'react';
import {
  type Insets,
  Platform,
  StyleSheet,
  // biome-ignore lint/style/noRestrictedImports: this is the one that all others take
  TouchableOpacity,
  type TouchableOpacityProps,
  View,
} from 'react-native';
import { spaceKey } from './spaceKey';

const PRESSED_OPACITY = 0.6;

export type TouchableHandle = ComponentRef<typeof TouchableOpacity>;
type TouchableProps = Omit<TouchableOpacityProps, 'children'> & {
  children?: ReactNode;
  ref?: Ref<TouchableHandle>;
};

/** What can be pressed and dims meanwhile. State it with `aria-label`, `aria-checked`, `aria-expanded` ... */
export function Touchable({ hitSlop, activeOpacity = PRESSED_OPACITY, children, ...props }: TouchableProps) {
  // Browsers: a button without it leaves the keyboard's reach once a closing sheet has given the focus back to it.
  const keyboardStop = { tabIndex: props.disabled || props.focusable === false ? -1 : 0 };
  const role = props.role ?? props.accessibilityRole ?? 'button';
  return (
    <TouchableOpacity
      accessibilityRole="button"
      {...keyboardStop}
      {...(role !== 'button' && role !== 'link' && spaceKey)}
      {...props}
      hitSlop={hitSlop}
      activeOpacity={activeOpacity}
    >
      {Platform.OS === 'web' && hitSlop ? <HitArea slop={hitSlop} /> : null}
      {children}
    </TouchableOpacity>
  );
}

/** Browsers know no `hitSlop`: an empty child that reaches over the edges takes its part. */
function HitArea({ slop }: { slop: number | Insets }) {
  const {
    top = 0,
    bottom = 0,
    left = 0,
    right = 0,
  } = typeof slop === 'number' ? { top: slop, bottom: slop, left: slop, right: slop } : slop;
  return (
    <View style={[StyleSheet.absoluteFill, { top: -top, bottom: -bottom, left: -left, right: -right }]} />
  );
}
