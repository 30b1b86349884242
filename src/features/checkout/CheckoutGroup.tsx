import { getLocalizedValueFor } from '../../localization/localize';
import { keepPlaceAndSizeBelow } from '../../navigation/keepPlaceBelow';
import { lazyScreen } from '../../navigation/lazyScreen';
import type { RootStackNavigator } from '../../navigation/rootStack';

const HotelCheckoutScreen = lazyScreen(() => import('./hotel/HotelCheckoutScreen'));

/** The payment of a chosen room. */
export function CheckoutGroup(Stack: RootStackNavigator) {
  return (
    <Stack.Group screenOptions={{ headerShown: true }}>
      <Stack.Screen
        name="HotelCheckoutScreen"
        component={HotelCheckoutScreen}
        options={{
          ...keepPlaceAndSizeBelow,
          title: getLocalizedValueFor('app.flight_funnel.checkout.title'),
          // A swipe would leave the payment, not its last page.
          gestureEnabled: false,
        }}
      />
    </Stack.Group>
  );
}
