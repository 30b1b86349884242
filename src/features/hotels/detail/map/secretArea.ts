import type { MapCircles } from '../../../../platform/map/mapTypes';
import type { Coordinates } from '../../hotelDetailRecords';

type CircleRadius = NonNullable<MapCircles['paint']>['circle-radius'];

const RADIUS_IN_METRES = 500;
/** Metres of the ground under a point of the screen at the deepest zoom, on the equator. */
const METRES_PER_POINT = 0.075;
const DEEPEST_ZOOM = 20;
const LARGEST_SHIFT = 0.001;

/** Moves a coordinate a little, and always by the same: two looks at a hotel must not give it away. */
export function adjustPosition(coordinate: number): number {
  const remainder = coordinate % 1;
  const fraction = remainder < 0.2 ? remainder + 0.2 : remainder;
  return coordinate + LARGEST_SHIFT * (fraction < 0.5 ? -fraction : fraction);
}

export const getShiftedCentre = ({ latitude, longitude }: Coordinates): Coordinates => ({
  latitude: adjustPosition(latitude),
  longitude: adjustPosition(longitude),
});

export const getRadiusInPixels = ({ latitude }: Coordinates, metres: number): number =>
  metres / METRES_PER_POINT / Math.cos((latitude * Math.PI) / 180);

/** The circle covers the same ground at every zoom: its radius doubles with each level. */
export const getCircleRadius = (centre: Coordinates): CircleRadius => [
  'interpolate',
  ['exponential', 2],
  ['zoom'],
  0,
  0,
  DEEPEST_ZOOM,
  getRadiusInPixels(centre, RADIUS_IN_METRES),
];
