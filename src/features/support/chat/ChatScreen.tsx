import type { StackScreenProps } from '@react-navigation/stack';
import { useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { languageAndCountryHelper } from '../../../core/config/languageAndCountryHelper';
import { languageAndPlatformBusinessProfileRetriever } from '../../../core/config/languageAndPlatformBusinessProfileRetriever';
import { atomicAction } from '../../../core/di/atomicAction';
import { userStore } from '../../../core/stores/userStore';
import type { RootParamList } from '../../../navigation/rootParamList';
import { WrappedWebView, type WrappedWebViewHandle } from '../../../navigation/webView/WrappedWebView';
import { WebViewAuthRequirement } from '../../../navigation/webViewParameters';
import { HeaderBackType } from '../../../ui/components/header/headerBackType';
import { getHeaderBackOption } from '../../../ui/components/header/headerOptions';
import { FullScreenLoader } from '../../../ui/components/loaders/FullScreenLoader';
import { BasicStatusBarStyle } from '../../../ui/statusBar/setStatusBarStyle';
import { useStatusBar } from '../../../ui/statusBar/useStatusBar';
import { Color } from '../../../ui/tokens/color';
import { remoteConfigSupportUrlsRetriever } from '../remoteConfigSupportUrlsRetriever';
import type { BookingIdContact } from '../routes';
import { navigateToBrowserFromChat, REDIRECT_TO_BROWSER, shouldRedirectToBrowser } from './browserLinks';
import ChatErrorScreen from './ChatErrorScreen';
import { CloseChatModal } from './CloseChatModal';
import { chatUrlBuilder } from './chatUrlBuilder';
import { ErrorType, useChatPage } from './useChatPage';
import { useLeaving } from './useLeaving';

/** Without readable addresses people can chat all the same. */
const readTermsUrl = atomicAction(function readChatTermsUrl(): string {
  return remoteConfigSupportUrlsRetriever.get().generalTermsAndConditions ?? '';
}, '');

function buildAddress(termsUrl: string, bookingIdsContacts?: readonly BookingIdContact[]): string {
  const { data: user } = userStore.getState().user;
  return chatUrlBuilder({
    language: languageAndCountryHelper.getLanguage(),
    businessProfileId: languageAndPlatformBusinessProfileRetriever.getBusinessProfile(),
    termsUrl,
    fullName: user?.personalDetails.displayName,
    email: user?.contactInfo.email,
    bookingIdsContacts,
  });
}

function openOutsideIfMarked({ url }: { url: string }): boolean {
  const isMarked = shouldRedirectToBrowser(url, REDIRECT_TO_BROWSER);
  if (isMarked) {
    navigateToBrowserFromChat(url, REDIRECT_TO_BROWSER);
  }
  return !isMarked;
}

/** A conversation with the customer care. */
export default function ChatScreen(props: StackScreenProps<RootParamList, 'ChatScreen'>) {
  const { navigation, route } = props;
  const { entryPoint, bookingIdsContacts } = route.params;
  const [termsUrl] = useState(readTermsUrl);
  const [address, setAddress] = useState(() => buildAddress(termsUrl, bookingIdsContacts));
  const [isAsking, setIsAsking] = useState(false);
  const webView = useRef<WrappedWebViewHandle>(null);
  const page = useChatPage(entryPoint, termsUrl);
  useStatusBar(BasicStatusBarStyle.dark);

  const leave = useLeaving(props, webView, () => setIsAsking(true));
  const close = () => {
    setIsAsking(false);
    leave();
  };
  const goBack = useEffectEvent(() => {
    if (page.errorType) {
      close();
    } else if (page.canGoBack) {
      page.showLoader();
      webView.current?.goBack();
    } else {
      setIsAsking(true);
    }
  });
  useLayoutEffect(() => {
    const type = page.canGoBack ? HeaderBackType.arrow : HeaderBackType.cross;
    navigation.setOptions(getHeaderBackOption(type, () => goBack()));
  }, [navigation, page.canGoBack]);

  const restart = () => {
    setAddress(buildAddress(termsUrl, bookingIdsContacts));
    page.restart();
  };

  return (
    <SafeAreaView edges={['bottom', 'left', 'right']} style={styles.screen}>
      {page.isLoading && <FullScreenLoader testID="Chat" />}
      {page.errorType ? (
        <ChatErrorScreen
          key={page.errorType}
          {...(page.errorType === ErrorType.ChatError
            ? { ctaTitleKey: 'app.general.menu.need_help.booking_inquiry.chat.retry' }
            : {
                ctaTitleKey: 'app.general.menu.need_help.booking_inquiry.chat.go_back',
                onMounted: page.onTermsErrorShown,
              })}
          onCtaPress={restart}
        />
      ) : (
        <WrappedWebView
          ref={webView}
          manageConsents
          initialUrl={address}
          customScript={null}
          bottomInset={0}
          authRequirement={WebViewAuthRequirement.NotAuthenticated}
          onLoad={page.onLoad}
          onLoadEnd={page.onLoadEnd}
          onError={page.onError}
          onWebViewError={page.onWebViewError}
          onHttpError={page.onHttpError}
          onNavigationStateChange={page.onNavigationStateChange}
          onShouldStartLoadWithRequest={openOutsideIfMarked}
        />
      )}
      <CloseChatModal isVisible={isAsking} onCloseCtaPress={close} onDismiss={() => setIsAsking(false)} />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: Color.gray0 } });
