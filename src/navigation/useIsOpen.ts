import { useNavigation, useRoute } from '@react-navigation/native';
import { useCallback } from 'react';

/**
 * Tells whether this screen is still open. It stays mounted while it slides away, and must not answer to what has been
 * stored for the next one of its kind.
 */
export function useIsOpen(): () => boolean {
  const navigation = useNavigation();
  const { key } = useRoute();
  return useCallback(
    () => navigation.getState()?.routes.some((route) => route.key === key) ?? false,
    [navigation, key],
  );
}
