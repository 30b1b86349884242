import { TransitionPresets } from '@react-navigation/stack';
import { getLocalizedValueFor } from '../../localization/localize';
import { keepPlaceBelow } from '../../navigation/keepPlaceBelow';
import { lazyScreen } from '../../navigation/lazyScreen';
import type { RootStackNavigator } from '../../navigation/rootStack';
import { HeaderBackType } from '../../ui/components/header/headerBackType';
import { getHeaderBackOption, getUntitledHeaderOption } from '../../ui/components/header/headerOptions';
import { BookingDetailsNavigator } from './details/lazyBookingDetailsNavigator';
import { BookingTripScreen } from './timeline/lazyBookingTripScreen';

const UserBookingsListContainer = lazyScreen(() => import('./list/UserBookingsListContainer'));
const CreateAccountHelpContainer = lazyScreen(() => import('./signedOut/CreateAccountHelpContainer'));
const BookingCancellationPolicyScreen = lazyScreen(() => import('./list/BookingCancellationPolicyScreen'));

const BookingHowCanWeHelpContainer = lazyScreen(() => import('../support/help/BookingHowCanWeHelpContainer'));
const BookingsHelpContainer = lazyScreen(() => import('../support/help/BookingsHelpContainer'));

/** The trips, a trip, and the way to an account that shows them. */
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
      <Stack.Screen
        name="BookingsTimelineScreen"
        component={BookingTripScreen}
        options={{
          ...TransitionPresets.SlideFromRightIOS,
          ...keepPlaceBelow,
          ...getUntitledHeaderOption(),
          headerMode: 'screen',
        }}
      />
      <Stack.Screen
        name="BookingsHotelDetailsNavigator"
        component={BookingDetailsNavigator}
        options={{ ...keepPlaceBelow, headerShown: false, presentation: 'modal' }}
      />
      <Stack.Screen
        name="BookingCancellationPolicyScreen"
        component={BookingCancellationPolicyScreen}
        options={{
          ...keepPlaceBelow,
          title: getLocalizedValueFor('mobile_app.bookings.trip.cancellation_policy'),
          presentation: 'modal',
          ...getHeaderBackOption(HeaderBackType.cross),
        }}
      />
      <Stack.Screen
        name="BookingsHowCanWeHelpScreen"
        component={BookingHowCanWeHelpContainer}
        options={{
          ...TransitionPresets.SlideFromRightIOS,
          ...keepPlaceBelow,
          title: getLocalizedValueFor('mobile_app.support.how_can_we_help.title'),
          headerMode: 'screen',
        }}
      />
      <Stack.Screen
        name="BookingsHelpScreen"
        component={BookingsHelpContainer}
        options={{
          ...TransitionPresets.SlideFromRightIOS,
          title: getLocalizedValueFor('mobile_app.chat.intermediate_title'),
          headerMode: 'screen',
        }}
      />
    </Stack.Group>
  );
}
