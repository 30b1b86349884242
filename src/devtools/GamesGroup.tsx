import type { RootStackNavigator } from '../navigation/rootStack';

/** The card game has no screen yet. */
export function GamesGroup(Stack: RootStackNavigator) {
  return <Stack.Group>{null}</Stack.Group>;
}
