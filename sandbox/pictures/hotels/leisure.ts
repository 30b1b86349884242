/*
 * Composes whole pictures of the places where guests eat and rest: restaurant, breakfast table,
 * terrace and pool. Each drawing takes a `Stay` and returns one string, painted from the back to
 * the front. The restaurant sees the city through a window, while the other three lay the view
 * over the whole sheet and cover its lower part with table, floor or water. Small local helpers
 * draw what occurs more than once or needs its own coordinates.
 */
import { dot, leaf, many } from '../../../src/ui/components/illustrations/forms';
import { parasol } from '../nature';
import { drawView } from '../scenes';
import { circle, ellipse, group, mix, path, rect, SHEET, shaded, stroke } from '../svg';
import { LAMPLIGHT } from '../town';
import { floor, plant, window } from './furniture';
import { lounger, pottedPalm } from './garden';
import type { Drawing } from './stay';

const { width: WIDTH, height: HEIGHT } = SHEET;

export const restaurant: Drawing = (stay) => {
  const { wall, wood, accent } = stay;
  // The origin is the middle of the table top. The chairs stand at -126 and 126 and are 72 wide,
  // so their inner edges at 90 reach behind the cloth, which extends to 104. They have to be
  // painted before it.
  const table = (x: number, y: number, size: number) =>
    group(
      `translate(${x} ${y}) scale(${size / 100})`,
      ellipse(0, 118, 190, 16, '#2b2030', 'opacity=".25"'),
      [-1, 1]
        .map(
          (side) =>
            shaded(`M${side * 126 - 36}-70q0-24 36-24t36 24v100h-72z`, [
              mix(accent, '#ffffff', 0.12),
              mix(accent, '#2b2030', 0.3),
            ]) + stroke(`M${side * 126 - 28} 30V112M${side * 126 + 28} 30V112`, mix(wood, '#2b2030', 0.4), 8),
        )
        .join(''),
      shaded('M-104 0H104L92 92Q0 110-92 92Z', ['#ffffff', '#dcd4d4']),
      ellipse(0, 0, 104, 20, '#fffdf8'),
      ellipse(-50, 0, 30, 7, '#e9e2dc') + ellipse(50, 0, 30, 7, '#e9e2dc'),
      path(
        'M-22-6v-22q-9-6-8-28h18q1 22-8 28v22zM20-6v-22q-9-6-8-28h18q1 22-8 28v22z',
        '#d6e8ee',
        'opacity=".9"',
      ),
      path('M-28-44h14q0 12-7 14t-7-14zM14-44h14q0 12-7 14t-7-14z', '#a8324a'),
      circle(0, -22, 74, 'url(#glow)'),
      rect(-4, -18, 8, 18, '#fff6e0') + path('M0-18C-7-26-3-34 0-42C5-34 7-26 0-18Z', '#ffab3d'),
    );
  // The cord ends at 110, while the arc of the shade rises 60 above 166 to 106, so the shade
  // covers the end of the cord. The pale ellipse closes the shade from below.
  const lamps = [210, 600, 990].map(
    (x) =>
      rect(x - 2, 0, 4, 110, '#4b4048') +
      circle(x, 160, 190, 'url(#glow)', 'opacity=".8"') +
      shaded(`M${x - 56} 166A56 60 0 0 1 ${x + 56} 166Z`, [mix(accent, '#2b2030', 0.2), accent]) +
      ellipse(x, 166, 56, 8, LAMPLIGHT),
  );
  // The two smaller tables come first and the large one, lower on the sheet, last. Size and order
  // together make the depth, so a table moved forward also needs a later place in the sum.
  return (
    shaded('M0 0H1200V600H0Z', [mix(wall, '#5a3f44', 0.5), mix(wall, '#5a3f44', 0.3)]) +
    window(stay, 90, 200, 1020, 300, 3) +
    floor(stay, 580) +
    plant(stay, 60, 640, 150) +
    plant(stay, 1140, 640, 150) +
    lamps.join('') +
    table(270, 590, 92) +
    table(930, 590, 92) +
    table(600, 656, 124)
  );
};

export const breakfast: Drawing = (stay) => {
  const { accent, wood, random } = stay;
  // The handle is painted before the cup, which covers both of its ends. The coffee is an ellipse
  // of 42 inside a rim of 50 and therefore has to follow the rim.
  const cup = (x: number, y: number) =>
    ellipse(x, y + 34, 84, 18, '#e6dfda') +
    stroke(`M${x + 46} ${y - 8}q34-4 26 18t-34 14`, '#ffffff', 9) +
    shaded(`M${x - 50} ${y - 26}H${x + 50}Q${x + 46} ${y + 30} ${x} ${y + 32}T${x - 50} ${y - 26}Z`, [
      '#ffffff',
      '#d8d4d8',
    ]) +
    ellipse(x, y - 26, 50, 11, '#fffdf8') +
    ellipse(x, y - 25, 42, 8, '#7b4b32');
  // The shape is drawn around 0 and moved first, then rotated, so it turns about its own middle
  // and not about the corner of the sheet.
  const croissant = (x: number, y: number, turn: number) =>
    group(
      `translate(${x} ${y}) rotate(${turn})`,
      shaded('M-72 18C-66-26-30-46 0-46S66-26 72 18C50 4 34 6 24 14C10 4-10 4-24 14C-34 6-50 4-72 18Z', [
        '#f3b65c',
        '#c9793a',
      ]),
      stroke('M-34-36Q-26-12-24 14M34-36Q26-12 24 14M0-46V8', '#a95f2c', 4, 'opacity=".6"'),
    );
  // The drink starts 28 below the rim of the glass and stops 4 above its bottom, with slightly
  // steeper sides, so a border of glass remains visible.
  const juice = (x: number, y: number) =>
    path(`M${x - 30} ${y - 110}h60l-8 130h-44z`, '#ffffff', 'opacity=".55"') +
    shaded(`M${x - 27} ${y - 82}h54l-6 98h-42z`, ['#ffc04a', '#f08b2e']);
  // The centres lie between 586 and 612, around the rim of the bowl at 606. The bowl is painted
  // afterwards and hides the lower berries, which makes them look heaped inside it.
  const berries = many(22, () =>
    dot(980 + random.between(-72, 72), 612 - random.next() * 26, random.between(9, 15)),
  );
  // A thin cream layer over the view pales it, so that the table stands out. For the flowers, the
  // sine lifts the middle of the row: index 0 starts from 420, index 4 from 376, and each then
  // drops by up to 24. Stems begin at 560, inside the vase that opens at 540, so the vase comes
  // last.
  return (
    drawView(stay, stay.hotel.city.scenery) +
    rect(0, 0, WIDTH, HEIGHT, '#fff6e6', 'opacity=".22"') +
    rect(0, 470, WIDTH, 12, mix(wood, '#ffffff', 0.4)) +
    shaded('M0 560H1200V800H0Z', [mix(wood, '#fff0dc', 0.5), mix(wood, '#fff0dc', 0.1)]) +
    shaded('M300 560H900L1010 800H190Z', [mix(accent, '#ffffff', 0.7), mix(accent, '#ffffff', 0.5)]) +
    stroke('M324 560L222 800M876 560L978 800', '#ffffff', 8, 'opacity=".8"') +
    ellipse(600, 690, 232, 54, '#3a2c38', 'opacity=".14"') +
    ellipse(600, 678, 226, 52, '#ffffff') +
    ellipse(600, 676, 180, 38, '#efebe8') +
    croissant(536, 656, -10) +
    croissant(668, 664, 14) +
    cup(300, 640) +
    juice(834, 610) +
    ellipse(980, 640, 104, 24, '#3a2c38', 'opacity=".14"') +
    path(berries, '#c6344e') +
    shaded('M886 606Q894 664 980 666T1074 606Z', ['#ffffff', '#d8dfe6']) +
    path(
      many(14, (index) => leaf(130, 560, random.between(90, 170), 40 + index * 7, 7)),
      '#5f9a6a',
    ) +
    path(
      many(9, (index) =>
        dot(70 + index * 16, 420 - Math.sin((index / 8) * Math.PI) * 44 + random.next() * 24, 17),
      ),
      random.pick(['#f6a6b8', '#ffffff', '#f7c65a']),
    ) +
    shaded('M94 540H166L158 680H102Z', ['#dff0f4', '#9fc3cf'])
  );
};

/** Two chairs and a view. */
export const terrace: Drawing = (stay) => {
  const { wood, accent } = stay;
  // The chair is drawn around its own origin, so a `side` of -1 flips it in place. Placed at 390
  // and 810, the two face each other at equal distance from the table at 600.
  const chair = (x: number, side: 1 | -1) =>
    group(
      `translate(${x} 726) scale(${side} 1)`,
      ellipse(4, 36, 110, 12, '#2b2030', 'opacity=".25"'),
      stroke(
        'M-70 34L-46-40M70 34L50-34M-84-170L-50-40H76',
        mix(wood, '#4a3038', 0.24),
        11,
        'stroke-linejoin="round" stroke-linecap="round"',
      ),
      shaded('M-94-176L-78-180L-38-62H80V-38H-52Z', [mix(accent, '#ffffff', 0.3), accent]),
    );
  // The 31 bars stand 40 apart, so the first is at 0 and the last at 1200. Rail and floor are
  // painted over their ends. The floor lines use the square of the index, giving 650, 654, 666,
  // 686, 714, 750 and 794, so that boards widen towards the viewer.
  return (
    drawView(stay, stay.hotel.city.scenery) +
    stroke(
      many(31, (index) => `M${index * 40} 500V640`),
      mix('#fff8ec', stay.mood.shade, 0.12),
      6,
    ) +
    rect(0, 488, WIDTH, 16, mix('#fff8ec', stay.mood.shade, 0.06)) +
    shaded('M0 636H1200V800H0Z', [mix(wood, '#fff0dc', 0.4), mix(wood, '#4a3038', 0.1)]) +
    stroke(
      many(7, (index) => `M0 ${650 + index * index * 4}H1200`),
      mix(wood, '#4a3038', 0.3),
      2.5,
      'opacity=".4"',
    ) +
    chair(390, 1) +
    chair(810, -1) +
    stroke('M600 676V760M560 762H640', '#4c5566', 8) +
    ellipse(600, 672, 84, 15, '#fffaf0') +
    path(
      'M566 668v-22q-14-8-12-42h28q2 34-12 42v22zM622 668v-22q-14-8-12-42h28q2 34-12 42v22z',
      '#e3f1f5',
      'opacity=".85"',
    ) +
    path('M556 616h24q0 20-12 24t-12-24zM612 616h24q0 20-12 24t-12-24z', '#f6a94a') +
    plant(stay, 90, 740, 190) +
    plant(stay, 1120, 744, 170)
  );
};

/** The water ends where the view begins. */
export const pool: Drawing = (stay) => {
  const { random, accent, mood } = stay;
  const stone = mix('#f3e6d0', mood.sky[2], 0.2);
  // The power of 1.6 crowds the ripples near the far edge: a draw of 0.5 lands at about 584 and
  // not at 613. Some fall as low as 698, below the curved edge of the deck, so the deck has to be
  // painted after the water.
  return (
    drawView(stay, stay.hotel.city.scenery) +
    shaded(
      'M0 520H1200V720H0Z',
      ['#57cfe0', '#1d9cc0'].map((blue) => mix(blue, mood.shade, mood.dark ? 0.35 : 0)),
    ) +
    rect(0, 514, WIDTH, 9, '#e8fbfb', 'opacity=".9"') +
    stroke(
      many(44, () => `M${random.between(-20, 1180)} ${528 + random.next() ** 1.6 * 170}q22-8 44 0t44 0`),
      '#ffffff',
      4,
      'opacity=".5" stroke-linecap="round"',
    ) +
    shaded('M0 668Q600 618 1200 658V800H0Z', [stone, mix(stone, mood.shade, 0.14)]) +
    stroke('M0 668Q600 618 1200 658', '#ffffff', 12) +
    parasol(560, 706, 180, accent) +
    lounger(stay, 330, 690, 145) +
    lounger(stay, 660, 686, 145) +
    pottedPalm(stay, 1110, 650, 160)
  );
};
