import { dot, many } from '../../src/ui/components/illustrations/forms';
import type { Landmark, Scenery } from '../world/cities';
import { randomFor } from '../world/random';
import { cove, dunes, palmBeach } from './beaches';
import { atDistance, moods } from './moods';
import {
  boat,
  branch,
  HORIZON,
  mist,
  paint,
  palm,
  pines,
  range,
  type Scene,
  sea,
  sky,
  trees,
} from './nature';
import {
  circle,
  ellipse,
  group,
  hills,
  mix,
  path,
  polygon,
  rect,
  SHEET,
  type Size,
  shaded,
  stroke,
} from './svg';
import { houses, LAMPLIGHT, monument, skyline } from './town';

const { width, height } = SHEET;

const moodsOf: Record<Scenery, readonly (keyof typeof moods)[]> = {
  aurora: ['night'],
  beach: ['tropical', 'noon', 'golden', 'tropical'],
  canal: ['golden', 'dusk', 'dawn', 'noon'],
  city: ['golden', 'dusk', 'dawn', 'noon'],
  desert: ['golden', 'dawn'],
  harbour: ['dawn', 'golden', 'noon'],
  lagoon: ['tropical', 'golden'],
  mountains: ['dawn', 'noon'],
  oldTown: ['golden', 'dawn', 'noon'],
  savanna: ['golden'],
  whiteVillage: ['noon', 'dawn', 'tropical'],
};

/** Seen from under a tree, now and then. Of its branch only the tips would be left in an upright picture. */
const framed: readonly Scenery[] = ['canal', 'city', 'harbour', 'oldTown'];

/** The place as a traveller remembers it. The same key always gives the same picture. */
export function drawPlace(key: string, scenery: Scenery, landmark: Landmark | undefined, size: Size): string {
  const random = randomFor('picture', key);
  const mood = moods[random.pick(moodsOf[scenery])];
  const scene = { mood, random, landmark };
  const isFramed = size.width > size.height && framed.includes(scenery) && random.chance(0.5);
  return paint(mood, drawView(scene, scenery) + (isFramed ? branch(scene) : ''), size);
}

/** For `paint`, alone or behind a window. */
export function drawView(scene: Scene, scenery: Scenery): string {
  return sky(scene) + sceneries[scenery](scene);
}

const sceneries: Record<Scenery, (scene: Scene) => string> = {
  aurora: (scene) => {
    const { random } = scene;
    const stars = many(110, () =>
      dot(random.between(0, width), random.between(0, 460), random.between(0.8, 2.6)),
    );
    const curtain = (y: number, colour: string) => {
      const folds = Array.from({ length: 5 }, () => random.between(-70, 70));
      const edge = `C240 ${y + folds[0]} 420 ${y + folds[1]} 640 ${y + folds[2]}S1040 ${y + folds[3]} 1260 ${y + folds[4]}`;
      return shaded(
        `M-60 ${y}${edge}V${y - 260}C1000 ${y - 200} 300 ${y - 320} -60 ${y - 220}Z`,
        ['#123a5e', colour],
        'opacity=".42"',
      );
    };
    return (
      path(stars, '#ffffff', 'opacity=".8"') +
      curtain(330, '#8f7bff') +
      curtain(400, '#35d9c4') +
      curtain(470, '#63f5ae') +
      range(scene, 600, 210, 0.3) +
      monument(scene, 600, 612, 0.6, 0.1) +
      mist(620, 140, 0.5) +
      pines(scene, 640, 34, 90, '#0f3145') +
      hills(random, 690, 40, 3, height, '#b4d3ea') +
      cabin(300, 720) +
      cabin(820, 736) +
      pines(scene, 790, 9, 210, '#0a2536')
    );
  },
  beach: (scene) => scene.random.pick([palmBeach, palmBeach, cove, dunes])(scene),
  canal: (scene) => {
    const { mood } = scene;
    const stone = mix('#d9c3a6', mood.shade, 0.3);
    return (
      houses(scene, 520, { distance: 0.56, scale: 0.66, gables: true }) +
      mist(560, 160, 0.7) +
      monument(scene, 600, 520, 1, 0.24) +
      houses(scene, 556, { distance: 0.1, scale: 1.2, gables: true, to: 400 }) +
      houses(scene, 556, { distance: 0.1, scale: 1.2, gables: true, from: 800 }) +
      trees(scene, 556, { from: 330, to: 470, count: 4, size: 34, distance: 0.05 }) +
      trees(scene, 556, { from: 760, to: 880, count: 4, size: 34, distance: 0.05 }) +
      rect(0, 566, width, 20, stone) +
      sea(scene, 584) +
      path('M400 590Q600 470 800 590H764Q600 508 436 590Z', stone) +
      path('M400 590Q600 470 800 590L808 578Q600 452 392 578Z', mix(stone, mood.sky[2], 0.4)) +
      boat(mood, 240, 680, 44) +
      boat(mood, 960, 710, 54)
    );
  },
  city: (scene) => {
    const { mood, random, landmark } = scene;
    const quay = mix('#dccbb8', mood.shade, 0.25);
    return (
      skyline(scene, 570, 270, 0.66) +
      mist(590, 260, 0.8) +
      skyline(scene, 600, landmark ? 150 : 320, 0.3) +
      mist(620, 130, 0.35) +
      monument(scene, random.between(500, 700), 634, 1.24, 0.04) +
      trees(scene, 640, { count: 34, size: 26 }) +
      rect(0, 652, width, 16, quay) +
      sea(scene, 666) +
      boat(mood, random.between(180, 420), 720, 34)
    );
  },
  desert: (scene) => {
    const { mood, random } = scene;
    const sand = (share: number) => mix('#f0bb7c', mood.shade, share);
    return (
      hills(random, 560, 110, 4, height, atDistance(mood, 0.6, '#d08f6a')) +
      mist(600, 140, 0.7) +
      monument(scene, 600, 616, 1.14, 0.12) +
      trees(scene, 622, { from: 260, to: 940, count: 16, size: 13, distance: 0.1 }) +
      shaded('M0 640Q300 560 640 640T1200 610V800H0Z', [sand(0), sand(0.2)]) +
      shaded('M0 700Q220 640 420 700Q700 770 1200 660V800H0Z', [sand(0.08), sand(0.34)]) +
      path('M420 700Q700 770 1200 660Q760 730 420 700Z', mix(sand(0), mood.sun, 0.4)) +
      palm(mood, 150, 740, 260, 0.12) +
      palm(mood, 240, 752, 190, -0.1) +
      palm(mood, 1030, 720, 240, -0.16)
    );
  },
  harbour: (scene) => {
    const { mood, random } = scene;
    return (
      hills(random, 500, 170, 4, 580, atDistance(mood, 0.62, '#7b9fb4')) +
      mist(560, 170, 0.6) +
      hills(random, 540, 90, 5, 600, atDistance(mood, 0.34, '#76a077')) +
      monument(scene, 600, 520, 1.1, 0.14) +
      houses(scene, 556, { distance: 0.22, scale: 0.62 }) +
      trees(scene, 566, { count: 16, size: 15, distance: 0.16 }) +
      houses(scene, 604, { distance: 0.04, scale: 0.72 }) +
      rect(0, 606, width, 16, mix('#e2cfae', mood.shade, 0.25)) +
      sea(scene, 620) +
      boat(mood, random.between(150, 330), 680, 46) +
      boat(mood, random.between(720, 860), 730, 66) +
      boat(mood, random.between(980, 1100), 664, 34)
    );
  },
  lagoon: (scene) => {
    const { mood, random } = scene;
    const wood = mix('#a87850', mood.shade, 0.3);
    return (
      hills(random, HORIZON + 4, 90, 4, HORIZON + 8, atDistance(mood, 0.5, '#5f9f92')) +
      sea(scene) +
      ellipse(640, 680, 520, 60, '#ffffff', 'opacity=".2"') +
      path('M-10 650L800 604V612L-10 668Z', wood) +
      [
        [590, 598, 84],
        [380, 610, 104],
        [130, 624, 130],
      ]
        .map(([x, y, size]) => overWater(x, y, size, wood, mood.dark ? LAMPLIGHT : '#5b4a4c'))
        .join('') +
      shaded('M700 800Q860 690 1200 676V800Z', ['#fff3d2', '#f3d49a']) +
      palm(mood, 1060, 780, 430, -0.28) +
      palm(mood, 1150, 790, 330, -0.1)
    );
  },
  mountains: (scene) => {
    const { mood, random } = scene;
    const meadow = mix('#8fbf68', mood.shade, 0.1);
    return (
      range(scene, 560, 340, 0.62) +
      mist(570, 220, 0.6) +
      range(scene, 600, 240, 0.3) +
      hills(random, 610, 70, 4, height, atDistance(mood, 0.2, '#5f9468')) +
      pines(scene, 612, 46, 46, atDistance(mood, 0.14, '#3d7560')) +
      mist(650, 100, 0.4) +
      monument(scene, 600, 626, 0.8, 0.06) +
      houses(scene, 654, { distance: 0.04, scale: 0.46, from: 330, to: 860 }) +
      sea(scene, 660) +
      shaded('M0 800V690Q200 650 460 800ZM1200 800V676Q1010 660 760 800Z', [
        meadow,
        mix(meadow, mood.shade, 0.3),
      ]) +
      pines(scene, 800, 7, 230, mix('#2f6b55', mood.shade, 0.3))
    );
  },
  oldTown: (scene) => {
    const { random, mood } = scene;
    return (
      hills(random, 470, 110, 4, height, atDistance(mood, 0.62, '#8aa9a0')) +
      mist(540, 160, 0.5) +
      houses(scene, 550, { distance: 0.4, scale: 0.6 }) +
      mist(590, 110, 0.5) +
      monument(scene, random.between(520, 680), 600, 1.2, 0.08) +
      trees(scene, 600, { count: 18, size: 20, distance: 0.14 }) +
      houses(scene, 670, { distance: 0.14, scale: 0.78, to: 300 }) +
      houses(scene, 670, { distance: 0.14, scale: 0.78, from: 880 }) +
      trees(scene, 680, { count: 22, size: 24, distance: 0.06 }) +
      houses(scene, 790, { distance: 0, scale: 1.12 })
    );
  },
  savanna: (scene) => {
    const { mood, random } = scene;
    const dark = mix('#4c5a34', mood.shade, 0.5);
    const acacia = (x: number, y: number, size: number) =>
      stroke(
        `M${x} ${y}Q${x + size * 0.05} ${y - size * 0.4} ${x - size * 0.2} ${y - size * 0.66}M${x + 4} ${y - size * 0.3}L${x + size * 0.3} ${y - size * 0.68}`,
        mix('#5a3c34', mood.shade, 0.4),
        size * 0.05,
      ) +
      path(
        many(16, (index) =>
          dot(
            x + (index / 15 - 0.5) * size * 1.15,
            y - size * (0.72 + Math.sin((index / 15) * Math.PI) * 0.1),
            size * random.between(0.05, 0.11),
          ),
        ),
        dark,
      );
    return (
      hills(random, 560, 130, 3, height, atDistance(mood, 0.62, '#a8845f')) +
      mist(600, 140, 0.7) +
      hills(random, 620, 30, 4, height, atDistance(mood, 0.24, '#dba55b')) +
      acacia(850, 640, 170) +
      acacia(300, 670, 280) +
      acacia(1060, 700, 320) +
      shaded('M0 720Q300 680 620 712T1200 700V800H0Z', [
        mix('#d99a4a', mood.shade, 0.12),
        mix('#a86a3c', mood.shade, 0.35),
      ])
    );
  },
  whiteVillage: (scene) => {
    const { mood, random } = scene;
    const white = mix('#ffffff', mood.sky[2], 0.16);
    const shadow = mix(white, mood.shade, 0.26);
    const blue = mix('#2f74cf', mood.shade, 0.1);
    const cube = (x: number, y: number, size: number) => {
      const top = y - size * 0.7;
      const base =
        rect(x, top, size, size * 1.3, white) +
        rect(x + size * 0.66, top, size * 0.34, size * 1.3, shadow) +
        path(
          `M${x + size * 0.16} ${y}v${-size * 0.3}a${size * 0.1} ${size * 0.1} 0 0 1 ${size * 0.2} 0v${size * 0.3}z`,
          blue,
        ) +
        rect(x + size * 0.44, y - size * 0.42, size * 0.12, size * 0.16, blue);
      return random.chance(0.24)
        ? path(`M${x + size * 0.1} ${top}a${size * 0.4} ${size * 0.46} 0 0 1 ${size * 0.8} 0z`, blue) +
            path(
              `M${x + size * 0.5} ${top - size * 0.46}a${size * 0.4} ${size * 0.46} 0 0 1 ${size * 0.4} ${size * 0.46}h${-size * 0.22}q0 ${-size * 0.3} ${-size * 0.18} ${-size * 0.46}z`,
              mood.shade,
              'opacity=".25"',
            ) +
            rect(x + size * 0.48, top - size * 0.62, size * 0.04, size * 0.18, white) +
            base
        : base;
    };
    const terraces = [0, 1, 2, 3, 4].map((level) =>
      Array.from({ length: 9 }, (_, index) =>
        cube(
          470 - level * 34 + index * 92 + random.between(-14, 14),
          420 + level * 78 + (index < 2 ? 36 : 0) + random.between(-10, 10),
          random.between(74, 106),
        ),
      ).join(''),
    );
    const flowers = many(60, () =>
      dot(random.between(0, 330), 800 - random.next() ** 2 * 90, random.between(5, 13)),
    );
    return (
      hills(random, HORIZON, 100, 4, HORIZON + 4, atDistance(mood, 0.62, '#7f93b8')) +
      sea(scene) +
      shaded('M330 800Q420 470 640 400L1200 330V800Z', [
        mix('#d3a983', mood.sky[2], 0.2),
        mix('#a5795f', mood.shade, 0.2),
      ]) +
      monument(scene, 800, 390, 0.56, 0.04) +
      terraces.join('') +
      boat(mood, 190, 650, 44) +
      path(flowers, mix('#3f8058', mood.shade, 0.2), 'transform="translate(6 12)"') +
      path(flowers, '#e8578c')
    );
  },
};

function cabin(x: number, y: number): string {
  return (
    circle(x + 43, y - 20, 120, 'url(#glow)', 'opacity=".25"') +
    rect(x, y - 44, 86, 46, '#4a3236') +
    rect(x + 14, y - 30, 18, 18, '#ffd27d') +
    rect(x + 52, y - 30, 18, 18, '#ffd27d') +
    polygon(`${x - 14},${y - 40} ${x + 43},${y - 92} ${x + 100},${y - 40}`, '#eaf6ff') +
    polygon(`${x + 43},${y - 92} ${x + 100},${y - 40} ${x + 66},${y - 40}`, '#b4d3ea')
  );
}

/** A thatched house on stilts. */
function overWater(x: number, y: number, size: number, wood: string, light: string): string {
  return group(
    `translate(${x} ${y}) scale(${size / 100})`,
    [8, 36, 66, 92].map((leg) => rect(leg, -4, 5, 36, wood)).join(''),
    rect(0, -42, 104, 44, mix(wood, '#ffe2b8', 0.5)),
    rect(72, -42, 32, 44, wood, 'opacity=".5"'),
    rect(14, -32, 20, 34, light),
    rect(44, -32, 20, 18, light),
    rect(-12, -2, 128, 7, mix(wood, '#ffe2b8', 0.25)),
    path('M-20-36C4-50 26-72 36-96H68C78-72 100-50 124-36Z', mix(wood, '#dcb277', 0.65)),
    path('M68-96C78-72 100-50 124-36H86C80-60 72-80 56-96Z', wood, 'opacity=".45"'),
  );
}
