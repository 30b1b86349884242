import { servicesBetween } from '../flights/timetable';
import type { City } from '../world/cities';
import { airportsOf, kilometresBetween } from '../world/geography';
import { DEFAULT_ORIGIN, stopsAt } from './packageFlights';

const FARTHEST = 5000;

/** Tells the cities to which somebody can fly without a stop in some hours. */
export function directCitiesFrom(originCode = DEFAULT_ORIGIN): (city: City) => boolean {
  const origins = stopsAt(airportsOf(originCode));
  return (city) =>
    origins.length > 0 &&
    origins[0].city !== city &&
    kilometresBetween(origins[0].at, city.at) < FARTHEST &&
    stopsAt(city.airports).some((to) => origins.some((from) => servicesBetween(from, to).length > 0));
}
