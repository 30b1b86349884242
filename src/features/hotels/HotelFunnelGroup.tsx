import { lazyScreen } from '../../navigation/lazyScreen';
import type { RootStackNavigator } from '../../navigation/rootStack';
import { getWebPageOptions } from '../../navigation/webView/WebViewGroup';

const WebPageScreen = lazyScreen(() => import('../../navigation/webView/PurchaseWebViewScreen'));

/** The hotel pages of the website. Results, their filters and map have no screens of their own yet. */
export function HotelFunnelGroup(Stack: RootStackNavigator) {
  return (
    <Stack.Group>
      <Stack.Screen name="HotelDetailsWebViewScreen" component={WebPageScreen} options={getWebPageOptions} />
      <Stack.Screen name="HdpWebViewScreen" component={WebPageScreen} options={getWebPageOptions} />
    </Stack.Group>
  );
}
