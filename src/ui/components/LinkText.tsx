import { Platform, type TextProps } from 'react-native';
import { Text } from './Text';

/** Words inside a text that can be pressed. */
export function LinkText({ onPress, ...props }: Omit<TextProps, 'onPress'> & { onPress?: () => void }) {
  return (
    <Text
      accessibilityRole="link"
      {...props}
      {...(Platform.OS === 'web' && keyboardAccess(onPress))}
      onPress={onPress}
    />
  );
}

/** Browsers reach words in a text with the keyboard only when told so. */
function keyboardAccess(onPress?: () => void) {
  return {
    tabIndex: 0,
    onKeyDown: ({ key }: { key: string }) => {
      if (key === 'Enter') {
        onPress?.();
      }
    },
  };
}
