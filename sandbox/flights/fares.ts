import { randomFor } from '../world/random';
import { type Day, weekdayOf } from './clock';
import { type Flight, isHolidayPlace, LONG_HAUL_KILOMETRES } from './timetable';
import type { Way } from './ways';

/** Whole euro cents for one traveller. */
export type Cents = number;

/** As searches name the cabins; "A" is any. */
export type Cabin = 'A' | 'Y' | 'P' | 'C' | 'F';

const cabins: Record<Cabin, { name: string; factor: number }> = {
  A: { name: 'Economy', factor: 1 },
  Y: { name: 'Economy', factor: 1 },
  P: { name: 'Premium Economy', factor: 1.7 },
  C: { name: 'Business', factor: 3.1 },
  F: { name: 'First', factor: 5.4 },
};

const rates = {
  network: { start: 30, perKilometre: 0.05 },
  lowCost: { start: 12, perKilometre: 0.029 },
  leisure: { start: 26, perKilometre: 0.034 },
};
const CHEAPER_FROM_KILOMETRES = 3000;
const CHEAPER_PER_KILOMETRE = 0.026;
const CONNECTION = 0.74;
const FIRST_CLASS_SHARE = 0.4;
const FRIDAY = 5;
const SUNDAY = 0;
const JULY = 6.5;

/** Days before the departure up to which a factor holds. */
const leadTimes: readonly (readonly [number, number])[] = [
  [2, 2.1],
  [7, 1.7],
  [14, 1.4],
  [30, 1.15],
  [75, 1],
  [Number.POSITIVE_INFINITY, 0.93],
];

function hasCabin(flight: Flight, cabin: Cabin): boolean {
  const isLong = flight.kilometres > LONG_HAUL_KILOMETRES;
  switch (cabin) {
    case 'A':
    case 'Y':
      return true;
    case 'P':
      return isLong && flight.airline.model === 'network';
    case 'C':
      return flight.airline.model === 'network';
    case 'F':
      return isLong && randomFor('first class', flight.airline.code, flight.number).chance(FIRST_CLASS_SHARE);
  }
}

/** Feeders of a flight in a better cabin may have none. */
const cabinOn = (flight: Flight, cabin: Cabin) => cabins[hasCabin(flight, cabin) ? cabin : 'Y'];

export const cabinName = (flight: Flight, cabin: Cabin) => cabinOn(flight, cabin).name;

export const isSoldIn = ({ flights }: Way, cabin: Cabin) => flights.some((flight) => hasCabin(flight, cabin));

/** How many seats are left, and how much more the last ones cost. */
function demandFor(flight: Flight): { seats: number; factor: number } {
  const random = randomFor('demand', flight.airline.code, flight.number, flight.departsAt);
  const rush = random.next() ** 2;
  return { seats: Math.round((1 - rush) * 40), factor: 0.82 + rush * 0.9 };
}

export const hasSeatsFor = ({ flights }: Way, travellers: number) =>
  flights.every((flight) => demandFor(flight).seats >= travellers);

/** Summer and winter sun cost more, and so do Fridays and Sundays. */
function seasonFactor({ to, from }: Flight, day: Day): number {
  const month = new Date(day * 86_400_000).getUTCMonth();
  const summer =
    Math.cos(((month - JULY) / 6) * Math.PI) * (isHolidayPlace(to) || isHolidayPlace(from) ? 0.28 : 0.12);
  const weekday = weekdayOf(day);
  return 1 + summer + (weekday === FRIDAY || weekday === SUNDAY ? 0.12 : -0.03);
}

function flightPrice(flight: Flight, cabin: Cabin, day: Day): number {
  const { start, perKilometre } = rates[flight.airline.model];
  const near = Math.min(flight.kilometres, CHEAPER_FROM_KILOMETRES);
  const distance = near * perKilometre + (flight.kilometres - near) * CHEAPER_PER_KILOMETRE;
  return (
    (start + distance) * seasonFactor(flight, day) * demandFor(flight).factor * cabinOn(flight, cabin).factor
  );
}

/** The price of a way without luggage to hand in. It moves with everything that moves real ones. */
export function priceOf({ flights }: Way, cabin: Cabin, day: Day, today: Day): Cents {
  const leadTime = leadTimes.find(([days]) => day - today <= days)?.[1] ?? 1;
  const whole = flights.reduce((sum, flight) => sum + flightPrice(flight, cabin, day), 0);
  return Math.round(whole * leadTime * (flights.length > 1 ? CONNECTION : 1) * 100);
}
