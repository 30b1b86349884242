import { adaptReadable } from '../../../core/adaptReadable';
import type { AviqorPriceFormatter } from '../../../core/services/price/aviqorPriceFormatter';
import type { LocalizedTranslationRepository } from '../../../localization/localizedTranslationRepository';
import { FlightSortingStrategy, type PriceAmount } from '../flightFilterVocabulary';
import { FlightPriceType } from '../flightPriceType';
import {
  FlightAvailability,
  type FlightOffer,
  type FlightOfferAgencyCommission,
  type FlightOfferLeg,
  type FlightOfferPrice,
  type FlightOfferSegment,
  SearchOptions,
  TripCities,
} from '../flightRecords';
import type { FlightHelper } from '../offer/flightHelper';
import { LegDisplayFormatter } from '../offer/legDisplayFormatter';
import type {
  AvailabilityReply,
  DataRegistryReply,
  FareReply,
  FlightReply,
  LegReply,
  SegmentReply,
} from './availabilityReply';
import type { AviqorAvailabilityFiltersAdapter } from './aviqorAvailabilityFiltersAdapter';

/** Turns a page of the back end into the app's own records, with every price written for the device. */
export class AviqorAvailabilityResponseAdapter {
  constructor(
    private readonly priceFormatter: Pick<AviqorPriceFormatter, 'formatPrice'>,
    private readonly translations: Pick<LocalizedTranslationRepository, 'getCurrentDeviceLocale'>,
    private readonly filtersAdapter: Pick<AviqorAvailabilityFiltersAdapter, 'adapt'>,
    private readonly flightHelper: FlightHelper,
  ) {}

  adapt(reply: AvailabilityReply, searchId: string): FlightAvailability {
    const { flights = [], searchOptions, dataRegistry } = reply;
    const priceOf = (strategy: FlightSortingStrategy) =>
      searchOptions.pricesBySorting.find(({ sortingName }) => sortingName === strategy)?.price
        ?.amountAsNumber;
    return new FlightAvailability(
      this.adaptCities(dataRegistry.airportCities),
      adaptReadable(flights, (flight) => this.adaptFlight(flight), 'AviqorAvailabilityResponseAdapter'),
      new SearchOptions(
        this.filtersAdapter.adapt(searchOptions, dataRegistry),
        searchOptions.page,
        reply.numberOfPages,
        reply.numberOfResults,
        reply.numberOfResultsAfterFiltering,
        priceOf(FlightSortingStrategy.cheapest),
        priceOf(FlightSortingStrategy.fastest),
      ),
      searchId,
    );
  }

  adaptCities([origin, destination]: DataRegistryReply['airportCities']): TripCities {
    return new TripCities(origin.cityName, destination.cityName);
  }

  adaptFlight(flight: FlightReply): FlightOffer {
    const [wayOut, wayBack] = flight.itinerary;
    const outbound = this.adaptLeg(wayOut.legOptions[0], false);
    const inbound = wayBack ? this.adaptLeg(wayBack.legOptions[0], true) : null;
    const commission = flight.prices?.selected?.price?.receipt?.agencyCommission;
    return {
      outbound,
      inbound,
      priceToShow: this.adaptPriceToShow(flight),
      otherPrices: this.adaptOtherPrices(flight),
      agencyCommission: commission && this.adaptFlightAgencyCommission(commission),
      mac: flight.tripId.mac,
      requestId: flight.tripId.requestId,
      hasDifferentInboundArrivalAirport: this.flightHelper.hasDifferentArrivalAirport(outbound, inbound),
      hasDifferentInboundDepartureAirport: this.flightHelper.hasDifferentDepartureAirport(outbound, inbound),
    };
  }

  adaptLeg({ segments, duration, baggage, bundlePrices }: LegReply, isReturn: boolean): FlightOfferLeg {
    const { amount, taxes } = bundlePrices.selected;
    return {
      segments: segments.map((segment) => this.adaptSegment(segment)),
      duration,
      displayValue: this.format(plus(amount.perPassenger, taxes.perPassenger.amountAsNumber)),
      isReturn,
      dayDifferenceToDisplay: LegDisplayFormatter.getDayDifferenceToDisplay(
        segments[0].departureTime,
        segments[segments.length - 1].arrivalTime,
      ),
      baggage: { smallItem: true, carryOn: baggage.hand.included, checked: baggage.hold.included },
    };
  }

  adaptPriceToShow({ bundles }: FlightReply): FlightOfferPrice {
    if (isForNothing(bundles.selected)) {
      throw new Error('An offer for nothing');
    }
    return this.adaptFlightPrice(bundles.selected);
  }

  adaptOtherPrices({ bundles }: FlightReply): FlightOfferPrice[] {
    return bundles.selectables
      .filter((fare) => !isForNothing(fare))
      .map((fare) => this.adaptFlightPrice(fare));
  }

  adaptFlightPrice({ code, price }: FareReply): FlightOfferPrice {
    const { currencyCode, amountAsNumber, decimalDigits } = price.amount.perPassenger;
    const total = addUp(price);
    return {
      typeCode: code ?? FlightPriceType.standard,
      currencyCode,
      amountAsNumber,
      decimalDigits,
      displayTotalValue: this.format(total),
      displayTotalValueRounded: this.formatRounded(total),
      displayValue: this.format(price.amount.perPassenger),
      displayValueRounded: this.formatRounded(price.amount.perPassenger),
      netPrice: { amount: price.netPrice.amount, currency: price.netPrice.currency },
    };
  }

  /** Nothing when the agency takes none. */
  adaptFlightAgencyCommission(commission: PriceAmount): FlightOfferAgencyCommission | undefined {
    const { currencyCode, amountAsNumber, decimalDigits } = commission;
    return amountAsNumber === 0
      ? undefined
      : {
          currencyCode,
          amountAsNumber,
          decimalDigits,
          displayValue: this.format(commission),
          displayValueRounded: this.formatRounded(commission),
        };
  }

  private adaptSegment(segment: SegmentReply): FlightOfferSegment {
    return {
      departureTime: segment.departureTime,
      departureIataCode: segment.departureAirportCode,
      departureAirportName: segment.departureAirportName,
      arrivalTime: segment.arrivalTime,
      arrivalIataCode: segment.arrivalAirportCode,
      arrivalAirportName: segment.arrivalAirportName,
      flightNumber: segment.flightNumber ?? '',
      flightClass: segment.transportClass,
      airlineCode: segment.displayAirlineCode,
      airlineName: segment.displayAirlineName,
      duration: segment.duration,
      hasSeatsDisclaimer: this.flightHelper.hasSeatsDisclaimer(segment.displayAirlineCode),
    };
  }

  private format(price: PriceAmount): string {
    return this.write(price.currencyCode, this.valueOf(price), 2);
  }

  private formatRounded(price: PriceAmount): string {
    return this.write(price.currencyCode, Math.round(this.valueOf(price)), 0);
  }

  private valueOf(price: PriceAmount): number {
    // A missing number of decimals would make thousands of hundreds.
    if (!Number.isFinite(price.amountAsNumber) || !Number.isInteger(price.decimalDigits)) {
      throw new Error('An offer without a price');
    }
    return this.flightHelper.getFlightPriceValue(price);
  }

  private write(currency: string, value: number, minimumFractionDigits: number): string {
    const locale = this.translations.getCurrentDeviceLocale();
    return this.priceFormatter.formatPrice(locale, currency, value, minimumFractionDigits);
  }
}

const addUp = ({ amount, discount, fees }: FareReply['price']): PriceAmount =>
  plus(amount.perPassenger, discount.perPassenger.amountAsNumber, fees.paymentMethod.amountAsNumber);

const isForNothing = ({ price }: FareReply): boolean =>
  price.amount.perPassenger.amountAsNumber <= 0 || addUp(price).amountAsNumber <= 0;

/** What is no number makes the sum none: "null" would count as 0. */
const plus = (price: PriceAmount, ...amounts: number[]): PriceAmount => ({
  ...price,
  amountAsNumber: [price.amountAsNumber, ...amounts].every(Number.isFinite)
    ? amounts.reduce((sum, amount) => sum + amount, price.amountAsNumber)
    : Number.NaN,
});
