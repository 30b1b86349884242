import { d, dot, glint, leaf, many, scatter } from '../../ui/components/illustrations/forms';

export const COAST_FIELD = { width: 600, height: 500 };
export const HORIZON = 256;
export const SUN = { x: 240, y: 206 };

/** Where the headland runs out into the sea. */
const TIP = 268;
const shoreAt = (x: number) => 261 + (x - TIP) * 0.085;
const crestAt = (x: number) => 260 - 158 * (1 - Math.exp((TIP - x) / 190)) + Math.sin(x / 17) * 2.5;
/** From the shore, 0, up to the crest, 1. */
const slopeAt = (x: number, height: number) => shoreAt(x) + (crestAt(x) - shoreAt(x)) * height;

export const slope = `M${TIP} 263${many(35, (step) => d`L${TIP + step * 10} ${crestAt(TIP + step * 10)}`)}V300z`;

export const terraces = many(8, (row) => {
  const height = 0.24 + row * 0.09;
  return `${d`M440 ${slopeAt(440, height)}`}${many(17, (step) => d`L${450 + step * 10} ${slopeAt(450 + step * 10, height)}`)}`;
});

/** Crowns of trees, or their side in the sun. */
const woods = (lit: 0 | 1) =>
  many(150, (index) => {
    const x = TIP + 10 + ((index + scatter(index)) / 150) * 325;
    const radius = (3.5 + scatter(index, 2) * 4.5) * (0.6 + (x - TIP) / 340);
    const y = Math.min(slopeAt(x, scatter(index, 1) * 0.97), shoreAt(x) - 1.6 * radius);
    return dot(x - lit * radius * 0.3, y - lit * radius * 0.35, radius * (1 - lit * 0.45));
  });
export const trees = woods(0);
export const treesLit = woods(1);

interface House {
  x: number;
  /** The foot of its front. */
  y: number;
  width: number;
  height: number;
}

const wall = ({ x, y, width, height }: House) => d`M${x} ${y + 7}v${-height - 7}h${width}v${height + 7}z`;
const wallInShade = (house: House) =>
  wall({ ...house, x: house.x + house.width * 0.64, width: house.width * 0.36 });
const roof = ({ x, y, width, height }: House) =>
  d`M${x - 1} ${y - height}l${width * 0.2} ${-width * 0.26}h${width * 0.64}l${width * 0.16 + 2} ${width * 0.26}z`;
const windows = ({ x, y, width, height }: House) =>
  [0.14, 0.4, 0.76]
    .flatMap((column) => [0.25, 0.72].map((floor) => [x + width * column, y - height * (1 - floor)]))
    .map(([left, top]) => d`M${left} ${top}h${width * 0.11}v${height * 0.22}h${-width * 0.11}z`)
    .join('');

/** One row stands above the other, the highest first. */
const rows = [
  { height: 0.76, from: 404, to: 452 },
  { height: 0.56, from: 372, to: 470 },
  { height: 0.34, from: 344, to: 480 },
  { height: 0.1, from: 320, to: 468 },
];

export const village = rows.map(({ height, from, to }, row) => {
  const houses: House[] = [];
  for (let x = from, index = row * 7; x < to; index += 1) {
    const near = 0.72 + (x - 330) / 420 + row * 0.05;
    const width = (12 + scatter(index) * 9) * near;
    houses.push({
      x,
      y: slopeAt(x + width / 2, height),
      width,
      height: (11 + scatter(index, 1) * 10) * near,
    });
    x += width + (scatter(index, 2) > 0.35 ? -0.5 : 5);
  }
  const isTinted = (_: House, index: number) => index % 3 === row % 3;
  return {
    height,
    walls: houses.map(wall).join(''),
    tinted: houses.filter(isTinted).map(wall).join(''),
    shade: houses.map(wallInShade).join(''),
    windows: houses.map(windows).join(''),
    roofs: houses.map(roof).join(''),
  };
});

export const cypresses = many(17, (index) => {
  const x = 324 + index * 11.5;
  return leaf(x, slopeAt(x, 0.12 + scatter(index, 1) * 0.6) + 6, 17 + (x - 320) / 16, 90, 3.6);
});

/** The light on the water comes towards us and widens. */
export const glitter = many(64, (index) => {
  const depth = index / 64;
  const x = SUN.x + (scatter(index) - 0.5) * (24 + depth * 130);
  return glint(
    x,
    HORIZON + 3 + depth ** 1.4 * 238,
    3 + (4 + depth * 46) * (0.2 + scatter(index, 1)),
    0.7 + depth * 2.4,
  );
});

export const mirrored = many(46, (index) => {
  const x = TIP + 34 + ((index + scatter(index)) / 46) * 310;
  return glint(
    x,
    shoreAt(x) + 8 + scatter(index, 1) ** 1.6 * (x - TIP) * 0.32,
    30 + scatter(index, 2) * 60,
    3.5,
  );
});

const crown = (lit: 0 | 1) =>
  many(13, (index) => {
    const middle = Math.sin((index / 12) * Math.PI);
    const radius = 7 + 8 * middle + scatter(index) * 4;
    return dot(
      92 + index * 9.4 + lit * middle * 3,
      166 - middle * 17 + (index % 2) * 4 - lit * 5,
      radius * (1 - lit * 0.45),
    );
  });
export const pine = `M102 500c20-92 36-190 42-276l-33-58h4l31 46l1-50h4l2 50l35-46h4l-37 58c-4 98-16 190-30 276z${crown(0)}`;
export const pineLit = crown(1);

const agave = (width: number) =>
  many(12, (index) => leaf(138, 502, 72 + 26 * Math.sin((index / 11) * Math.PI), 12 + index * 14, width));
export const spikes = agave(13);
export const spikesLit = agave(3);

/** A hedge in blossom climbs out of the picture. */
const hedgeAt = (x: number) => 474 - ((x - 370) / 230) ** 0.7 * 92;
export const hedge =
  `M372 500${many(12, (step) => d`L${380 + step * 20} ${hedgeAt(380 + step * 20) + 1}`)}V500z` +
  many(70, (index) => {
    const x = 388 + (index / 70) * 212;
    return leaf(x, hedgeAt(x) + 8, 14 + scatter(index, 1) * 14, 20 + scatter(index) * 150, 6);
  });
export const hedgeLit = many(44, (index) => {
  const x = 384 + ((index + scatter(index)) / 44) * 216;
  return leaf(x, hedgeAt(x) + 12 + scatter(index, 1) * 70, 12, scatter(index, 2) * 180, 5);
});

const blossoms = (from: number, count: number, size: number) =>
  many(count, (index) => {
    const x = 386 + ((index + scatter(index + from)) / count) * 214;
    const y = hedgeAt(x) + 2 + scatter(index + from, 1) ** 1.4 * 56;
    return many(3, (petal) => leaf(x, y, size, scatter(index, 2) * 360 + petal * 120, size * 0.55));
  });
export const blossom = blossoms(0, 34, 9);
export const blossomLit = blossoms(50, 20, 7);
