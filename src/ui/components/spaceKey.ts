import { Platform } from 'react-native';

/** Browsers press buttons with the space bar by themselves. Choices, switches and tabs need this beside `onPress`. */
export const spaceKey = Platform.OS === 'web' && {
  onKeyDownCapture: (event: {
    key: string;
    currentTarget: { click: () => void };
    preventDefault: () => void;
  }) => {
    if (event.key === ' ') {
      // The page would scroll.
      event.preventDefault();
      event.currentTarget.click();
    }
  },
};
