import { type City, cities } from '../world/cities';
import { placeName } from '../world/geography';
import { readLanguage } from '../world/languages';
import { terrainOf, toPosition } from '../world/terrain';
import { drawCity, type Layer, type MapFeature } from './cityMap';
import { EXTENT, encodeTile, type Point, type TileFeature } from './vectorTile';

/** As fine as the tiles get: closer views enlarge them. */
export const FINEST = 14;
const KILOMETRES_PER_DEGREE = 111.2;
const KEPT_CITIES = 12;
const layers: readonly Layer[] = ['ground', 'shore', 'sea', 'island', 'water', 'roads', 'places'];

/** The whole world is a square whose sides are 1 long. */
function toSquare([latitude, longitude]: readonly [number, number]): Point {
  const angle = (latitude * Math.PI) / 180;
  return [(longitude + 180) / 360, (1 - Math.log(Math.tan(angle) + 1 / Math.cos(angle)) / Math.PI) / 2];
}

interface Drawn extends Omit<MapFeature, 'spots'> {
  readonly points: readonly Point[];
}

const drawn = new Map<City, readonly Drawn[]>();

/** A city is drawn once, and kept while travellers look around in it. */
function draw(city: City): readonly Drawn[] {
  const known = drawn.get(city);
  if (known) {
    return known;
  }
  const name = placeName(city, readLanguage(city.country));
  const features = drawCity(city, name).map(({ spots, ...feature }) => ({
    ...feature,
    points: spots.map((spot) => toSquare(toPosition(city, spot))),
  }));
  drawn.set(city, features);
  if (drawn.size > KEPT_CITIES) {
    drawn.delete(drawn.keys().next().value ?? city);
  }
  return features;
}

function citiesIn(west: number, north: number, side: number): readonly City[] {
  return cities.filter((city) => {
    const [x, y] = toSquare(city.at);
    const degrees = terrainOf(city).reach / KILOMETRES_PER_DEGREE / Math.cos((city.at[0] * Math.PI) / 180);
    const reach = degrees / 360;
    return x + reach > west && x - reach < west + side && y + reach > north && y - reach < north + side;
  });
}

/** A tile of the map: the column and row of a square that is divided anew with every zoom. */
export function drawTile(zoom: number, column: number, row: number): Buffer {
  const side = 1 / 2 ** zoom;
  const [west, north] = [column * side, row * side];
  const found = new Map<Layer, TileFeature[]>(layers.map((layer) => [layer, []]));
  for (const city of citiesIn(west, north, side)) {
    for (const { layer, shape, points, kind, name, nearestZoom = 0 } of draw(city)) {
      if (zoom >= nearestZoom) {
        found.get(layer)?.push({
          shape,
          points: points.map(([x, y]) => [((x - west) / side) * EXTENT, ((y - north) / side) * EXTENT]),
          properties: { kind, ...(name && { name }) },
        });
      }
    }
  }
  return encodeTile(found);
}
