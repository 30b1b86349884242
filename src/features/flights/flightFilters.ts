/** The sort order and the filters of a flight search. */
export type FlightFilters = {
  sortingStrategy: string;
  /** Null when the back end offers no prices for members. */
  showPlusPrices: boolean | null;
};
