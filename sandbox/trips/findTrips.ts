import type { Account } from '../accounts';
import { currentMoment } from '../flights/clock';
import type { Flight } from '../flights/timetable';
import type { Sandbox } from '../state';
import { type BookedTrip, isToCome, startOf } from './bookedTrip';
import { toTrip } from './boughtTrips';
import { plannedTrips } from './plannedTrips';

/** Minutes by which restless flights are moved every other time. */
const MOVED_BY = 45;

/** All trips of an account: the next one first, then the past ones, the latest first. */
export function findTrips({ state }: Sandbox, account: Account): BookedTrip[] {
  const now = currentMoment();
  const trips = [...state.orders.of(account).map(toTrip), ...plannedTrips(account, now)].map((trip) =>
    state.checkInDocuments.has(trip.id)
      ? { ...trip, services: { ...trip.services, missingDocuments: false } }
      : trip,
  );
  const byStart = (one: BookedTrip, other: BookedTrip) => startOf(one).localeCompare(startOf(other));
  return [
    ...trips.filter((trip) => isToCome(trip, now)).sort(byStart),
    ...trips.filter((trip) => !isToCome(trip, now)).sort((one, other) => byStart(other, one)),
  ];
}

/** A trip of the account, by the id as it stands in an address. */
export const findTrip = (sandbox: Sandbox, account: Account, id: string): BookedTrip | undefined =>
  findTrips(sandbox, account).find((trip) => String(trip.id) === id);

/** The trip as its n-th load tells it, counted from 1. */
export function atLoad(trip: BookedTrip, load: number): BookedTrip {
  if (!trip.isRestless || load % 2 === 1) {
    return trip;
  }
  const move = (flight: Flight) => ({
    ...flight,
    departsAt: flight.departsAt + MOVED_BY,
    arrivesAt: flight.arrivesAt + MOVED_BY,
  });
  return { ...trip, ways: trip.ways.map((way) => ({ ...way, flights: way.flights.map(move) })) };
}
