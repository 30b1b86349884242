/*
 * Shows a given address in the app's web view screen under the localized flight-and-hotel title,
 * with signing in optional and with close-URL parameters made for the dp product.
 */
import { createCloseUrlParametersForSearch } from '../../../features/search/model/createCloseUrlParametersForSearch';
import { SearchProductType } from '../../../features/search/model/searchVocabulary';
import { getLocalizedValueFor } from '../../../localization/localize';
import { WebViewNavigationHelper } from '../../helpers/webViewNavigationHelper';
import { WebViewAuthRequirement } from '../../webViewParameters';

/** Opens the results page of a package search. */
export class WebViewHelper {
  /**
   * The address is passed on unchanged, so the caller has to build it in full.
   */
  open(address: string): void {
    WebViewNavigationHelper.navigateToWebViewScreen(
      address,
      getLocalizedValueFor('flights_app.trip_search.flight_hotel_title'),
      WebViewAuthRequirement.AuthenticationOptional,
      true,
      null,
      createCloseUrlParametersForSearch(SearchProductType.dp),
    );
  }
}
