import type { RootStackNavigator } from '../../navigation/rootStack';

/** Flight results and the flight checkout on the web page. */
export function FlightFunnelGroup(Stack: RootStackNavigator) {
  return <Stack.Group>{null}</Stack.Group>;
}
