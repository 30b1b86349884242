import type { StackScreenProps } from '@react-navigation/stack';
import { useEffect, useState } from 'react';
import type { RootParamList } from '../../../navigation/rootParamList';
import { useCleanUpOnClose } from '../../../navigation/useCleanUpOnClose';
import { purchaseWebViewProtocol } from '../../../navigation/webView/protocols/purchaseWebViewProtocol';
import { WebViewScreen } from '../../../navigation/webView/WebViewScreen';
import { BasicStatusBarStyle } from '../../../ui/statusBar/setStatusBarStyle';
import { useStatusBar } from '../../../ui/statusBar/useStatusBar';
import { HotelCheckoutLoader } from './HotelCheckoutLoader';
import {
  cleanOngoingCreateHotelQuoteCheckoutCartRequest,
  createHotelQuotedCheckoutCart,
} from './hotelCheckoutActions';
import { hotelCheckoutStore } from './hotelCheckoutStore';

type Props = StackScreenProps<RootParamList, 'HotelCheckoutScreen'>;

const protocols = [purchaseWebViewProtocol];

/** The payment of a chosen room. */
export default function HotelCheckoutScreen({ navigation }: Props) {
  useStatusBar(BasicStatusBarStyle.dark);
  const { data: webViewParameters, isLoading } = hotelCheckoutStore((state) => state.webViewParameters);
  /** Until then the store holds the page of the booking before. */
  const [isStarted, setIsStarted] = useState(false);
  useEffect(() => {
    void createHotelQuotedCheckoutCart();
    setIsStarted(true);
  }, []);
  useCleanUpOnClose(cleanOngoingCreateHotelQuoteCheckoutCartRequest);

  if (!isStarted || isLoading || !webViewParameters) {
    return <HotelCheckoutLoader />;
  }
  return (
    <WebViewScreen
      navigation={navigation}
      webViewParameters={webViewParameters}
      protocols={protocols}
      customLoader={<HotelCheckoutLoader />}
      presentationStyleCard
      shouldSetNavigationTitle={false}
    />
  );
}
