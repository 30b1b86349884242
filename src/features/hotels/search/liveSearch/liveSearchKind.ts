import type { DpSearchOptions, SearchTrackingFields } from '../../../../core/stores/searchDefaults';
import type { HotelSearchPreferences } from '../../../search/model/searchRecords';
import type { AvailableFilters } from '../../hotelFilters';
import type { HotelPoint } from '../../hotelProduct';
import type { SearchRequestIds } from './searchRequestIds';

/** What the searches of hotels and of packages differ in. */
export type SearchKind = {
  preferences: HotelSearchPreferences;
  options: DpSearchOptions;
  product: unknown;
  partialProduct: unknown;
};

export type ProductMetadata = { counters: { totalNumberOfProducts: number } };

export type FoundProducts<K extends SearchKind> = {
  items: K['product'][];
  points: HotelPoint[];
  metadata: ProductMetadata;
  trackingFields: SearchTrackingFields;
};

/** What is known while the back end still searches. */
type PartialProducts<K extends SearchKind> = {
  items?: undefined;
  partialItems: K['partialProduct'][];
  trackingFields: SearchTrackingFields;
};

export type ProductsData<K extends SearchKind> = FoundProducts<K> | PartialProducts<K>;

export type SearchResultsRepository<K extends SearchKind> = (
  preferences: K['preferences'],
  options: K['options'],
  appSearchId: string | undefined,
  requestId: string,
  isTracked: boolean,
) => Promise<{ productsData?: ProductsData<K>; status: string }>;

export type SearchFiltersRepository<K extends SearchKind> = (
  preferences: K['preferences'],
  options: K['options'],
  requestId: string,
) => Promise<AvailableFilters | undefined>;

export type SearchResults<K extends SearchKind> = {
  productsData: FoundProducts<K>;
  filters: AvailableFilters;
};

/**
 * Runs a whole search. Previous filters keep their price range. A new search is tracked; while it waits, what is known
 * already goes to the last argument. Fails with a `LiveSearchFailure`, which is a cancellation when a newer search or
 * a clean-up has come under the same request ids.
 */
export type SearchResultsAndFiltersRepository<K extends SearchKind> = (
  preferences: K['preferences'],
  options: K['options'],
  previousFilters: AvailableFilters | undefined,
  appSearchId: string | undefined,
  requestIds: SearchRequestIds,
  isTracked?: boolean,
  onPartialItems?: (items: K['partialProduct'][]) => void,
) => Promise<SearchResults<K>>;
