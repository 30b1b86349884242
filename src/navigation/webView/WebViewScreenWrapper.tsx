import type { StackScreenProps } from '@react-navigation/stack';
import type { RootParamList } from '../rootParamList';
import type { WebviewProtocol } from './protocols/webviewProtocol';
import { WebViewScreen } from './WebViewScreen';

type WebViewRoute =
  | 'WebViewScreen'
  | 'HdpWebViewScreen'
  | 'HotelDetailsWebViewScreen'
  | 'HolidayWebViewScreen'
  | 'FrenchToWebViewScreen';

export type WebViewRouteProps = Pick<StackScreenProps<RootParamList, WebViewRoute>, 'navigation' | 'route'>;

/** Shows the page that the route's parameters describe. Another page on the same route starts afresh. */
export function WebViewScreenWrapper({
  navigation,
  route: { params },
  protocols,
}: WebViewRouteProps & { protocols?: readonly WebviewProtocol[] }) {
  if (!params) {
    return null;
  }
  return (
    <WebViewScreen
      key={params.webViewParams.initialUrl}
      navigation={navigation}
      webViewParameters={params.webViewParams}
      customLoader={'customLoader' in params ? params.customLoader : undefined}
      presentationStyleCard={'presentationStyleCard' in params ? params.presentationStyleCard : undefined}
      protocols={protocols}
    />
  );
}

export default WebViewScreenWrapper;
