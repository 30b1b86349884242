import { lazyScreen } from '../../navigation/lazyScreen';
import type { RootStackNavigator } from '../../navigation/rootStack';
import { getWebPageOptions } from '../../navigation/webView/WebViewGroup';

const WebPageScreen = lazyScreen(() => import('../../navigation/webView/PurchaseWebViewScreen'));

/** Hotel results, open results, their filters and map, and the hotel pages of the website. */
export function HotelFunnelGroup(Stack: RootStackNavigator) {
  return (
    <Stack.Group>
      <Stack.Screen name="HotelDetailsWebViewScreen" component={WebPageScreen} options={getWebPageOptions} />
      <Stack.Screen name="HdpWebViewScreen" component={WebPageScreen} options={getWebPageOptions} />
    </Stack.Group>
  );
}
