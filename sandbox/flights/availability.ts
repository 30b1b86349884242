import type {
  AvailabilityReply,
  FareReply,
  FlightReply,
  LegReply,
  SegmentReply,
} from '../../src/features/flights/backEnd/availabilityReply';
import { FlightSortingStrategy } from '../../src/features/flights/flightFilterVocabulary';
import type { City } from '../world/cities';
import { cityName } from '../world/geography';
import type { Language } from '../world/languages';
import { type Cents, cabinName } from './fares';
import { type Choice, describeFilters, matches } from './filters';
import type { FlightSearch } from './flightSearches';
import { inMarket } from './market';
import { effortOf, type Offer, type PricedWay } from './offers';
import { commissionOf, FareCode, priceFor } from './prices';
import type { Flight } from './timetable';

const TAXES = 0.22;
const NET = 0.97;

const rankings: Record<FlightSortingStrategy, (offer: Offer) => number> = {
  [FlightSortingStrategy.best]: effortOf,
  [FlightSortingStrategy.fastest]: ({ minutes }) => minutes,
  [FlightSortingStrategy.cheapest]: ({ price }) => price,
};

function sortOffers(offers: readonly Offer[], strategy: FlightSortingStrategy): Offer[] {
  const rank = rankings[strategy];
  return [...offers].sort((one, other) => rank(one) - rank(other) || one.price - other.price);
}

/** The price of an offer in each kind of fare, the chosen one first. */
function describeFares({ market }: FlightSearch, offer: Offer, chosen: FareCode): FareReply[] {
  const codes = Object.values(FareCode).sort((code) => (code === chosen ? -1 : 1));
  return codes.map((code) => {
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

function describeWay(search: FlightSearch, offer: Offer, way: PricedWay, price: Cents): LegReply {
  const taxes = Math.round(price * TAXES);
  return {
    duration: way.minutes,
    baggage: { hand: { included: offer.hasCabinBag }, hold: { included: offer.hasCheckedBag } },
    bundlePrices: {
      selected: {
        amount: { perPassenger: inMarket(search.market, price - taxes) },
        taxes: { perPassenger: inMarket(search.market, taxes) },
      },
    },
    segments: way.flights.map((flight) => describeSegment(search, flight)),
  };
}

const offerId = ({ offers }: FlightSearch, offer: Offer) => `offer-${offers.indexOf(offer) + 1}`;

export const findOffer = (search: FlightSearch, id: string) =>
  search.offers.find((offer) => offerId(search, offer) === id);

export function describeOffer(search: FlightSearch, offer: Offer, fare: FareCode): FlightReply {
  const [selected, ...selectables] = describeFares(search, offer, fare);
  const commission = commissionOf(offer);
  const flights = priceFor(offer, fare) - commission;
  const whole = offer.ways.reduce((sum, { price }) => sum + price, 0);
  return {
    tripId: { mac: offerId(search, offer), requestId: search.id },
    itinerary: offer.ways.map((way) => ({
      legOptions: [describeWay(search, offer, way, Math.round((flights * way.price) / whole))],
    })),
    bundles: { selected, selectables },
    prices: { selected: { price: { receipt: { agencyCommission: inMarket(search.market, commission) } } } },
  };
}

function describeCity(city: City, language: Language) {
  return {
    cityName: cityName(city, language),
    cityAirports: city.airports.map(({ iata, name }) => ({ code: iata, name })),
  };
}

export interface PageRequest {
  page: number;
  pageSize: number;
  sortby: FlightSortingStrategy;
  filters: Choice;
}

/** One page of the offers of a search, sorted and filtered. */
export function describePage(search: FlightSearch, request: PageRequest): AvailabilityReply {
  const { page, pageSize, sortby, filters } = request;
  const { offers, market, trip } = search;
  const fare = filters.global?.plusPrices?.selected ? FareCode.plus : FareCode.standard;
  const priceOf = (offer: Offer) => inMarket(market, priceFor(offer, fare));
  const found = sortOffers(offers, sortby).filter((offer) => matches(offer, filters, priceOf));
  const flown = offers.flatMap(({ ways }) =>
    ways.flatMap(({ flights }) => flights.map(({ airline }) => airline)),
  );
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
      airlines: [...new Set(flown)].map(({ code, name }) => ({ code, name })),
      airportCities: [trip.origins[0], trip.destinations[0]].map(({ city }) =>
        describeCity(city, market.language),
      ),
    },
  };
}
