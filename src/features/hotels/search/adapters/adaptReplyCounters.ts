import { isRecord } from '../../../../core/isRecord';
import type { ProductMetadata } from '../liveSearch/liveSearchKind';
import { readSearchId } from '../liveSearch/liveSearchReply';

export type AdaptProductMetadata = (reply: unknown) => ProductMetadata | undefined;
export type AdaptTrackingResponseData = (reply: unknown) => Readonly<Record<string, unknown>>;

const HTTP_OK = 200;
const SERVER_ERROR = 500;

/** Nothing when the back end doesn't tell how many hotels it found. */
export const adaptProductMetadata: AdaptProductMetadata = (reply) => {
  const count = isRecord(reply) && isRecord(reply.counters) ? reply.counters.products_count : undefined;
  return typeof count === 'number' && count >= 0 ? { counters: { totalNumberOfProducts: count } } : undefined;
};

/** What analytics want to know of a reply. */
export const adaptTrackingResponseData: AdaptTrackingResponseData = (reply) => {
  const fields = isRecord(reply) ? reply : {};
  const { success, status, counters } = fields;
  const prices = isRecord(counters) ? counters.products_price_stats : undefined;
  if (!isRecord(counters) || !isRecord(prices)) {
    return { responseCode: 0, responseDetail: 'response parse error', totalResults: 0 };
  }
  return {
    searchId: readSearchId(fields),
    responseCode: success === true ? HTTP_OK : SERVER_ERROR,
    responseDetail: status,
    totalResults: counters.products_count,
    absoluteCheapestPrice: prices.absolute_cheapest_price,
    firstPriceBySorting: prices.first_price_by_sorting,
    cheapestPriceFirstPage: prices.cheapest_price_first_page,
  };
};
