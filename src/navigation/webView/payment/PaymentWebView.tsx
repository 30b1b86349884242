import type { EventArg, NavigationAction } from '@react-navigation/native';
import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { localDeviceUtility } from '../../../core/services/device/localDeviceUtility';
import { expectOtherTrips } from '../../../core/stores/expectOtherTrips';
import { getLocalizedValueFor } from '../../../localization/localize';
import { MotionErrorScreen } from '../../../ui/components/states/MotionErrorScreen';
import { hasPath, isBrandPage } from '../hasPath';
import { purchaseWebViewProtocol } from '../protocols/purchaseWebViewProtocol';
import { showWebViewAlert } from '../showWebViewAlert';
import { WrappedWebView, type WrappedWebViewHandle, type WrappedWebViewProps } from '../WrappedWebView';
import type { WebViewScreenNavigation } from '../webViewScreenNavigation';
import { leaveForTrips } from './leaveForTrips';
import { addOpenPayment } from './openPayments';
import { PageFailure, PaymentWatch } from './paymentWatch';

/** Every order's own page lies below this path. */
export const ORDERS_PATH = 'checkout/orders';

export type PaymentWebViewProps = WrappedWebViewProps & {
  navigation: Pick<WebViewScreenNavigation, 'addListener' | 'popToTop'>;
  /** Going back leads to the page before, as long as there is one: the owner sees to that. */
  stepsBackInPage?: boolean;
  /** Where carts and orders lie, for a page that can lead there. On one that begins there every form counts. */
  paymentPath?: string;
  /** What leaving does once the order is confirmed. */
  onFinish: () => void;
  /** Nobody knows how the payment ended. Gets the code of the failed load or the status of the error reply. */
  onUnclear?: (code: number) => void;
};

type RemoveEvent = EventArg<'beforeRemove', true, { action: NavigationAction }>;

/**
 * A web page on which something is paid. While a payment is being sent it can't be left; when nobody knows whether it
 * was made, the app says so and leads to the trips, never to a new search.
 */
export function PaymentWebView({
  ref,
  navigation,
  stepsBackInPage = false,
  paymentPath = '',
  onFinish,
  onUnclear,
  ...page
}: PaymentWebViewProps) {
  const webView = useRef<WrappedWebViewHandle>(null);
  const [watch] = useState(
    () =>
      new PaymentWatch(localDeviceUtility.isAndroid(), (url) =>
        [page.initialUrl, url].some((address) => hasPath(address, paymentPath)),
      ),
  );
  useEffect(() => addOpenPayment(watch), [watch]);
  const state = useRef({ canGoBack: false, isFinished: false }).current;
  const [isUnclear, setIsUnclear] = useState(false);
  const showUnclear = () => {
    // The traveller is sent to them, and the page will never tell of a new one.
    expectOtherTrips();
    setIsUnclear(true);
  };

  const goBack = () => {
    watch.onBack();
    webView.current?.goBack();
  };
  useImperativeHandle(ref, () => ({
    injectJavaScriptAtRuntime: (script) => webView.current?.injectJavaScriptAtRuntime(script),
    load: (url) => webView.current?.load(url),
    goBack,
  }));

  const onLeave = useEffectEvent((event: RemoveEvent) => {
    const isBack = ['GO_BACK', 'POP'].includes(event.data.action.type);
    const hold = (instead?: () => void) => {
      event.preventDefault();
      instead?.();
    };
    if (isUnclear) {
      if (isBack) {
        hold(() => leaveForTrips(navigation));
      }
    } else if (state.isFinished) {
      if (isBack) {
        hold(onFinish);
      }
    } else if (watch.isSending()) {
      hold();
    } else if (watch.isUnclear() && !isBack) {
      // The bank is still asking: a link waits until it has finished.
      hold();
    } else if (watch.isSilent() || (watch.isUnclear() && !(stepsBackInPage && state.canGoBack))) {
      hold(showUnclear);
    }
  });
  useEffect(() => navigation.addListener('beforeRemove', (event) => onLeave(event)), [navigation]);

  const onFailure = (code: number, wasAnswered: boolean, tellOwner: () => void) => {
    const failure = watch.onFailure(wasAnswered ? undefined : code);
    if (failure === PageFailure.unclear) {
      showUnclear();
      onUnclear?.(code);
    } else if (failure === PageFailure.kept) {
      showWebViewAlert();
      // iOS still shows the page before.
      if (!localDeviceUtility.isiOS()) {
        goBack();
      }
    } else if (failure === PageFailure.failed) {
      tellOwner();
    }
  };

  /** Who confirms a payment in the bank's app can come back to an empty page. */
  const onPageLost = () => {
    if (!watch.isUnclear()) {
      watch.onBack();
      return true;
    }
    if (!state.isFinished) {
      showUnclear();
    }
    return false;
  };

  if (isUnclear) {
    return (
      <MotionErrorScreen
        source="error"
        loop={false}
        title={getLocalizedValueFor('mobile_app.checkout.payment_unclear.title')}
        body={getLocalizedValueFor('mobile_app.checkout.payment_unclear.body')}
        ctaTitleKey="mobile_app.general.tab.trips"
        onPress={() => leaveForTrips(navigation)}
      />
    );
  }
  return (
    <WrappedWebView
      {...page}
      ref={webView}
      protocols={[...new Set(page.protocols).add(purchaseWebViewProtocol)]}
      onLoadStart={(isLoading, url) => {
        watch.onLoadStart(url);
        page.onLoadStart?.(isLoading, url);
      }}
      onLoad={(event) => {
        watch.onLoaded(event.nativeEvent.url);
        page.onLoad?.(event);
      }}
      onWebViewError={(event) => onFailure(event.nativeEvent.code, false, () => page.onWebViewError(event))}
      onHttpError={(event) => onFailure(event.nativeEvent.statusCode, true, () => page.onHttpError(event))}
      onPageLost={onPageLost}
      onNavigationStateChange={(pageState) => {
        state.canGoBack = pageState.canGoBack;
        watch.onMoved(pageState.url);
        if (isBrandPage(pageState.url, ORDERS_PATH)) {
          state.isFinished = true;
          watch.onFinished();
        }
        page.onNavigationStateChange(pageState);
      }}
      onShouldStartLoadWithRequest={(request) => {
        watch.onRequest(request.sendsForm ?? false);
        return page.onShouldStartLoadWithRequest?.(request) ?? true;
      }}
    />
  );
}
