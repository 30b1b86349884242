import type { RootStackNavigator } from '../../navigation/rootStack';

/** The favourite cities and the favourite hotels of a city have no screens above the tabs yet. */
export function FavouritesGroup(Stack: RootStackNavigator) {
  return <Stack.Group>{null}</Stack.Group>;
}
