import type { RootStackNavigator } from '../../navigation/rootStack';

/** The tour planner. */
export function TourPlannerGroup(Stack: RootStackNavigator) {
  return <Stack.Group>{null}</Stack.Group>;
}
