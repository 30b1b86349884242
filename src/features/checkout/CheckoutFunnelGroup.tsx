import type { RootStackNavigator } from '../../navigation/rootStack';

/** The steps of the flight checkout. */
export function CheckoutFunnelGroup(Stack: RootStackNavigator) {
  return <Stack.Group>{null}</Stack.Group>;
}
