import type { RootStackNavigator } from '../../navigation/rootStack';

/** A hotel with its map, its facilities and its rooms has no screens yet: the website shows it. */
export function HotelDetailGroup(Stack: RootStackNavigator) {
  return <Stack.Group>{null}</Stack.Group>;
}
