import type { RootStackNavigator } from '../../navigation/rootStack';

/** Package results, open results, their filters and map have no screens yet. */
export function DpFunnelGroup(Stack: RootStackNavigator) {
  return <Stack.Group>{null}</Stack.Group>;
}
