import type { RootStackNavigator } from '../../navigation/rootStack';

/** The screens behind the profile. */
export function ProfileAreaGroup(Stack: RootStackNavigator) {
  return <Stack.Group>{null}</Stack.Group>;
}
