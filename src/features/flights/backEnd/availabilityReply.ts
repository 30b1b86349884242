import { isRecord } from '../../../core/isRecord';
import { withoutNulls } from '../../../core/withoutNulls';
import type { FlightSortingStrategy, PriceAmount } from '../flightFilterVocabulary';

type PerPassenger<T> = { perPassenger: T };

export type FareReply = {
  code?: string;
  price: {
    amount: PerPassenger<PriceAmount>;
    discount: PerPassenger<Pick<PriceAmount, 'amountAsNumber'>>;
    fees: { paymentMethod: Pick<PriceAmount, 'amountAsNumber'> };
    netPrice: { amount: number; currency: string };
  };
};

export type SegmentReply = {
  departureTime: string;
  departureAirportCode: string;
  departureAirportName: string;
  arrivalTime: string;
  arrivalAirportCode: string;
  arrivalAirportName: string;
  flightNumber?: string | null;
  transportClass: string;
  displayAirlineCode: string;
  displayAirlineName: string;
  duration: number;
};

export type LegReply = {
  duration: number;
  baggage: { hand: { included: boolean }; hold: { included: boolean } };
  bundlePrices: {
    selected: {
      amount: PerPassenger<PriceAmount>;
      taxes: PerPassenger<Pick<PriceAmount, 'amountAsNumber'>>;
    };
  };
  segments: SegmentReply[];
};

export type FlightReply = {
  tripId: { mac: string; requestId: string };
  /** The way out and, for a round trip, the way back. */
  itinerary: { legOptions: LegReply[] }[];
  bundles: { selected: FareReply; selectables: FareReply[] };
  prices?: { selected?: { price?: { receipt?: { agencyCommission?: PriceAmount } } } };
};

/** A filter's offer and choice. */
export type Choice<T> = { available?: T[]; selected?: T[] };
export type DurationRange = { available?: { from: number; to: number }; selected?: { to?: number } };
type TimeWindow = { from: string; to: string };

export type WayFiltersReply = {
  stops?: Choice<string>;
  departureTimeRanges?: Choice<TimeWindow>;
  departureLocations?: Choice<string>;
  arrivalLocations?: Choice<string>;
};

/** A section that is missing is not offered. */
export type FiltersReply = {
  global?: {
    plusPrices?: { selected: boolean };
    providers?: Choice<string>;
    closedPath?: { selected?: boolean };
    baggage?: Choice<string>;
    price?: {
      available?: { from?: PriceAmount; to?: PriceAmount };
      selected?: { from?: PriceAmount | null; to?: PriceAmount | null };
    };
    stopDuration?: DurationRange;
    wayDuration?: DurationRange;
  };
  ways?: WayFiltersReply[];
};

export type SearchOptionsReply = {
  page: number;
  sortby: FlightSortingStrategy;
  pricesBySorting: { sortingName: string; price?: Pick<PriceAmount, 'amountAsNumber'> }[];
  filters?: FiltersReply;
};

export type DataRegistryReply = {
  airlines?: { code: string; name?: string }[];
  /** The city of the origin, then that of the destination. */
  airportCities: { cityName: string; cityAirports?: { code: string; name: string }[] }[];
};

/** One page of offers, as far as the app reads it. */
export type AvailabilityReply = {
  flights?: FlightReply[];
  searchOptions: SearchOptionsReply;
  numberOfPages: number;
  numberOfResults: number;
  numberOfResultsAfterFiltering: number;
  dataRegistry: DataRegistryReply;
};

function isAvailabilityReply(body: unknown): body is AvailabilityReply {
  return (
    isRecord(body) &&
    isRecord(body.searchOptions) &&
    Array.isArray(body.searchOptions.pricesBySorting) &&
    isRecord(body.dataRegistry) &&
    Array.isArray(body.dataRegistry.airportCities)
  );
}

/** Tells a page of offers from anything else. An offer that lacks a part is left out where it is adapted. */
export function readAvailabilityReply(body: unknown): AvailabilityReply {
  const reply = withoutNulls(body);
  if (!isAvailabilityReply(reply)) {
    throw new Error('The reply is no page of flights');
  }
  return reply;
}
