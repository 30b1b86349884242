import { isRecord } from '../../../../core/isRecord';
import type { AvailableFilters, FilterCounters, PriceFilter } from '../../hotelFilters';

export type AdaptHotelFilters = (reply: unknown) => AvailableFilters | undefined;

const readCount = (value: unknown): number | undefined => (typeof value === 'number' ? value : undefined);

/** Their codes are those that the chosen filters are sent with. */
const readCounters = (value: unknown): FilterCounters | undefined =>
  isRecord(value)
    ? Object.fromEntries(Object.entries(value).map(([code, count]) => [code, readCount(count)]))
    : undefined;

function readPrice(value: unknown): PriceFilter {
  const { from, to, diagram } = isRecord(value) ? value : {};
  if (typeof from !== 'number' || typeof to !== 'number') {
    throw new Error('The filters have no price range');
  }
  return { from, to, diagram: Array.isArray(diagram) ? diagram.map((count) => readCount(count) ?? 0) : [] };
}

/** Fails for filters without a price range. */
export const adaptHotelFilters: AdaptHotelFilters = (reply) => {
  if (!isRecord(reply)) {
    return undefined;
  }
  const filters = isRecord(reply.data) && isRecord(reply.data.filters) ? reply.data.filters : {};
  const { promotions } = filters;
  return {
    commonFilters: {
      promotions: isRecord(promotions)
        ? {
            flashSales: readCount(promotions.flash_sales),
            selVane: readCount(promotions.selvane),
            velaMaskHotel: readCount(promotions.vmh),
          }
        : undefined,
      price: readPrice(filters.price),
      stars: readCounters(filters.accomodation_category),
      rating: readCounters(filters.accomodation_rating),
      propertyType: readCounters(filters.accomodation_type),
      facilities: readCounters(filters.accomodation_facilities),
      meals: readCounters(filters.accomodation_mealplan),
      freeCancellation: readCount(filters.free_cancellation) ?? 0,
    },
    liveSearchFilters: {},
  };
};
