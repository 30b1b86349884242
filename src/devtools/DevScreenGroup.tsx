import type { RootStackNavigator } from '../navigation/rootStack';

/** Neither the developers’ screens nor the developer log exist yet. */
export function DevScreenGroup(Stack: RootStackNavigator) {
  return <Stack.Group>{null}</Stack.Group>;
}
