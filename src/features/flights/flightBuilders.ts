import type {
  AvailabilityReply,
  FareReply,
  FlightReply,
  LegReply,
  SegmentReply,
} from './backEnd/availabilityReply';
import {
  FlightFilterAirlines,
  FlightFilterAirports,
  FlightFilterBaggage,
  FlightFilterBudget,
  FlightFilterStops,
  FlightFilters,
  FlightFilterTimes,
} from './flightFilters';
import type {
  FlightOffer,
  FlightOfferBaggage,
  FlightOfferLeg,
  FlightOfferPrice,
  FlightOfferSegment,
} from './flightRecords';
import { SearchOptions } from './flightRecords';

// For tests: a direct flight from Rome to London, as the app keeps it and as the back end tells it.

export const aFlightSegment = (changes: Partial<FlightOfferSegment> = {}): FlightOfferSegment => ({
  departureTime: '2027-03-07T10:00:00',
  departureIataCode: 'FCO',
  departureAirportName: 'Fiumicino',
  arrivalTime: '2027-03-07T11:35:00',
  arrivalIataCode: 'LHR',
  arrivalAirportName: 'Heathrow',
  flightNumber: '553',
  flightClass: 'Economy',
  airlineCode: 'BW',
  airlineName: 'Britannic Airways',
  duration: 155,
  hasSeatsDisclaimer: false,
  ...changes,
});

const cabinBag: FlightOfferBaggage = { smallItem: true, carryOn: true, checked: false };

export const aFlightLeg = (changes: Partial<FlightOfferLeg> = {}): FlightOfferLeg => ({
  segments: [aFlightSegment()],
  duration: 155,
  displayValue: '€62.00',
  isReturn: false,
  baggage: cabinBag,
  ...changes,
});

/** The flight back, two days later. */
export const aReturnLeg = (changes: Partial<FlightOfferLeg> = {}): FlightOfferLeg =>
  aFlightLeg({
    segments: [
      aFlightSegment({
        departureTime: '2027-03-09T18:20:00',
        departureIataCode: 'LHR',
        departureAirportName: 'Heathrow',
        arrivalTime: '2027-03-09T21:50:00',
        arrivalIataCode: 'FCO',
        arrivalAirportName: 'Fiumicino',
        flightNumber: '552',
      }),
    ],
    isReturn: true,
    ...changes,
  });

export const aFlightPrice = (changes: Partial<FlightOfferPrice> = {}): FlightOfferPrice => ({
  typeCode: 'STD',
  currencyCode: 'EUR',
  amountAsNumber: 12350,
  decimalDigits: 2,
  displayTotalValue: '€125.50',
  displayTotalValueRounded: '€126',
  displayValue: '€123.50',
  displayValueRounded: '€124',
  netPrice: { amount: 120.5, currency: 'EUR' },
  ...changes,
});

export const aFlightOffer = (changes: Partial<FlightOffer> = {}): FlightOffer => ({
  outbound: aFlightLeg(),
  inbound: null,
  priceToShow: aFlightPrice(),
  otherPrices: [],
  mac: 'offer-1',
  requestId: 'request-1',
  hasDifferentInboundArrivalAirport: false,
  hasDifferentInboundDepartureAirport: false,
  ...changes,
});

export const someSearchOptions = (changes: Partial<SearchOptions> = {}): SearchOptions => ({
  ...new SearchOptions(new FlightFilters('best_trip.asc', false), 1, 3, 40, 40, 12350, 18900),
  ...changes,
});

/** An entry of a filter. */
export const anItem = <K extends string>(key: K, selected = false) => ({
  key,
  title: key as string,
  selected,
});

const choice = <K extends string>(key: K, title: string) => ({ ...anItem(key), title });

const stops = () => [
  choice('direct', 'Direct'),
  choice('oneStop', '1 stop'),
  choice('twoOrMore', '2 or more stops'),
];
const romanAirports = () => [choice('CIA', 'CIA · Ciampino'), choice('FCO', 'FCO · Fiumicino')];

const departures = (from: string, to: string) => ({ from, to, fromSelected: null, toSelected: null });

/** Everything that a round trip can be filtered by, with nothing chosen. */
export const someFlightFilters = (changes: Parameters<FlightFilters['with']>[0] = {}): FlightFilters =>
  new FlightFilters(
    'best_trip.asc',
    false,
    new FlightFilterStops(stops(), stops(), { min: 95, max: 1430, value: 1430 }),
    new FlightFilterAirlines([choice('BW', 'Britannic Airways'), choice('RF', 'Rheinflug')]),
    new FlightFilterTimes(departures('06.15', '22.40'), departures('05.30', '23.10'), {
      min: 95,
      max: 1290,
      value: 1290,
    }),
    new FlightFilterAirports(
      false,
      romanAirports(),
      [choice('LHR', 'LHR · Heathrow')],
      [choice('LHR', 'LHR · Heathrow')],
      romanAirports(),
    ),
    new FlightFilterBaggage([choice('cabin', 'Cabin bag incl.'), choice('checked', 'Checked bag incl.')]),
    new FlightFilterBudget(euros(12350), euros(52312)),
  ).with(changes);

export const euros = (amountAsNumber: number) => ({
  currencyCode: 'EUR',
  amountAsNumber,
  decimalDigits: 2,
});

export const aSegmentReply = (changes: Partial<SegmentReply> = {}): SegmentReply => ({
  departureTime: '2027-03-07T10:00:00',
  departureAirportCode: 'FCO',
  departureAirportName: 'Fiumicino',
  arrivalTime: '2027-03-07T11:35:00',
  arrivalAirportCode: 'LHR',
  arrivalAirportName: 'Heathrow',
  flightNumber: '553',
  transportClass: 'Economy',
  displayAirlineCode: 'BW',
  displayAirlineName: 'Britannic Airways',
  duration: 155,
  ...changes,
});

export const aLegReply = (changes: Partial<LegReply> = {}): LegReply => ({
  duration: 155,
  baggage: { hand: { included: true }, hold: { included: false } },
  bundlePrices: {
    selected: { amount: { perPassenger: euros(5000) }, taxes: { perPassenger: { amountAsNumber: 1200 } } },
  },
  segments: [aSegmentReply()],
  ...changes,
});

export const aFareReply = (amountAsNumber = 12350, code?: string): FareReply => ({
  code,
  price: {
    amount: { perPassenger: euros(amountAsNumber) },
    discount: { perPassenger: { amountAsNumber: -500 } },
    fees: { paymentMethod: { amountAsNumber: 700 } },
    netPrice: { amount: 120.5, currency: 'EUR' },
  },
});

export const aFlightReply = (changes: Partial<FlightReply> = {}): FlightReply => ({
  tripId: { mac: 'offer-1', requestId: 'request-1' },
  itinerary: [{ legOptions: [aLegReply()] }],
  bundles: { selected: aFareReply(), selectables: [] },
  ...changes,
});

export const anAvailabilityReply = (changes: Partial<AvailabilityReply> = {}): AvailabilityReply => ({
  flights: [aFlightReply()],
  searchOptions: {
    page: 1,
    sortby: 'best_trip.asc',
    pricesBySorting: [{ sortingName: 'price.asc', price: { amountAsNumber: 12350 } }],
  },
  numberOfPages: 3,
  numberOfResults: 40,
  numberOfResultsAfterFiltering: 38,
  dataRegistry: {
    airlines: [{ code: 'BW', name: 'Britannic Airways' }],
    airportCities: [
      { cityName: 'Rome', cityAirports: [{ code: 'FCO', name: 'Fiumicino' }] },
      { cityName: 'London', cityAirports: [{ code: 'LHR', name: 'Heathrow' }] },
    ],
  },
  ...changes,
});
