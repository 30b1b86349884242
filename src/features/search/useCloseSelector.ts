import { useNavigation } from '@react-navigation/native';
import { useEscapeKey } from '../../ui/utilities/useEscapeKey';

/** Closes a picker, as the Escape key does. A second quick tap on its button would otherwise close the screen below as well. */
export function useCloseSelector(): () => void {
  const navigation = useNavigation();
  const close = () => {
    if (navigation.isFocused()) {
      navigation.goBack();
    }
  };
  useEscapeKey(close);
  return close;
}
