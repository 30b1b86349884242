import { TransitionPresets } from '@react-navigation/stack';
import { getLocalizedValueFor } from '../../localization/localize';
import { lazyScreen } from '../../navigation/lazyScreen';
import type { RootStackNavigator } from '../../navigation/rootStack';
import { HeaderBackType } from '../../ui/components/header/headerBackType';
import { getHeaderBackOption, getUntitledHeaderOption } from '../../ui/components/header/headerOptions';

const UserBookingsListContainer = lazyScreen(() => import('./UserBookingsListContainer'));
const CreateAccountHelpContainer = lazyScreen(() => import('./signedOut/CreateAccountHelpContainer'));

/** The bookings and the way to an account that shows them. Help, timeline and details have no screens yet. */
export function BookingGroup(Stack: RootStackNavigator) {
  return (
    <Stack.Group screenOptions={{ headerShown: true, presentation: 'card' }}>
      <Stack.Screen
        name="BookingsScreen"
        component={UserBookingsListContainer}
        options={{
          ...TransitionPresets.ModalSlideFromBottomIOS,
          title: getLocalizedValueFor('flights_app.mybookings.title'),
          headerMode: 'screen',
          ...getHeaderBackOption(HeaderBackType.cross),
        }}
      />
      <Stack.Screen
        name="BookingsCreateAccountHelpScreen"
        component={CreateAccountHelpContainer}
        options={{
          ...getUntitledHeaderOption(),
          presentation: 'modal',
          ...getHeaderBackOption(HeaderBackType.cross),
        }}
      />
    </Stack.Group>
  );
}
