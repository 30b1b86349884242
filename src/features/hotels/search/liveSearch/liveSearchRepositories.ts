import type { FeatureFlagKey } from '../../../../core/config/featureFlags/featureFlagKey';
import { isRecord } from '../../../../core/isRecord';
import { wait } from '../../../../core/networking/toolkit/wait';
import type { SearchTrackingFields } from '../../../../core/stores/searchDefaults';
import type { SearchMask } from '../../../search/model/searchRecords';
import type { SearchProductType } from '../../../search/model/searchVocabulary';
import type { SearchTrackingHelper } from '../../../search/tracking/searchTrackingHelper';
import type { AvailableFilters } from '../../hotelFilters';
import type { HotelPoint } from '../../hotelProduct';
import { createCancellation, LiveSearchFailure } from './liveSearchFailure';
import type {
  FoundProducts,
  ProductMetadata,
  ProductsData,
  SearchFiltersRepository,
  SearchKind,
  SearchResults,
  SearchResultsRepository,
} from './liveSearchKind';
import { type LiveSearchReply, readSearchId } from './liveSearchReply';
import { getLiveSearchRuns } from './liveSearchRuns';
import {
  POLLING_PAUSE_IN_MILLISECONDS,
  type SearchProgressStatus,
  type SearchService,
} from './liveSearchServices';
import { LiveSearchStatus } from './liveSearchVocabulary';
import type { SearchRequestIds } from './searchRequestIds';

const SERVER_ERROR = 500;

/** The ids go with the failure, as far as they are known. */
async function withIds<T>(ids: SearchTrackingFields, work: () => T | Promise<T>): Promise<T> {
  try {
    return await work();
  } catch (cause) {
    throw new LiveSearchFailure(cause, ids);
  }
}

export const createSearchResultsRepository =
  <K extends SearchKind>({
    partialResultsFlag,
    arePointsPricedPerNight,
  }: {
    partialResultsFlag: FeatureFlagKey;
    arePointsPricedPerNight: boolean;
  }) =>
  async (
    askForResults: SearchService<K['preferences'], K['options']>,
    adaptProducts: (products: unknown, transport?: unknown) => K['product'][] | undefined,
    adaptPartialProducts: (products: unknown) => K['partialProduct'][] | undefined,
    adaptPoints: (reply: LiveSearchReply, isPerNight: boolean) => HotelPoint[],
    adaptMetadata: (reply: LiveSearchReply) => ProductMetadata | undefined,
    adaptTrackingResponseData: (reply: LiveSearchReply) => Readonly<Record<string, unknown>>,
    tracking: Pick<SearchTrackingHelper, 'trackHdpSearchResponse'>,
    isFeatureFlagEnabled: (flag: FeatureFlagKey) => boolean,
    preferences: K['preferences'],
    options: K['options'],
    appSearchId: string | undefined,
    requestId: string,
    isTracked: boolean,
  ): Promise<{ productsData?: ProductsData<K>; status: string }> => {
    const reply = await withIds({ appSearchId }, () => askForResults(preferences, options, requestId)).catch(
      (failure: LiveSearchFailure) => {
        if (isTracked) {
          tracking.trackHdpSearchResponse(appSearchId, {
            responseCode: failure.code ?? SERVER_ERROR,
            responseDetail: failure.message || undefined,
            totalResults: 0,
          });
        }
        throw failure;
      },
    );
    const { status, transport } = reply;
    const isWaiting = status === LiveSearchStatus.Wait;
    if (isTracked && !isWaiting) {
      tracking.trackHdpSearchResponse(appSearchId, adaptTrackingResponseData(reply));
    }
    const products = isRecord(reply.data) ? reply.data.products : undefined;
    const trackingFields = { appSearchId, searchId: readSearchId(reply) };

    const readPartialProducts = (): ProductsData<K> | undefined => {
      try {
        const partialItems = isFeatureFlagEnabled(partialResultsFlag) && adaptPartialProducts(products);
        return partialItems ? { partialItems, trackingFields } : undefined;
      } catch {
        // They are a preview. The search goes on without them.
        return undefined;
      }
    };
    const readProducts = (): FoundProducts<K> | undefined => {
      const items = adaptProducts(products, transport);
      const metadata = adaptMetadata(reply);
      const points = adaptPoints(reply, arePointsPricedPerNight);
      return items && metadata && { items, metadata, points, trackingFields };
    };
    const productsData = await withIds(trackingFields, isWaiting ? readPartialProducts : readProducts);
    return { productsData, status };
  };

export const createSearchFiltersRepository =
  <K extends SearchKind>() =>
  async (
    askForFilters: SearchService<K['preferences'], K['options']>,
    adaptFilters: (reply: LiveSearchReply) => AvailableFilters | undefined,
    preferences: K['preferences'],
    options: K['options'],
    requestId: string,
  ): Promise<AvailableFilters | undefined> =>
    adaptFilters(await askForFilters(preferences, options, requestId));

export const createSearchResultsAndFiltersRepository =
  <K extends SearchKind>(productType: SearchProductType) =>
  async (
    searchResults: SearchResultsRepository<K>,
    searchFilters: SearchFiltersRepository<K>,
    awaitProgress: SearchProgressStatus<K['preferences'], K['options']>,
    sanitizePreferences: (preferences: K['preferences']) => SearchMask,
    tracking: Pick<SearchTrackingHelper, 'trackHdpSearch'>,
    preferences: K['preferences'],
    options: K['options'],
    previousFilters: AvailableFilters | undefined,
    appSearchId: string | undefined,
    requestIds: SearchRequestIds,
    isTracked = true,
    onPartialItems: (items: K['partialProduct'][]) => void = () => undefined,
  ): Promise<SearchResults<K>> => {
    const isCurrent = getLiveSearchRuns(requestIds.status).begin();
    /** A search that something newer has outdated does nothing more, however its step ended. */
    const unlessOutdated = async <T>(step: Promise<T>): Promise<T> => {
      const [outcome] = await Promise.allSettled([step]);
      if (!isCurrent()) {
        throw createCancellation();
      }
      if (outcome.status === 'rejected') {
        throw outcome.reason;
      }
      return outcome.value;
    };
    const fetch = () =>
      unlessOutdated(
        Promise.all([
          searchResults(preferences, options, appSearchId, requestIds.results, isTracked),
          searchFilters(preferences, options, requestIds.filters),
        ]),
      );

    if (isTracked) {
      tracking.trackHdpSearch(productType, sanitizePreferences(preferences), appSearchId);
    }
    return withIds({}, async () => {
      let [{ productsData, status }, filters] = await fetch();
      if (status === LiveSearchStatus.Wait && productsData && !productsData.items) {
        onPartialItems(productsData.partialItems);
      }
      while (status === LiveSearchStatus.Wait) {
        const end = await unlessOutdated(awaitProgress(preferences, options, requestIds.status));
        if (end !== LiveSearchStatus.Ready) {
          break;
        }
        [{ productsData, status }, filters] = await fetch();
        if (status === LiveSearchStatus.Wait) {
          await unlessOutdated(wait(POLLING_PAUSE_IN_MILLISECONDS));
        }
      }
      if (!productsData?.items || !filters) {
        throw new LiveSearchFailure(
          { message: 'error on products or filters' },
          productsData?.trackingFields,
        );
      }
      return { productsData, filters: keepPriceRange(filters, previousFilters) };
    });
  };

/** The budget slider keeps the range of the search's first answer while filters change. */
function keepPriceRange(filters: AvailableFilters, previous: AvailableFilters | undefined): AvailableFilters {
  return previous
    ? { ...filters, commonFilters: { ...filters.commonFilters, price: previous.commonFilters.price } }
    : filters;
}
