import { languageAndPlatformBusinessProfileRetriever } from '../../../core/config/languageAndPlatformBusinessProfileRetriever';
import { targetBrandAttributesRetriever } from '../../../core/config/targetBrandAttributesRetriever';
import { BookingNavigationHelper } from '../../../navigation/helpers/bookingNavigationHelper';
import { WebViewAuthRequirement } from '../../../navigation/webViewParameters';

/** The booking's page on the account site, where it can be changed. */
export const openBookingWebPage = (bookingId: number): void =>
  BookingNavigationHelper.navigateToBookingWebview(
    bookingId,
    languageAndPlatformBusinessProfileRetriever,
    targetBrandAttributesRetriever,
    WebViewAuthRequirement.Authenticated,
  );
