/*
 * Opens web pages with search results. Each show function gets an address, from a URL service or
 * from remote configuration, and hands it with the product to describePage, which adds the
 * localized title, the close parameters and the phone line product. The result is a tuple that is
 * spread into a WebViewNavigationHelper method, so its order has to match the parameters of every
 * method used here. The hotel and package path also logs a search event before it navigates.
 */
import { FirebaseRemoteConfigKeys } from '../../../core/config/firebaseRemoteConfigKeys';
import type { FirebaseRemoteConfiguration } from '../../../core/config/firebaseRemoteConfiguration';
import { atomicAction } from '../../../core/di/atomicAction';
import { withDependencies } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import type { TranslationKey } from '../../../localization/translationKey';
import { CallCenterProductType } from '../../../navigation/callCenterProductType';
import { WebViewNavigationHelper } from '../../../navigation/helpers/webViewNavigationHelper';
import type { createCloseUrlParametersForSearch } from '../model/createCloseUrlParametersForSearch';
import type { SearchMask } from '../model/searchRecords';
import { SearchProductType } from '../model/searchVocabulary';
import { searchTrackingHelper } from '../tracking/searchTrackingHelper';
import { hotelSunriseHolidayService, tourOperatorHolidayService } from './tourOperatorServices';
import { wyDexHDPService } from './wyDexHDPService';

type CreateCloseUrlParameters = typeof createCloseUrlParametersForSearch;
type Localize = (key: TranslationKey) => string;

/**
 * A product without an entry has no phone line: getCallCenterProductTypeFor turns the missing key
 * into null, so hotel gives null while holiday gives CallCenterProductType.holidays.
 */
const callCenterProductTypes: Readonly<Partial<Record<SearchProductType, CallCenterProductType>>> = {
  dp: CallCenterProductType.dp,
  holiday: CallCenterProductType.holidays,
};

/** The product of the sales phone line, for the web pages that offer it. */
export const getCallCenterProductTypeFor = (product: SearchProductType): CallCenterProductType | null =>
  callCenterProductTypes[product] ?? null;

/**
 * Because satisfies keeps the exact keys, describePage accepts just the products listed here, and
 * a value that is no TranslationKey fails to compile. A product needs its title here before it can
 * get a page.
 */
const titleKeys = {
  dp: 'flights_app.trip_search.flight_hotel_title',
  hotel: 'flights_app.trip_search.hotels_title',
  holiday: 'flights_app.trip_search.package_title',
  'hotel-sunrise': 'flights_app.trip_search.hotels_title',
  'french-to': 'mobile_app.general.products.sejour',
} as const satisfies Partial<Record<SearchProductType, TranslationKey>>;

/** The arguments that every product's page is opened with. */
const describePage = withDependencies(
  (
    createCloseUrlParameters: CreateCloseUrlParameters,
    localize: Localize,
    product: keyof typeof titleKeys,
    url: string,
  ) =>
    [
      url,
      localize(titleKeys[product]),
      true,
      null,
      createCloseUrlParameters(product),
      getCallCenterProductTypeFor(product),
    ] as const,
  ServiceKeys.CreateCloseUrlParametersForSearch,
  ServiceKeys.GetLocalizedValueFor,
);

/** Opens the results web page of a hotel or package search. */
export function showWebViewHDPResults(searchMask: SearchMask, product: SearchProductType): void {
  searchTrackingHelper.trackHdpSearch(product, searchMask);
  // The check also narrows the type: inside it product is dp or hotel, both keys of titleKeys,
  // which describePage requires. For other products no page opens here.
  if (product === SearchProductType.dp || product === SearchProductType.hotel) {
    const url = wyDexHDPService.buildUrl(product, searchMask);
    WebViewNavigationHelper.navigateToHdpResultsWebViewScreen(...describePage(product, url));
  }
}

export const showHolidayResults = atomicAction(function showHolidayResults(vtSubSource?: string): void {
  const url = tourOperatorHolidayService.buildUrl(vtSubSource);
  WebViewNavigationHelper.navigateToHolidayWebViewScreen(...describePage(SearchProductType.holiday, url));
});

export const showHotelSunriseResults = atomicAction(function showHotelSunriseResults(
  vtSubSource?: string,
): void {
  const url = hotelSunriseHolidayService.buildUrl(vtSubSource);
  // Shares the holiday screen. What sets the two pages apart is the address and what describePage
  // derives from the product: the title, the close parameters and a null phone line product.
  WebViewNavigationHelper.navigateToHolidayWebViewScreen(
    ...describePage(SearchProductType.hotelSunrise, url),
  );
});

const _showFrenchToResults = function showFrenchToResults(
  remoteConfiguration: Pick<FirebaseRemoteConfiguration, 'getConfigurationAsString'>,
): void {
  const url = remoteConfiguration.getConfigurationAsString(FirebaseRemoteConfigKeys.FrenchToUrl);
  WebViewNavigationHelper.navigateToFrenchToWebViewScreen(...describePage(SearchProductType.frenchTo, url));
};

/**
 * The key fills the leading remoteConfiguration parameter, so callers pass nothing.
 */
export const showFrenchToResults = withDependencies(
  atomicAction(_showFrenchToResults),
  ServiceKeys.FirebaseRemoteConfiguration,
);
