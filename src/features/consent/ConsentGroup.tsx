import type { RootStackNavigator } from '../../navigation/rootStack';

/** Asking for consent, and changing it later. */
export function ConsentGroup(Stack: RootStackNavigator) {
  return <Stack.Group>{null}</Stack.Group>;
}
