import type { RootStackNavigator } from '../../navigation/rootStack';

/** A hotel with its map, its facilities and its rooms. */
export function HotelDetailGroup(Stack: RootStackNavigator) {
  return <Stack.Group>{null}</Stack.Group>;
}
