import type { RootStackNavigator } from '../navigation/rootStack';

/** The card game. */
export function GamesGroup(Stack: RootStackNavigator) {
  return <Stack.Group>{null}</Stack.Group>;
}
