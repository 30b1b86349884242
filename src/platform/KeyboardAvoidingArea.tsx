import { type ReactNode, useEffect, useState } from 'react';
import { Keyboard, KeyboardAvoidingView, Platform, type StyleProp, type ViewStyle } from 'react-native';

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
      enabled={useKeyboard()}
      keyboardVerticalOffset={top}
      pointerEvents="box-none"
      style={style}
    >
      {children}
    </KeyboardAvoidingView>
  );
}

/** Android tells of a hidden keyboard with the height of its own bars, and the area would keep that free. */
function useKeyboard(): boolean {
  const [isOpen, setIsOpen] = useState(() => Platform.OS !== 'android' || Keyboard.isVisible());
  useEffect(() => {
    if (Platform.OS !== 'android') {
      return undefined;
    }
    const opening = Keyboard.addListener('keyboardDidShow', () => setIsOpen(true));
    const closing = Keyboard.addListener('keyboardDidHide', () => setIsOpen(false));
    return () => {
      opening.remove();
      closing.remove();
    };
  }, []);
  return isOpen;
}
