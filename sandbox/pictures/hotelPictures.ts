import type { Hotel } from '../world/hotels';
import { PropertyType } from '../world/hotelVocabulary';
import { type Random, randomFor } from '../world/random';
import { type Mood, moods } from './moods';
import { drawPlace, palm, parasol } from './scenes';
import {
  circle,
  ellipse,
  glow,
  gradient,
  group,
  mix,
  path,
  picture,
  polygon,
  rect,
  type Size,
  stroke,
} from './svg';

/** Degrees of latitude. */
const PALMS_GROW_UP_TO = 44;

interface Stay {
  hotel: Hotel;
  mood: Mood;
  random: Random;
  /** Of the house: its walls and what is woven or painted. */
  wall: string;
  accent: string;
}

const walls = ['#f4e3c8', '#e9c9a8', '#f0d3c0', '#dfe7ea', '#f7efe2', '#d8c3b2', '#f2b89a'];
const accents = ['#2a6f7f', '#c8553d', '#3f6b4f', '#7a4e8a', '#d48a2a', '#24508a'];

/** The house first, then a room, what guests enjoy, and the place around it. */
const views = [house, room, pool, restaurant, bathroom] as const;

export function drawHotel(hotel: Hotel, index: number, size: Size): string {
  const house = randomFor('hotel picture', hotel.id);
  const wall = house.pick(walls);
  const accent = house.pick(accents);
  if (index % (views.length + 1) === views.length) {
    return drawPlace(`hotel/${hotel.id}/${index}`, hotel.city.scenery, hotel.city.landmark, size);
  }
  const random = randomFor('hotel picture', hotel.id, index);
  const mood = moods[random.pick(['noon', 'golden', 'dawn', 'noon', 'dusk'] as const)];
  return picture(
    gradient('sky', mood.sky) + gradient('water', ['#8fe3ea', '#2b9fc4']) + glow('glow', mood.sun),
    views[index % (views.length + 1)]({ hotel, mood, random, wall, accent }),
    size,
  );
}

function house({ hotel, mood, random, wall, accent }: Stay): string {
  const floors = hotel.type === PropertyType.Villa ? 2 : Math.min(7, 2 + hotel.stars);
  const columns = hotel.type === PropertyType.Villa ? 5 : random.whole(6, 9);
  const width = columns * 84 + 60;
  const left = 600 - width / 2;
  const storey = 70;
  const top = 650 - floors * storey - 40;
  const pane = (lit: boolean) => (lit ? '#ffd98f' : mix(mood.sky[1], mood.shade, 0.35));
  const rooms = Array.from({ length: floors * columns }, (_, index) => {
    const x = left + 48 + (index % columns) * 84;
    const y = top + 32 + Math.floor(index / columns) * storey;
    if (y > 570) {
      return '';
    }
    return (
      rect(x, y, 46, 42, pane(mood.dark && random.chance(0.6)), 'rx="3"') +
      rect(x + 22, y, 2.5, 42, wall) +
      rect(x - 7, y + 40, 60, 5, mix(wall, mood.shade, 0.35)) +
      rect(x - 7, y + 26, 60, 2.5, accent, 'opacity=".7"')
    );
  });
  const green = mix(mood.shade, '#4f9463', 0.6);
  const tree = (x: number, size: number, lean: number) =>
    Math.abs(hotel.city.at[0]) < PALMS_GROW_UP_TO
      ? palm(mood, x, 760, size, lean)
      : rect(x - 8, 700 - size * 0.3, 16, size * 0.3 + 50, '#6b4f3f') +
        ellipse(x, 690 - size * 0.5, size * 0.25, size * 0.38, mix(green, mood.shade, 0.2)) +
        ellipse(x - size * 0.06, 680 - size * 0.54, size * 0.16, size * 0.27, green);
  return (
    rect(0, 0, 1200, 800, 'url(#sky)') +
    circle(random.between(150, 1050), 200, 260, 'url(#glow)') +
    ellipse(180, 670, 330, 110, mix(green, mood.sky[2], 0.35)) +
    ellipse(1050, 670, 330, 130, mix(green, mood.sky[2], 0.35)) +
    rect(left, top, width, 700 - top, mix(wall, mood.sky[2], 0.12)) +
    rect(left + width * 0.8, top, width * 0.2, 700 - top, mood.shade, 'opacity=".1"') +
    rect(left - 14, top - 12, width + 28, 16, accent) +
    rooms.join('') +
    rect(520, 582, 160, 100, mix(mood.shade, '#ffd98f', mood.dark ? 0.8 : 0.45)) +
    rect(598, 582, 4, 100, wall) +
    polygon('490,582 710,582 736,614 464,614', accent) +
    stars(hotel.stars, 600, 566) +
    rect(0, 680, 1200, 120, mix('#d9cbb5', mood.shade, 0.18)) +
    polygon('540,680 660,680 780,800 420,800', mix('#f3e9d8', mood.shade, 0.08)) +
    [left - 40, left + 90, left + width - 90, left + width + 40]
      .map((x) => ellipse(x, 676, 52, 34, green))
      .join('') +
    tree(Math.max(90, left - 110), 380, 0.12) +
    tree(Math.min(1110, left + width + 110), 340, -0.14)
  );
}

function stars(count: number, x: number, y: number): string {
  const star = 'M0 -9 L2.6 -2.9 9 -2.9 4 1.4 5.9 8 0 4.2 -5.9 8 -4 1.4 -9 -2.9 -2.6 -2.9 Z';
  return Array.from({ length: count }, (_, index) =>
    group(`translate(${x + (index - (count - 1) / 2) * 24} ${y})`, path(star, '#f2b134')),
  ).join('');
}

/** A window with the sky of the place behind it. */
function window(mood: Mood, x: number, y: number, width: number, height: number): string {
  return (
    rect(x - 10, y - 10, width + 20, height + 20, '#ffffff') +
    rect(x, y, width, height, mood.sky[1]) +
    rect(x, y + height * 0.45, width, height * 0.2, mood.sky[2]) +
    path(
      `M${x} ${y + height * 0.66} Q${x + width * 0.3} ${y + height * 0.46} ${x + width * 0.6} ${y + height * 0.64} T${x + width} ${y + height * 0.6} V${y + height} H${x} Z`,
      mix(mood.shade, '#5d9a76', 0.6),
    ) +
    rect(x + width / 2 - 4, y, 8, height, '#ffffff')
  );
}

function room({ mood, random, wall, accent }: Stay): string {
  const wood = random.pick(['#b98a5e', '#8a6446', '#caa67c']);
  const wallpaper = mix(wall, '#ffffff', 0.45);
  const lamp = (x: number) =>
    rect(x - 34, 500, 68, 90, wood) +
    rect(x - 3, 440, 6, 62, '#5b4a3f') +
    polygon(`${x - 30},442 ${x - 18},396 ${x + 18},396 ${x + 30},442`, '#fff1cf') +
    circle(x, 430, 110, 'url(#glow)', 'opacity=".55"');
  return (
    rect(0, 0, 1200, 800, wallpaper) +
    rect(0, 600, 1200, 200, mix(wood, '#ffffff', 0.25)) +
    rect(0, 592, 1200, 12, '#ffffff', 'opacity=".7"') +
    window(mood, 130, 130, 250, 330) +
    path('M92 96 Q150 300 100 560 H60 V96 Z M418 96 Q360 300 410 560 H450 V96 Z', accent, 'opacity=".85"') +
    rect(640, 130, 280, 150, '#ffffff') +
    rect(654, 144, 252, 122, mix(accent, '#ffffff', 0.65)) +
    circle(720, 200, 30, '#f2b134') +
    path('M654 266 L740 200 L800 240 L850 210 L906 266 Z', accent) +
    rect(520, 330, 520, 190, mix(wood, '#ffffff', 0.12), 'rx="16"') +
    lamp(470) +
    lamp(1094) +
    rect(530, 500, 500, 170, '#ffffff', 'rx="14"') +
    rect(560, 452, 190, 78, '#ffffff', 'rx="20" stroke="#e6e0d8" stroke-width="3"') +
    rect(810, 452, 190, 78, '#ffffff', 'rx="20" stroke="#e6e0d8" stroke-width="3"') +
    rect(620, 480, 90, 60, accent, 'rx="12"') +
    rect(850, 480, 90, 60, accent, 'rx="12"') +
    rect(524, 570, 512, 120, mix(accent, '#ffffff', 0.2), 'rx="12"') +
    rect(524, 570, 512, 24, mix(accent, '#ffffff', 0.55), 'rx="10"') +
    ellipse(760, 740, 420, 44, mix(accent, wallpaper, 0.75))
  );
}

function pool({ mood, random, wall, accent }: Stay): string {
  const lounger = (x: number) =>
    polygon(`${x},640 ${x + 92},640 ${x + 128},606 ${x + 134},612 ${x + 98},650 ${x},650`, '#ffffff') +
    rect(x + 10, 650, 5, 18, '#b8a08a') +
    rect(x + 84, 650, 5, 18, '#b8a08a');
  const ripples = Array.from({ length: 24 }, () => {
    const [x, y] = [random.between(120, 1050), random.between(480, 570)];
    return stroke(`M${x} ${y} q16 -7 32 0 t32 0`, '#ffffff', 3, 'opacity=".5" stroke-linecap="round"');
  });
  return (
    rect(0, 0, 1200, 800, 'url(#sky)') +
    circle(random.between(200, 1000), 170, 240, 'url(#glow)') +
    rect(160, 230, 420, 220, mix(wall, mood.sky[2], 0.2)) +
    Array.from({ length: 10 }, (_, index) =>
      rect(
        190 + (index % 5) * 78,
        256 + Math.floor(index / 5) * 80,
        44,
        50,
        mix(mood.sky[1], mood.shade, 0.3),
        'rx="3"',
      ),
    ).join('') +
    rect(150, 220, 440, 14, accent) +
    ellipse(820, 440, 460, 90, mix(mood.shade, '#4f9463', 0.6)) +
    rect(0, 440, 1200, 360, mix('#efe0c8', mood.sky[2], 0.2)) +
    path(
      'M90 520 Q110 460 260 462 H960 Q1120 466 1110 540 Q1090 592 900 590 H260 Q80 590 90 520 Z',
      '#ffffff',
    ) +
    path(
      'M108 520 Q124 474 264 474 H956 Q1100 478 1094 538 Q1078 580 896 578 H264 Q98 578 108 520 Z',
      'url(#water)',
    ) +
    ripples.join('') +
    [170, 480, 790].map((x) => parasol(x + 160, 660, 96, accent) + lounger(x)).join('') +
    palm(mood, 1090, 700, 460, -0.16) +
    palm(mood, 90, 720, 400, 0.1)
  );
}

function restaurant({ mood, random, wall, accent }: Stay): string {
  const table = (x: number, y: number, size: number) =>
    [-1, 1]
      .map((side) =>
        rect(
          x + side * size * 1.15 - size * 0.22,
          y - size * 0.75,
          size * 0.44,
          size * 1.5,
          mix(accent, '#2b2430', 0.25),
          'rx="8"',
        ),
      )
      .join('') +
    polygon(
      `${x - size},${y} ${x + size},${y} ${x + size * 0.84},${y + size * 0.8} ${x - size * 0.84},${y + size * 0.8}`,
      '#ffffff',
    ) +
    ellipse(x, y, size, size * 0.2, '#fbf6ee') +
    ellipse(x - size * 0.45, y, size * 0.26, size * 0.06, mix(accent, '#ffffff', 0.6)) +
    ellipse(x + size * 0.45, y, size * 0.26, size * 0.06, mix(accent, '#ffffff', 0.6)) +
    rect(x - 3, y - size * 0.42, 6, size * 0.42, '#f7e7c4') +
    ellipse(x, y - size * 0.5, 6, 12, '#ffb64a');
  const lamps = [240, 600, 960].map(
    (x) =>
      rect(x - 1.5, 0, 3, 120, '#4b4048') +
      circle(x, 160, 150, 'url(#glow)', 'opacity=".6"') +
      path(`M${x - 44} 166 A44 46 0 0 1 ${x + 44} 166 Z`, accent),
  );
  return (
    rect(0, 0, 1200, 800, mix(wall, '#7b5a4a', random.between(0.1, 0.35))) +
    [110, 460, 810].map((x) => window(mood, x, 210, 280, 250)).join('') +
    rect(0, 560, 1200, 240, mix(wall, '#6b4a3a', 0.55)) +
    lamps.join('') +
    table(300, 560, 84) +
    table(900, 560, 84) +
    table(600, 640, 116)
  );
}

function bathroom({ mood, random, wall, accent }: Stay): string {
  const tile = mix(accent, '#ffffff', random.between(0.6, 0.8));
  const tiles = Array.from({ length: 12 * 7 }, (_, index) =>
    rect(
      (index % 12) * 100 + 2,
      Math.floor(index / 12) * 80 + 2,
      96,
      76,
      mix(tile, '#ffffff', random.next() * 0.25),
      'rx="3"',
    ),
  );
  return (
    rect(0, 0, 1200, 800, '#ffffff') +
    tiles.join('') +
    rect(0, 560, 1200, 240, mix(wall, '#ffffff', 0.3)) +
    circle(340, 250, 128, '#ffffff') +
    circle(340, 250, 114, mood.sky[2]) +
    path('M254 310 L400 168 L430 190 L284 340 Z', '#ffffff', 'opacity=".5"') +
    rect(170, 452, 340, 26, '#ffffff') +
    rect(186, 478, 308, 150, '#b98a5e') +
    path('M268 452 Q272 412 340 412 Q408 412 412 452 Z', '#ffffff') +
    stroke('M340 414 V376 Q340 366 356 368', '#a9b3b8', 8, 'stroke-linecap="round"') +
    path('M620 500 H1100 Q1096 660 1010 668 H710 Q624 660 620 500 Z', '#ffffff') +
    rect(604, 488, 512, 20, '#ffffff', 'rx="10"') +
    path('M640 488 Q690 440 740 478 Q800 430 860 478 Q930 440 980 488 Z', '#ffffff', 'opacity=".9"') +
    rect(760, 180, 180, 12, '#a9b3b8', 'rx="6"') +
    rect(780, 188, 130, 170, accent, 'rx="6"') +
    rect(780, 330, 130, 10, '#ffffff', 'opacity=".6"')
  );
}
