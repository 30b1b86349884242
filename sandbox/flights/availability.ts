/*
 * Turns the stored offers of a search into the replies that the flight client reads. A page is
 * made by sorting all offers, filtering them, cutting out a slice and describing each offer left
 * in it. The amounts shown start from a price or a commission in cents that goes through inMarket,
 * so filters, sort prices and fares speak of the same currency. The id of an offer is its place in
 * the stored list, which is why nothing here may reorder that list.
 */
import type {
  AvailabilityReply,
  FareReply,
  FlightReply,
  LegReply,
  SegmentReply,
} from '../../src/features/flights/backEnd/availabilityReply';
import { FlightSortingStrategy, type PriceAmount } from '../../src/features/flights/flightFilterVocabulary';
import type { City } from '../world/cities';
import { placeName } from '../world/geography';
import type { Language } from '../world/languages';
import { cabinName } from './fares';
import { type Choice, describeFilters, listAirlines, matches } from './filters';
import type { FlightSearch } from './flightSearches';
import { inMarket } from './market';
import { effortOf, type Offer, type PricedWay } from './offers';
import { commissionOf, FareCode, priceFor } from './prices';
import type { Flight } from './timetable';

/**
 * The share of a way's price that is shown as taxes. It is taken out of the price, not put on top.
 */
const TAXES = 0.22;
const NET = 0.97;

/**
 * Smaller ranks come first. The Record type demands a ranking for each strategy.
 */
const rankings: Record<FlightSortingStrategy, (offer: Offer) => number> = {
  [FlightSortingStrategy.best]: effortOf,
  [FlightSortingStrategy.fastest]: ({ minutes }) => minutes,
  [FlightSortingStrategy.cheapest]: ({ price }) => price,
};

/**
 * Sorts a copy, since offer ids depend on the stored order. Equal ranks are settled by the lower
 * price, and offers equal in both keep their stored order.
 */
function sortOffers(offers: readonly Offer[], strategy: FlightSortingStrategy): Offer[] {
  const rank = rankings[strategy];
  return [...offers].sort((one, other) => rank(one) - rank(other) || one.price - other.price);
}

/** The price of an offer in each kind of fare, the chosen one first. */
function describeFares({ market }: FlightSearch, offer: Offer, chosen: FareCode): FareReply[] {
  const others = Object.values(FareCode).filter((code) => code !== chosen);
  return [chosen, ...others].map((code) => {
    // The price stays in hundredths, while netPrice is given in whole units: 10000 becomes 9700 by
    // NET and then 97.
    const price = inMarket(market, priceFor(offer, code));
    return {
      code,
      price: {
        amount: { perPassenger: price },
        discount: { perPassenger: { amountAsNumber: 0 } },
        fees: { paymentMethod: { amountAsNumber: 0 } },
        netPrice: { amount: Math.round(price.amountAsNumber * NET) / 100, currency: price.currencyCode },
      },
    };
  });
}

/**
 * Each time is read on the clock of its own airport, so the difference between the two need not be
 * the duration, which is given separately.
 */
function describeSegment({ trip }: FlightSearch, flight: Flight): SegmentReply {
  const { airline, from, to, departsAt, arrivesAt } = flight;
  return {
    departureTime: from.clock.show(departsAt),
    departureAirportCode: from.iata,
    departureAirportName: from.name,
    arrivalTime: to.clock.show(arrivesAt),
    arrivalAirportCode: to.iata,
    arrivalAirportName: to.name,
    flightNumber: flight.number,
    transportClass: cabinName(flight, trip.cabin),
    displayAirlineCode: airline.code,
    displayAirlineName: airline.name,
    duration: flight.minutes,
  };
}

function describeWay(search: FlightSearch, offer: Offer, way: PricedWay, price: PriceAmount): LegReply {
  // Only the taxes are rounded and the rest is what remains, so both add up to the price: 10001
  // gives 2200 and 7801.
  const taxes = Math.round(price.amountAsNumber * TAXES);
  return {
    duration: way.minutes,
    baggage: { hand: { included: offer.hasCabinBag }, hold: { included: offer.hasCheckedBag } },
    bundlePrices: {
      selected: {
        amount: { perPassenger: { ...price, amountAsNumber: price.amountAsNumber - taxes } },
        taxes: { perPassenger: { ...price, amountAsNumber: taxes } },
      },
    },
    segments: way.flights.map((flight) => describeSegment(search, flight)),
  };
}

/**
 * Looks the offer up by identity, so it has to be the very object from the search. A copy would
 * not be found and would become "offer-0".
 */
const offerId = ({ offers }: FlightSearch, offer: Offer) => `offer-${offers.indexOf(offer) + 1}`;

/**
 * Works out the ids again instead of storing them, and gives undefined for an id that no offer
 * has.
 */
export const findOffer = (search: FlightSearch, id: string) =>
  search.offers.find((offer) => offerId(search, offer) === id);

export function describeOffer(search: FlightSearch, offer: Offer, fare: FareCode): FlightReply {
  const [selected, ...selectables] = describeFares(search, offer, fare);
  const total = inMarket(search.market, priceFor(offer, fare));
  const commission = inMarket(search.market, commissionOf(offer));
  // The commission comes off before the ways share the rest, so the ways and the commission
  // together give the total.
  const flights = total.amountAsNumber - commission.amountAsNumber;
  const whole = offer.ways.reduce((sum, { price }) => sum + price, 0);
  // Shares by the ways' own prices: 10000 over ways of 3000 and 6000 gives 3333 out and 6667 back.
  // With a single way the whole amount goes to it.
  const out = Math.round((flights * offer.ways[0].price) / whole);
  // The way back takes what is left, so that nothing is lost by rounding.
  const shares = [out, flights - out];
  return {
    tripId: { mac: offerId(search, offer), requestId: search.id },
    itinerary: offer.ways.map((way, index) => ({
      legOptions: [describeWay(search, offer, way, { ...total, amountAsNumber: shares[index] })],
    })),
    bundles: { selected, selectables },
    prices: { selected: { price: { receipt: { agencyCommission: commission } } } },
  };
}

function describeCity(city: City, language: Language) {
  return {
    cityName: placeName(city, language),
    cityAirports: city.airports.map(({ iata, name }) => ({ code: iata, name })),
  };
}

export interface PageRequest {
  /**
   * Counted from 1: page 2 of 15 takes the offers at positions 15 to 29.
   */
  page: number;
  pageSize: number;
  sortby: FlightSortingStrategy;
  filters: Choice;
}

/** One page of the offers of a search, sorted and filtered. */
export function describePage(search: FlightSearch, request: PageRequest): AvailabilityReply {
  const { page, pageSize, sortby, filters } = request;
  const { offers, market, trip } = search;
  // The fare chosen here decides every price on the page, including those that the price filter
  // compares and offers as its range.
  const fare = filters.global?.plusPrices?.selected ? FareCode.plus : FareCode.standard;
  const priceOf = (offer: Offer) => inMarket(market, priceFor(offer, fare));
  const found = sortOffers(offers, sortby).filter((offer) => matches(offer, filters, priceOf));
  // A page behind the last one has no flights but is still a full reply. Sort prices and filter
  // ranges come from all offers, not from those found, so they stay put while a traveller filters.
  // Both read the first offer, so the search needs at least one.
  return {
    flights: found
      .slice((page - 1) * pageSize, page * pageSize)
      .map((offer) => describeOffer(search, offer, fare)),
    searchOptions: {
      page,
      sortby,
      pricesBySorting: Object.values(FlightSortingStrategy).map((strategy) => ({
        sortingName: strategy,
        price: priceOf(sortOffers(offers, strategy)[0]),
      })),
      filters: describeFilters(offers, filters, priceOf),
    },
    numberOfPages: Math.ceil(found.length / pageSize),
    numberOfResults: offers.length,
    numberOfResultsAfterFiltering: found.length,
    dataRegistry: {
      airlines: listAirlines(offers).map(({ code, name }) => ({ code, name })),
      airportCities: [trip.origins[0], trip.destinations[0]].map(({ city }) =>
        describeCity(city, market.language),
      ),
    },
  };
}
