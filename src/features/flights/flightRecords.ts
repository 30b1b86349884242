import type { FlightFilters } from './flightFilters';
import type { PriceAmount } from './flightFilterVocabulary';

// Packages show their flights in the same records, without the fields that are optional here.

export type FlightOfferSegment = {
  /** Like the arrival's, a wall-clock time of its airport, such as "2027-03-07T10:00:00". */
  departureTime: string;
  departureIataCode: string;
  departureAirportName: string;
  arrivalTime: string;
  arrivalIataCode: string;
  arrivalAirportName: string;
  flightNumber: string;
  flightClass: string;
  airlineCode: string;
  airlineName: string;
  /** Minutes. */
  duration?: number;
  /** Seats are given at check-in. */
  hasSeatsDisclaimer: boolean;
};

export type FlightOfferBaggage = { smallItem: true; carryOn: boolean; checked: boolean };

export type FlightOfferLeg = {
  /** In flight order. */
  segments: FlightOfferSegment[];
  /** Minutes. */
  duration: number;
  /** Price of the leg per passenger, taxes included. */
  displayValue?: string;
  isReturn: boolean;
  /** Such as "+1"; absent when the flight lands on the day it leaves. */
  dayDifferenceToDisplay?: string;
  baggage?: FlightOfferBaggage;
};

/** The amount is that of one passenger. */
export type FlightOfferPrice = PriceAmount & {
  /** "STD" or the code of the paid membership. */
  typeCode: string;
  /** Price, discount and fee of the payment method, per passenger. */
  displayTotalValue: string;
  displayTotalValueRounded: string;
  displayValue: string;
  displayValueRounded: string;
  netPrice: { amount: number; currency: string };
};

export type FlightOfferAgencyCommission = PriceAmount & {
  displayValue: string;
  displayValueRounded: string;
};

/** A flight that can be booked. */
export type FlightOffer = {
  outbound: FlightOfferLeg;
  /** Null for a one-way trip. */
  inbound: FlightOfferLeg | null;
  priceToShow: FlightOfferPrice;
  otherPrices: FlightOfferPrice[];
  agencyCommission?: FlightOfferAgencyCommission;
  /** The back end's identifier, unique within a result list. */
  mac: string;
  requestId: string;
  /** The return lands elsewhere than the trip began. */
  hasDifferentInboundArrivalAirport?: boolean;
  /** The return leaves from elsewhere than the outbound flight landed. */
  hasDifferentInboundDepartureAirport?: boolean;
};

/** What packages, whose flights have no price of their own, tell of theirs too. */
export type FlightTrip = Pick<
  FlightOffer,
  'outbound' | 'inbound' | 'hasDifferentInboundArrivalAirport' | 'hasDifferentInboundDepartureAirport'
>;

export class TripCities {
  constructor(
    readonly origin: string,
    readonly destination: string,
  ) {}
}

export class SearchOptions {
  constructor(
    readonly filters: FlightFilters,
    /** Counted from 1. */
    readonly currentPage?: number,
    readonly numberOfPages?: number,
    readonly results?: number,
    readonly resultsAfterFiltering?: number,
    /** Minor units, like the next one. */
    readonly cheapestPriceAmount?: number,
    readonly fastestPriceAmount?: number,
  ) {}
}

/** One page of flight results. */
export class FlightAvailability {
  constructor(
    readonly tripCities: TripCities,
    readonly flights: FlightOffer[],
    readonly searchOptions: SearchOptions,
    /** The search that the page belongs to. */
    readonly id: string,
  ) {}
}
