import { atomicAction } from '../../../core/di/atomicAction';
import { diContainer } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import { UnixDateGenerator } from '../../../core/services/dates/unixDateGenerator';
import { searchStore } from '../../../core/stores/searchStore';
import { TrackingSubsources } from '../../../core/stores/trackingSubsources';
import { BookingNavigationHelper } from '../../../navigation/helpers/bookingNavigationHelper';
import { searchNavigationHelper } from '../../../navigation/helpers/searchNavigationHelper';
import { DeepLinkError, type LinkHandler } from '../../../navigation/links/linkHandler';
import { linkLookups } from '../../../navigation/links/linkLookups';
import type { LinkParameters } from '../../../navigation/links/linkPathTypesKeys';
import { readBookingId } from '../../../navigation/links/readBookingId';
import { decodeQueryString } from '../../../navigation/links/uri';
import { paramParserHelper } from '../../consent/attribution/paramParserHelper';
import { widgetAnalyticsTracker } from '../../trips/widgets/widgetAnalyticsTracker';
import { nativeSearchProductsFactory } from '../model/nativeSearchProductsFactory';
import type { SearchMask } from '../model/searchRecords';
import { SearchProductType } from '../model/searchVocabulary';
import { travellerHelper } from '../model/travellerHelper';
import { wyDexHDPService } from '../results/wyDexHDPService';
import { searchTrackingHelper } from '../tracking/searchTrackingHelper';
import { SearchMaskBuilder } from './searchMaskBuilder';
import { WebViewHelper } from './webViewHelper';
import { WidgetSearchMaskDatesCreator } from './widgetSearchMaskDatesCreator';
import { WidgetSearchMaskLocationCreator } from './widgetSearchMaskLocationCreator';

const WIDGET_SCHEME = 'cvtwidget://';

export const isWidgetLink = atomicAction(function isWidgetLink(address: string): boolean {
  return address.includes(WIDGET_SCHEME);
}, false);

const readParameters = paramParserHelper.parseParamsAmpersandAndEqualEncoded;

type WidgetAnalytics = typeof widgetAnalyticsTracker;

function openBooking(address: string, widgetAnalytics: WidgetAnalytics): void {
  const { type, bookingId } = readParameters(address);
  widgetAnalytics.trackWidgetBookingNavigateToBooking(type);
  BookingNavigationHelper.navigateToBookingsScreen();
  const id = readBookingId(bookingId);
  if (id !== undefined) {
    BookingNavigationHelper.navigateToBookingTimeline(id);
  }
}

/** A product that doesn't exist leaves the form as it is. */
function openSearch(
  address: string,
  widgetAnalytics: WidgetAnalytics,
  store: Pick<typeof searchStore, 'setState'>,
): void {
  const { type } = readParameters(address);
  widgetAnalytics.trackWidgetBookingSearch();
  const product = nativeSearchProductsFactory.makeProduct(type);
  if (product) {
    store.setState({ selectedProduct: product });
  }
  searchNavigationHelper().navigateToSearchScreen();
}

/** Whatever a link says, no more than a traveller could choose. */
function readAdults(text: string): number {
  const remaining = travellerHelper.getTotalNumberOfRemainingTravellersPerSearch(SearchProductType.dp, []);
  const limit = travellerHelper.getTotalNumberOfRemainingAdultsPerRoom(
    { adultsNumber: 0, children: [] },
    remaining,
  );
  return Math.min(Math.trunc(Number(text)), limit);
}

/** The packages that an inspiration leads to. */
function buildInspiration(
  address: string,
  locations: WidgetSearchMaskLocationCreator,
  dates: WidgetSearchMaskDatesCreator,
): SearchMask {
  const parameters = readParameters(address);
  const builder = new SearchMaskBuilder()
    .withSearchProductType(SearchProductType.dp)
    .withDates(dates.create(parameters.dates))
    // The page's address encodes the codes once more.
    .withLocations(
      locations.create(
        decodeQueryString(parameters.originLocationCode),
        decodeQueryString(parameters.destination),
        parameters.destinationType,
      ),
    )
    .withVtSubSource(TrackingSubsources.InspirationalWidget);
  const adultsNumber = readAdults(parameters.adults);
  if (adultsNumber > 0) {
    builder.withTravellers([{ adultsNumber, children: [] }]);
  }
  return builder.build();
}

/** The page replaces whatever lies over the tabs. */
function openPage(url: string, webView: WebViewHelper): void {
  const navigation = diContainer.get(ServiceKeys.NavigationService);
  if ((navigation.getState()?.routes.length ?? 0) > 1) {
    navigation.popToTop();
  }
  webView.open(url);
}

/** The kind of a link is a word anywhere in it, looked for in this order. */
async function handleWidgetLink(
  address: string,
  _params?: LinkParameters,
  resultsPage: Pick<typeof wyDexHDPService, 'buildUrl'> = wyDexHDPService,
  locations = new WidgetSearchMaskLocationCreator(),
  dates = new WidgetSearchMaskDatesCreator(new UnixDateGenerator()),
  webView = new WebViewHelper(),
  searchTracking: Pick<typeof searchTrackingHelper, 'trackHdpSearch'> = searchTrackingHelper,
  widgetAnalytics = widgetAnalyticsTracker,
  store: Pick<typeof searchStore, 'setState'> = searchStore,
): Promise<void> {
  linkLookups.leaveBehind();
  if (address.includes('booking')) {
    openBooking(address, widgetAnalytics);
  } else if (address.includes('inspiration')) {
    const searchMask = buildInspiration(address, locations, dates);
    const url = resultsPage.buildUrl(SearchProductType.dp, searchMask);
    widgetAnalytics.trackWidgetInspirationClick();
    searchTracking.trackHdpSearch(SearchProductType.dp, searchMask);
    openPage(url, webView);
  } else if (address.includes('search')) {
    openSearch(address, widgetAnalytics, store);
  } else {
    throw DeepLinkError.unknown(address);
  }
}

/** Links of the home-screen widgets act at once. */
export const widgetsDeepLinkHandler = {
  shouldHandle: isWidgetLink,
  handle: handleWidgetLink,
} satisfies LinkHandler;
