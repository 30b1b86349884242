import type { RootStackNavigator } from '../../navigation/rootStack';

/** The hotel checkout. */
export function CheckoutGroup(Stack: RootStackNavigator) {
  return <Stack.Group>{null}</Stack.Group>;
}
