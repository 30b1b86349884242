import { withDependencies } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import { NetworkAssets } from '../../../core/networking/networkAssets';
import type { DateToUnixConverter } from '../../../core/services/dates/dateToUnixConverter';
import type { UnixDateGenerator } from '../../../core/services/dates/unixDateGenerator';
import type { getLocalizedValueFor } from '../../../localization/localize';
import { getFlightCode } from '../../flights/offer/getFlightCode';
import {
  type BookingFlight,
  type BookingFlightAirline,
  BookingFlightETicketStatus,
  type BookingFlightLeg,
  type BookingFlightPoint,
  BookingFlightSupplier,
  PASSENGER_FLIGHT_JOIN_STR,
} from '../bookingRecords';

type Segments = Pick<BookingFlightLeg, 'segments'>;

export const getDeparture = ({ segments }: Segments): BookingFlightPoint => segments[0].departure;
export const getArrival = ({ segments }: Segments): BookingFlightPoint =>
  segments[segments.length - 1].arrival;

/** Every leg but the first, also on the way to a third place. */
export const isReturnLegOf = ({ legId }: Pick<BookingFlightLeg, 'legId'>, { legs }: BookingFlight): boolean =>
  legs[0]?.legId !== legId;

/** One for each code, in the order of the flights. */
export const getAirlinesOf = ({ segments }: Segments): BookingFlightAirline[] =>
  segments
    .map(({ airline }) => airline)
    .filter(
      ({ code }, position, airlines) => airlines.findIndex((other) => other.code === code) === position,
    );

/** Nothing when several airlines fly the leg. */
export function getAirlineIconUrl(leg: Segments, baseUrl: string = NetworkAssets.airlineIcons) {
  const [airline, ...others] = getAirlinesOf(leg);
  return others.length === 0 ? `${baseUrl}${airline.code}.png` : undefined;
}

export const shouldDisplayETicket = (leg: Pick<BookingFlightLeg, 'eTicketStatus'> | undefined): boolean =>
  leg !== undefined && leg.eTicketStatus !== BookingFlightETicketStatus.None;

/** Whether the leg has references or tickets to open. */
export const hasActions = (leg: BookingFlightLeg): boolean =>
  shouldDisplayETicket(leg) || Boolean(leg.confirmationCode || leg.assistanceCode);

/** Both services have to work in the device's time zone: the departure's wall clock is compared with today. */
export function _allowsAddLuggage(
  dateReader: Pick<DateToUnixConverter, 'convertFromFullDate'>,
  dates: Pick<UnixDateGenerator, 'now' | 'isAfterInDays'>,
  leg: BookingFlightLeg,
): boolean {
  const { date } = getDeparture(leg);
  return (
    leg.supplier !== BookingFlightSupplier.RyanairOfflineIntegration &&
    Boolean(date) &&
    dates.isAfterInDays(dateReader.convertFromFullDate(date), dates.now())
  );
}

/** Until the day before the departure. */
export const allowsAddLuggage: (leg: BookingFlightLeg) => boolean = withDependencies(
  _allowsAddLuggage,
  ServiceKeys.DateToUnixConverterLocal,
  ServiceKeys.UnixDateGenerator,
);

/** "(FCO - LHR) Flight BW553 & Flight BW12" */
export function getFormattedPassengerFlightDetails(
  leg: BookingFlightLeg,
  localize: typeof getLocalizedValueFor,
): string {
  const word = localize('app.my_bookings.timeline.flight');
  const flights = leg.segments.map(
    ({ airline, flight }) => `${word} ${getFlightCode(airline.code, flight.number)}`,
  );
  const [from, to] = [getDeparture(leg), getArrival(leg)].map(({ airport }) => airport.iataCode);
  return `(${from} - ${to}) ${flights.join(PASSENGER_FLIGHT_JOIN_STR)}`;
}
