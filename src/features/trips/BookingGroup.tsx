import type { RootStackNavigator } from '../../navigation/rootStack';

/** The bookings, their help, a trip’s timeline and the details of a booking. */
export function BookingGroup(Stack: RootStackNavigator) {
  return <Stack.Group>{null}</Stack.Group>;
}
