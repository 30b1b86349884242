import type { RootStackNavigator } from '../../navigation/rootStack';

/** The hotel checkout has no screen yet: hotels are paid on the website. */
export function CheckoutGroup(Stack: RootStackNavigator) {
  return <Stack.Group>{null}</Stack.Group>;
}
