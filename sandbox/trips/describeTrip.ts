import type {
  HopReply,
  ItineraryReply,
  LabelReply,
  MergedTripReply,
  NotificationReply,
  StatusReply,
  SummaryReply,
  TripDetailsReply,
  TripReply,
} from '../../src/features/trips/data/tripReplies';
import { StatusMessageSeverity } from '../../src/features/trips/tripRecords';
import type { Moment } from '../flights/clock';
import type { Way } from '../flights/ways';
import { placePicture } from '../pictureAddresses';
import type { City } from '../world/cities';
import { placeName } from '../world/geography';
import {
  type BookedTrip,
  departureOf,
  endOf,
  firstFlight,
  instant,
  isToCome,
  lastFlight,
  startOf,
} from './bookedTrip';
import { describeCheckIn, label } from './checkIn';
import { describeOrder, flightIdOf, flightReferenceOf, isRyanair } from './order';

const DAY = 86_400_000;

export function destinationOf({ ways, stay }: BookedTrip): City {
  return stay?.hotel.city ?? lastFlight(ways[0]).to.city;
}

function statusOf(trip: BookedTrip, now: Moment): Required<StatusReply> {
  if (trip.isRefunded) {
    return { labelKey: 'booking_status.cancelled', severity: 'CRITICAL' };
  }
  return isToCome(trip, now)
    ? { labelKey: 'booking_status.confirmed', severity: 'SUCCESS' }
    : { labelKey: 'booking_status.completed', severity: 'DEFAULT' };
}

/** Nights away, in a hotel or not. */
function nightsOf(trip: BookedTrip): number | undefined {
  const [, back] = trip.ways;
  if (trip.stay || !back) {
    return trip.stay?.nights;
  }
  const days = [startOf(trip), departureOf(firstFlight(back))].map((time) => Date.parse(time.slice(0, 10)));
  return Math.round((days[1] - days[0]) / DAY) || undefined;
}

/** A trip of the list. */
export function describeTrip(trip: BookedTrip, now: Moment): TripReply {
  const { id, language, ways, travellers } = trip;
  const destination = destinationOf(trip);
  return {
    orderId: id,
    destinationImageUrl: placePicture('city', destination.id),
    departureCity: ways.length > 0 ? placeName(firstFlight(ways[0]).from.city, language) : undefined,
    destinationCity: placeName(destination, language),
    status: statusOf(trip, now),
    startJourneyDate: startOf(trip),
    endJourneyDate: endOf(trip),
    infoPills: { travellersNumber: travellers.length, nightsNumber: nightsOf(trip) },
    classification: isToCome(trip, now) ? 'ACTIVE' : 'NO_ACTIVE',
  };
}

const severities: Readonly<Record<string, StatusMessageSeverity>> = {
  CRITICAL: StatusMessageSeverity.Critical,
  DEFAULT: StatusMessageSeverity.Default,
  SUCCESS: StatusMessageSeverity.Success,
};

/** The same with its order, ready for the app's list. */
export function describeMergedTrip(trip: BookedTrip, now: Moment): MergedTripReply {
  const { infoPills, ...told } = describeTrip(trip, now);
  const { labelKey, severity } = statusOf(trip, now);
  return {
    id: trip.id,
    destinationImageUrl: told.destinationImageUrl,
    departureCity: told.departureCity,
    arrivalCity: told.destinationCity,
    status: { label: `mobile_app.${labelKey}`, severity: severities[severity] },
    startDate: told.startJourneyDate,
    endDate: told.endJourneyDate,
    amountOfTravellers: infoPills?.travellersNumber,
    nights: infoPills?.nightsNumber,
    legacy: describeOrder(trip, now),
    isUpcoming: isToCome(trip, now),
  };
}

export function describeDetails(trip: BookedTrip, now: Moment): TripDetailsReply {
  const { id, ways } = trip;
  return {
    data: {
      orderId: id,
      status: statusOf(trip, now),
      products: { itineraries: ways.map((way, index) => describeItinerary(trip, way, index, now)) },
      summary: summarize(trip),
      future: isToCome(trip, now),
      notifications: isToCome(trip, now) && ways.some(isRyanair) ? [ryanairNotification] : [],
    },
  };
}

const ryanairText = 'trip_details.notifications.ryanair_supplier';
const ryanairNotification: NotificationReply = {
  type: 'SUPPLIER_NOTIFICATION',
  usecase: 'ryanair_supplier',
  title: { key: `${ryanairText}.title` },
  message: { key: `${ryanairText}.message` },
  action: {
    label: { key: `${ryanairText}.action` },
    cta: { type: 'ACTION', value: 'SEE_CREDENTIALS' },
  },
};

function describeItinerary(trip: BookedTrip, way: Way, index: number, now: Moment): ItineraryReply {
  const place = (city: City) => ({ place: { city: placeName(city, trip.language) } });
  return {
    flightId: flightIdOf(trip),
    legId: index + 1,
    departure: place(firstFlight(way).from.city),
    arrival: place(lastFlight(way).to.city),
    checkInInfo: describeCheckIn(trip, way, now),
    hops: way.flights.map(
      ({ airline, from, to, departsAt, arrivesAt }): HopReply => ({
        pnr: { value: flightReferenceOf(trip) },
        transportation: { companyCode: airline.code, companyName: airline.name },
        departure: { hub: { name: from.name }, dateTime: instant(departsAt) },
        arrival: { hub: { name: to.name }, dateTime: instant(arrivesAt) },
      }),
    ),
  };
}

function summarize(trip: BookedTrip): SummaryReply {
  const { id, language, ways, stay, travellers } = trip;
  const about = (name: string, placeholders?: LabelReply['placeholders']) =>
    label(`booking_detail.${name}`, placeholders);
  const flight = ways.length > 1 ? 'round_trip_flight' : 'one_way_flight';
  return {
    destination: placeName(destinationOf(trip), language),
    startJourneyDate: startOf(trip),
    endJourneyDate: endOf(trip),
    products: [
      ...(ways.length > 0 ? [{ label: about(flight), type: 'FLIGHT' as const }] : []),
      ...(stay ? [{ label: about('hotel'), type: 'HOTEL' as const }] : []),
    ],
    travellers: {
      label: about(travellers.length === 1 ? 'traveller' : 'travellers', {
        quantity: { type: 'NUMBER', value: travellers.length },
      }),
      count: travellers.length,
    },
    bookingId: about('booking_id', { bookingId: { type: 'STRING', value: String(id) } }),
  };
}
