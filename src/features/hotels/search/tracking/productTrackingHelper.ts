import { withDependencies } from '../../../../core/di/container';
import { ServiceKeys } from '../../../../core/di/serviceKeys';
import { isRecord } from '../../../../core/isRecord';
import { type Analytics, AnalyticsTrackerApi } from '../../../../core/services/analytics/analyticsTrackerApi';
import type { AppliedFilters } from '../../hotelFilters';
import type { GetPromotionTypes } from '../adapters/getPromotionTypes';
import { hasFilterValidValue } from '../adapters/hasFilterValidValue';
import type { CVProduct } from '../client/cvProduct';
import type { HotelAvailability, ShownProductsCounts } from './analyticsHotelCounter';

export const ProductTrackingEventNameAnalyticsKey = {
  ScreenView: 'screen_view',
  Sorting: 'sorting',
  Filtering: 'filtering',
  ResultsShown: 'hdp_result_shown',
  ResultClicked: 'hdp_result_clicked',
  PageShown: 'hdp_page_shown',
  DefaultFlightShown: 'hdp_default_flight_shown',
} as const;
const Events = ProductTrackingEventNameAnalyticsKey;

export type Tracker = Pick<Analytics, 'log'>;
/** Hotels, or packages with a flight. */
type TrackedProduct = 'hotel' | 'dp';
export type FilterCategoryMap = Readonly<Partial<Record<string, string>>>;

const describeFunnel = (product: TrackedProduct) => ({
  product_category: product,
  page_category: product,
  page_section: 'hdp.results',
});

/** What a press on a card tells beside its product. The last four are of packages. */
type CardPress = {
  appSearchId: string;
  clickId: string;
  eventAction: string;
  /** Counted from 0. */
  position: number;
  searchedHotelId?: string;
  productId?: string;
  tripRequestId?: string;
  outboundProviderId?: string;
  inboundProviderId?: string;
};

const logCardPress = withDependencies(
  (
    tracker: Tracker,
    getPromotionTypes: GetPromotionTypes,
    product: TrackedProduct,
    { accommodation, rate, promotions }: Pick<CVProduct, 'accommodation' | 'rate' | 'promotions'>,
    press: CardPress,
  ): void => {
    void tracker.log(Events.ResultClicked, {
      appSearchId: press.appSearchId,
      click_id: press.clickId,
      result_page_number: null,
      result_position: press.position,
      product_price: rate.price.total.price,
      cardType: getPromotionTypes(rate.flags, promotions).join(','),
      product_strikethrough_price: rate.price.total.strikethrough,
      provider_id: accommodation.providerId,
      provider_hotel_id: accommodation.hotelId,
      mealPlanClass: rate.features.mealPlan,
      accommodationType: accommodation.typeId,
      internal_hotel_id: accommodation.hotelId,
      user_currency: rate.price.currency,
      event_action: press.eventAction,
      app_screen_name: 'results',
      ...describeFunnel(product),
      product_trip_out_provider_id: press.outboundProviderId ?? '',
      product_trip_ret_provider_id: press.inboundProviderId ?? '',
      product_id: press.productId ?? '',
      tripId_request: press.tripRequestId ?? '',
      isSearchedHotel: String(accommodation.hotelId) === press.searchedHotelId,
    });
  },
  ServiceKeys.AnalyticsTrackerApi,
  ServiceKeys.GetPromotionTypes,
);

/** The events of every list of hotels or packages. Nobody waits for them. */
export const productTrackingHelper = {
  logSortAction(
    sortValue: string,
    product: TrackedProduct,
    searchId: string | undefined,
    tracker: Tracker = AnalyticsTrackerApi.getInstance(),
  ): void {
    void tracker.log(Events.Sorting, {
      event_action: sortValue,
      searchID: searchId,
      ...describeFunnel(product),
    });
  },

  /** One event for each filter that chooses something, or a single one when none does. */
  logAppliedFiltersAction(
    filters: AppliedFilters,
    product: TrackedProduct,
    searchId: string | undefined,
    categories: FilterCategoryMap,
    tracker: Tracker = AnalyticsTrackerApi.getInstance(),
  ): void {
    const chosen = Object.entries(filters).filter(([, value]) => hasFilterValidValue(value));
    const labels = chosen.map(([field, value]) => ({
      filter_category: categories[field],
      event_label: String(value),
    }));
    for (const label of labels.length > 0 ? labels : [{}]) {
      void tracker.log(Events.Filtering, {
        event_action: 'apply',
        ...label,
        searchID: searchId,
        ...describeFunnel(product),
      });
    }
  },

  logResultsShown(
    counts: ShownProductsCounts | undefined,
    product: TrackedProduct,
    appSearchId: string | undefined,
    searchedHotel: HotelAvailability | undefined,
    tracker: Tracker = AnalyticsTrackerApi.getInstance(),
    productCategory: string = product,
  ): void {
    const parameters = {
      appSearchId,
      app_screen_name: 'results',
      ...describeFunnel(product),
      product_category: productCategory,
      appOnlyPriceOptionQty: counts?.totalNumberOfShownAppOnlyPrice,
      flashDealsOptionQty: counts?.totalNumberOfShownFlashDeals,
      velaMaskHotelOptionQty: counts?.totalNumberOfShownVelamaskHotel,
      selVaneOptionQty: counts?.totalNumberOfShownSelvane,
      totalCardsShownQty: counts?.totalNumberOfShownProducts,
      ...(searchedHotel && { hotelSearchOptions: searchedHotel }),
    };
    void tracker.log(Events.ResultsShown, parameters);
    void tracker.log(Events.ScreenView, parameters);
  },

  logCardPress,

  logPageShown(
    product: TrackedProduct,
    failure: unknown,
    tracker: Tracker = AnalyticsTrackerApi.getInstance(),
  ): void {
    const { response, message, appSearchId } = isRecord(failure) ? failure : {};
    void tracker.log(Events.PageShown, {
      api_name: response ?? null,
      error: null,
      error_detail: message || null,
      app_screen_name: 'error',
      appSearchId,
      click_id: null,
      cart_id: null,
      ...describeFunnel(product),
    });
  },
};
