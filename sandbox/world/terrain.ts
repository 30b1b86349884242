import { type City, cities, type Position } from './cities';
import { kilometresBetween } from './geography';
import { randomFor } from './random';

/** Kilometres east and north of a city's centre. */
export type Spot = readonly [east: number, north: number];

/** Ripples of a line: how far it strays from the straight one, at a distance along it. */
type Ripple = (along: number) => number;

interface Coast {
  /** Turns a distance along the coast, and one inland from it, into a spot. */
  readonly spotAt: (along: number, inland: number) => Spot;
  /** Kilometres of land between a spot and the sea; negative in the water. */
  readonly landBefore: (spot: Spot) => number;
}

export interface River {
  readonly width: number;
  /** Of a canal that runs in a circle; other rivers don't end here. */
  readonly length?: number;
  /** A point of the river, or of a bank: beside its middle. */
  readonly spotAt: (along: number, beside: number) => Spot;
  readonly distanceTo: (spot: Spot) => number;
}

/** A round piece of land or water with an uneven edge. */
export interface Patch {
  readonly centre: Spot;
  readonly radius: number;
  readonly radiusTowards: (angle: number) => number;
}

export interface Terrain {
  readonly coast?: Coast;
  /** Where the place lies on one: there is water all around. */
  readonly island?: Patch;
  readonly rivers: readonly River[];
  readonly lakes: readonly Patch[];
  readonly parks: readonly Patch[];
  /** How far out the land is this city's: the next one begins there. */
  readonly reach: number;
}

const KILOMETRES_PER_DEGREE = 111.2;
const FARTHEST_REACH = 110;
const BANK = 0.05;
/** No edge lies farther out than so many radiuses. */
const MOST_UNEVEN = 1.5;

/** Where the sea, or a great lake, lies: degrees clockwise from north, and kilometres to its shore. */
// biome-ignore format: a table reads best with several cities a line
const shores: Readonly<Record<string, readonly [bearing: number, kilometres: number]>> = {
  Naples: [200, 1.1], Palermo: [30, 1.2], Catania: [100, 1.1], Bari: [30, 1], Brindisi: [60, 1.2], 'Lamezia Terme': [250, 3],
  Cagliari: [190, 1], Olbia: [90, 1.2], Barcelona: [135, 1.8], 'Palma de Mallorca': [200, 1], Ibiza: [150, 1], Menorca: [20, 1.4],
  Málaga: [170, 1], Valencia: [90, 3.6], Alicante: [135, 0.9], Tenerife: [235, 0.8], 'Gran Canaria': [180, 1], Lanzarote: [150, 0.9],
  Fuerteventura: [100, 0.8], Nice: [170, 1], Marseille: [260, 1.2], Ajaccio: [220, 0.9], Belfast: [45, 2.2], Dublin: [90, 3.8],
  Edinburgh: [0, 2.8], Lisbon: [170, 1.1], Porto: [265, 4.2], Faro: [160, 1.6], Funchal: [170, 0.9], 'Ponta Delgada': [180, 0.8],
  Copenhagen: [100, 1.6], Stockholm: [110, 1.5], Oslo: [190, 1.2], Bergen: [290, 1], Helsinki: [180, 1.2], Reykjavik: [350, 1],
  Dubrovnik: [210, 0.7], Split: [200, 0.7], Tallinn: [330, 1.4], Athens: [210, 5.2], Thessaloniki: [230, 0.9], Santorini: [260, 0.6],
  Mykonos: [300, 0.7], Heraklion: [0, 0.9], Rhodes: [40, 0.9], Corfu: [80, 0.8], Kos: [10, 0.8], Zakynthos: [90, 0.8],
  Larnaca: [110, 0.9], Malta: [50, 1], Istanbul: [110, 1.3], Antalya: [190, 1], Bodrum: [190, 0.7], Casablanca: [330, 1.4],
  Tunis: [70, 2], 'Sharm El Sheikh': [120, 0.9], Hurghada: [80, 0.9], Dubai: [310, 1.8], 'Abu Dhabi': [330, 1.5], Doha: [70, 1.6],
  'New York': [200, 3.4], Boston: [90, 1.6], Miami: [90, 1.5], Toronto: [170, 1.6], Chicago: [85, 1.3], 'Los Angeles': [240, 4.6],
  'San Francisco': [300, 2.4], Cancún: [80, 1], Havana: [0, 1.1], 'Punta Cana': [100, 0.8], 'Rio de Janeiro': [160, 1.6],
  'Buenos Aires': [45, 2], Lima: [240, 4], Phuket: [260, 1], Singapore: [160, 1.4], Bali: [200, 1.2], Tokyo: [150, 3],
  Osaka: [250, 4], 'Hong Kong': [180, 1.2], Colombo: [270, 0.9], Sydney: [80, 2.6], Melbourne: [210, 2.8], Auckland: [20, 1],
  'Cape Town': [320, 1.6], Zanzibar: [270, 0.9], Mauritius: [280, 0.9], Sal: [200, 0.8], Geneva: [20, 0.9], Zurich: [170, 1],
};
const islands: Readonly<Record<string, number>> = { Venice: 2.7, Malé: 4.4 };
/** Kilometres from the centre. */
const canalRings = [0.45, 0.85, 1.3, 1.8];

const known = new Map<City, Terrain>();

/** The land and water around a city: the map draws it, and hotels stand on it. */
export function terrainOf(city: City): Terrain {
  const terrain = known.get(city) ?? shape(city);
  known.set(city, terrain);
  return terrain;
}

function shape(city: City): Terrain {
  const random = randomFor('terrain', city.id);
  const ripple = (height: number, length: number): Ripple => {
    const waves = [1, 0.45, 0.2].map((share, index) => ({
      height: height * share,
      length: (length / (index * 1.7 + 1)) * random.between(0.8, 1.2),
      start: random.between(0, 2 * Math.PI),
    }));
    return (along) =>
      waves.reduce((sum, wave) => sum + wave.height * Math.sin(along / wave.length + wave.start), 0);
  };
  const patch = (centre: Spot, radius: number): Patch => {
    const lobes = [2, 3, 5].map((count) => ({
      count,
      depth: random.between(0.04, 0.16),
      start: random.next() * 7,
    }));
    return {
      centre,
      radius,
      radiusTowards: (angle) =>
        radius *
        lobes.reduce((sum, { count, depth, start }) => sum + depth * Math.sin(count * angle + start), 1),
    };
  };
  const spotAround = (nearest: number, farthest: number): Spot => {
    const [distance, angle] = [random.between(nearest, farthest), random.between(0, 2 * Math.PI)];
    return [Math.cos(angle) * distance, Math.sin(angle) * distance];
  };

  const shore = shores[city.name];
  const coast = shore && makeCoast(shore, ripple(Math.min(shore[1] * 0.34, 0.9), 1.7));
  const islandRadius = islands[city.name];
  const island = islandRadius ? patch([0, 0], islandRadius) : undefined;
  const hasRiver = !island && !['desert', 'savanna'].includes(city.scenery) && (!coast || shore[1] > 1.5);
  const rivers = hasRiver
    ? [
        makeRiver(
          random.between(0, Math.PI),
          random.between(1, 1.35),
          random.between(0.12, 0.24),
          ripple(0.4, 1.5),
        ),
      ]
    : [];
  // All rings bend alike, so that none meets the next.
  const ring = patch([0, 0], 1);
  const canals = city.scenery === 'canal' ? canalRings.map((radius) => makeCanal(ring, radius)) : [];

  const water = { coast, island, rivers: [...rivers, ...canals], lakes: [], parks: [] };
  const onLand = (made: readonly Patch[]) =>
    made.filter(({ centre, radius }) => isLand({ ...water, reach: 0 }, centre, radius * 0.4));
  const green = city.scenery === 'desert' ? 3 : 8;
  const parks = onLand(
    Array.from({ length: green }, (_, index) =>
      patch(spotAround(0.7 + index * 0.55, 1.6 + index * 0.75), random.between(0.2, 0.34 + index * 0.07)),
    ),
  );
  const lakes = coast || island ? [] : onLand([patch(spotAround(3, 6), random.between(0.3, 0.8))]);
  return { ...water, parks, lakes, reach: reachOf(city) };
}

function makeCoast([bearing, kilometres]: readonly [number, number], ripple: Ripple): Coast {
  const angle = (bearing * Math.PI) / 180;
  const [east, north] = [Math.sin(angle), Math.cos(angle)];
  const shoreAt = (along: number) => kilometres + ripple(along);
  return {
    spotAt: (along, inland) => {
      const seaward = shoreAt(along) - inland;
      return [seaward * east + along * north, seaward * north - along * east];
    },
    landBefore: ([x, y]) => shoreAt(x * north - y * east) - (x * east + y * north),
  };
}

function makeRiver(direction: number, distance: number, width: number, ripple: Ripple): River {
  const [east, north] = [Math.cos(direction), Math.sin(direction)];
  return {
    width,
    spotAt: (along, beside) => {
      const aside = distance + ripple(along) + beside;
      return [along * east - aside * north, along * north + aside * east];
    },
    distanceTo: ([x, y]) => Math.abs(y * east - x * north - distance - ripple(x * east + y * north)),
  };
}

/** A river that runs around the centre. */
function makeCanal({ radiusTowards }: Patch, radius: number): River {
  return {
    width: 0.035,
    length: 2 * Math.PI * radius,
    spotAt: (along, beside) => {
      const angle = Math.min(along / radius, 2 * Math.PI);
      const distance = radiusTowards(angle) * radius + beside;
      return [Math.cos(angle) * distance, Math.sin(angle) * distance];
    },
    distanceTo: (spot) => Math.abs(Math.hypot(...spot) - radiusTowards(angleOf(spot)) * radius),
  };
}

const angleOf = ([x, y]: Spot) => Math.atan2(y, x);

export function isInside({ centre, radius, radiusTowards }: Patch, [x, y]: Spot, margin = 0): boolean {
  const from: Spot = [x - centre[0], y - centre[1]];
  const distance = Math.hypot(...from);
  return distance < radius * MOST_UNEVEN + margin && distance < radiusTowards(angleOf(from)) + margin;
}

/** Whether there is dry land, and some more of it around. */
export function isLand({ coast, island, rivers, lakes }: Terrain, spot: Spot, margin = BANK): boolean {
  return (
    (!coast || coast.landBefore(spot) > margin) &&
    (!island || isInside(island, spot, -margin)) &&
    rivers.every((river) => river.distanceTo(spot) > river.width / 2 + Math.min(margin, BANK)) &&
    lakes.every((lake) => !isInside(lake, spot, margin))
  );
}

/** Whether a house can stand there. */
export const isBuildingLand = (terrain: Terrain, spot: Spot) =>
  isLand(terrain, spot) && terrain.parks.every((park) => !isInside(park, spot, BANK));

function reachOf(city: City): number {
  const neighbours = cities
    .filter((other) => other !== city)
    .map((other) => kilometresBetween(city.at, other.at) / 2);
  return Math.min(FARTHEST_REACH, ...neighbours);
}

/** Where a position lies, seen from the centre. */
export function toSpot(city: City, [latitude, longitude]: Position): Spot {
  const [middle, east] = city.at;
  return [
    (longitude - east) * KILOMETRES_PER_DEGREE * Math.cos((middle * Math.PI) / 180),
    (latitude - middle) * KILOMETRES_PER_DEGREE,
  ];
}

export function toPosition(city: City, [east, north]: Spot): Position {
  const [latitude, longitude] = city.at;
  const round = (value: number) => Math.round(value * 1e5) / 1e5;
  return [
    round(latitude + north / KILOMETRES_PER_DEGREE),
    round(longitude + east / KILOMETRES_PER_DEGREE / Math.cos((latitude * Math.PI) / 180)),
  ];
}
