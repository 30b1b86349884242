import { createStackNavigator } from '@react-navigation/stack';
import { HeaderBackType } from '../../../ui/components/header/headerBackType';
import {
  getDefaultHeaderOptions,
  getHeaderBackOption,
  getUntitledHeaderOption,
} from '../../../ui/components/header/headerOptions';
import { IncentiveToLogInScreen } from './IncentiveToLogInScreen';
import { screenNameToTrackingScreen } from './screenNameToTrackingScreen';
import { trackSignInModalClose } from './signInModalTracking';

type AuthenticationRoutes = { IncentiveToLogInScreen: { startingScreen: string } };

const Stack = createStackNavigator<AuthenticationRoutes>();

export default function AuthenticationNavigator() {
  return (
    <Stack.Navigator screenOptions={getDefaultHeaderOptions()}>
      <Stack.Screen
        name="IncentiveToLogInScreen"
        component={IncentiveToLogInScreen}
        options={{ ...getUntitledHeaderOption(), ...getHeaderBackOption(HeaderBackType.cross) }}
        listeners={({ route }) => ({
          // Whatever closes it: its cross, the system's back, or the return after a sign-in.
          beforeRemove: () => trackSignInModalClose(screenNameToTrackingScreen(route.params.startingScreen)),
        })}
      />
    </Stack.Navigator>
  );
}
