import type { ReactElement } from 'react';
import type { GalleryRoutes } from '../features/gallery/routes';
import type { WebViewParameters } from './webViewParameters';

/** The tabs that are reached by no other way than through the bottom tabs. */
export type TabRoutes = {
  Home: undefined;
  FlashSalesScreen: undefined;
};

/** The shell's own screens by route name, with their parameters. */
export type MainRoutes = TabRoutes &
  GalleryRoutes & {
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
