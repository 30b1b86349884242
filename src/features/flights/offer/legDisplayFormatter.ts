import { languageAndCountryHelper } from '../../../core/config/languageAndCountryHelper';
import { NetworkAssets } from '../../../core/networking/networkAssets';
import { DateFormat } from '../../../core/services/dates/dateFormat';
import { type Dayjs, dayjs, formatDate } from '../../../core/services/dates/dateLibrary';
import { isMoment } from '../../../core/services/dates/isMoment';
import {
  type AviqorPriceFormatter,
  aviqorPriceFormatter,
} from '../../../core/services/price/aviqorPriceFormatter';
import { getLocalizedValueFor } from '../../../localization/localize';
import type { IconName } from '../../../ui/components/icons/icons';
import type { SearchLocation } from '../../search/model/searchRecords';
import type { CheckoutFlight } from '../checkoutFlight';
import type { PriceAmount } from '../flightFilterVocabulary';
import type { FlightOfferLeg, FlightOfferSegment } from '../flightRecords';

const MINUTES_PER_HOUR = 60;

/** Stands for all airlines of a leg that more than two of them fly. */
export const MULTIPLE_AIRLINES_CODE = 'MULTI';

type Time = string | null | undefined;
type Place = Pick<SearchLocation, 'city' | 'code'>;

/**
 * Times of flights are wall-clock times of their airports. They are reckoned in UTC, where no change of the clocks
 * on the device's side can shift them. A time that names its zone is told in the device's.
 */
function readTime(time: string): Dayjs {
  return isMoment(time) ? dayjs(time) : dayjs.utc(time);
}

/** In UTC every day has 24 hours. On the device's clock one may lack its first. */
const readDay = (time: string) => dayjs.utc(readTime(time).format('YYYY-MM-DD'));

const minutesBetween = (from: string, to: string) => readTime(to).diff(readTime(from), 'minute');

const withCode = (city: string, code: string) => (city ? `${city} (${code})` : code);

/** Puts the times, stops and airlines of a flight into words and pictures. */
export class LegDisplayFormatter {
  /** Calendar days from the first to the second; negative over the date line. */
  static getDayDifference(first: string, second: string): number {
    return readDay(second).diff(readDay(first), 'day');
  }

  /** "+1" or "-1". */
  static getDayDifferenceToDisplay(departure: Time, arrival: Time): string | undefined {
    const days = departure && arrival ? LegDisplayFormatter.getDayDifference(departure, arrival) : 0;
    if (!days) {
      return undefined;
    }
    return days > 0 ? `+${days}` : String(days);
  }

  /** "+1 DAY" or "-2 DAYS", in every language. */
  static getFullDayDifferenceToDisplay(first: Time, second: Time): string | undefined {
    const days = LegDisplayFormatter.getDayDifferenceToDisplay(first, second);
    return days && `${days} ${Math.abs(Number(days)) === 1 ? 'DAY' : 'DAYS'}`;
  }

  static getFormattedStops(stops: number): string {
    if (stops === 0) {
      return getLocalizedValueFor('flights_app.booking.flight_results.direct');
    }
    const unit = stops === 1 ? 'flights_app.trip_search.stop' : 'flights_app.trip_search.stops';
    return `${stops} ${getLocalizedValueFor(unit)}`;
  }

  /** "2h 10m", "45m" or "25h". */
  static getFormattedDuration(duration: number): string {
    const hours = Math.floor(duration / MINUTES_PER_HOUR);
    const minutes = duration % MINUTES_PER_HOUR;
    return [hours > 0 && `${hours}h`, minutes > 0 && `${minutes}m`].filter(Boolean).join(' ');
  }

  static getFormattedConnection(arrival: string, nextDeparture: Time): string | undefined {
    return nextDeparture
      ? LegDisplayFormatter.getFormattedDuration(minutesBetween(arrival, nextDeparture))
      : undefined;
  }

  static getFormattedTime(time: Time): string | undefined {
    return time ? formatDate(readTime(time), DateFormat.Time) : undefined;
  }

  static getFormattedDepartureDate(time: string): string {
    return formatDate(readTime(time), DateFormat.LongDayDateMonth);
  }

  /** The time between the flights of a leg, all together. */
  static getFormattedDurationOfStops(segments: readonly FlightOfferSegment[]): string {
    const waiting = segments
      .slice(1)
      .map(({ departureTime }, index) => minutesBetween(segments[index].arrivalTime, departureTime));
    return LegDisplayFormatter.getFormattedDuration(waiting.reduce((sum, minutes) => sum + minutes, 0));
  }

  /** What an image component needs to show an airline. */
  static getAirlineImage(airlineCode: string): { source: string | undefined; placeholder: IconName } {
    return airlineCode === MULTIPLE_AIRLINES_CODE
      ? { source: undefined, placeholder: 'multipleAirlines' }
      : {
          source: `${NetworkAssets.airlineIcons}${airlineCode}.png`,
          placeholder: 'atomsCarrierLogosACarrierLogosAirlinesNoimage',
        };
  }

  /** The address of the airline's picture when one airline flies the whole leg. */
  static getCumulativeAirlineImage(segments: readonly FlightOfferSegment[]): string | undefined {
    const [airlineCode, ...others] = new Set(segments.map((segment) => segment.airlineCode));
    return airlineCode && others.length === 0
      ? LegDisplayFormatter.getAirlineImage(airlineCode).source
      : undefined;
  }

  static getFormattedDepartureReturnCity(from: string, to: string): string {
    return [
      getLocalizedValueFor('app.flight.results.detail.from'),
      from,
      getLocalizedValueFor('app.flight.results.detail.to'),
      to,
    ].join(' ');
  }

  /** "From Rome (ROM) to London (LON)". A place without a known city is told by its code alone. */
  static getFormattedDepartureReturnCityWithCode(
    fromCity: string,
    fromCode: string,
    toCity: string,
    toCode: string,
  ): string {
    return LegDisplayFormatter.getFormattedDepartureReturnCity(
      withCode(fromCity, fromCode),
      withCode(toCity, toCode),
    );
  }

  /** What a traveller sends to friends, with the address of the search. */
  static getFlightDetailShareMessage(
    { outbound, inbound, priceToShow }: Pick<CheckoutFlight, 'outbound' | 'inbound' | 'priceToShow'>,
    [origin, destination]: readonly [Place, Place],
    travellers: number,
    shareUrl: string,
  ): string {
    const { getSegmentFlightDetailShareMessage: describe } = LegDisplayFormatter;
    const title = (
      key: 'app.flight.results.detail.departing_flight' | 'app.flight.results.detail.return_flight',
    ) => (inbound ? getLocalizedValueFor(key).toUpperCase() : undefined);
    return [
      `${getLocalizedValueFor('app.flights.share.message')} `,
      '',
      describe(outbound, title('app.flight.results.detail.departing_flight'), origin, destination),
      ...(inbound
        ? ['', describe(inbound, title('app.flight.results.detail.return_flight'), destination, origin)]
        : []),
      LegDisplayFormatter.getFlightTotalPriceShareMessage(
        priceToShow,
        travellers,
        aviqorPriceFormatter,
        languageAndCountryHelper.getLanguage(),
      ),
      '',
      shareUrl,
    ].join('\n');
  }

  static getSegmentFlightDetailShareMessage(
    { segments, duration }: Pick<FlightOfferLeg, 'segments' | 'duration'>,
    title: string | undefined,
    from: Place,
    to: Place,
  ): string {
    const { departureTime } = segments[0];
    const { arrivalTime } = segments[segments.length - 1];
    return [
      ...(title ? [title] : []),
      LegDisplayFormatter.getFormattedDepartureReturnCityWithCode(from.city, from.code, to.city, to.code),
      LegDisplayFormatter.getFormattedDepartureDate(departureTime),
      [departureTime, arrivalTime].map(LegDisplayFormatter.getFormattedTime).join(' - '),
      [
        LegDisplayFormatter.getFormattedStops(segments.length - 1),
        LegDisplayFormatter.getFormattedDuration(duration),
      ].join(' · '),
      segments.map(({ airlineName }) => airlineName).join(', '),
    ].join('\n');
  }

  /** The total of all travellers, below an empty line. */
  static getFlightTotalPriceShareMessage(
    { amountAsNumber, decimalDigits, currencyCode }: PriceAmount,
    travellers: number,
    priceFormatter: Pick<AviqorPriceFormatter, 'formatPrice'>,
    language: string,
  ): string {
    const total = (amountAsNumber * travellers) / 10 ** decimalDigits;
    const price = priceFormatter.formatPrice(
      language,
      currencyCode,
      total,
      Number.isInteger(total) ? 0 : decimalDigits,
    );
    return `\n${price} ${getLocalizedValueFor('app.flight.results.detail.price.summary.total')}`;
  }
}
