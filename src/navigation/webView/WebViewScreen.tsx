import { type ReactElement, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { FeatureFlagKey } from '../../core/config/featureFlags/featureFlagKey';
import { isFeatureFlagEnabled } from '../../core/config/featureFlags/isFeatureFlagEnabled';
import { useAnalyticsTracker } from '../../core/services/analytics/useAnalyticsTracker';
import { BetaFeatureKey } from '../../core/services/betaFeatures/betaFeature';
import { getValueForBetaFeatureKey } from '../../core/services/betaFeatures/getValueForBetaFeatureKey';
import { LoggingDataLevelTypes, LoggingDataTypes } from '../../core/services/developerLog/loggingVocabulary';
import { sendToDeveloperLog } from '../../core/services/developerLog/sendToDeveloperLog';
import { localDeviceUtility } from '../../core/services/device/localDeviceUtility';
import { BookingAssistanceModal } from '../../features/support/BookingAssistanceModal';
import { clipboard } from '../../platform/clipboard';
import type { WebViewState } from '../../platform/webView/webViewTypes';
import { FullScreenLoader } from '../../ui/components/loaders/FullScreenLoader';
import { BasicStatusBarStyle, setStatusBarStyle } from '../../ui/statusBar/setStatusBarStyle';
import { Color } from '../../ui/tokens/color';
import { CallCenterProductType } from '../callCenterProductType';
import type { CloseUrlParameters, WebViewParameters } from '../webViewParameters';
import { isBrandPage } from './hasPath';
import { PaymentWebView } from './payment/PaymentWebView';
import { PATIENCE_MS } from './payment/paymentWatch';
import type { WebviewProtocol } from './protocols/webviewProtocol';
import { showWebViewAlert } from './showWebViewAlert';
import { useLeaveHandler } from './useLeaveHandler';
import { WrappedWebView, type WrappedWebViewHandle, type WrappedWebViewProps } from './WrappedWebView';
import { getCopyHeader, getEndHeader, getPageHeader } from './webViewHeader';
import type { WebViewScreenNavigation } from './webViewScreenNavigation';

type WebViewScreenProps = {
  navigation: WebViewScreenNavigation;
  webViewParameters: WebViewParameters;
  protocols?: readonly WebviewProtocol[];
  /** Shown until the first page has loaded. */
  customLoader?: ReactElement | null;
  /** The screen draws its own back arrow. */
  presentationStyleCard?: boolean;
  shouldSetNavigationTitle?: boolean;
};

function log(
  action: string,
  properties: object,
  level: LoggingDataLevelTypes = LoggingDataLevelTypes.Info,
): void {
  sendToDeveloperLog(action, LoggingDataTypes.Webview, level, properties);
}

/** One of the company's web pages as a screen of the app. */
export function WebViewScreen({
  navigation,
  webViewParameters,
  protocols,
  customLoader,
  presentationStyleCard = false,
  shouldSetNavigationTitle = true,
}: WebViewScreenProps) {
  const { closeUrlParameters, callCenterProductType } = webViewParameters;
  const { bottom } = useSafeAreaInsets();
  const analytics = useAnalyticsTracker();
  const webView = useRef<WrappedWebViewHandle>(null);
  /** What the web view's events need at once: several of them can come before the screen is drawn again. */
  const page = useRef({
    currentUrl: webViewParameters.initialUrl,
    initialLoading: true,
    reloading: false,
    endUrlReached: false,
  }).current;
  const [initialLoading, setInitialLoading] = useState(true);
  const [reloading, setReloading] = useState(false);
  const [showBookingAssistanceModal, setShowBookingAssistanceModal] = useState(false);
  const [height, setHeight] = useState<number>();
  const [copyUrlBetaToggleEnabled] = useState(
    () => getValueForBetaFeatureKey(BetaFeatureKey.CopyWebViewUrl) ?? false,
  );
  const [isSalesPhoneNumberEnabled] = useState(
    () => callCenterProductType !== null && isFeatureFlagEnabled(FeatureFlagKey.IsSalesPhoneNumberEnabled),
  );
  const categoryToTrack =
    callCenterProductType === CallCenterProductType.holidays
      ? CallCenterProductType.to
      : callCenterProductType;

  const leaving = useLeaveHandler(navigation, webView, () => page.reloading);

  const copyUrl = copyUrlBetaToggleEnabled ? () => clipboard.setString(page.currentUrl) : undefined;
  const openBookingAssistance = () => {
    setShowBookingAssistanceModal(true);
    const category = categoryToTrack;
    void analytics.log('header', { event_action: 'tools', event_label: 'telephone_open', category });
    void analytics.log('booking_assistance_banner', { event_action: 'shown', category });
  };
  const closeBookingAssistance = () => {
    setShowBookingAssistanceModal(false);
    void analytics.log('booking_assistance_banner', { event_action: 'closed', category: categoryToTrack });
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: the header is the screen's own from here on.
  useEffect(() => {
    setStatusBarStyle(BasicStatusBarStyle.dark);
    navigation.setOptions({
      ...(shouldSetNavigationTitle ? { title: webViewParameters.title } : {}),
      ...getCopyHeader(copyUrl),
    });
    return () => {
      // Another page can follow on the same route, and it has a way back.
      if (page.endUrlReached) {
        navigation.setOptions({ headerLeft: undefined });
      }
    };
  }, []);

  // biome-ignore lint/correctness/useExhaustiveDependencies: only loading changes what the header offers.
  useEffect(() => {
    if (!page.endUrlReached) {
      navigation.setOptions(
        getPageHeader({
          isDisabled: reloading,
          onBack: presentationStyleCard ? () => navigation.pop() : undefined,
          onPhone: isSalesPhoneNumberEnabled && !copyUrlBetaToggleEnabled ? openBookingAssistance : undefined,
        }),
      );
    }
  }, [reloading]);

  const updateLoading = (isInitial: boolean, isReloading: boolean) => {
    page.initialLoading = isInitial;
    page.reloading = isReloading;
    setInitialLoading(isInitial);
    setReloading(isReloading);
  };
  // The first load never counts as reloading, so it can always be left.
  const onLoadStart = () => updateLoading(page.initialLoading, !page.initialLoading);
  const onLoadEnd = (isLoading = false) => updateLoading(false, isLoading);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a page that has gone silent can be left.
  useEffect(() => {
    const timer = reloading ? setTimeout(onLoadEnd, PATIENCE_MS) : undefined;
    return () => clearTimeout(timer);
  }, [reloading]);

  const finish = ({ trackingEventName, searchCategory, onCloseUrlReached }: CloseUrlParameters) => {
    if (trackingEventName) {
      void analytics.log(trackingEventName, { category: searchCategory });
    }
    page.endUrlReached = true;
    onCloseUrlReached();
    navigation.setOptions(getEndHeader({ onCopy: copyUrl, onDone: () => navigation.popToTop() }));
  };

  const onNavigationStateChange = (state: WebViewState) => {
    log('Navigation state changed', { navState: state });
    page.currentUrl = state.url;
    if (
      !page.endUrlReached &&
      closeUrlParameters &&
      isBrandPage(state.url, closeUrlParameters.urlPartialPath)
    ) {
      finish(closeUrlParameters);
    }
    leaving.setShouldWebviewNavigateBack(state.canGoBack && !page.endUrlReached);
  };

  const onFailure = (properties: object) => {
    log('Error', properties, LoggingDataLevelTypes.Error);
    // Closing again, or from under another screen, would close what the traveller looks at.
    if (navigation.isFocused()) {
      showWebViewAlert();
      navigation.pop();
    }
  };

  const pageProperties: WrappedWebViewProps = {
    ref: webView,
    initialUrl: webViewParameters.initialUrl,
    manageConsents: webViewParameters.manageConsents,
    customScript: webViewParameters.customScript,
    authRequirement: webViewParameters.authRequirement,
    bottomInset: bottom,
    protocols,
    onError: (error) => onFailure({ error }),
    onWebViewError: ({ nativeEvent }) => onFailure({ event: nativeEvent }),
    onHttpError: ({ nativeEvent }) => onFailure({ event: nativeEvent }),
    onLoadStart: (isLoading) => {
      leaving.onPageStart();
      if (isLoading) {
        onLoadStart();
      }
    },
    onLoadEnd,
    onNavigationStateChange,
    onShouldStartLoadWithRequest: () => {
      // Android tells of a page that is only asked for, long before it starts.
      if (localDeviceUtility.isAndroid()) {
        onLoadStart();
      }
      return true;
    },
    onActionMessage: (action) => {
      log('Message', { action });
      leaving.onPageAction(action);
    },
  };

  return (
    <View style={styles.frame}>
      <View
        style={[styles.content, { paddingBottom: localDeviceUtility.isiOS() ? 0 : bottom }]}
        testID="WebViewScreenTestID"
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      >
        {initialLoading && (customLoader ?? <FullScreenLoader testID="WebView" />)}
        {closeUrlParameters ? (
          <PaymentWebView
            {...pageProperties}
            stepsBackInPage
            paymentPath="checkout/"
            navigation={navigation}
            onFinish={() => navigation.popToTop()}
          />
        ) : (
          <WrappedWebView {...pageProperties} />
        )}
      </View>
      {callCenterProductType && (
        <BookingAssistanceModal
          visible={showBookingAssistanceModal}
          height={height}
          onClose={closeBookingAssistance}
          productType={callCenterProductType}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1, backgroundColor: Color.gray0 },
  content: { flex: 1 },
});
