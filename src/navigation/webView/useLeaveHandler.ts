import { type RefObject, useEffect, useEffectEvent, useRef } from 'react';
import { trelmoDistributedSessionService } from '../../core/user/session/trelmoDistributedSessionService';
import {
  NativeWebViewActionsScriptGenerator,
  WebViewNativeActions,
  WebViewWydexActions,
} from './contract/webViewActions';
import type { WrappedWebViewHandle } from './WrappedWebView';
import type { WebViewScreenNavigation } from './webViewScreenNavigation';

const scripts = new NativeWebViewActionsScriptGenerator();

/** What "back" means while a page is open: something in the page, the page before it, or leaving the screen. */
export function useLeaveHandler(
  navigation: WebViewScreenNavigation,
  webView: RefObject<WrappedWebViewHandle | null>,
  isReloading = () => false,
) {
  const isBusy = useEffectEvent(isReloading);
  const page = useRef({
    isWidgetShown: false,
    isHeaderShown: false,
    shouldWebviewNavigateBack: false,
  }).current;

  useEffect(() => {
    const findWayBackInPage = (): (() => void) | undefined => {
      const tellPage = (action: WebViewNativeActions) =>
        webView.current?.injectJavaScriptAtRuntime(scripts.generate(action));
      if (page.isWidgetShown) {
        return () => tellPage(WebViewNativeActions.WidgetClose);
      }
      if (page.isHeaderShown) {
        return () => tellPage(WebViewNativeActions.HeaderCancel);
      }
      return page.shouldWebviewNavigateBack ? () => webView.current?.goBack() : undefined;
    };

    return navigation.addListener('beforeRemove', (event) => {
      if (event.defaultPrevented) {
        return;
      }
      const { type } = event.data.action;
      // A link leads elsewhere, whatever the page has open, and so does the end of a purchase.
      const isEnd = type === 'POP_TO_TOP';
      const goBackInPage = isEnd || type === 'NAVIGATE' ? undefined : findWayBackInPage();
      if (isBusy() && !isEnd) {
        event.preventDefault();
      } else if (goBackInPage) {
        event.preventDefault();
        goBackInPage();
      } else if (navigation.canGoBack()) {
        // The page may have signed the traveller in or out.
        trelmoDistributedSessionService.refreshSession().catch(() => undefined);
      }
    });
  }, [navigation, webView, page]);

  return {
    onPageAction(action: string): void {
      switch (action) {
        case WebViewWydexActions.WidgetActivated:
          page.isWidgetShown = true;
          break;
        case WebViewWydexActions.WidgetClosed:
          page.isWidgetShown = false;
          break;
        case WebViewWydexActions.HeaderActivated:
          page.isHeaderShown = true;
          break;
        case WebViewWydexActions.HeaderClosed:
          page.isHeaderShown = false;
          break;
      }
    },
    /** A new page has nothing open yet, whatever the one before it left unsaid. */
    onPageStart(): void {
      page.isWidgetShown = false;
      page.isHeaderShown = false;
    },
    setShouldWebviewNavigateBack(shouldWebviewNavigateBack: boolean): void {
      page.shouldWebviewNavigateBack = shouldWebviewNavigateBack;
    },
  };
}
