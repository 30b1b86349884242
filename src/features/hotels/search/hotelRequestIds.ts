import type { SearchRequestIds } from './liveSearch/searchRequestIds';

/** A newer request cancels the one that runs under the same id. */
export const HotelRequestId = {
  HotelSearch: 'hotel_search',
  HotelStatus: 'hotel_status',
  HotelFilters: 'hotel_filters',
  OpenHotelSearch: 'open_hotel_search',
  OpenHotelFilters: 'open_hotel_filters',
  OpenHotelStatus: 'open_hotel_status',
  HotelMapSearch: 'hotel_map_search',
  HotelMapFilters: 'hotel_map_filters',
  HotelMapStatus: 'hotel_map_status',
} as const;
export type HotelRequestId = (typeof HotelRequestId)[keyof typeof HotelRequestId];

/** Of the searches that count what a choice of filters would leave. */
export const HotelFiltersRequestId = {
  Results: 'hotel_filters_request_results',
  Filters: 'hotel_filters_request_filters',
  Status: 'hotel_filters_request_status',
} as const;
export type HotelFiltersRequestId = (typeof HotelFiltersRequestId)[keyof typeof HotelFiltersRequestId];

export enum HotelSearchAndFiltersRequestIdType {
  Regular = 0,
  Open = 1,
  Filters = 2,
  Map = 3,
}

/** List, open search, filter counts and map never cancel one another. */
export const HotelSearchAndFiltersRequestIdTypeMap: Readonly<
  Record<HotelSearchAndFiltersRequestIdType, SearchRequestIds>
> = {
  [HotelSearchAndFiltersRequestIdType.Regular]: {
    results: HotelRequestId.HotelSearch,
    filters: HotelRequestId.HotelFilters,
    status: HotelRequestId.HotelStatus,
  },
  [HotelSearchAndFiltersRequestIdType.Open]: {
    results: HotelRequestId.OpenHotelSearch,
    filters: HotelRequestId.OpenHotelFilters,
    status: HotelRequestId.OpenHotelStatus,
  },
  [HotelSearchAndFiltersRequestIdType.Filters]: {
    results: HotelFiltersRequestId.Results,
    filters: HotelFiltersRequestId.Filters,
    status: HotelFiltersRequestId.Status,
  },
  [HotelSearchAndFiltersRequestIdType.Map]: {
    results: HotelRequestId.HotelMapSearch,
    filters: HotelRequestId.HotelMapFilters,
    status: HotelRequestId.HotelMapStatus,
  },
};
