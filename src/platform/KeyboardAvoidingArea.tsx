import type { ReactNode } from 'react';
import { KeyboardAvoidingView, type StyleProp, type ViewStyle } from 'react-native';

export type KeyboardAvoidingAreaProps = {
  /** How far below the top of the screen the area begins. */
  top?: number;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** Ends above the keyboard while one is open. */
export function KeyboardAvoidingArea({ top, style, children }: KeyboardAvoidingAreaProps) {
  return (
    <KeyboardAvoidingView
      behavior="padding"
      keyboardVerticalOffset={top}
      pointerEvents="box-none"
      style={style}
    >
      {children}
    </KeyboardAvoidingView>
  );
}
