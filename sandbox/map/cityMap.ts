import type { City } from '../world/cities';
import { type Random, randomFor } from '../world/random';
import {
  isInside,
  isLand,
  type Patch,
  type River,
  type Spot,
  type Terrain,
  terrainOf,
  toSpot,
} from '../world/terrain';
import { placeNamesOf } from './placeNames';
import { planStreets } from './streets';
import type { Shape } from './vectorTile';

/** From the ground up. An island lies above the sea, other land ends at it. */
export type Layer = 'ground' | 'shore' | 'sea' | 'island' | 'water' | 'roads' | 'places';

/** Something on the map of a city, in kilometres from its centre. */
export interface MapFeature {
  readonly layer: Layer;
  readonly shape: Shape;
  readonly spots: readonly Spot[];
  readonly kind: string;
  readonly name?: string;
  /** The map is drawn without it from farther away. */
  readonly nearestZoom?: number;
}

const RIVER_REACH = 26;
const STEP = 0.15;
const WIDE_STEP = 1;
/** Near the city a coast is drawn finely. */
const NEAR = 14;
const WOODS = 9;
const QUARTERS = 6;
const NAMED_PARKS = 3;
const OLD_TOWN = 1.5;
/** Half the sides of an airport. */
const AIRPORT: Spot = [1.7, 0.7];

const range = (from: number, to: number, step: number) =>
  Array.from({ length: Math.floor((to - from) / step) + 1 }, (_, index) => from + index * step);

function outline({ centre: [x, y], radius, radiusTowards }: Patch): Spot[] {
  const corners = Math.max(48, Math.min(160, Math.round(radius * 40)));
  return Array.from({ length: corners }, (_, index) => {
    const angle = (index / corners) * 2 * Math.PI;
    const distance = radiusTowards(angle);
    return [x + Math.cos(angle) * distance, y + Math.sin(angle) * distance];
  });
}

function drawSea({ coast, island, reach }: Terrain): MapFeature[] {
  const corners: Spot[] = [
    [-reach, -reach],
    [reach, -reach],
    [reach, reach],
    [-reach, reach],
  ];
  if (island) {
    return [
      { layer: 'sea', shape: 'polygon', spots: corners, kind: 'sea' },
      { layer: 'island', shape: 'polygon', spots: outline(island), kind: 'town' },
    ];
  }
  if (!coast) {
    return [];
  }
  const near = Math.min(NEAR, reach);
  const along = [
    ...range(-reach, -near - WIDE_STEP, WIDE_STEP),
    ...range(-near, near, STEP),
    ...range(near + WIDE_STEP, reach, WIDE_STEP),
  ];
  const shore = along.map((place) => coast.spotAt(place, 0));
  const farOut = [reach, -reach].map((place) => coast.spotAt(place, -reach));
  return [
    { layer: 'sea', shape: 'polygon', spots: [...shore, ...farOut], kind: 'sea' },
    { layer: 'shore', shape: 'line', spots: shore, kind: 'sand' },
  ];
}

function drawRiver({ width, length = RIVER_REACH, spotAt }: River): MapFeature {
  const along = range(length === RIVER_REACH ? -length : 0, length, width < 0.1 ? 0.04 : STEP);
  const banks = [width / 2, -width / 2].map((beside) => along.map((place) => spotAt(place, beside)));
  return {
    layer: 'water',
    shape: 'polygon',
    spots: [...banks[0], ...banks[1].reverse()],
    kind: 'river',
  };
}

const drawPatch = (layer: Layer, kind: string, patch: Patch): MapFeature => ({
  layer,
  shape: 'polygon',
  spots: outline(patch),
  kind,
});

/** Woods and fields around the town. */
function drawCountryside(random: Random, built: number): MapFeature[] {
  return Array.from({ length: WOODS }, (_, index) => {
    const angle = ((index + random.next() * 0.7) / WOODS) * 2 * Math.PI;
    const distance = built + random.between(2.5, 9);
    const radius = random.between(1.2, 3);
    const bumps = random.between(0.1, 0.25);
    return drawPatch('ground', 'wood', {
      centre: [Math.cos(angle) * distance, Math.sin(angle) * distance],
      radius,
      radiusTowards: (towards) =>
        radius * (1 + bumps * Math.sin(3 * towards + index) + 0.08 * Math.sin(7 * towards)),
    });
  });
}

/** Names of quarters, well apart from each other. */
function nameQuarters(city: City, terrain: Terrain, random: Random, built: number): MapFeature[] {
  const names = placeNamesOf(city.country).quarters.slice(0, QUARTERS);
  const turn = random.between(0, 2 * Math.PI);
  return names.flatMap((name, index) => {
    const angle = turn + index * 2.4;
    const distance = 0.9 + (index / QUARTERS) * (built - 1.4);
    const spot: Spot = [Math.cos(angle) * distance, Math.sin(angle) * distance];
    return isLand(terrain, spot, 0.15)
      ? [{ layer: 'places', shape: 'point', spots: [spot], kind: 'quarter', name, nearestZoom: 11 } as const]
      : [];
  });
}

function nameParks(city: City, { parks }: Terrain): MapFeature[] {
  const { park, quarters } = placeNamesOf(city.country);
  const named = quarters.slice(QUARTERS, QUARTERS + NAMED_PARKS);
  return named.slice(0, parks.length).map((quarter, index) => ({
    layer: 'places',
    shape: 'point',
    spots: [parks[index].centre],
    kind: 'park',
    name: park.replace('{0}', quarter),
    nearestZoom: 12,
  }));
}

/** An apron with its runway, where the airport lies in reality. */
function drawAirports(city: City, terrain: Terrain): MapFeature[] {
  return city.airports.flatMap(({ name, at, iata }): MapFeature[] => {
    const [x, y] = toSpot(city, at);
    const angle = randomFor('runway', iata).between(0, Math.PI);
    const [east, north] = [Math.cos(angle), Math.sin(angle)];
    const turn = ([along, aside]: Spot): Spot => [
      x + along * east - aside * north,
      y + along * north + aside * east,
    ];
    const [length, width] = AIRPORT;
    const corners: Spot[] = [
      [-length, -width],
      [length, -width],
      [length, width],
      [-length, width],
    ];
    const ends: Spot[] = [
      [-length * 0.85, 0.15],
      [length * 0.85, 0.15],
    ];
    if (Math.hypot(x, y) > terrain.reach || !corners.every((corner) => isLand(terrain, turn(corner)))) {
      return [];
    }
    return [
      { layer: 'ground', shape: 'polygon', spots: corners.map(turn), kind: 'airport' },
      { layer: 'roads', shape: 'line', spots: ends.map(turn), kind: 'runway' },
      { layer: 'places', shape: 'point', spots: [[x, y]], kind: 'airport', name: `${name} ${iata}` },
    ];
  });
}

/** How far the houses reach. */
const builtRadius = ({ popularity }: City, { island }: Terrain) =>
  island ? island.radius * 1.2 : 3.6 + (popularity / 100) * 3.4;

export function drawCity(city: City, name: string): MapFeature[] {
  const terrain = terrainOf(city);
  const random = randomFor('map', city.id);
  const built = builtRadius(city, terrain);
  const bumps = random.between(0.06, 0.14);
  const town: Patch = {
    centre: [0, 0],
    radius: built,
    radiusTowards: (angle) =>
      built * (1 + bumps * Math.sin(3 * angle) + bumps * 0.6 * Math.sin(5 * angle + 1)),
  };
  const isBuilt = (spot: Spot) =>
    isInside(town, spot) &&
    isLand(terrain, spot, 0.02) &&
    !terrain.parks.some((park) => isInside(park, spot));
  const ground = terrain.island ? 'island' : 'ground';
  return [
    ...drawSea(terrain),
    ...(terrain.island ? [] : drawCountryside(random, built)),
    ...(terrain.island ? [] : [drawPatch('ground', 'town', town)]),
    drawPatch(ground, 'centre', {
      ...town,
      radius: OLD_TOWN,
      radiusTowards: (angle) => (town.radiusTowards(angle) / built) * OLD_TOWN,
    }),
    ...drawAirports(city, terrain),
    ...terrain.parks.map((park) => drawPatch(ground, 'park', park)),
    ...terrain.lakes.map((lake) => drawPatch('water', 'lake', lake)),
    ...terrain.rivers.map(drawRiver),
    ...planStreets({ city, terrain, random, built, isBuilt }),
    { layer: 'places', shape: 'point', spots: [[0, 0]], kind: 'city', name },
    ...nameQuarters(city, terrain, random, built),
    ...nameParks(city, terrain),
  ];
}
