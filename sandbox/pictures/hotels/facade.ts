/*
 * Builds the parts that houses have in common, from windows to the way in, each as a string of
 * shapes. A house can get its openings from `grid` and hand the same list to several parts, which
 * line up because they all measure from the corner of the opening. Shapes of one colour are
 * gathered into a single path, and `entrance` puts several of the other parts together.
 */
import { dot, many } from '../../../src/ui/components/illustrations/forms';
import { circle, mix, path, polygon, rect, stroke } from '../svg';
import { LAMPLIGHT } from '../town';
import type { Stay } from './stay';

/** A window or a door in a wall. */
export interface Opening {
  /**
   * The upper left corner. As y grows downwards, `y + height` is the foot of the opening.
   */
  x: number;
  y: number;
  width: number;
  height: number;
}

interface Grid extends Opening {
  columns: number;
  floors: number;
  /**
   * From one left edge to the next, not the gap between: a width of 50 and a step of 108 leave 58
   * of wall.
   */
  stepX: number;
  stepY: number;
}

/** Windows above each other, from the upper left one at `x`, `y`. */
export function grid({ x, y, width, height, columns, floors, stepX, stepY }: Grid): Opening[] {
  // Filled row by row: with five columns, index 7 is column 2 on floor 1.
  return Array.from({ length: columns * floors }, (_, index) => ({
    x: x + (index % columns) * stepX,
    y: y + Math.floor(index / columns) * stepY,
    width,
    height,
  }));
}

const outline = ({ x, y, width, height }: Opening, margin = 0) =>
  `M${x - margin} ${y - margin}h${width + 2 * margin}v${height + 2 * margin}h${-width - 2 * margin}z`;
/**
 * The half circle begins half a width below `y`, so its top touches `y` just as the square outline
 * does. The margin widens sides and top but leaves the foot where it is.
 */
const arched = ({ x, y, width, height }: Opening, margin = 0) =>
  `M${x - margin} ${y + height}V${y + width / 2}a${width / 2 + margin} ${width / 2 + margin} 0 0 1 ${width + 2 * margin} 0V${y + height}z`;

/** Glass behind white frames. After sunset some rooms are lit. */
export function panes({ mood, random }: Stay, openings: Opening[], isArched = false): string {
  const shape = isArched ? arched : outline;
  // Settled once for each opening, since dark and lit glass are separate paths that have to agree.
  // By day no random number is taken here.
  const isLit = openings.map(() => mood.dark && random.chance(0.6));
  const all = (draw: (opening: Opening, index: number) => string) => openings.map(draw).join('');
  return (
    path(
      all((opening) => shape(opening, 4)),
      mix('#ffffff', mood.sky[2], 0.2),
    ) +
    path(
      all((opening, index) => (isLit[index] ? '' : shape(opening))),
      'url(#glass)',
    ) +
    path(
      all((opening, index) => (isLit[index] ? shape(opening) : '')),
      LAMPLIGHT,
    ) +
    path(
      all(({ x, y, width }) => (isArched ? '' : `M${x} ${y}h${width}v6h${-width}z`)),
      mood.shade,
      'opacity=".3"',
    ) +
    stroke(
      all(({ x, y, width, height }) => `M${x + width / 2} ${y}v${height}M${x} ${y + height * 0.36}h${width}`),
      mix('#ffffff', mood.sky[2], 0.2),
      2.4,
    )
  );
}

export function shutters({ mood, accent }: Stay, openings: Opening[]): string {
  const leaves = openings
    .map(({ x, y, width, height }) => {
      // Each leaf starts 4 beside the window. One 50 wide gets leaves of 21 and fills 100 in all,
      // so a smaller step makes neighbours overlap.
      const leaf = width * 0.42;
      return `M${x - leaf - 4} ${y - 2}h${leaf}v${height + 4}h${-leaf}zM${x + width + 4} ${y - 2}h${leaf}v${height + 4}h${-leaf}z`;
    })
    .join('');
  return path(leaves, mix(accent, mood.shade, 0.12));
}

/** Flowers under windows. */
export function flowerBoxes({ mood, random }: Stay, openings: Opening[]): string {
  // One colour for all the boxes of a call. The blossoms take new random heights and so don't sit
  // exactly on the middles of the bushes.
  const colour = random.pick(['#ee5a7d', '#f2763f', '#d65cb0', '#f4f0ea']);
  const bushes = (size: number) =>
    openings
      .map(({ x, y, width, height }) =>
        many(6, (index) => dot(x + (width * (index + 0.5)) / 6, y + height + 2 - random.next() * 5, size)),
      )
      .join('');
  return (
    path(bushes(6.5), mix('#3f8058', mood.shade, 0.2)) + path(bushes(3.4), mix(colour, mood.shade, 0.08))
  );
}

/** A balcony before each opening. */
export function balconies({ mood }: Stay, openings: Opening[], colour: string): string {
  // The top of the floor slab, 2 below the opening. The railing rises 24 from it, and its eight
  // posts make seven equal gaps.
  const foot = ({ y, height }: Opening) => y + height + 2;
  return (
    path(
      openings.map((one) => `M${one.x - 14} ${foot(one)}h${one.width + 28}v7h${-one.width - 28}z`).join(''),
      mix(colour, mood.shade, 0.3),
    ) +
    stroke(
      openings
        .map(
          (one) =>
            `M${one.x - 12} ${foot(one) - 24}h${one.width + 24}` +
            many(8, (index) => `M${one.x - 11 + (index * (one.width + 22)) / 7} ${foot(one) - 24}v24`),
        )
        .join(''),
      colour,
      2.4,
    )
  );
}

/** Striped cloth over a door or a shop window. */
export function awning({ mood, accent }: Stay, x: number, y: number, width: number): string {
  // An odd number, at least seven, so that both ends have the accent colour. A width of 155 gives
  // 5 * 2 + 1 = 11, six in the accent and five light.
  const stripes = Math.max(3, Math.round(width / 34)) * 2 + 1;
  const stripe = width / stripes;
  const cloth = (from: 0 | 1) =>
    many(Math.ceil((stripes - from) / 2), (index) => {
      const left = x + (index * 2 + from) * stripe;
      // Spreads the lower edge by 8% from the middle: 50 to the side becomes 54, and the cloth
      // seems to lean forward.
      const foot = (at: number) => x + width / 2 + (at - x - width / 2) * 1.08;
      return `M${left} ${y}h${stripe}L${foot(left + stripe)} ${y + 34}a${stripe / 2} 7 0 0 1 ${foot(left) - foot(left + stripe)} 0z`;
    });
  return (
    path(cloth(0), mix(accent, mood.shade, 0.08)) +
    path(cloth(1), mix('#fff8ec', mood.sky[2], 0.2)) +
    rect(x - width * 0.03, y + 38, width * 1.06, 12, mood.shade, 'opacity=".18"')
  );
}

/** The way in, with light behind it and the stars of the house above. */
export function entrance(stay: Stay, x: number, ground: number, width = 108): string {
  const { hotel, mood } = stay;
  // The door is 96 high, and the awning, 34 deep, starts far enough above to end at its top.
  const top = ground - 96;
  return (
    circle(x, ground - 30, width * 1.5, 'url(#glow)', `opacity="${mood.dark ? 0.8 : 0.35}"`) +
    rect(x - width / 2 - 7, top - 7, width + 14, 103, mix('#ffffff', mood.sky[2], 0.2)) +
    rect(x - width / 2, top, width, 96, mix(LAMPLIGHT, '#8a5a3c', mood.dark ? 0.05 : 0.34)) +
    stroke(
      `M${x} ${top}V${ground}M${x - width / 4} ${top}V${ground}M${x + width / 4} ${top}V${ground}`,
      '#fff7e8',
      3,
    ) +
    awning(stay, x - width * 0.72, top - 34, width * 1.44) +
    stars(hotel.stars, x, top - 50) +
    [-1, 1].map((side) => potPlant(stay, x + side * (width * 0.78), ground)).join('')
  );
}

function stars(count: number, x: number, y: number): string {
  // Centred on `x`: three stars stand at -22, 0 and 22 from it.
  const star = (at: number) =>
    `M${at} ${y - 9}l2.6 6.1 6.4 0-5 4.3 1.9 6.6-5.9-3.8-5.9 3.8 1.9-6.6-5-4.3 6.4 0z`;
  return path(
    many(count, (index) => star(x + (index - (count - 1) / 2) * 22)),
    '#f6b93c',
  );
}

/**
 * Everything grows with `size` from the ground up; the crown ends at 2.18 times the size, about 65
 * for 30.
 */
export function potPlant({ mood, random }: Stay, x: number, ground: number, size = 30): string {
  const green = mix('#3f8058', mood.shade, 0.18);
  return (
    polygon(
      `${x - size * 0.5},${ground - size * 0.8} ${x + size * 0.5},${ground - size * 0.8} ${x + size * 0.36},${ground} ${x - size * 0.36},${ground}`,
      mix(random.pick(['#c9775a', '#e9e0d2', '#6f7c86']), mood.shade, 0.1),
    ) +
    circle(x, ground - size * 1.4, size * 0.78, green) +
    circle(x - size * 0.2, ground - size * 1.62, size * 0.46, mix(green, '#b5cf6a', 0.4))
  );
}
