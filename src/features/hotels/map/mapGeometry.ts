import type { MapBounds } from '../../../core/stores/searchDefaults';
import type { Bounds } from '../../../platform/map/mapTypes';

/** Degrees, about a kilometre. Without some streets around it nobody knows where a single hotel lies. */
const SMALLEST_SIDE = 0.01;

function widen(low: number, high: number): [number, number] {
  const missing = Math.max(0, SMALLEST_SIDE - (high - low)) / 2;
  return [low - missing, high + missing];
}

/** What the map shows for a box around hotels. */
export function toMapView({ ne, sw }: MapBounds): Bounds {
  const [west, east] = widen(sw.longitude, ne.longitude);
  const [south, north] = widen(sw.latitude, ne.latitude);
  return [west, south, east, north];
}

export const toMapBounds = ([west, south, east, north]: Bounds): MapBounds => ({
  ne: { latitude: north, longitude: east },
  sw: { latitude: south, longitude: west },
});
