import type { FlightSortingStrategy, PriceAmount } from '../flightFilterVocabulary';

export type AvailabilityRequestSelectedCodesFilter = { selected: string[] };
export type AvailabilityRequestProvidersFilter = { selected: string[] };
export type AvailabilityRequestServicesFilter = { selected: string[] };
export type AvailabilityRequestBooleanFilter = { selected: boolean };
/** Minutes. Without a choice the whole range counts, like the range of prices. */
export type AvailabilityRequestStopDurationFilter = { selected?: { to: number } };
export type AvailabilityRequestWayDurationFilter = { selected?: { to: number } };
export type AvailabilityRequestBudgetFilter = { selected?: { from?: PriceAmount; to?: PriceAmount } };
/** Times of day such as "06.15". */
export type AvailabilityRequestDepartureTimesFilter = { selected: { from: string; to: string }[] };

export type AvailabilityRequestGlobalFilters = {
  providers: AvailabilityRequestProvidersFilter;
  stopDuration: AvailabilityRequestStopDurationFilter;
  wayDuration: AvailabilityRequestWayDurationFilter;
  services: AvailabilityRequestServicesFilter;
  /** Leave from and return to the same airport. */
  closedPath: AvailabilityRequestBooleanFilter;
  plusPrices: AvailabilityRequestBooleanFilter;
  baggage: AvailabilityRequestSelectedCodesFilter;
  price: AvailabilityRequestBudgetFilter;
};

export type AvailabilityRequestWayFilters = {
  stops: AvailabilityRequestSelectedCodesFilter;
  departureTimeRanges: AvailabilityRequestDepartureTimesFilter;
  departureLocations: AvailabilityRequestSelectedCodesFilter;
  arrivalLocations: AvailabilityRequestSelectedCodesFilter;
};

export enum AvailabilityRequestWayFiltersType {
  outbound = 0,
  inbound = 1,
}

export type AvailabilityRequestFilters = {
  global: AvailabilityRequestGlobalFilters;
  /** Two, also for a one-way trip. */
  ways: [AvailabilityRequestWayFilters, AvailabilityRequestWayFilters];
};

export type AvailabilityRequestParameters = {
  /** Counted from 1. */
  page: number;
  pageSize: number;
  sortby: FlightSortingStrategy;
  filters: AvailabilityRequestFilters;
};
