import type { Landmark, Scenery } from '../world/cities';
import { type Random, randomFor } from '../world/random';
import { type Ink, landmarks } from './landmarks';
import { atDistance, type Mood, moods } from './moods';
import {
  circle,
  ellipse,
  glow,
  gradient,
  group,
  hills,
  mix,
  path,
  picture,
  polygon,
  rect,
  SHEET,
  type Size,
  stroke,
} from './svg';

interface Scene {
  mood: Mood;
  random: Random;
  landmark?: Landmark;
}

const { width, height } = SHEET;
const HORIZON = 540;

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

/** The place as a traveller remembers it. The same key always gives the same picture. */
export function drawPlace(key: string, scenery: Scenery, landmark: Landmark | undefined, size: Size): string {
  const random = randomFor('picture', key);
  const mood = moods[random.pick(moodsOf[scenery])];
  const scene = { mood, random, landmark };
  return picture(
    gradient('sky', mood.sky) + gradient('water', mood.water) + glow('glow', mood.sun),
    sky(scene) + sceneries[scenery](scene),
    size,
  );
}

function sky({ mood, random }: Scene): string {
  const sunX = random.between(250, 950);
  const sunY = random.between(190, 400);
  const clouds = Array.from({ length: 4 }, () => {
    const [x, y, size] = [random.between(0, width), random.between(60, 320), random.between(60, 130)];
    const shape =
      ellipse(x, y, size, size * 0.16, '#ffffff') +
      ellipse(x + size * 0.5, y + 10, size * 0.9, size * 0.12, '#ffffff') +
      ellipse(x - size * 0.1, y - size * 0.12, size * 0.4, size * 0.17, '#ffffff');
    return `<g opacity="${mood.dark ? 0.1 : 0.42}">${shape}</g>`;
  });
  return (
    rect(0, 0, width, height, 'url(#sky)') +
    circle(sunX, sunY, 300, 'url(#glow)') +
    circle(sunX, sunY, 44, mood.sun, 'opacity=".95"') +
    clouds.join('')
  );
}

/** Water from the horizon down to the lower edge, with the light that lies on it. */
function sea({ mood, random }: Scene, from = HORIZON): string {
  const glitter = Array.from({ length: 46 }, () => {
    const depth = random.next();
    const y = from + 6 + depth * depth * (height - from);
    const length = 20 + depth * 120;
    return rect(
      random.between(-50, width),
      y,
      length,
      1.5 + depth * 4,
      mood.sky[2],
      `rx="2" opacity="${0.14 + random.next() * 0.3}"`,
    );
  });
  return rect(0, from, width, height - from, 'url(#water)') + glitter.join('');
}

function monument({ mood, landmark }: Scene, x: number, y: number, scale: number, distance = 0.2): string {
  if (!landmark) {
    return '';
  }
  const stone = atDistance(mood, distance, '#8a6a5c');
  const ink: Ink = {
    lit: mix(stone, mood.sky[2], 0.22),
    shaded: stone,
    light: mood.dark ? '#ffd88a' : mix(mood.sky[2], mood.shade, 0.32),
  };
  return group(`translate(${x} ${y}) scale(${scale})`, landmarks[landmark](ink));
}

function skyline({ mood, random }: Scene, y: number, tallest: number, distance: number): string {
  const colour = atDistance(mood, distance);
  const light = mood.dark ? '#ffd88a' : mix(colour, mood.sky[2], 0.35);
  let blocks = '';
  for (let x = -20; x < width; ) {
    const w = random.between(44, 96);
    const h = random.between(0.35, 1) * tallest;
    blocks += rect(x, y - h, w, h + 40, colour);
    if (random.chance(0.25)) {
      blocks += rect(x + w / 2 - 2, y - h - 34, 4, 34, colour);
    }
    if (distance < 0.6) {
      for (let floor = 14; floor < h - 12; floor += 20) {
        for (let column = 9; column < w - 12; column += 15) {
          if (random.chance(mood.dark ? 0.5 : 0.7)) {
            blocks += rect(x + column, y - h + floor, 6, 9, light, 'opacity=".7"');
          }
        }
      }
    }
    x += w + random.between(-6, 10);
  }
  return blocks;
}

const houseColours = ['#f1c27d', '#e59a6f', '#f6e0b5', '#d97b66', '#f3d1a2', '#c9a58c', '#eab08a'];
const houseFronts = ['#c8553d', '#e0a458', '#4f6d7a', '#a23b3b', '#d9c5a0', '#6b8f71', '#dd6e42', '#8c5e58'];

/** A row of houses, wall by wall, with roofs of tiles or stepped gables. */
function houses(
  { mood, random }: Scene,
  y: number,
  options: { distance: number; scale: number; gables?: boolean; from?: number; to?: number },
): string {
  const { distance, scale, gables = false, from = -30, to = width } = options;
  let row = '';
  for (let x = from; x < to; ) {
    const w = random.between(62, 104) * scale;
    const h = random.between(90, 170) * scale;
    const wall = atDistance(mood, distance, random.pick(gables ? houseFronts : houseColours));
    const tiles = atDistance(mood, distance, gables ? '#54352f' : '#b4533a');
    const pane = mood.dark && random.chance(0.7) ? '#ffd88a' : atDistance(mood, distance, '#4a4560');
    row +=
      rect(x, y - h, w, h + 30, wall) +
      rect(x + w * 0.72, y - h, w * 0.28, h + 30, mood.shade, 'opacity=".14"');
    row += gables
      ? polygon(
          `${x},${y - h} ${x + w * 0.2},${y - h} ${x + w * 0.2},${y - h - 18 * scale} ${x + w * 0.36},${y - h - 18 * scale} ${x + w * 0.36},${y - h - 38 * scale} ${x + w * 0.64},${y - h - 38 * scale} ${x + w * 0.64},${y - h - 18 * scale} ${x + w * 0.8},${y - h - 18 * scale} ${x + w * 0.8},${y - h} ${x + w},${y - h}`,
          wall,
        )
      : polygon(
          `${x - 5},${y - h} ${x + w * 0.14},${y - h - 30 * scale} ${x + w * 0.86},${y - h - 30 * scale} ${x + w + 5},${y - h}`,
          tiles,
        );
    const columns = gables ? 3 : 2;
    for (let floor = 16 * scale; floor < h - 22 * scale; floor += 36 * scale) {
      for (let column = 0; column < columns; column += 1) {
        row += rect(
          x + (w * (column + 0.62)) / (columns + 0.4),
          y - h + floor,
          11 * scale,
          20 * scale,
          pane,
          'rx="1.5"',
        );
      }
    }
    x += w;
  }
  return row;
}

export function palm(mood: Mood, x: number, y: number, size: number, lean: number): string {
  const trunk = mix(mood.shade, '#6b4a35', 0.5);
  const leaf = mix(mood.shade, '#2f7d5b', 0.55);
  const top: [number, number] = [x + lean * size, y - size];
  const leaves = [-160, -128, -98, -62, -30, -4, 24, 196].map((angle) => {
    const end = (angle * Math.PI) / 180;
    const reach = size * 0.46;
    const [tipX, tipY] = [
      top[0] + Math.cos(end) * reach,
      top[1] + Math.sin(end) * reach * 0.62 + size * 0.13,
    ];
    const [bendX, bendY] = [
      top[0] + Math.cos(end) * reach * 0.55,
      top[1] + Math.sin(end) * reach * 0.62 - size * 0.1,
    ];
    return path(
      `M${top[0]} ${top[1]} Q${bendX} ${bendY} ${tipX} ${tipY} Q${bendX} ${bendY + size * 0.09} ${top[0]} ${top[1]} Z`,
      leaf,
    );
  });
  return (
    path(
      `M${x - size * 0.03} ${y} Q${x + lean * size * 0.2} ${y - size * 0.55} ${top[0] - size * 0.012} ${top[1]} H${top[0] + size * 0.015} Q${x + lean * size * 0.3 + size * 0.04} ${y - size * 0.5} ${x + size * 0.035} ${y} Z`,
      trunk,
    ) + leaves.join('')
  );
}

function pines({ random }: Scene, y: number, count: number, size: number, colour: string): string {
  return Array.from({ length: count }, () => {
    const x = random.between(-20, width + 20);
    const tall = size * random.between(0.6, 1.25);
    const foot = y + random.between(-14, 24);
    return [0, 0.26, 0.5]
      .map((lift) => {
        const half = tall * (0.24 - lift * 0.2);
        return polygon(
          `${x - half},${foot - tall * lift} ${x},${foot - tall * (lift + 0.5)} ${x + half},${foot - tall * lift}`,
          colour,
        );
      })
      .join('');
  }).join('');
}

function boat(mood: Mood, x: number, y: number, size: number): string {
  const hull = mix(mood.shade, '#ffffff', 0.12);
  return (
    path(`M${x - size} ${y} H${x + size} L${x + size * 0.7} ${y + size * 0.34} H${x - size * 0.72} Z`, hull) +
    path(`M${x - 3} ${y - 5} V${y - size * 2.1} L${x + size * 0.9} ${y - 5} Z`, '#fffaf0', 'opacity=".95"') +
    path(`M${x - 8} ${y - 5} V${y - size * 1.7} L${x - size * 0.7} ${y - 5} Z`, '#ffe9cf', 'opacity=".9"')
  );
}

export function parasol(x: number, y: number, size: number, colour: string): string {
  return (
    rect(x - 2.5, y - size, 5, size, '#fff7e6') +
    path(
      `M${x - size * 0.72} ${y - size * 0.86} Q${x} ${y - size * 1.62} ${x + size * 0.72} ${y - size * 0.86} Z`,
      colour,
    ) +
    path(
      `M${x - size * 0.26} ${y - size * 0.86} Q${x} ${y - size * 1.7} ${x + size * 0.26} ${y - size * 0.86} Z`,
      '#ffffff',
      'opacity=".85"',
    ) +
    rect(x + size * 0.24, y - 11, size * 0.9, 8, '#ffffff', 'rx="4"')
  );
}

/** A range with snow on its tops. */
function range(scene: Scene, y: number, tallest: number, distance: number): string {
  const { mood, random } = scene;
  const rock = atDistance(mood, distance, '#5c6a86');
  let peaks = '';
  for (let x = -120; x < width + 120; ) {
    const half = random.between(130, 230);
    const h = random.between(0.6, 1) * tallest;
    const top = y - h;
    peaks +=
      polygon(`${x - half},${y} ${x},${top} ${x + half},${y}`, rock) +
      polygon(`${x},${top} ${x + half},${y} ${x + half * 0.2},${y}`, mood.shade, 'opacity=".16"') +
      polygon(
        `${x},${top} ${x + half * 0.34},${top + h * 0.34} ${x + half * 0.16},${top + h * 0.28} ${x + half * 0.04},${top + h * 0.4} ${x - half * 0.12},${top + h * 0.27} ${x - half * 0.3},${top + h * 0.3}`,
        mix('#ffffff', mood.sky[2], distance * 0.7),
      );
    x += half * random.between(0.8, 1.2);
  }
  return peaks;
}

const sceneries: Record<Scenery, (scene: Scene) => string> = {
  aurora: (scene) => {
    const { random } = scene;
    const stars = Array.from({ length: 90 }, () =>
      circle(
        random.between(0, width),
        random.between(0, 420),
        random.between(0.8, 2.4),
        '#ffffff',
        `opacity="${random.between(0.3, 0.95)}"`,
      ),
    );
    const lights = ['#5dffb8', '#36e0c8', '#9b7bff'].map((colour, index) => {
      const y = 210 + index * 50;
      const swing = random.between(60, 130);
      return stroke(
        `M-60 ${y + swing} C240 ${y - swing * 1.6} 420 ${y + swing * 1.9} 700 ${y} S1060 ${y - swing} 1280 ${y + 40}`,
        colour,
        74 - index * 14,
        'opacity=".34" stroke-linecap="round" filter="url(#soft)"',
      );
    });
    const cabin = (x: number, y: number) =>
      rect(x, y - 40, 86, 42, '#3a2a2f') +
      rect(x + 14, y - 28, 16, 18, '#ffd27d') +
      rect(x + 50, y - 28, 16, 18, '#ffd27d') +
      polygon(`${x - 12},${y - 38} ${x + 43},${y - 86} ${x + 98},${y - 38}`, '#eaf6ff');
    return (
      '<filter id="soft" x="-20%" y="-100%" width="140%" height="300%"><feGaussianBlur stdDeviation="22"/></filter>' +
      stars.join('') +
      lights.join('') +
      range(scene, 600, 210, 0.35) +
      monument(scene, 600, 612, 0.6, 0.1) +
      hills(random, 620, 60, 4, height, '#b9d9ec') +
      pines(scene, 640, 20, 120, '#0d2b3a') +
      hills(random, 700, 40, 3, height, '#e8f5ff') +
      cabin(300, 700) +
      cabin(790, 716)
    );
  },
  beach: (scene) => {
    const { mood, random } = scene;
    const left = random.chance(0.5);
    const side = (x: number) => (left ? x : width - x);
    const palms = Array.from({ length: random.whole(2, 3) }, (_, index) =>
      palm(
        mood,
        side(90 + index * 86 + random.between(0, 50)),
        770 + index * 12,
        420 - index * 80,
        (left ? 1 : -1) * random.between(0.08, 0.34),
      ),
    );
    const parasols = random
      .shuffled(['#ff6b5e', '#2aa7b8', '#ffb627', '#7a5cc7', '#3f9b6b'])
      .slice(0, random.whole(2, 4))
      .map((colour, index) => parasol(side(560 + index * 150), 746 + (index % 2) * 20, 70, colour));
    const village = random.chance(0.45)
      ? houses(scene, HORIZON, {
          distance: 0.36,
          scale: 0.34,
          from: side(left ? 640 : 1130),
          to: side(left ? 1130 : 640),
        })
      : '';
    const shore = random.between(655, 695);
    const bay = `M0 ${shore + 20} Q260 ${shore - 50} 560 ${shore + 6} T1200 ${shore - 8} V800 H0 Z`;
    return (
      hills(
        random,
        HORIZON + 4,
        random.between(60, 190),
        random.whole(3, 6),
        HORIZON + 6,
        atDistance(mood, 0.55, '#5f8f76'),
      ) +
      monument(scene, side(700), HORIZON - 6, 0.72, 0.38) +
      village +
      sea(scene) +
      boat(mood, side(random.between(640, 1000)), random.between(575, 610), random.between(18, 30)) +
      path(bay, '#ffffff', 'opacity=".75"') +
      group('translate(0 14)', path(bay, mix('#f7deac', mood.sky[2], 0.25))) +
      parasols.join('') +
      palms.join('')
    );
  },
  canal: (scene) => {
    const { mood } = scene;
    return (
      monument(scene, 600, 500, 0.95, 0.35) +
      houses(scene, 540, { distance: 0.24, scale: 1.1, gables: true, to: 470 }) +
      houses(scene, 540, { distance: 0.24, scale: 1.1, gables: true, from: 730 }) +
      rect(0, 546, width, 16, mix(mood.shade, '#b89f86', 0.5)) +
      sea(scene, 562) +
      path('M430 566 Q600 470 770 566 L742 566 Q600 502 458 566 Z', mix(mood.shade, '#c8a98c', 0.6)) +
      boat(mood, 260, 650, 30) +
      boat(mood, 930, 690, 40)
    );
  },
  city: (scene) => {
    const { mood, random } = scene;
    const green = mix(mood.shade, '#4c8a5b', 0.42);
    const trees = Array.from({ length: 26 }, () =>
      circle(random.between(0, width), 640 + random.between(-8, 14), random.between(18, 38), green),
    );
    return (
      skyline(scene, 560, 250, 0.72) +
      skyline(scene, 590, scene.landmark ? 150 : 330, 0.46) +
      monument(scene, 600, 630, 1.22, 0.12) +
      trees.join('') +
      rect(0, 650, width, 10, mix(mood.shade, mood.sky[2], 0.4)) +
      sea(scene, 660)
    );
  },
  desert: (scene) => {
    const { mood, random } = scene;
    const sand = (share: number) => mix('#e8b173', mood.shade, share);
    return (
      hills(random, 560, 70, 4, height, atDistance(mood, 0.5, '#d69a62')) +
      monument(scene, 600, 610, 1.1, 0.22) +
      hills(random, 640, 50, 3, height, sand(0.12)) +
      palm(mood, 180, 700, 220, 0.12) +
      palm(mood, 250, 712, 170, -0.1) +
      palm(mood, 1010, 706, 210, -0.16) +
      hills(random, 730, 60, 2, height, sand(0.28))
    );
  },
  harbour: (scene) => {
    const { mood, random } = scene;
    return (
      hills(random, 500, 130, 4, 580, atDistance(mood, 0.62, '#6b8a76')) +
      monument(scene, 600, 520, 1.05, 0.3) +
      houses(scene, 560, { distance: 0.3, scale: 0.62 }) +
      houses(scene, 590, { distance: 0.14, scale: 0.5 }) +
      rect(0, 596, width, 14, mix(mood.shade, '#c9b28f', 0.6)) +
      sea(scene, 610) +
      boat(mood, 210, 660, 34) +
      boat(mood, 800, 700, 46) +
      boat(mood, 1040, 650, 26)
    );
  },
  lagoon: (scene) => {
    const { mood, random } = scene;
    const wood = mix(mood.shade, '#8a5f43', 0.65);
    const bungalow = (x: number, y: number, size: number) =>
      [0.1, 0.4, 0.7, 0.95].map((leg) => rect(x + size * leg, y - 4, 5, size * 0.34, wood)).join('') +
      rect(x, y - size * 0.4, size, size * 0.42, mix(wood, '#ffe2b8', 0.45)) +
      rect(x + size * 0.36, y - size * 0.3, size * 0.26, size * 0.32, mood.shade, 'opacity=".55"') +
      polygon(
        `${x - size * 0.16},${y - size * 0.36} ${x + size * 0.36},${y - size * 0.86} ${x + size * 0.64},${y - size * 0.86} ${x + size * 1.16},${y - size * 0.36}`,
        mix(wood, '#caa36b', 0.5),
      );
    return (
      hills(random, HORIZON + 4, 40, 6, HORIZON + 8, atDistance(mood, 0.4, '#3f8f6d')) +
      sea(scene) +
      ellipse(620, 660, 420, 46, '#ffffff', 'opacity=".18"') +
      path('M-10 640 L760 606 V616 L-10 656 Z', wood) +
      bungalow(150, 614, 110) +
      bungalow(390, 604, 96) +
      bungalow(600, 594, 84) +
      path('M760 800 Q900 700 1200 690 V800 Z', '#fbe7c0') +
      palm(mood, 1080, 760, 360, -0.28) +
      palm(mood, 1160, 770, 300, -0.12)
    );
  },
  mountains: (scene) => {
    const { mood, random } = scene;
    return (
      range(scene, 560, 330, 0.6) +
      range(scene, 590, 230, 0.34) +
      hills(random, 600, 60, 4, height, atDistance(mood, 0.2, '#5f8f5f')) +
      monument(scene, 600, 610, 0.78, 0.1) +
      houses(scene, 640, { distance: 0.08, scale: 0.42, from: 330, to: 860 }) +
      sea(scene, 650) +
      pines(scene, 670, 16, 120, mix(mood.shade, '#2f6b4d', 0.42)) +
      path(
        'M0 800 V690 Q200 650 420 800 Z M1200 800 V676 Q1010 660 800 800 Z',
        mix(mood.shade, '#5c9460', 0.55),
      )
    );
  },
  oldTown: (scene) => {
    const { random, mood } = scene;
    return (
      hills(random, 470, 80, 4, height, atDistance(mood, 0.66, '#7c9a78')) +
      houses(scene, 540, { distance: 0.5, scale: 0.6 }) +
      monument(scene, 600, 590, 1.15, 0.16) +
      houses(scene, 660, { distance: 0.24, scale: 0.74, to: 330 }) +
      houses(scene, 660, { distance: 0.24, scale: 0.74, from: 870 }) +
      houses(scene, 760, { distance: 0.06, scale: 0.98 }) +
      rect(0, 780, width, 20, mix(mood.shade, '#a58a70', 0.4))
    );
  },
  savanna: (scene) => {
    const { mood, random } = scene;
    const acacia = (x: number, y: number, size: number) =>
      stroke(
        `M${x} ${y} Q${x + size * 0.05} ${y - size * 0.4} ${x - size * 0.2} ${y - size * 0.66} M${x + 4} ${y - size * 0.3} L${x + size * 0.3} ${y - size * 0.68}`,
        mood.shade,
        size * 0.05,
      ) +
      ellipse(x - size * 0.1, y - size * 0.72, size * 0.5, size * 0.1, mood.shade) +
      ellipse(x + size * 0.22, y - size * 0.8, size * 0.42, size * 0.09, mood.shade);
    return (
      hills(random, 560, 110, 3, height, atDistance(mood, 0.6, '#a8794f')) +
      hills(random, 620, 30, 4, height, atDistance(mood, 0.3, '#c98f4e')) +
      acacia(300, 660, 260) +
      acacia(850, 640, 170) +
      acacia(1060, 690, 300) +
      hills(random, 720, 30, 3, height, mix(mood.shade, '#b5783d', 0.45))
    );
  },
  whiteVillage: (scene) => {
    const { mood, random } = scene;
    const white = mix('#ffffff', mood.sky[2], 0.2);
    const blue = '#2f6fc4';
    const cube = (x: number, y: number, size: number) => {
      const base =
        rect(x, y - size * 0.7, size, size, white) +
        rect(x + size * 0.7, y - size * 0.7, size * 0.3, size, mood.shade, 'opacity=".13"');
      const door = path(
        `M${x + size * 0.24} ${y} v${-size * 0.3} a${size * 0.1} ${size * 0.1} 0 0 1 ${size * 0.2} 0 v${size * 0.3} Z`,
        blue,
      );
      return random.chance(0.3)
        ? path(
            `M${x + size * 0.08} ${y - size * 0.68} a${size * 0.42} ${size * 0.46} 0 0 1 ${size * 0.84} 0 Z`,
            blue,
          ) +
            rect(x + size * 0.48, y - size * 1.3, size * 0.04, size * 0.2, white) +
            base +
            door
        : base + door;
    };
    const terraces = [0, 1, 2, 3, 4].map((level) =>
      Array.from({ length: 9 }, (_, index) => {
        const x = 470 - level * 34 + index * 92 + random.between(-14, 14);
        return cube(x, 420 + level * 74 + (index < 2 ? 36 : 0), random.between(76, 104));
      }).join(''),
    );
    return (
      hills(random, HORIZON, 70, 5, HORIZON + 4, atDistance(mood, 0.6, '#7d8aa5')) +
      sea(scene) +
      path('M330 800 Q420 470 640 400 L1200 330 V800 Z', mix(mood.shade, '#b98f6f', 0.72)) +
      monument(scene, 800, 380, 0.5, 0.1) +
      terraces.join('') +
      boat(mood, 180, 640, 34) +
      path('M0 800 V770 Q140 740 330 800 Z', '#d65a8a', 'opacity=".8"')
    );
  },
};
