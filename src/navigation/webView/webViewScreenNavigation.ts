import type { StackNavigationProp } from '@react-navigation/stack';
import type { RootParamList } from '../rootParamList';

/** What the web view screen needs of the navigator that holds it. */
export type WebViewScreenNavigation = Pick<
  StackNavigationProp<RootParamList>,
  'addListener' | 'canGoBack' | 'isFocused' | 'pop' | 'popToTop' | 'setOptions'
>;
