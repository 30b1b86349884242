import { Platform, type ViewStyle } from 'react-native';

const stayAtOffset = { overflowAnchor: 'none' } as ViewStyle;

/**
 * For a `FlashList` that loads its next page by itself. A browser would keep the placeholders at its end in view while
 * cards come in above them, so that the list were at its end again, and loaded on and on.
 */
export const growingList = { overrideProps: Platform.OS === 'web' ? { style: stayAtOffset } : undefined };
