import { useNavigation } from '@react-navigation/native';
import { useCallback, useRef } from 'react';

/** Closes this screen after a task that the traveller may not have waited for: nothing else closes in its place. */
export function useGoBackOnce(): () => void {
  const navigation = useNavigation();
  const hasGoneBack = useRef(false);
  return useCallback(() => {
    if (!hasGoneBack.current && navigation.isFocused()) {
      hasGoneBack.current = true;
      navigation.goBack();
    }
  }, [navigation]);
}
