import { getLocalizedValueFor } from '../../../localization/localize';
import { WebViewNavigationHelper } from '../../../navigation/helpers/webViewNavigationHelper';
import { WebViewAuthRequirement } from '../../../navigation/webViewParameters';
import { createCloseUrlParametersForSearch } from '../model/createCloseUrlParametersForSearch';
import { SearchProductType } from '../model/searchVocabulary';

/** Opens the results page of a package search. */
export class WebViewHelper {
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
