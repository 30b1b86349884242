import type { ReactElement } from 'react';
import type { WebViewParameters } from './webViewParameters';

/** The shell's own screens by route name, with their parameters. */
export type MainRoutes = {
  SplashScreen: { close: () => void };
  MainBottomTab: { screen?: string; params?: object } | undefined;
  WebViewScreen:
    | {
        webViewParams: WebViewParameters;
        presentationStyleCard?: boolean;
        customLoader?: ReactElement | null;
      }
    | undefined;
  HolidayWebViewScreen: { webViewParams: WebViewParameters };
  FrenchToWebViewScreen: { webViewParams: WebViewParameters };
};
