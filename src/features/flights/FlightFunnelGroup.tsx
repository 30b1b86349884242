import { getLocalizedValueFor } from '../../localization/localize';
import { openBelowSheet } from '../../navigation/keepPlaceBelow';
import { lazyScreen } from '../../navigation/lazyScreen';
import type { RootStackNavigator } from '../../navigation/rootStack';
import { HeaderBackType } from '../../ui/components/header/headerBackType';
import { getHeaderBackOption } from '../../ui/components/header/headerOptions';
import { FlightRoute } from './flightFunnelNavigationHelper';

const FlightResults = lazyScreen(() => import('./results/FlightSearchResultsScreen'));
const FlightCheckoutWebview = lazyScreen(() => import('../checkout/web/FlightCheckoutWebviewScreen'));

/** Flight results and the flight checkout on the web page. */
export function FlightFunnelGroup(Stack: RootStackNavigator) {
  return (
    <Stack.Group screenOptions={{ headerShown: true }}>
      <Stack.Screen
        name={FlightRoute.FLIGHT_RESULTS_SCREEN_NAVIGATION_NAME}
        component={FlightResults}
        // The screen brings its own header.
        options={{ title: '', headerShown: false }}
      />
      <Stack.Screen
        name={FlightRoute.FLIGHT_CHECKOUT_WEBVIEW_SCREEN_NAVIGATION_NAME}
        component={FlightCheckoutWebview}
        options={{
          ...openBelowSheet,
          ...getHeaderBackOption(HeaderBackType.cross),
          title: getLocalizedValueFor('app.flight_funnel.checkout.title'),
          // A swipe would leave the payment, not its last page.
          gestureEnabled: false,
        }}
      />
    </Stack.Group>
  );
}
