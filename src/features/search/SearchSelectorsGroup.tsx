import type { RootStackNavigator } from '../../navigation/rootStack';

/** The pickers of the search form: travellers, rooms, places and dates. */
export function SearchSelectorsGroup(Stack: RootStackNavigator) {
  return <Stack.Group>{null}</Stack.Group>;
}
