import type { RootStackNavigator } from '../../navigation/rootStack';

/** The tour planner has no screens yet. */
export function TourPlannerGroup(Stack: RootStackNavigator) {
  return <Stack.Group>{null}</Stack.Group>;
}
