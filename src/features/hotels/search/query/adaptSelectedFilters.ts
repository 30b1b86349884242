import type { DpSearchOptions, HotelSearchOptions } from '../../../../core/stores/searchDefaults';
import type { QueryValue } from './searchQuery';

/** By the keys of the query. What isn't chosen has no value. */
type SelectedFilters = Readonly<Record<string, QueryValue>>;

/** A switch that is off isn't sent. */
const whenOn = (isOn: boolean | undefined): true | undefined => isOn || undefined;

const whenFilled = <T>(list: readonly T[] | undefined): readonly T[] | undefined =>
  list?.length ? list : undefined;

/** How the results are sorted, paged and filtered, for hotels and packages alike. */
const adaptCommonFilters = ({
  sort,
  pagination,
  appliedFilters: filters,
}: Pick<DpSearchOptions, 'sort' | 'pagination' | 'appliedFilters'>): SelectedFilters => ({
  sort,
  offset: pagination.offset,
  flash_sales: whenOn(filters.flashSales),
  vmh: whenOn(filters.velaMaskHotel),
  selvane: whenOn(filters.selVane),
  free_cancellation: whenOn(filters.freeCancellation),
  budget: whenFilled(filters.budget),
  hotel_stars: whenFilled(filters.hotelStars),
  rating: whenFilled(filters.rating),
  accomodation_type: whenFilled(filters.accommodationType),
  accomodation_facilities: whenFilled(filters.accommodationFacilities),
  meal: whenFilled(filters.mealPlans),
});

export const adaptHotelSelectedFilters = (options: HotelSearchOptions): SelectedFilters => ({
  ...adaptCommonFilters(options),
  filter_mobile_rates: whenOn(options.appliedFilters.appOnlyPrice),
});

export const adaptDpSelectedFilters = (options: DpSearchOptions): SelectedFilters => ({
  ...adaptCommonFilters(options),
  direct: whenOn(options.appliedFilters.direct),
});
