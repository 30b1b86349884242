import { type Day, type Moment, toDay } from '../flights/clock';
import type { Flight } from '../flights/timetable';
import type { Way } from '../flights/ways';
import type { RoomName } from '../hotels/rooms';
import type { Hotel } from '../world/hotels';
import type { MealPlan } from '../world/hotelVocabulary';
import type { Language } from '../world/languages';
import { randomFor } from '../world/random';
import type { TravellerType } from '../world/travellers';

export interface TripTraveller {
  readonly firstName: string;
  readonly lastName: string;
  readonly type: TravellerType;
  /** A calendar day. */
  readonly birthDate?: string;
}

/** A hotel for some nights. `from` and `to` are calendar days. */
export interface TripStay {
  readonly hotel: Hotel;
  readonly mealPlan: MealPlan;
  readonly room?: RoomName;
  /** Nothing is paid back. */
  readonly isFinal?: boolean;
  readonly from: string;
  readonly to: string;
  readonly nights: number;
  readonly rooms: number;
  readonly adults: number;
  readonly children: number;
}

/** What can be bought beside flights and hotel. */
interface TripServices {
  /** Somebody checks in for the travellers. */
  readonly checkIn?: boolean;
  /** The check-in still waits for documents of the way back. */
  readonly missingDocuments?: boolean;
  readonly transfer?: boolean;
  readonly car?: boolean;
  readonly parking?: boolean;
  readonly tickets?: boolean;
}

/** A trip as everything that the app reads of it is made of: lists, details, order and documents. */
export interface BookedTrip {
  readonly id: number;
  readonly language: Language;
  readonly contact: { readonly firstName: string; readonly lastName: string; readonly email: string };
  readonly travellers: readonly TripTraveller[];
  /** None for a hotel alone. */
  readonly ways: readonly Way[];
  readonly cabin: string;
  readonly hasCabinBag: boolean;
  /** So many of the travellers, from the first on, have one. */
  readonly checkedBags: number;
  readonly stay?: TripStay;
  readonly services: TripServices;
  readonly isRefunded?: boolean;
  /** Its flights are given another time whenever it is loaded. */
  readonly isRestless?: boolean;
}

const MINUTES_PER_DAY = 24 * 60;

export const firstFlight = ({ flights }: Way): Flight => flights[0];
export const lastFlight = ({ flights }: Way): Flight => flights[flights.length - 1];

/** Times as clocks at the airport show them: "2027-06-12T10:35:00". */
export const departureOf = ({ from, departsAt }: Flight) => from.clock.show(departsAt);
export const arrivalOf = ({ to, arrivesAt }: Flight) => to.clock.show(arrivesAt);

/** An instant, with its offset. */
export const instant = (moment: Moment) => new Date(moment * 60_000).toISOString().replace('.000Z', 'Z');

export const midnight = (day: string) => `${day}T00:00:00`;

export function startOf({ ways, stay }: BookedTrip): string {
  return ways.length > 0 ? departureOf(firstFlight(ways[0])) : midnight(stay?.from ?? '');
}

export function endOf({ ways, stay }: BookedTrip): string {
  const back = ways.at(-1);
  const arrival = back ? arrivalOf(lastFlight(back)) : '';
  const leaving = stay ? midnight(stay.to) : '';
  return [arrival, leaving].sort()[1];
}

/** Until the end of its last day. */
export function isToCome(trip: BookedTrip, now: Moment): boolean {
  const lastDay: Day = toDay(endOf(trip).slice(0, 10));
  return !trip.isRefunded && now < (lastDay + 1) * MINUTES_PER_DAY;
}

const LETTERS = [...'ABCDEFGHJKLMNPQRSTUVWXYZ23456789'];

/** A booking reference, the same for the same thing. */
export function referenceOf(...key: (string | number)[]): string {
  const random = randomFor('reference', ...key);
  return Array.from({ length: 6 }, () => random.pick(LETTERS)).join('');
}

/** Where a traveller finds the aircraft, the same for the same flight. */
export function placeOn(trip: BookedTrip, flight: Flight, traveller: number) {
  const random = randomFor('seat', trip.id, flight.number);
  const row = random.whole(4, 28);
  return {
    seat: `${row + Math.floor(traveller / 6)}${'ABCDEF'[traveller % 6]}`,
    gate: `${random.pick(['A', 'B', 'C'])}${random.whole(1, 48)}`,
    terminal: terminalOf(flight, 'from'),
  };
}

export function terminalOf(flight: Flight, end: 'from' | 'to'): string {
  return String(randomFor('terminal', flight[end].iata, flight.airline.code).whole(1, 3));
}

export function ticketNumberOf(trip: BookedTrip, traveller: number): string {
  const random = randomFor('ticket', trip.id, traveller);
  return `${random.whole(100, 999)}${random.whole(1_000_000_000, 9_999_999_999)}`;
}
