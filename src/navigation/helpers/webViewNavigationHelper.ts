import type { ReactElement } from 'react';
import { diContainer } from '../../core/di/container';
import { ServiceKeys } from '../../core/di/serviceKeys';
import type { CallCenterProductType } from '../callCenterProductType';
import { linkLookups } from '../links/linkLookups';
import { type CloseUrlParameters, WebViewAuthRequirement, WebViewParameters } from '../webViewParameters';

type ProductRoute =
  'HdpWebViewScreen' | 'HotelDetailsWebViewScreen' | 'HolidayWebViewScreen' | 'FrenchToWebViewScreen';

function openProductPage(
  route: ProductRoute,
  initialUrl: string,
  title: string,
  manageConsents = true,
  customScript: string | null = null,
  closeUrlParameters: CloseUrlParameters | null = null,
  callCenterProductType: CallCenterProductType | null = null,
  authRequirement: WebViewAuthRequirement = WebViewAuthRequirement.AuthenticationOptional,
): void {
  // Most of these pages lead on to their own checkout.
  linkLookups.leaveBehind();
  diContainer.get(ServiceKeys.NavigationService).navigate(route, {
    webViewParams: new WebViewParameters(
      initialUrl,
      title,
      manageConsents,
      customScript,
      closeUrlParameters,
      callCenterProductType,
      authRequirement,
    ),
  });
}

type ProductPage = Parameters<typeof openProductPage> extends [ProductRoute, ...infer Page] ? Page : never;

/** Opens the company's web pages inside the app. */
export class WebViewNavigationHelper {
  static readonly WEBVIEW_NAVIGATION_NAME = 'WebViewScreen';
  static readonly HDP_WEBVIEW_NAVIGATION_NAME = 'HdpWebViewScreen';
  static readonly HOTEL_DETAILS_WEBVIEW_NAVIGATION_NAME = 'HotelDetailsWebViewScreen';
  static readonly HOLIDAY_WEBVIEW_NAVIGATION_NAME = 'HolidayWebViewScreen';
  static readonly FRENCH_TO_WEBVIEW_NAVIGATION_NAME = 'FrenchToWebViewScreen';

  /** As a card the page has a back arrow, otherwise it is a modal with a cross. */
  static navigateToWebViewScreen(
    initialUrl: string,
    title: string,
    authRequirement: WebViewAuthRequirement = WebViewAuthRequirement.AuthenticationOptional,
    manageConsents = true,
    customScript: string | null = null,
    closeUrlParameters: CloseUrlParameters | null = null,
    callCenterProductType: CallCenterProductType | null = null,
    presentationStyleCard = true,
    customLoader: ReactElement | null = null,
  ): void {
    diContainer.get(ServiceKeys.NavigationService).navigate(WebViewNavigationHelper.WEBVIEW_NAVIGATION_NAME, {
      webViewParams: new WebViewParameters(
        initialUrl,
        title,
        manageConsents,
        customScript,
        closeUrlParameters,
        callCenterProductType,
        authRequirement,
      ),
      presentationStyleCard,
      customLoader,
    });
  }

  static navigateToHdpResultsWebViewScreen(...page: ProductPage): void {
    openProductPage(WebViewNavigationHelper.HDP_WEBVIEW_NAVIGATION_NAME, ...page);
  }

  static navigateToHotelDetailsWebViewScreen(...page: ProductPage): void {
    openProductPage(WebViewNavigationHelper.HOTEL_DETAILS_WEBVIEW_NAVIGATION_NAME, ...page);
  }

  static navigateToHolidayWebViewScreen(...page: ProductPage): void {
    openProductPage(WebViewNavigationHelper.HOLIDAY_WEBVIEW_NAVIGATION_NAME, ...page);
  }

  static navigateToFrenchToWebViewScreen(...page: ProductPage): void {
    openProductPage(WebViewNavigationHelper.FRENCH_TO_WEBVIEW_NAVIGATION_NAME, ...page);
  }
}
