import type { AppliedFilters } from '../../features/hotels/hotelFilters';
import type { HotelSearchPreferences } from '../../features/search/model/searchRecords';

/** Sort orders, as the search back end knows them. */
export const HotelSortValue = {
  Recommended: 'recommended',
  PriceAsc: 'price_asc',
  PriceDesc: 'price_desc',
  CategoryAsc: 'category_asc',
  CategoryDesc: 'category_desc',
  TopReviewed: 'top_reviewed',
  DistanceCity: 'distance_city',
} as const;
export type HotelSortValue = (typeof HotelSortValue)[keyof typeof HotelSortValue];

export const DpSortValue = { ...HotelSortValue, DistanceAirport: 'distance_airport' } as const;
export type DpSortValue = (typeof DpSortValue)[keyof typeof DpSortValue];

export type Coordinates = { latitude: number; longitude: number };
export type MapBounds = { ne: Coordinates; sw: Coordinates };

type SearchOptionsWith<Sort> = {
  sort: Sort;
  pagination: {
    /** Index of the first result to fetch. */
    offset: number;
    totalNumberOfResults: number;
  };
  appliedFilters: AppliedFilters;
  isUserAuthorized: boolean;
  mapOptions: { mapBounds?: MapBounds; limit?: number; highlightHotelId?: string };
  /** How the back end groups the results by destination. */
  group?: number;
};
export type HotelSearchOptions = SearchOptionsWith<HotelSortValue>;
export type DpSearchOptions = SearchOptionsWith<DpSortValue>;

export const defaultHotelSearchOptions: HotelSearchOptions = {
  sort: HotelSortValue.Recommended,
  pagination: { offset: 0, totalNumberOfResults: 0 },
  appliedFilters: {},
  isUserAuthorized: false,
  mapOptions: { mapBounds: undefined },
  group: undefined,
};

export const defaultDpSearchOptions: DpSearchOptions = {
  ...defaultHotelSearchOptions,
  sort: DpSortValue.Recommended,
};

/** Preferences before the first search: only the rooms and the start of the search are sure. */
export type InitialPreferences<P extends HotelSearchPreferences> = Partial<P> &
  Pick<P, 'rooms' | 'vtSubSource'>;

/** The tracking identifiers of a search. */
export type SearchTrackingFields = { appSearchId?: string; searchId?: string };
