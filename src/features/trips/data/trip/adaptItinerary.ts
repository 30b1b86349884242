import { withDependencies } from '../../../../core/di/container';
import { ServiceKeys } from '../../../../core/di/serviceKeys';
import type { DateToUnixConverter } from '../../../../core/services/dates/dateToUnixConverter';
import type { TripHop, TripHopPoint, TripItinerary } from '../../tripRecords';
import type { HopReply, ItineraryReply } from '../tripReplies';
import type { AdaptCheckInInfo } from './adaptCheckInInfo';

export type AdaptHops = (hops: HopReply[]) => TripHop[];
export type AdaptItinerary = (itinerary: ItineraryReply) => TripItinerary;

export function _adaptHops(
  dateReader: Pick<DateToUnixConverter, 'convertFromFullDate'>,
  hops: HopReply[],
): TripHop[] {
  const adaptPoint = ({ hub, dateTime }: HopReply['departure']): TripHopPoint => ({
    hub: { name: hub.name ?? '' },
    dateTime: dateReader.convertFromFullDate(dateTime),
  });
  return hops.map(({ pnr, transportation, departure, arrival }) => ({
    pnr: pnr?.value,
    transportation: { code: transportation.companyCode, name: transportation.companyName ?? '' },
    departure: adaptPoint(departure),
    arrival: adaptPoint(arrival),
  }));
}

export const adaptHops: AdaptHops = withDependencies(_adaptHops, ServiceKeys.DateToUnixConverter);

export const _adaptItinerary = (
  adaptCheckIn: AdaptCheckInInfo,
  adaptFlights: AdaptHops,
  { flightId, legId, checkInInfo, hops, departure, arrival }: ItineraryReply,
): TripItinerary => ({
  id: `${flightId}-${legId}`,
  flightId,
  legId,
  checkInInfo: adaptCheckIn(checkInInfo),
  hops: adaptFlights(hops),
  departure: { place: { city: departure.place.city } },
  arrival: { place: { city: arrival.place.city } },
});

export const adaptItinerary: AdaptItinerary = withDependencies(
  _adaptItinerary,
  ServiceKeys.AdaptCheckInInfo,
  ServiceKeys.AdaptHops,
);
