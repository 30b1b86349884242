/** Names the tab of a filter, its chip and its category in analytics. */
export const FilterType = {
  sort: 'sort',
  stops: 'stops',
  airlines: 'airlines',
  times: 'times',
  airports: 'airports',
  baggage: 'baggage',
  budget: 'budget',
} as const;
export type FilterType = (typeof FilterType)[keyof typeof FilterType];

/** In the order in which they are offered. */
export const FlightSortingStrategy = {
  best: 'best_trip.asc',
  fastest: 'duration.asc',
  cheapest: 'price.asc',
} as const;
export type FlightSortingStrategy = (typeof FlightSortingStrategy)[keyof typeof FlightSortingStrategy];

export const FlightFilterStopType = { direct: 'direct', oneStop: 'oneStop', twoOrMore: 'twoOrMore' } as const;
export type FlightFilterStopType = (typeof FlightFilterStopType)[keyof typeof FlightFilterStopType];

export type SelectableItem<K extends string = string> = {
  /** The back end's code: of an airline, an airport, a kind of stop or of baggage. */
  key: K;
  title: string;
  selected?: boolean;
};

/** Minutes. The value is the upper bound that the traveller has chosen. */
export type RangeItem = { min: number; max: number; value: number };

/** Times of day such as "06.15". Without a choice the selected ones are null. */
export type TimeRangeItem = {
  from: string;
  to: string;
  fromSelected: string | null;
  toSelected: string | null;
};

/** A whole number in minor units: 12345 with two decimal digits is 123.45. */
export type PriceAmount = { amountAsNumber: number; currencyCode: string; decimalDigits: number };
