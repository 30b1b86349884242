import { lazyScreen } from '../../navigation/lazyScreen';
import type { RootStackNavigator } from '../../navigation/rootStack';
import { getWebPageOptions } from '../../navigation/webView/WebViewGroup';

const HotelResults = lazyScreen(() => import('./results/HotelResultsScreen'));
const WebPageScreen = lazyScreen(() => import('../../navigation/webView/PurchaseWebViewScreen'));

/** Hotel results, and the hotel pages of the website. */
export function HotelFunnelGroup(Stack: RootStackNavigator) {
  return (
    <Stack.Group screenOptions={{ headerShown: true }}>
      <Stack.Screen
        name="HotelResults"
        component={HotelResults}
        // The screen brings its own header.
        options={{ title: '', headerShown: false }}
      />
      <Stack.Screen name="HotelDetailsWebViewScreen" component={WebPageScreen} options={getWebPageOptions} />
      <Stack.Screen name="HdpWebViewScreen" component={WebPageScreen} options={getWebPageOptions} />
    </Stack.Group>
  );
}
