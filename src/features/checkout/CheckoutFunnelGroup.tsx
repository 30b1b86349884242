import { keepPlaceAndSizeBelow, openBelowSheet } from '../../navigation/keepPlaceBelow';
import { lazyScreen } from '../../navigation/lazyScreen';
import type { RootStackNavigator } from '../../navigation/rootStack';
import { FlightCartHeader } from './steps/header/FlightCartHeader';
import { CheckoutStep } from './store/checkoutStep';

const ContactStep = lazyScreen(() => import('./steps/contact/FlightCheckoutContactDetailsScreen'));
const TravellersStep = lazyScreen(() => import('./travellers/FlightCheckoutTravellersScreen'));
const FaresStep = lazyScreen(() => import('./steps/fares/FlightCheckoutFaresScreen'));
const PaymentStep = lazyScreen(() => import('./steps/payment/FlightCheckoutCartWebviewScreen'));

/** The next steps open at once, also when the connection is lost meanwhile. */
function preloadNextSteps(): void {
  for (const step of [TravellersStep, FaresStep, PaymentStep]) {
    step.preload().catch(() => undefined);
  }
}

/** The steps from a chosen flight to its payment. */
export function CheckoutFunnelGroup(Stack: RootStackNavigator) {
  return (
    <Stack.Group
      screenOptions={{
        // In every step, or the results were hidden from the second one on.
        ...keepPlaceAndSizeBelow,
        headerShown: true,
        // Every step has a header of its own, which moves with it.
        headerMode: 'screen',
        header: ({ navigation, route }) => <FlightCartHeader navigation={navigation} route={route} />,
      }}
    >
      <Stack.Screen
        name="FlightContactInfo"
        component={ContactStep}
        initialParams={{ currentCheckoutStep: CheckoutStep.contactInfo }}
        options={openBelowSheet}
        listeners={{ transitionEnd: preloadNextSteps }}
      />
      <Stack.Screen
        name="FlightCartTravellers"
        component={TravellersStep}
        initialParams={{ currentCheckoutStep: CheckoutStep.travellers }}
      />
      <Stack.Screen
        name="FlightCartFareScreen"
        component={FaresStep}
        initialParams={{ currentCheckoutStep: CheckoutStep.fares }}
        options={({ route }) => (route.params.shouldCreateCart ? openBelowSheet : {})}
      />
      <Stack.Screen
        name="FlightCartWebView"
        component={PaymentStep}
        initialParams={{ currentCheckoutStep: CheckoutStep.webview }}
        // A swipe would leave the payment, not its last page.
        options={{ gestureEnabled: false }}
      />
    </Stack.Group>
  );
}
