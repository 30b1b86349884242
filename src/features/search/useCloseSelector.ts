import { useNavigation } from '@react-navigation/native';

/** Closes a picker. A second quick tap on its button would otherwise close the screen below as well. */
export function useCloseSelector(): () => void {
  const navigation = useNavigation();
  return () => {
    if (navigation.isFocused()) {
      navigation.goBack();
    }
  };
}
