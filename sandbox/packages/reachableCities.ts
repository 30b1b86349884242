import { servicesBetween } from '../flights/timetable';
import type { City } from '../world/cities';
import { airportsOf } from '../world/geography';
import { DEFAULT_ORIGIN, stopsAt } from './packageFlights';

/** Tells the cities to which somebody can fly without a stop. */
export function directCitiesFrom(originCode = DEFAULT_ORIGIN): (city: City) => boolean {
  const origins = stopsAt(airportsOf(originCode));
  return (city) =>
    origins[0]?.city !== city &&
    stopsAt(city.airports).some((to) => origins.some((from) => servicesBetween(from, to).length > 0));
}
