/*
 * Composes four hotels of warm places: a stepped resort, a villa, white cubes above a bay and huts
 * on stilts. Each drawing begins with hills in colours faded by distance, adds sea, mist or trees,
 * then the buildings, and finishes with the foreground. Buildings are made by local helpers that
 * take a position and return markup. Where windows share a grid with balconies or flower boxes,
 * the same list of openings goes to both, which keeps them aligned.
 */
import { dot, leaf, many } from '../../../src/ui/components/illustrations/forms';
import { atDistance } from '../moods';
import { boat, HORIZON, mist, palm, parasol, sea, trees } from '../nature';
import { group, hills, mix, path, rect, shaded, stroke } from '../svg';
import { LAMPLIGHT } from '../town';
import { balconies, flowerBoxes, grid, panes, potPlant } from './facade';
import { gardenBefore, lounger } from './garden';
import type { Drawing } from './stay';

/** White terraces that step down to a pool, the sea beside them. */
export const resort: Drawing = (stay) => {
  const { mood, random, wall, accent } = stay;
  const white = mix(mix(wall, '#ffffff', 0.6), mood.sky[2], 0.1);
  // Each level starts 46 further left and is 92 wider, so all five stay centred on 710. They are
  // 82 high but only 76 apart, and each lower one covers the foot of the one above, which is why
  // the order from top to bottom matters.
  const levels = [0, 1, 2, 3, 4].map((level) => {
    const [left, top] = [430 - level * 46, 214 + level * 76];
    const width = 560 + level * 92;
    // The number of doors follows from the width: 560 gives 6 on the top level and 928 gives 10 on
    // the lowest. Subtracting 30 first keeps the last door inside the wall.
    const doors = grid({
      x: left + 26,
      y: top + 16,
      width: 50,
      height: 50,
      columns: Math.floor((width - 30) / 88),
      floors: 1,
      stepX: 88,
      stepY: 0,
    });
    return (
      shaded(`M${left} ${top}h${width}v82h${-width}z`, [white, mix(white, mood.shade, 0.1)]) +
      rect(left, top, width, 11, mood.shade, 'opacity=".2"') +
      panes(stay, doors) +
      balconies(stay, doors, mix('#ffffff', accent, 0.16)) +
      rect(left - 16, top - 8, width + 32, 12, white) +
      trees(stay, top - 8, { from: left - 10, to: left + 40, count: 3, size: 11 }) +
      trees(stay, top - 8, { from: left + width - 40, to: left + width + 10, count: 3, size: 11 })
    );
  });
  // The order of this sum decides what covers what, not the order in which the parts were
  // computed: `levels` exists already but has to come after the sea. The lowest level ends at 600,
  // and the trees and the garden from 616 on hide its foot.
  return (
    hills(random, HORIZON, 150, 4, HORIZON + 6, atDistance(mood, 0.5, '#6f9db0')) +
    sea(stay, HORIZON - 20) +
    boat(mood, 120, 560, 30) +
    levels.join('') +
    trees(stay, 606, { from: 180, to: 1200, count: 26, size: 24 }) +
    gardenBefore(stay, 616) +
    [210, 520, 830]
      .map(
        (x, index) =>
          parasol(x + 130, 664 + (index % 2) * 6, 92, index % 2 ? accent : '#fff3df') + lounger(stay, x, 654),
      )
      .join('') +
    palm(mood, 1110, 740, 520, -0.12) +
    palm(mood, 70, 760, random.between(380, 500), 0.12)
  );
};

/**
 * The width is 15 percent of the height, so a tree of 330 is about 50 wide.
 */
const cypress = (x: number, y: number, size: number) => leaf(x, y, size, 90, size * 0.15);

/** Tiles, arches and a garden in the hills. */
export const villa: Drawing = (stay) => {
  const { mood, random, wall } = stay;
  const tiles = mix('#d0704c', mood.shade, 0.08);
  const dark = mix('#2f6a52', mood.shade, 0.28);
  // Here `y` is the line of the eaves and the roof rises above it. The eaves stand out 18 on both
  // sides, and the ridge covers the middle 60 percent: for `x` 384 and width 400 they run from 366
  // to 802, the ridge from 464 to 704.
  const roof = (x: number, y: number, width: number, height: number) =>
    shaded(`M${x - 18} ${y}L${x + width * 0.2} ${y - height}H${x + width * 0.8}L${x + width + 18} ${y}Z`, [
      mix(tiles, mood.sun, 0.2),
      tiles,
    ]) + rect(x - 18, y, width + 36, 9, mix(tiles, mood.shade, 0.45));
  // `foot` is a position on the sheet and not a height, so blocks with different tops can share
  // the same ground line at 612.
  const block = (x: number, y: number, width: number, foot: number) =>
    shaded(`M${x} ${y}h${width}V${foot}h${-width}z`, [wall, mix(wall, mood.shade, 0.14)]) +
    rect(x + width * 0.8, y, width * 0.2, foot - y, mood.shade, 'opacity=".1"');
  const upper = grid({ x: 420, y: 372, width: 44, height: 58, columns: 4, floors: 1, stepX: 92, stepY: 0 });
  const arcade = grid({ x: 404, y: 482, width: 70, height: 124, columns: 4, floors: 1, stepX: 92, stepY: 0 });
  // The right wing, the main house and the tower overlap slightly, by 4 and 20 units, so no gap
  // opens between them; the tower comes last and stands in front. For the blossoms, the power of
  // 0.6 draws them downwards: a draw of 0.5 lands at about 552, so they are thicker near the
  // ground.
  return (
    hills(random, 480, 170, 3, 800, atDistance(mood, 0.55, '#86a79b')) +
    mist(560, 200, 0.6) +
    hills(random, 560, 110, 4, 800, atDistance(mood, 0.26, '#93ad6a')) +
    path(
      many(16, (index) => cypress(30 + index * 76, 580 + (index % 3) * 8, 70 + (index % 4) * 16)),
      atDistance(mood, 0.2, '#4b7a5c'),
    ) +
    block(780, 430, 210, 612) +
    roof(780, 430, 210, 50) +
    panes(stay, grid({ x: 812, y: 476, width: 48, height: 64, columns: 2, floors: 1, stepX: 92, stepY: 0 })) +
    block(384, 336, 400, 612) +
    roof(384, 336, 400, 76) +
    block(286, 262, 118, 612) +
    roof(286, 262, 118, 54) +
    panes(
      stay,
      [
        { x: 322, y: 300, width: 44, height: 60 },
        { x: 322, y: 420, width: 44, height: 60 },
      ],
      true,
    ) +
    panes(stay, upper) +
    flowerBoxes(stay, upper) +
    panes(stay, arcade, true) +
    path(
      many(90, () => dot(random.between(770, 1010), 440 + random.next() ** 0.6 * 170, random.between(4, 12))),
      mix('#e0558f', mood.shade, 0.1),
      'opacity=".9"',
    ) +
    trees(stay, 612, { count: 34, size: 22 }) +
    path(cypress(216, 640, 330) + cypress(1060, 640, 300) + cypress(1110, 650, 220), dark) +
    gardenBefore(stay, 630) +
    parasol(930, 690, 96, stay.accent) +
    lounger(stay, 800, 680) +
    potPlant(stay, 130, 690, 44)
  );
};

/** Lime-washed cubes over a bay, and a pool that ends in the sky. */
export const whiteTerraces: Drawing = (stay) => {
  const { mood, random } = stay;
  const white = mix('#ffffff', mood.sky[2], 0.14);
  const blue = mix('#2f74cf', mood.shade, 0.1);
  // The dome spans 72 percent of the width, and its horizontal radius is half of that, so the arc
  // is exactly half an ellipse: on a cube of 200 it is 144 wide and 76 high. Door and window start
  // at shares of the width but have fixed sizes, so below a width of 125 the door would run into
  // the window.
  const cube = (x: number, y: number, width: number, height: number, isDomed = false) =>
    (isDomed
      ? path(`M${x + width * 0.14} ${y}a${width * 0.36} ${width * 0.38} 0 0 1 ${width * 0.72} 0z`, blue)
      : '') +
    shaded(`M${x} ${y}h${width}v${height}h${-width}z`, [white, mix(white, mood.shade, 0.12)]) +
    rect(x + width * 0.74, y, width * 0.26, height, mood.shade, 'opacity=".13"') +
    path(
      `M${x + width * 0.2} ${y + 96}V${y + 50}a20 20 0 0 1 40 0V${y + 96}z`,
      mood.dark ? LAMPLIGHT : blue,
    ) +
    rect(x + width * 0.52, y + 40, 26, 30, mood.dark ? LAMPLIGHT : blue);
  // The cubes end at different heights, between 610 and 630, and the white band from 604 to 644
  // hides these uneven feet. It therefore has to follow them. One cube gets its dome by chance, so
  // the skyline differs between stays. The white edge comes after the pool and covers its upper
  // border.
  return (
    hills(random, HORIZON - 20, 120, 4, HORIZON, atDistance(mood, 0.6, '#7f93b8')) +
    sea(stay, HORIZON - 30) +
    boat(mood, 210, 570, 30) +
    cube(900, 190, 200, 420, true) +
    cube(720, 270, 210, 340) +
    cube(1040, 330, 200, 300) +
    cube(560, 356, 200, 270, random.chance(0.6)) +
    cube(800, 420, 230, 210) +
    rect(520, 604, 700, 40, white) +
    path(
      many(120, () =>
        dot(random.between(980, 1200), 250 + random.next() ** 0.7 * 360, random.between(5, 14)),
      ),
      mix('#e0558f', mood.shade, 0.08),
      'opacity=".92"',
    ) +
    shaded('M0 640H1200V800H0Z', ['#f7efe2', '#e6d8c2']) +
    shaded('M0 624H690L760 800H0Z', ['#2fb3cf', '#7fe6e4']) +
    path('M0 616H694V626H0Z', white) +
    stroke(
      many(18, () => `M${random.between(0, 600)} ${random.between(650, 790)}q18-7 36 0t36 0`),
      '#ffffff',
      3,
      'opacity=".5"',
    ) +
    lounger(stay, 830, 690) +
    lounger(stay, 1010, 716) +
    parasol(970, 716, 110, '#fff3df') +
    potPlant(stay, 740, 660, 34)
  );
};

/** Thatched houses over a lagoon. */
export const bungalows: Drawing = (stay) => {
  const { mood, accent, wood } = stay;
  // The origin lies on the deck, with the legs going 70 down and the house going up, so a hut can
  // be scaled without leaving its line. At a scale of 1.24 and `y` 640 the legs end at about 727.
  // The roof follows the walls, because its eaves at -96 have to cover their top at -110.
  const hut = (x: number, y: number, scale: number) =>
    group(
      `translate(${x} ${y}) scale(${scale})`,
      path([-120, -60, 10, 80, 124].map((leg) => `M${leg} 0h8v70h-8z`).join(''), mix(wood, mood.shade, 0.4)),
      rect(-150, -6, 310, 14, mix(wood, '#ffe2b8', 0.35)),
      shaded('M-110-110H110V-4H-110Z', [mix(wood, '#ffe6c4', 0.6), mix(wood, '#ffe6c4', 0.35)]),
      rect(-88, -88, 62, 84, LAMPLIGHT),
      rect(-10, -88, 100, 60, LAMPLIGHT),
      stroke('M-57-88V-4M24-88V-28M57-88V-28', wood, 4),
      shaded('M-160-96C-90-130-40-190-20-236H20C40-190 90-130 160-96Z', [
        '#e2bd80',
        mix('#a87a48', mood.shade, 0.2),
      ]),
      path('M20-236C40-190 90-130 160-96H70C50-150 30-200 4-236Z', mood.shade, 'opacity=".16"'),
      rect(100, -36, 54, 6, accent),
    );
  // The far huts come first and are smaller. The footbridge is painted over them but under the
  // nearest hut, which thus stands in front of it.
  return (
    hills(stay.random, HORIZON - 30, 80, 4, HORIZON, atDistance(mood, 0.5, '#5f9f92')) +
    sea(stay, HORIZON - 40) +
    hut(960, 560, 0.5) +
    hut(790, 580, 0.66) +
    path('M0 706L900 580V590L0 734Z', mix(wood, '#ffe2b8', 0.3)) +
    hut(470, 640, 1.24) +
    shaded('M820 800Q960 700 1200 690V800Z', ['#fff3d2', '#f3d49a']) +
    palm(mood, 1120, 780, 560, -0.2) +
    parasol(980, 770, 90, accent)
  );
};
