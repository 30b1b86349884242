import { AuthenticationNavigationHelper } from '../../../navigation/helpers/authenticationNavigationHelper';
import { lazyScreen } from '../../../navigation/lazyScreen';
import type { RootStackNavigator } from '../../../navigation/rootStack';
import { HeaderBackType } from '../../../ui/components/header/headerBackType';
import { getHeaderBackOption, getUntitledHeaderOption } from '../../../ui/components/header/headerOptions';

const AuthenticationNavigator = lazyScreen(() => import('./AuthenticationNavigator'));
const AlmostDoneScreen = lazyScreen(() => import('./AlmostDoneScreen'));

/** The sign-in incentive and the request to confirm a new account's e-mail address. */
export const AuthenticationGroup = (Stack: RootStackNavigator) => (
  <Stack.Group screenOptions={{ presentation: 'modal' }}>
    <Stack.Screen
      name="AuthenticationArea"
      component={AuthenticationNavigator}
      options={{ headerShown: false }}
    />
    <Stack.Screen
      name="AlmostDoneScreen"
      component={AlmostDoneScreen}
      options={{
        ...getUntitledHeaderOption(),
        ...getHeaderBackOption(HeaderBackType.cross, AuthenticationNavigationHelper.navigateToRoot),
      }}
    />
  </Stack.Group>
);
