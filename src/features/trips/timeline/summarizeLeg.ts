import type { BookingFlightLeg } from '../bookingRecords';
import { getAirlineIconUrl, getArrival, getDeparture } from '../data/bookingFlightLegHelpers';
import type { LegRowProps } from './LegRow';

/** What the row of a booked leg shows. */
export function summarizeLeg(leg: BookingFlightLeg): LegRowProps {
  const [departure, arrival] = [getDeparture(leg), getArrival(leg)];
  return {
    airlineIconUri: getAirlineIconUrl(leg),
    departureTime: departure.date ?? '',
    arrivalTime: arrival.date ?? '',
    departureIataCode: departure.airport.iataCode,
    arrivalIataCode: arrival.airport.iataCode,
    durationMinutes: leg.minsDuration,
    stops: leg.segments.length - 1,
  };
}
