import type { SearchRequestIds } from '../../hotels/search/liveSearch/searchRequestIds';

/** A newer request cancels the one that runs under the same id. */
export const DpRequestId = {
  DpSearch: 'dp_search',
  DpFilters: 'dp_filters',
  DpStatus: 'dp_status',
  OpenDpSearch: 'open_dp_search',
  OpenDpFilters: 'open_dp_filters',
  OpenDpStatus: 'open_dp_status',
  DpMapSearch: 'dp_map_search',
  DpMapFilters: 'dp_map_filters',
  DpMapStatus: 'dp_map_status',
} as const;
export type DpRequestId = (typeof DpRequestId)[keyof typeof DpRequestId];

/** Of the searches that count what a choice of filters would leave. */
export const DpFiltersRequestId = {
  DpSearch: 'dp_filters_request_search',
  DpFilters: 'dp_filters_request_filters',
  DpStatus: 'dp_filters_request_status',
} as const;
export type DpFiltersRequestId = (typeof DpFiltersRequestId)[keyof typeof DpFiltersRequestId];

export enum DpSearchAndFiltersRequestIdType {
  Regular = 0,
  Open = 1,
  Filters = 2,
  Map = 3,
}

/** List, open search, filter counts and map never cancel one another. */
export const DpSearchAndFiltersRequestIdTypeMap: Readonly<
  Record<DpSearchAndFiltersRequestIdType, SearchRequestIds>
> = {
  [DpSearchAndFiltersRequestIdType.Regular]: {
    results: DpRequestId.DpSearch,
    filters: DpRequestId.DpFilters,
    status: DpRequestId.DpStatus,
  },
  [DpSearchAndFiltersRequestIdType.Open]: {
    results: DpRequestId.OpenDpSearch,
    filters: DpRequestId.OpenDpFilters,
    status: DpRequestId.OpenDpStatus,
  },
  [DpSearchAndFiltersRequestIdType.Filters]: {
    results: DpFiltersRequestId.DpSearch,
    filters: DpFiltersRequestId.DpFilters,
    status: DpFiltersRequestId.DpStatus,
  },
  [DpSearchAndFiltersRequestIdType.Map]: {
    results: DpRequestId.DpMapSearch,
    filters: DpRequestId.DpMapFilters,
    status: DpRequestId.DpMapStatus,
  },
};

export const FlashSalesRequestId = {
  Search: 'flash_sales_search',
  Filter: 'flash_sales_filter',
  Status: 'flash_sales_status',
} as const;
export type FlashSalesRequestId = (typeof FlashSalesRequestId)[keyof typeof FlashSalesRequestId];

export const FlashSalesSearchAndFiltersRequestIds: SearchRequestIds = {
  results: FlashSalesRequestId.Search,
  filters: FlashSalesRequestId.Filter,
  status: FlashSalesRequestId.Status,
};
