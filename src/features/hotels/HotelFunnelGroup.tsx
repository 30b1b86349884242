import type { RootStackNavigator } from '../../navigation/rootStack';

/** Hotel results, open results, their filters and map, and the hotel pages of the website. */
export function HotelFunnelGroup(Stack: RootStackNavigator) {
  return <Stack.Group>{null}</Stack.Group>;
}
