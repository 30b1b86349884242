import { purchaseWebViewProtocol } from './protocols/purchaseWebViewProtocol';
import { type WebViewRouteProps, WebViewScreenWrapper } from './WebViewScreenWrapper';

const protocols = [purchaseWebViewProtocol];

/** A page of the company that can end in a purchase. */
export default function PurchaseWebViewScreen(properties: WebViewRouteProps) {
  return <WebViewScreenWrapper {...properties} protocols={protocols} />;
}
