/** How many hotels each choice of a filter would leave, by the choice's code. A missing code stands for none. */
export type FilterCounters = { readonly [code: string]: number | undefined };

/** Prices are totals of the stay; the diagram counts hotels from the lowest to the highest price. */
export type PriceFilter = { from: number; to: number; diagram: number[] };

/** The filters that the back end offers for a hotel or package search. */
export type AvailableFilters = {
  commonFilters: {
    promotions?: { flashSales?: number; selVane?: number; velaMaskHotel?: number };
    price: PriceFilter;
    stars?: FilterCounters;
    rating?: FilterCounters;
    propertyType?: FilterCounters;
    facilities?: FilterCounters;
    meals?: FilterCounters;
    freeCancellation: number;
  };
  liveSearchFilters: Record<string, never>;
};

/** The filters that the traveller chose. A switch that is off and an empty list choose nothing. */
export type AppliedFilters = {
  flashSales?: boolean;
  velaMaskHotel?: boolean;
  selVane?: boolean;
  freeCancellation?: boolean;
  /** Lowest and highest price. */
  budget?: [number, number];
  hotelStars?: number[];
  rating?: string[];
  accommodationType?: string[];
  accommodationFacilities?: string[];
  mealPlans?: string[];
  appOnlyPrice?: boolean;
  /** Only for packages. */
  direct?: boolean;
};
