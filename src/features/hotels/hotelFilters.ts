/** The filters that the back end offers for a hotel or package search. */
export type AvailableFilters = { commonFilters: object; liveSearchFilters: object };

/** The filters that the traveller chose. */
export type AppliedFilters = {
  flashSales?: boolean;
  velaMaskHotel?: boolean;
  selVane?: boolean;
  freeCancellation?: boolean;
  /** Lowest and highest price. */
  budget?: [number, number];
  hotelStars?: string[];
  rating?: string[];
  accommodationType?: string[];
  accommodationFacilities?: string[];
  mealPlans?: string[];
  appOnlyPrice?: boolean;
};
