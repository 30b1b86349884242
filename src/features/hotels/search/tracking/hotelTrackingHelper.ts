import { AnalyticsTrackerApi } from '../../../../core/services/analytics/analyticsTrackerApi';
import type { AppliedFilters } from '../../hotelFilters';
import type { HotelProduct } from '../../hotelProduct';
import type { CVProduct } from '../client/cvProduct';
import { analyticsHotelCounter, analyticsHotelSearchOptions } from './analyticsHotelCounter';
import { type FilterCategoryMap, productTrackingHelper, type Tracker } from './productTrackingHelper';

const PRODUCT = 'hotel';

export const HotelSelectedFiltersAnalyticsCategoryMap: FilterCategoryMap &
  Record<keyof Omit<AppliedFilters, 'direct'>, string> = {
  flashSales: 'flash_sales',
  selVane: 'sel_vane',
  velaMaskHotel: 'velamask_hotel',
  freeCancellation: 'free_cancellation',
  budget: 'budget',
  hotelStars: 'stars',
  rating: 'guest_rating',
  mealPlans: 'meal_plan',
  accommodationType: 'property_type',
  accommodationFacilities: 'facility_type',
  appOnlyPrice: 'mobile_rates',
};

/** The events of hotel results. */
export const hotelTrackingHelper = {
  logSortAction: (sortValue: string, appSearchId: string | undefined, tracker?: Tracker): void =>
    productTrackingHelper.logSortAction(sortValue, PRODUCT, appSearchId, tracker),

  logAppliedFiltersAction: (
    filters: AppliedFilters,
    appSearchId: string | undefined,
    tracker?: Tracker,
  ): void =>
    productTrackingHelper.logAppliedFiltersAction(
      filters,
      PRODUCT,
      appSearchId,
      HotelSelectedFiltersAnalyticsCategoryMap,
      tracker,
    ),

  logResultsShown: (
    products: readonly HotelProduct[],
    appSearchId: string | undefined,
    searchedHotelId?: string,
    tracker?: Tracker,
  ): void =>
    productTrackingHelper.logResultsShown(
      analyticsHotelCounter(products),
      PRODUCT,
      appSearchId,
      analyticsHotelSearchOptions(searchedHotelId, products),
      tracker,
    ),

  /** The position counts from 0. */
  logCardPress(
    product: CVProduct,
    appSearchId: string,
    clickId: string,
    eventAction: string,
    position: number,
    searchedHotelId?: string,
    tracker: Tracker = AnalyticsTrackerApi.getInstance(),
  ): void {
    void tracker.log('hotel_result_clicked');
    productTrackingHelper.logCardPress(PRODUCT, product, {
      appSearchId,
      clickId,
      eventAction,
      position,
      searchedHotelId,
    });
  },

  logPageShown: (failure: unknown, tracker?: Tracker): void =>
    productTrackingHelper.logPageShown(PRODUCT, failure, tracker),
};

export type HotelTrackingHelper = typeof hotelTrackingHelper;
