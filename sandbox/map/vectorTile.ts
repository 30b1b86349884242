/** Writes map tiles in the format that vector maps read: protocol buffers, with whole numbers as coordinates. */

export type Point = readonly [x: number, y: number];

export type Shape = 'point' | 'line' | 'polygon';

export interface TileFeature {
  readonly shape: Shape;
  /** In units of the tile: 0 to `EXTENT`. */
  readonly points: readonly Point[];
  readonly properties: Readonly<Record<string, string | number>>;
}

export const EXTENT = 4096;
/** Lines go on a little beyond the edge, so that none ends there. */
const MARGIN = 80;
const [LOWEST, HIGHEST] = [-MARGIN, EXTENT + MARGIN];

const shapeCodes: Readonly<Record<Shape, number>> = { point: 1, line: 2, polygon: 3 };
const [MOVE, LINE, CLOSE] = [1, 2, 7];
const VERSION = 2;

class Writer {
  #bytes: number[] = [];

  get bytes(): readonly number[] {
    return this.#bytes;
  }

  whole(value: number): this {
    let rest = value;
    while (rest > 0x7f) {
      this.#bytes.push((rest & 0x7f) | 0x80);
      rest >>>= 7;
    }
    this.#bytes.push(rest);
    return this;
  }

  number(field: number, value: number): this {
    return this.whole(field << 3).whole(value);
  }

  nested(field: number, bytes: readonly number[] | Uint8Array): this {
    this.whole((field << 3) | 2).whole(bytes.length);
    for (const byte of bytes) {
      this.#bytes.push(byte);
    }
    return this;
  }

  text(field: number, text: string): this {
    return this.nested(field, new TextEncoder().encode(text));
  }

  list(field: number, values: readonly number[]): this {
    const list = new Writer();
    for (const value of values) {
      list.whole(value);
    }
    return this.nested(field, list.bytes);
  }
}

type Edge = readonly [axis: 0 | 1, limit: number, isUpper: boolean];
const edges: readonly Edge[] = [
  [0, LOWEST, false],
  [0, HIGHEST, true],
  [1, LOWEST, false],
  [1, HIGHEST, true],
];

const isWithin = (point: Point, [axis, limit, isUpper]: Edge) =>
  isUpper ? point[axis] <= limit : point[axis] >= limit;

function crossing(from: Point, to: Point, [axis, limit]: Edge): Point {
  const share = (limit - from[axis]) / (to[axis] - from[axis]);
  return [from[0] + (to[0] - from[0]) * share, from[1] + (to[1] - from[1]) * share];
}

/** What of a polygon lies in the tile. */
function clipPolygon(ring: readonly Point[]): readonly Point[] {
  return edges.reduce((points, edge) => {
    const kept: Point[] = [];
    points.forEach((point, index) => {
      const before = points[(index + points.length - 1) % points.length];
      if (isWithin(point, edge) !== isWithin(before, edge)) {
        kept.push(crossing(before, point, edge));
      }
      if (isWithin(point, edge)) {
        kept.push(point);
      }
    });
    return kept;
  }, ring);
}

/** The pieces of a line that lie in the tile. */
function clipLine(line: readonly Point[]): readonly (readonly Point[])[] {
  return edges.reduce<readonly (readonly Point[])[]>(
    (lines, edge) =>
      lines.flatMap((points) => {
        const pieces: Point[][] = [];
        points.forEach((point, index) => {
          const before = points[index - 1];
          const isIn = isWithin(point, edge);
          if (before && isIn !== isWithin(before, edge)) {
            const border = crossing(before, point, edge);
            if (isIn) {
              pieces.push([border]);
            } else {
              pieces.at(-1)?.push(border);
            }
          } else if (!before && isIn) {
            pieces.push([]);
          }
          if (isIn) {
            pieces.at(-1)?.push(point);
          }
        });
        return pieces.filter((piece) => piece.length > 1);
      }),
    [line],
  );
}

const zigzag = (value: number) => (value << 1) ^ (value >> 31);
const command = (code: number, count: number) => (count << 3) | code;

/** Every point is told by its distance from the one before. */
function encodeGeometry(parts: readonly (readonly Point[])[], shape: Shape): number[] {
  const geometry: number[] = [];
  let [x, y] = [0, 0];
  const step = ([nextX, nextY]: Point) => {
    geometry.push(zigzag(nextX - x), zigzag(nextY - y));
    [x, y] = [nextX, nextY];
  };
  for (const part of parts) {
    geometry.push(command(MOVE, 1));
    step(part[0]);
    if (part.length > 1) {
      geometry.push(command(LINE, part.length - 1));
      part.slice(1).forEach(step);
    }
    if (shape === 'polygon') {
      geometry.push(command(CLOSE, 1));
    }
  }
  return geometry;
}

function toWholeUnits(points: readonly Point[]): Point[] {
  return points
    .map(([x, y]): Point => [Math.round(x), Math.round(y)])
    .filter(([x, y], index, all) => index === 0 || x !== all[index - 1][0] || y !== all[index - 1][1]);
}

const isInTile = ([x, y]: Point) => x >= 0 && x < EXTENT && y >= 0 && y < EXTENT;

function clip({ shape, points }: TileFeature): Point[][] {
  if (shape === 'point') {
    return isInTile(points[0]) ? [toWholeUnits(points)] : [];
  }
  const parts = shape === 'line' ? clipLine(points) : [clipPolygon(points)];
  const fewest = shape === 'line' ? 2 : 3;
  return parts.map(toWholeUnits).filter((part) => part.length >= fewest);
}

function encodeLayer(name: string, features: readonly TileFeature[]): readonly number[] | undefined {
  const keys: string[] = [];
  const values: (string | number)[] = [];
  const placeOf = <T>(list: T[], value: T) => {
    const place = list.indexOf(value);
    return place < 0 ? list.push(value) - 1 : place;
  };
  const layer = new Writer().number(15, VERSION).text(1, name);
  let isEmpty = true;
  for (const feature of features) {
    const parts = clip(feature);
    if (parts.length > 0) {
      isEmpty = false;
      const tags = Object.entries(feature.properties).flatMap(([key, value]) => [
        placeOf(keys, key),
        placeOf(values, value),
      ]);
      const encoded = new Writer()
        .list(2, tags)
        .number(3, shapeCodes[feature.shape])
        .list(4, encodeGeometry(parts, feature.shape));
      layer.nested(2, encoded.bytes);
    }
  }
  for (const key of keys) {
    layer.text(3, key);
  }
  for (const value of values) {
    const written = typeof value === 'string' ? new Writer().text(1, value) : new Writer().number(5, value);
    layer.nested(4, written.bytes);
  }
  return isEmpty ? undefined : layer.number(5, EXTENT).bytes;
}

/** One tile with its layers. What lies outside it is left out. */
export function encodeTile(layers: ReadonlyMap<string, readonly TileFeature[]>): Buffer {
  const tile = new Writer();
  for (const [name, features] of layers) {
    const layer = encodeLayer(name, features);
    if (layer) {
      tile.nested(3, layer);
    }
  }
  return Buffer.from(tile.bytes);
}
