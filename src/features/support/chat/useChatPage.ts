import { useRef, useState } from 'react';
import { getErrorMessage } from '../../../core/errorMessage';
import { ErrorMonitoringApi } from '../../../core/services/errorMonitoring/errorMonitoringApi';
import type { WebViewState } from '../../../platform/webView/webViewTypes';
import { chatAnalyticsHelper } from '../chatAnalyticsHelper';
import type { ChatScreenEntryPoint } from '../chatScreenEntryPoint';
import { ChatEventAction, ChatEventLabel } from '../chatTracking';

/** Which page could not be shown. */
export const ErrorType = {
  ChatError: 'chatError',
  TermsAndConditionsError: 'termsAndConditionsError',
} as const;
export type ErrorType = (typeof ErrorType)[keyof typeof ErrorType];

/** The addresses of the chat hold the traveller's name and e-mail address, also where a title or a message quotes them. */
const withoutQueries = (details: object): string =>
  JSON.stringify(details, (_key, value) =>
    typeof value === 'string' ? value.replace(/[?#]\S+/g, '') : value,
  );

/** The part of the address by which the terms' page is known. Without the address none is. */
const getTermsPath = (termsUrl: string): string | undefined => termsUrl.split('/').filter(Boolean).pop();

/** Follows the pages of the chat: what shows in their place, and what analytics and error monitoring hear of them. */
export function useChatPage(entryPoint: ChatScreenEntryPoint, termsUrl: string) {
  const [isLoading, setIsLoading] = useState(true);
  const [canGoBack, setCanGoBack] = useState(false);
  const [errorType, setErrorType] = useState<ErrorType>();
  /** What the next event needs at once: several of them can come before the screen is drawn again. */
  const page = useRef({
    hasFailed: false,
    isLoaded: false,
    isReturningFromTerms: false,
    isFirstLoadReported: false,
  }).current;

  const reportFirstLoad = (label: string) => {
    if (!page.isFirstLoadReported) {
      page.isFirstLoadReported = true;
      chatAnalyticsHelper.trackChatResponse(ChatEventAction.ChatOpen, label, entryPoint);
    }
  };
  const reportTerms = (label: string) =>
    chatAnalyticsHelper.trackChatResponse(ChatEventAction.TermsAndConditions, label, entryPoint);

  const fail = (name: string, details: object) => {
    if (page.hasFailed) {
      return;
    }
    reportFirstLoad(ChatEventLabel.Error);
    void ErrorMonitoringApi.getInstance().recordErrorByName(name, { data: withoutQueries(details) });
    // Once the chat has loaded, whatever fails was opened from it.
    const isChat = !page.isLoaded || page.isReturningFromTerms;
    if (!isChat) {
      reportTerms(ChatEventLabel.Error);
    }
    page.hasFailed = true;
    setErrorType(isChat ? ErrorType.ChatError : ErrorType.TermsAndConditionsError);
    // The page goes, and the way back within it.
    setCanGoBack(false);
    setIsLoading(false);
  };

  return {
    isLoading,
    canGoBack,
    errorType,
    showLoader: () => setIsLoading(true),

    onLoad: () => {
      // The page of an error loads too.
      if (!page.hasFailed) {
        page.isReturningFromTerms = false;
      }
    },
    onLoadEnd: () => {
      reportFirstLoad(ChatEventLabel.Success);
      setIsLoading(false);
      page.isLoaded ||= !page.hasFailed;
    },
    onError: (error: unknown) => fail('ChatContainerError', { description: getErrorMessage(error) }),
    onWebViewError: ({ nativeEvent }: { nativeEvent: object }) => fail('ChatContainerError', nativeEvent),
    onHttpError: ({ nativeEvent }: { nativeEvent: object }) => fail('ChatContainerHttpError', nativeEvent),

    onNavigationStateChange: (state: WebViewState) => {
      if (page.hasFailed) {
        return;
      }
      const termsPath = getTermsPath(termsUrl);
      const isNewPage = !state.loading && state.canGoBack && !state.canGoForward && !state.navigationType;
      if (isNewPage && termsPath && state.url.includes(termsPath)) {
        reportTerms(ChatEventLabel.Success);
      }
      setIsLoading(state.loading);
      setCanGoBack(state.canGoBack);
    },

    /** After an error the chat begins anew. */
    restart: () => {
      page.isReturningFromTerms ||= errorType === ErrorType.TermsAndConditionsError;
      page.hasFailed = false;
      setErrorType(undefined);
      setIsLoading(true);
    },
    onTermsErrorShown: () => {
      page.isReturningFromTerms = false;
    },
  };
}
