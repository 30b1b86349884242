import { askFor } from '../../../../core/askFor';
import { isRecord } from '../../../../core/isRecord';
import { readText } from '../../../../core/readText';
import type { Resource } from '../../../../core/resource';
import type { Coordinates, MapBounds, SearchTrackingFields } from '../../../../core/stores/searchDefaults';
import type { AvailableFilters } from '../../hotelFilters';
import type { HotelPoint, HotelProduct } from '../../hotelProduct';
import { PromotionType } from '../../promotionType';
import { isSecret } from '../adapters/divideForMap';
import { getProductsCenterCoordinates, getProductsMapBounds } from '../adapters/productGeometry';
import type { FoundProducts, SearchKind, SearchResultsAndFiltersRepository } from './liveSearchKind';
import { getLiveSearchRuns } from './liveSearchRuns';
import type { SearchRequestIds } from './searchRequestIds';

export type ResultListState<K extends SearchKind> = {
  productsResource: Resource<{
    products: K['product'][] | null;
    points?: HotelPoint[];
    partialProducts?: K['partialProduct'][];
  }>;
  availableFilters?: AvailableFilters;
  searchOptions: K['options'];
  trackingFields?: SearchTrackingFields;
};

type MapFrame = { cityCenterCoordinates?: Coordinates; mapBounds?: MapBounds };

export type ResultsTracking<Product> = {
  logResultsShown(
    products: readonly Product[],
    appSearchId: string | undefined,
    searchedHotelId?: string,
  ): void;
  logPageShown(failure: unknown): void;
};

/** A list that searches fill: hotels or packages, on a screen of their own, on the map or behind a filter's count. */
export type ResultList<K extends SearchKind> = {
  store: {
    getState(): ResultListState<K>;
    setState(state: Partial<ResultListState<K> & MapFrame>): void;
  };
  search: SearchResultsAndFiltersRepository<K>;
  requestIds: SearchRequestIds;
  getHotel: (product: K['product']) => HotelProduct;
  /**
   * A list grows page by page. A map begins at the first hotel of its window, frames what a new search found and hides
   * secret hotels. A count shows no places.
   */
  view: 'list' | 'map' | 'count';
  /** Counts have none. */
  tracking?: ResultsTracking<K['product']>;
  /** Also failures of later searches are told, not of the first one alone. */
  tracksFailedUpdates?: boolean;
  /** What has to be loaded for the products before they show. */
  complete?: (products: K['product'][]) => Promise<K['product'][]>;
};

/** A page may bring a hotel again. */
function leaveOutRepeated<K extends SearchKind>(products: K['product'][], { getHotel }: ResultList<K>) {
  const known = new Set<number>();
  return products.filter((product) => {
    const { id } = getHotel(product);
    const isNew = !known.has(id);
    known.add(id);
    return isNew;
  });
}

function toProducts<K extends SearchKind>(
  list: ResultList<K>,
  { points }: FoundProducts<K>,
  items: K['product'][],
  earlier: K['product'][],
) {
  const products = leaveOutRepeated([...earlier, ...items], list);
  if (list.view === 'count') {
    return { products };
  }
  return list.view === 'map'
    ? {
        products: products.filter((product) => !isSecret(list.getHotel(product))),
        points: points.filter(({ promotionType }) => promotionType !== PromotionType.VelamaskHotels),
      }
    : { products, points };
}

const withTotal = <K extends SearchKind>(options: K['options'], totalNumberOfResults: number) => ({
  ...options,
  pagination: { ...options.pagination, totalNumberOfResults },
});

type Search<K extends SearchKind> = {
  preferences: K['preferences'];
  options: K['options'];
  appSearchId?: string;
  previousFilters?: AvailableFilters;
  isNew: boolean;
  onPartialItems?: (items: K['partialProduct'][]) => void;
  earlier?: K['product'][];
  loading: ResultListState<K>['productsResource'];
  describeFailure: (failure: unknown) => Partial<ResultListState<K>>;
};

async function fill<K extends SearchKind>(list: ResultList<K>, search: Search<K>): Promise<void> {
  const { store, requestIds, tracking } = list;
  const { preferences, options, loading, isNew } = search;
  const searching = list.search(
    preferences,
    options,
    search.previousFilters,
    search.appSearchId,
    requestIds,
    isNew,
    search.onPartialItems,
  );
  // The search has begun a run, which this belongs to.
  const isCurrent = getLiveSearchRuns(requestIds.status).join();
  const read = async () => {
    const { productsData, filters } = await searching;
    const items = list.complete ? await list.complete(productsData.items) : productsData.items;
    const hotels = items.map(list.getHotel);
    const { earlier = [] } = search;
    // A number above an empty list would be that of hotels which nobody can see.
    const isEmpty = items.length + earlier.length === 0;
    const total = isEmpty ? 0 : productsData.metadata.counters.totalNumberOfProducts;
    const state: Partial<ResultListState<K> & MapFrame> = {
      productsResource: loading.success(toProducts(list, productsData, items, earlier)),
      availableFilters: filters,
      searchOptions: withTotal(options, total),
      ...(isNew && { trackingFields: productsData.trackingFields }),
      ...(isNew &&
        list.view === 'map' &&
        hotels.length > 0 && {
          cityCenterCoordinates: getProductsCenterCoordinates(hotels),
          mapBounds: getProductsMapBounds(hotels),
        }),
    };
    return { state, items, appSearchId: productsData.trackingFields.appSearchId };
  };
  const answer = await askFor(store, isCurrent, read, search.describeFailure);
  if (answer) {
    store.setState(answer.state);
    tracking?.logResultsShown(answer.items, answer.appSearchId, preferences.destinationCity?.hotelId);
  }
}

/** The first search of a list, which drops what was there. */
export function startSearch<K extends SearchKind>(
  list: ResultList<K>,
  preferences: K['preferences'],
  options: K['options'],
  appSearchId: string,
  onPartialItems?: (items: K['partialProduct'][]) => void,
): Promise<void> {
  const loading = list.store.getState().productsResource.load(true);
  list.store.setState({
    productsResource: loading,
    availableFilters: undefined,
    searchOptions: options,
    trackingFields: undefined,
  });
  return fill(list, {
    preferences,
    options,
    appSearchId,
    isNew: true,
    onPartialItems,
    loading,
    describeFailure: (failure) => {
      list.tracking?.logPageShown(failure);
      const ids = isRecord(failure) ? failure : {};
      return {
        productsResource: loading.failure(failure),
        trackingFields: { appSearchId: readText(ids.appSearchId), searchId: readText(ids.searchId) },
      };
    },
  });
}

/**
 * The same search with other options: sorted, filtered, moved on the map or on its next page. What is shown stays
 * until the answer comes, and after a failure.
 */
export function updateSearch<K extends SearchKind>(
  list: ResultList<K>,
  preferences: K['preferences'],
  patch: Partial<K['options']>,
  appSearchId = list.store.getState().trackingFields?.appSearchId,
): Promise<void> {
  const { productsResource, searchOptions, availableFilters } = list.store.getState();
  const loading = productsResource.load();
  const pagination = { ...searchOptions.pagination, offset: 0, ...patch.pagination };
  const isNextPage = list.view === 'list' && pagination.offset > 0;
  list.store.setState({ productsResource: loading });
  return fill(list, {
    preferences,
    options: {
      ...searchOptions,
      ...patch,
      pagination: isNextPage ? pagination : { ...pagination, offset: 0 },
    },
    appSearchId,
    previousFilters: availableFilters,
    isNew: false,
    earlier: isNextPage ? (loading.data?.products ?? []) : [],
    loading,
    describeFailure: (failure) => {
      if (list.tracksFailedUpdates) {
        list.tracking?.logPageShown(failure);
      }
      return { productsResource: loading.failure(failure) };
    },
  });
}
