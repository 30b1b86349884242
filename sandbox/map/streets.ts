import type { City } from '../world/cities';
import { type Random, randomFor } from '../world/random';
import { isLand, type Spot, type Terrain } from '../world/terrain';
import type { MapFeature } from './cityMap';
import { placeNamesOf } from './placeNames';

interface Plan {
  readonly city: City;
  readonly terrain: Terrain;
  readonly random: Random;
  /** Kilometres from the centre to the last houses. */
  readonly built: number;
  readonly isBuilt: (spot: Spot) => boolean;
}

const RADIALS = 7;
/** The streets around it are the first that the great ones meet. */
const SQUARE = 0.42;
const RAIL_REACH = 30;
const RADIAL_REACH = 24;
const STEP = 0.12;
const BLOCK = 0.13;
/** Farther out every second street is missing. */
const OLD_TOWN = 1.9;
const MISSING_PIECES = 0.1;
const PIECE = 4;

/** The pieces of a line whose spots all fit. */
function piecesOf(line: readonly Spot[], fits: (spot: Spot, index: number) => boolean): Spot[][] {
  const pieces: Spot[][] = [[]];
  line.forEach((spot, index) => {
    if (fits(spot, index)) {
      pieces[pieces.length - 1].push(spot);
    } else if (pieces[pieces.length - 1].length > 0) {
      pieces.push([]);
    }
  });
  return pieces.filter(({ length }) => length > 1);
}

/** Great roads cross rivers, but not the sea. */
const isDry = ({ coast, island }: Terrain, spot: Spot) =>
  isLand({ coast, island, rivers: [], lakes: [], parks: [], reach: 0 }, spot, 0.06);

function planRing({ terrain, random }: Plan, radius: number, kind: string, name?: string): MapFeature[] {
  const [bumps, start] = [random.between(0.05, 0.12), random.next() * 7];
  const corners = Math.max(48, Math.round(radius * 36));
  const line = Array.from({ length: corners + 1 }, (_, index): Spot => {
    const angle = (index / corners) * 2 * Math.PI;
    const distance = radius * (1 + bumps * Math.sin(2 * angle + start) + 0.04 * Math.sin(5 * angle));
    return [Math.cos(angle) * distance, Math.sin(angle) * distance];
  });
  return piecesOf(line, (spot) => isDry(terrain, spot)).map((spots) => ({
    layer: 'roads',
    shape: 'line',
    spots,
    kind,
    name,
  }));
}

/** Roads from the centre out into the country. */
function planRadials({ terrain, random }: Plan, names: readonly string[]): MapFeature[] {
  const turn = random.between(0, 2 * Math.PI);
  return Array.from({ length: RADIALS }, (_, index) => {
    const angle = turn + ((index + random.between(-0.22, 0.22)) / RADIALS) * 2 * Math.PI;
    const [bend, start] = [random.between(-0.05, 0.05), random.next() * 7];
    const line = Array.from({ length: Math.round(RADIAL_REACH / STEP / 2) }, (_unused, place): Spot => {
      const distance = SQUARE * 0.95 + place * STEP * 2;
      const towards = angle + bend * Math.sqrt(distance) + 0.05 * Math.sin(distance / 1.7 + start);
      return [Math.cos(towards) * distance, Math.sin(towards) * distance];
    });
    const [longest] = piecesOf(line, (spot) => isDry(terrain, spot)).sort(
      (one, other) => other.length - one.length,
    );
    return { layer: 'roads', shape: 'line', spots: longest ?? [], kind: 'main', name: names[index] } as const;
  }).filter(({ spots }) => spots.length > 1);
}

/** Two families of streets that cross each other, a little bent, with gaps where nobody needed one. */
function planSideStreets({ city, built, isBuilt }: Plan): MapFeature[] {
  const random = randomFor('side streets', city.id);
  const turn = random.between(0, Math.PI / 2);
  const [east, north] = [Math.cos(turn), Math.sin(turn)];
  const starts = [random.next() * 7, random.next() * 7];
  const count = Math.ceil(built / BLOCK);
  const streets: MapFeature[] = [];
  for (const isAcross of [false, true]) {
    for (let row = -count; row <= count; row += 1) {
      const line: Spot[] = [];
      for (let along = -built * 1.2; along <= built * 1.2; along += STEP) {
        const aside = row * BLOCK;
        const [u, v] = isAcross ? [along, aside] : [aside, along];
        const x = u + 0.2 * Math.sin(v / 0.8 + starts[0]);
        const y = v + 0.2 * Math.sin(u / 0.7 + starts[1]);
        line.push([x * east - y * north, x * north + y * east]);
      }
      const gaps = Array.from({ length: Math.ceil(line.length / PIECE) }, () =>
        random.chance(MISSING_PIECES),
      );
      const isThere = (spot: Spot, index: number) =>
        !gaps[Math.floor(index / PIECE)] &&
        (row % 2 === 0 || Math.hypot(...spot) < OLD_TOWN) &&
        isBuilt(spot);
      for (const spots of piecesOf(line, isThere)) {
        streets.push({ layer: 'roads', shape: 'line', spots, kind: 'side', nearestZoom: 11 });
      }
    }
  }
  return streets;
}

/** A railway that passes the centre. */
function planRailway({ terrain, random }: Plan): MapFeature[] {
  const [angle, aside, start] = [random.between(0, Math.PI), random.between(0.8, 1.4), random.next() * 7];
  const [east, north] = [Math.cos(angle), Math.sin(angle)];
  const line = Array.from({ length: Math.round((2 * RAIL_REACH) / 0.25) }, (_, index): Spot => {
    const along = index * 0.25 - RAIL_REACH;
    const beside = aside + 0.5 * Math.sin(along / 4 + start);
    return [along * east - beside * north, along * north + beside * east];
  });
  return piecesOf(line, (spot) => isDry(terrain, spot)).map((spots) => ({
    layer: 'roads',
    shape: 'line',
    spots,
    kind: 'railway',
  }));
}

/** Few streets have names: each has to find its place anew whenever the map moves. */
export function planStreets(plan: Plan): MapFeature[] {
  const [innerRing, outerRing, ...names] = plan.random.shuffled(placeNamesOf(plan.city.country).streets);
  return [
    ...planSideStreets(plan),
    ...(plan.terrain.island ? [] : planRailway(plan)),
    ...planRing(plan, SQUARE, 'main'),
    ...planRing(plan, 1.5, 'main', innerRing),
    ...planRing(plan, plan.built * 0.62, 'main', outerRing),
    ...(plan.terrain.island ? [] : planRing(plan, plan.built * 1.12, 'motorway')),
    ...planRadials(plan, names),
  ];
}
