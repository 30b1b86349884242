import { getLocalizedValueFor, getLocalizedWithPlaceHoldersValueFor } from '../../../localization/localize';
import type { TranslationKey } from '../../../localization/translationKey';
import type { IconName } from '../../../ui/components/icons/icons';
import type { PriceAmount } from '../flightFilterVocabulary';
import type {
  FlightOffer,
  FlightOfferLeg,
  FlightOfferPrice,
  FlightOfferSegment,
  FlightTrip,
  SearchOptions,
} from '../flightRecords';

const AIRLINES_WITH_SEATS_AT_CHECK_IN: readonly string[] = ['VS'];

type Segments = readonly FlightOfferSegment[];
type Leg = Pick<FlightOfferLeg, 'segments' | 'baggage'>;
type OptionalLeg = Leg | null | undefined;

/** Why a card stands out, as a text key and a picture. */
type CardHighlight = { shouldHighlight: boolean; copy?: TranslationKey; icon?: IconName };

const cheapest: CardHighlight = {
  shouldHighlight: true,
  copy: 'flights_app.trip_search.results.cheapest',
  icon: 'cheapest',
};
const fastest: CardHighlight = {
  shouldHighlight: true,
  copy: 'flights_app.trip_search.results.fastest',
  icon: 'fastest',
};

const departureAirport = ({ departureIataCode, departureAirportName }: FlightOfferSegment) =>
  `(${departureIataCode}) ${departureAirportName}`;
const arrivalAirport = ({ arrivalIataCode, arrivalAirportName }: FlightOfferSegment) =>
  `(${arrivalIataCode}) ${arrivalAirportName}`;

/** Questions about a flight offer. */
export const flightHelper = {
  getFirstSegment: (segments: Segments) => segments[0],
  getLastSegment: (segments: Segments) => segments[segments.length - 1],
  getSegmentsNumberOfStops: (segments: Segments) => segments.length - 1,
  isDirect: (segments: Segments) => flightHelper.getSegmentsNumberOfStops(segments) === 0,

  /** In major units. */
  getFlightPriceValue: ({ amountAsNumber, decimalDigits }: PriceAmount) =>
    amountAsNumber / 10 ** decimalDigits,

  getFlightPriceBasedOnType<Price extends { typeCode: string } = FlightOfferPrice>(
    typeCode: string,
    flight: { priceToShow: Price; otherPrices: Price[] } | null | undefined,
  ): Price | undefined {
    const prices = flight ? [flight.priceToShow, ...(flight.otherPrices ?? [])] : [];
    return prices.find((price) => price?.typeCode === typeCode);
  },

  hasSeatsDisclaimer: (airlineCode: string) => AIRLINES_WITH_SEATS_AT_CHECK_IN.includes(airlineCode),

  /** Both go by price: "fastest" is every offer that costs what the fastest one does. */
  shouldHighlightCard(
    { priceToShow }: Pick<FlightOffer, 'priceToShow'>,
    { cheapestPriceAmount, fastestPriceAmount }: SearchOptions,
  ): CardHighlight {
    const amount = priceToShow?.amountAsNumber;
    if (amount === undefined || (amount !== cheapestPriceAmount && amount !== fastestPriceAmount)) {
      return { shouldHighlight: false };
    }
    return amount === cheapestPriceAmount ? cheapest : fastest;
  },

  /** The return lands elsewhere than the trip began. */
  hasDifferentArrivalAirport: (outbound: Leg, inbound: OptionalLeg) =>
    inbound
      ? flightHelper.getFirstSegment(outbound.segments).departureIataCode !==
        flightHelper.getLastSegment(inbound.segments).arrivalIataCode
      : false,

  /** The return leaves from elsewhere than the outbound flight landed. */
  hasDifferentDepartureAirport: (outbound: Leg, inbound: OptionalLeg) =>
    inbound
      ? flightHelper.getLastSegment(outbound.segments).arrivalIataCode !==
        flightHelper.getFirstSegment(inbound.segments).departureIataCode
      : false,

  canBuyMoreLuggage: (outbound: Leg, inbound: OptionalLeg) =>
    !outbound.baggage?.checked || Boolean(inbound && !inbound.baggage?.checked),

  shouldShowInfoBox: ({
    hasDifferentInboundArrivalAirport,
    hasDifferentInboundDepartureAirport,
  }: FlightTrip) => Boolean(hasDifferentInboundArrivalAirport || hasDifferentInboundDepartureAirport),

  /** A round trip on which more than one airline flies. */
  isDoubleOneWay(outbound: Leg, inbound: OptionalLeg): boolean {
    const segments = inbound ? [...outbound.segments, ...inbound.segments] : [];
    return new Set(segments.map(({ airlineCode }) => airlineCode)).size > 1;
  },

  /** Warns of a return flight that uses other airports. */
  getInfoBoxDisclaimer(flight: FlightTrip): string | undefined {
    const { outbound, inbound, hasDifferentInboundArrivalAirport, hasDifferentInboundDepartureAirport } =
      flight;
    if (!inbound || !flightHelper.shouldShowInfoBox(flight)) {
      return undefined;
    }
    if (hasDifferentInboundArrivalAirport && hasDifferentInboundDepartureAirport) {
      return getLocalizedValueFor('mobile_app.flight.modal.warning.different_all');
    }
    return hasDifferentInboundArrivalAirport
      ? getLocalizedWithPlaceHoldersValueFor('mobile_app.flight.modal.warning.different_arrival', [
          departureAirport(flightHelper.getFirstSegment(outbound.segments)),
          arrivalAirport(flightHelper.getLastSegment(inbound.segments)),
        ])
      : getLocalizedWithPlaceHoldersValueFor('mobile_app.flight.modal.warning.different_departure', [
          arrivalAirport(flightHelper.getLastSegment(outbound.segments)),
          departureAirport(flightHelper.getFirstSegment(inbound.segments)),
        ]);
  },
};
export type FlightHelper = typeof flightHelper;
