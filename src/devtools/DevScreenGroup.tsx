import type { RootStackNavigator } from '../navigation/rootStack';

/** The developers’ screens and the developer log. */
export function DevScreenGroup(Stack: RootStackNavigator) {
  return <Stack.Group>{null}</Stack.Group>;
}
