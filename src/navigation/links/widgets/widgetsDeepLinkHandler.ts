/*
 * Acts on links that contain the widget scheme. The handler finds the first matching word of kinds
 * in the address and calls that opener with the address and the shared collaborators; the opener
 * reads the parameters itself, tracks the tap and navigates. Bookings and searches open native
 * screens, while an inspiration becomes a search mask, then a URL, then a web view.
 */
import { atomicAction } from '../../../core/di/atomicAction';
import { diContainer } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import { UnixDateGenerator } from '../../../core/services/dates/unixDateGenerator';
import { searchStore } from '../../../core/stores/searchStore';
import { TrackingSubsources } from '../../../core/stores/trackingSubsources';
import { paramParserHelper } from '../../../features/consent/attribution/paramParserHelper';
import { nativeSearchProductsFactory } from '../../../features/search/model/nativeSearchProductsFactory';
import { SearchProductType } from '../../../features/search/model/searchVocabulary';
import { travellerHelper } from '../../../features/search/model/travellerHelper';
import { wyDexHDPService } from '../../../features/search/results/wyDexHDPService';
import { searchTrackingHelper } from '../../../features/search/tracking/searchTrackingHelper';
import { widgetAnalyticsTracker } from '../../../features/trips/widgets/widgetAnalyticsTracker';
import { BookingNavigationHelper } from '../../helpers/bookingNavigationHelper';
import { searchNavigationHelper } from '../../helpers/searchNavigationHelper';
import { DeepLinkError, type LinkHandler } from '../linkHandler';
import { readBookingId } from '../readBookingId';
import { decodeQueryString } from '../uri';
import { SearchMaskBuilder } from './searchMaskBuilder';
import { WebViewHelper } from './webViewHelper';
import { WidgetSearchMaskDatesCreator } from './widgetSearchMaskDatesCreator';
import { WidgetSearchMaskLocationCreator } from './widgetSearchMaskLocationCreator';

const WIDGET_SCHEME = 'cvtwidget://';

/**
 * Built once on import and shared by all links; the openers receive it as an argument.
 */
const collaborators = {
  resultsPage: wyDexHDPService,
  locations: new WidgetSearchMaskLocationCreator(),
  dates: new WidgetSearchMaskDatesCreator(new UnixDateGenerator()),
  webView: new WebViewHelper(),
  searchTracking: searchTrackingHelper,
  widgetAnalytics: widgetAnalyticsTracker,
  store: searchStore,
};
type Collaborators = typeof collaborators;

export const isWidgetLink = atomicAction(function isWidgetLink(address: string): boolean {
  // The scheme counts wherever it stands in the address, not just at the start.
  return address.includes(WIDGET_SCHEME);
}, false);

/**
 * Taken off its helper, so it runs without a `this`.
 */
const readParameters = paramParserHelper.parseParamsAmpersandAndEqualEncoded;

function openBooking(address: string, { widgetAnalytics }: Collaborators): void {
  const { type, bookingId } = readParameters(address);
  widgetAnalytics.trackWidgetBookingNavigateToBooking(type);
  // Opened before the id is read, so a link without a usable booking id still ends on the bookings
  // screen.
  BookingNavigationHelper.navigateToBookingsScreen();
  const id = readBookingId(bookingId);
  if (id !== undefined) {
    BookingNavigationHelper.navigateToBookingTimeline(id);
  }
}

/** A product that doesn't exist leaves the form as it is. */
function openSearch(address: string, { widgetAnalytics, store }: Collaborators): void {
  const { type } = readParameters(address);
  widgetAnalytics.trackWidgetBookingSearch();
  const product = nativeSearchProductsFactory.makeProduct(type);
  if (product) {
    // Set before the move, so the store already holds the product when the search screen is asked
    // for.
    store.setState({ selectedProduct: product });
  }
  searchNavigationHelper().navigateToSearchScreen();
}

/** Whatever a link says, no more than a traveller could choose. */
function readAdults(text: string): number {
  // Both limits are asked for as if nobody had been chosen yet: no rooms here, an empty room
  // below.
  const remaining = travellerHelper.getTotalNumberOfRemainingTravellersPerSearch(SearchProductType.dp, []);
  const limit = travellerHelper.getTotalNumberOfRemainingAdultsPerRoom(
    { adultsNumber: 0, children: [] },
    remaining,
  );
  // With a limit of 6, '9' gives 6 and '2.9' gives 2. Text that is no number gives NaN, which
  // passes through Math.min, and a negative number stays negative; the caller has to sort out
  // both.
  return Math.min(Math.trunc(Number(text)), limit);
}

function openInspiration(address: string, given: Collaborators): void {
  const { destination, destinationType, originLocationCode, adults, dates } = readParameters(address);
  const builder = new SearchMaskBuilder()
    .withSearchProductType(SearchProductType.dp)
    .withDates(given.dates.create(dates))
    // The page's address encodes the codes once more.
    .withLocations(
      given.locations.create(
        decodeQueryString(originLocationCode),
        decodeQueryString(destination),
        destinationType,
      ),
    )
    .withVtSubSource(TrackingSubsources.InspirationalWidget);
  const adultsNumber = readAdults(adults);
  // NaN, zero and negative numbers all fail this comparison, and the builder then keeps whatever
  // it has for travellers.
  if (adultsNumber > 0) {
    builder.withTravellers([{ adultsNumber, children: [] }]);
  }
  const searchMask = builder.build();
  // The URL comes before the tracking calls, so if building it throws, nothing is tracked and no
  // screen changes.
  const url = given.resultsPage.buildUrl(SearchProductType.dp, searchMask);
  given.widgetAnalytics.trackWidgetInspirationClick();
  given.searchTracking.trackHdpSearch(SearchProductType.dp, searchMask);
  const navigation = diContainer.get(ServiceKeys.NavigationService);
  // popToTop logs a reset even when there is nothing to close, so it is called just when a screen
  // lies on the first one. Before the container is ready getState gives undefined, which counts as
  // 0 routes.
  if ((navigation.getState()?.routes.length ?? 0) > 1) {
    navigation.popToTop();
  }
  given.webView.open(url);
}

/** Looked for anywhere in the link, in this order. */
const kinds = [
  ['booking', openBooking],
  ['inspiration', openInspiration],
  ['search', openSearch],
] as const;

/** Links of the home-screen widgets act at once. */
export const widgetsDeepLinkHandler: LinkHandler = {
  shouldHandle: isWidgetLink,
  handle: async (address) => {
    // The whole address is searched, parameters included: one with both 'inspiration' and 'search'
    // in it opens the inspiration, because that entry comes earlier.
    const open = kinds.find(([word]) => address.includes(word))?.[1];
    if (!open) {
      throw DeepLinkError.unknown(address);
    }
    // Inside the async function, so an error thrown by an opener rejects the promise just as an
    // unknown link does.
    open(address, collaborators);
  },
};
