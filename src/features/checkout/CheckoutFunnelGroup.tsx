import type { RootStackNavigator } from '../../navigation/rootStack';

/** The steps of the flight checkout have no screens yet: flights are paid on the website. */
export function CheckoutFunnelGroup(Stack: RootStackNavigator) {
  return <Stack.Group>{null}</Stack.Group>;
}
