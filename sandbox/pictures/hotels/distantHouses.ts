/*
 * Draws five kinds of lodging with their surroundings as strings of shapes. Each drawing joins its
 * layers from back to front, so the order of the terms decides what covers what; the sky comes
 * from the caller. The first four shift their colours with the mood, while the igloos keep fixed
 * ones. Random numbers are taken while a string is being joined, so moving a term can also change
 * the shapes after it.
 */
import { dot, leaf, many } from '../../../src/ui/components/illustrations/forms';
import { atDistance } from '../moods';
import { mist, palm, pines, range, trees } from '../nature';
import { circle, ellipse, group, hills, mix, path, polygon, rect, SHEET, shaded, stroke } from '../svg';
import { LAMPLIGHT } from '../town';
import { entrance, flowerBoxes, grid, panes, potPlant } from './facade';
import { pottedPalm } from './garden';
import type { Drawing } from './stay';

const { width: WIDTH } = SHEET;

/** Wood and flowers below the snow. */
export const chalet: Drawing = (stay) => {
  const { mood, random, hotel } = stay;
  const timber = mix(random.pick(['#a8683f', '#8d5a3f', '#b97c4c']), mood.shade, 0.1);
  const dark = mix(timber, '#3a2430', 0.42);
  // Decides only the ground and the dots on it, snow or flowers. The white cap on the roof is
  // there in either case.
  const isSnowy = hotel.city.scenery === 'aurora';
  const meadow = mix(isSnowy ? '#e4f0fa' : '#93c26c', mood.shade, 0.08);
  // The lower row ends at 360 + 4 * 108 + 50 = 842, within the wall from 320 to 880. The balcony
  // floors are placed separately at y 474 and 580, right where these windows end, so rows and
  // balconies have to move together.
  const floors = [
    { y: 420, x: 408, columns: 4 },
    { y: 526, x: 360, columns: 5 },
  ].flatMap(({ x, y, columns }) =>
    grid({ x, y, width: 50, height: 54, columns, floors: 1, stepX: 108, stepY: 0 }),
  );
  // The boards start at y 420 because the gable narrows above it and full lines would stick out.
  // The meadow comes after the entrance and starts at 690, which hides the lowest 10 units of door
  // and stone base and sets the house into the grass.
  return (
    range(stay, 600, 400, 0.5) +
    mist(600, 240, 0.5) +
    hills(random, 600, 70, 3, 800, atDistance(mood, 0.16, '#5f9468')) +
    pines(stay, 640, 30, 120, atDistance(mood, 0.12, '#34705a')) +
    rect(320, 590, 560, 110, mix('#d8cdbd', mood.shade, 0.16)) +
    shaded('M320 600V420L600 226L880 420V600Z', [timber, mix(timber, mood.shade, 0.2)]) +
    stroke(
      many(13, (index) => `M320 ${420 + index * 14}H880`),
      dark,
      1.6,
      'opacity=".5"',
    ) +
    panes(stay, [
      { x: 546, y: 318, width: 44, height: 54 },
      { x: 610, y: 318, width: 44, height: 54 },
      ...floors,
    ]) +
    [400, 506]
      .map(
        (y) =>
          rect(340, y + 74, 520, 9, dark) +
          stroke(
            many(27, (index) => `M${342 + index * 20} ${y + 50}v26`),
            dark,
            5,
          ),
      )
      .join('') +
    flowerBoxes(
      stay,
      grid({ x: 344, y: 440, width: 100, height: 4, columns: 5, floors: 2, stepX: 104, stepY: 106 }),
    ) +
    path('M256 456L600 204L944 456L926 474L600 240L274 474Z', dark) +
    path('M256 456L600 204L944 456L936 446L600 192L264 446Z', mix('#ffffff', mood.sky[2], 0.2)) +
    entrance(stay, 600, 700, 84) +
    shaded('M0 690H1200V800H0Z', [meadow, mix(meadow, mood.shade, 0.3)]) +
    path('M540 700H660L760 800H440Z', mix('#e9dcc4', mood.shade, 0.1)) +
    path(
      many(70, () => dot(random.between(0, WIDTH), random.between(716, 800), random.between(2, 5))),
      isSnowy ? '#ffffff' : random.pick(['#ffffff', '#f9d65c', '#f08bb0']),
    ) +
    pines(stay, 770, 3, 300, mix('#2b6450', mood.shade, 0.25), [-30, 260]) +
    pines(stay, 770, 3, 300, mix('#2b6450', mood.shade, 0.25), [940, 1230])
  );
};

/** Paper doors, a lantern and a maple by the pond. */
export const ryokan: Drawing = (stay) => {
  const { mood, random } = stay;
  const timber = mix('#6b4636', mood.shade, 0.2);
  const tiles = mix('#5b6a7c', mood.shade, 0.2);
  const maple = mix(random.pick(['#e2573c', '#f08ba8', '#f0913c']), mood.shade, 0.06);
  // A roof symmetrical around x 560. `half` is its reach at the tips and the ridge has 0.62 of
  // that: with 270 the tips lie at 290 and 830, the ridge runs from about 393 to 727.
  const eaves = (y: number, half: number, tall: number) =>
    shaded(
      `M${560 - half} ${y}Q${560 - half * 0.74} ${y - 16} ${560 - half * 0.62} ${y - tall}H${560 + half * 0.62}Q${560 + half * 0.74} ${y - 16} ${560 + half} ${y}Q${560 + half * 0.8} ${y + 14} 560 ${y + 12}Q${560 - half * 0.8} ${y + 14} ${560 - half} ${y}Z`,
      [mix(tiles, mood.sky[2], 0.3), tiles],
    );
  // A column takes 70 units, 64 of paper and 3 on either side where the timber behind shows. Nine
  // columns from 245 end at 875 and five from 385 at 735, so both storeys share the middle of the
  // roofs, 560.
  const screens = (x: number, y: number, columns: number, height: number) =>
    rect(x - 6, y - 6, columns * 70 + 12, height + 12, timber) +
    many(columns, (index) =>
      rect(x + index * 70 + 3, y, 64, height, mix('#fff2d4', LAMPLIGHT, mood.dark ? 0.7 : 0.2)),
    ) +
    stroke(
      many(
        columns,
        (index) =>
          `M${x + index * 70 + 35} ${y}v${height}M${x + index * 70 + 3} ${y + height * 0.3}h64M${x + index * 70 + 3} ${y + height * 0.62}h64`,
      ),
      timber,
      2.4,
    );
  // Each dot turns 2.4 radians further, close to the golden angle, so the dots don't line up in
  // spokes. The spiral widens from 30 to 138 across and from 20 to 92 down over 46 dots. A second
  // call with the same count hits the same centres, which puts the bright leaves on the dark ones.
  const crown = (size: number, count: number) =>
    many(count, (index) =>
      dot(
        1010 + Math.cos(index * 2.4) * (30 + index * 2.4),
        330 + Math.sin(index * 2.4) * (20 + index * 1.6),
        size * random.between(0.7, 1.3),
      ),
    );
  // The upper storey is painted before the lower roof, which hides its foot.
  return (
    hills(random, 520, 190, 3, 800, atDistance(mood, 0.56, '#8aa0b8')) +
    mist(580, 200, 0.6) +
    hills(random, 590, 90, 4, 800, atDistance(mood, 0.22, '#6f9a6a')) +
    trees(stay, 600, { count: 24, size: 30, distance: 0.12 }) +
    screens(385, 338, 5, 84) +
    eaves(330, 270, 74) +
    screens(245, 470, 9, 130) +
    eaves(462, 420, 62) +
    rect(214, 606, 700, 16, timber) +
    shaded('M0 620H1200V800H0Z', [mix('#a6bf7c', mood.shade, 0.1), mix('#7f9f68', mood.shade, 0.2)]) +
    shaded('M250 720C330 660 760 650 900 700S860 800 560 800S170 780 250 720Z', [
      mood.water[0],
      mood.water[1],
    ]) +
    path('M520 622H600L640 690H500Z', mix('#d9d2c4', mood.shade, 0.1)) +
    path('M1000 700C1010 560 990 480 1012 350L1026 352C1016 480 1036 560 1034 700Z', timber) +
    path(crown(30, 46), mix(maple, mood.shade, 0.16)) +
    path(crown(15, 46), mix(maple, mood.sun, 0.3)) +
    circle(170, 640, 90, 'url(#glow)', 'opacity=".6"') +
    path('M150 700h40v-44h-40zM142 620h56l-10 36h-36zM130 620q40-40 80 0z', mix('#a9a59c', mood.shade, 0.2)) +
    rect(158, 628, 24, 24, LAMPLIGHT)
  );
};

/** Arches around a courtyard with a basin. */
export const riad: Drawing = (stay) => {
  const { mood, random, accent } = stay;
  const clay = mix(random.pick(['#e8a878', '#e6bf8f', '#dd9a78']), mood.shade, 0.06);
  const tile = mix(accent, '#ffffff', 0.2);
  // The tip lies at `y` in the middle, and the curve swells slightly beyond the straight sides
  // before it closes. The sides begin at 0.55 of the width, so the height has to be greater than
  // that.
  const arch = (x: number, y: number, width: number, height: number) =>
    `M${x} ${y + height}V${y + width * 0.55}C${x - width * 0.06} ${y + width * 0.2} ${x + width * 0.3} ${y + width * 0.1} ${x + width / 2} ${y}C${x + width * 0.7} ${y + width * 0.1} ${x + width * 1.06} ${y + width * 0.2} ${x + width} ${y + width * 0.55}V${y + height}Z`;
  // Seven arches end at 178 + 6 * 124 + 100 = 1022, which leaves 58 to either end of the wall.
  // They stand on the ledge at y 392. Both rows are filled twice, first dark and then with
  // lamplight, whose opacity rises in a dark mood.
  const upper = [0, 1, 2, 3, 4, 5, 6].map((index) => arch(178 + index * 124, 262, 100, 130)).join('');
  const lower = [0, 1, 2, 3, 4].map((index) => arch(190 + index * 170, 428, 136, 192)).join('');
  // Hung at the x values below, close to the middles of the lower arches: 258, 428, 598, 768 and
  // 938.
  const lantern = (x: number, y: number) =>
    stroke(`M${x} ${y - 60}V${y - 14}`, '#5b4438', 2) +
    circle(x, y, 44, 'url(#glow)') +
    path(`M${x - 9} ${y - 14}h18l5 16l-14 16l-14-16z`, LAMPLIGHT);
  return (
    palm(mood, 66, 660, 560, 0.04) +
    palm(mood, 1136, 660, 520, -0.05) +
    shaded('M120 190H1080V640H120Z', [clay, mix(clay, mood.shade, 0.16)]) +
    path(
      many(20, (index) => `M${120 + index * 50} 190v-26h26v26z`),
      clay,
    ) +
    rect(120, 236, 960, 12, tile) +
    path(upper, mix(clay, '#53304a', 0.5)) +
    path(upper, LAMPLIGHT, `opacity="${mood.dark ? 0.7 : 0.22}"`) +
    rect(120, 392, 960, 18, mix(clay, '#ffffff', 0.35)) +
    stroke(
      many(64, (index) => `M${128 + index * 15} 366v26`),
      mix('#6b4636', mood.shade, 0.2),
      3,
    ) +
    path(lower, mix(clay, '#53304a', 0.58)) +
    path(lower, LAMPLIGHT, `opacity="${mood.dark ? 0.75 : 0.3}"`) +
    rect(120, 618, 960, 24, tile) +
    path(
      many(48, (index) => `M${130 + index * 20} 630l8-9l8 9l-8 9z`),
      '#fff8ec',
    ) +
    shaded('M0 640H1200V800H0Z', ['#f0dcc0', '#d9b48c']) +
    path('M330 672H870L960 800H240Z', tile) +
    shaded('M350 684H850L926 800H274Z', ['#2aa5b8', '#8ce8e6']) +
    [258, 428, 600, 770, 942].map((x) => lantern(x, 508)).join('') +
    potPlant(stay, 200, 704, 50) +
    potPlant(stay, 1000, 704, 50) +
    pottedPalm(stay, 1090, 660, 120)
  );
};

/** Canvas and lanterns in the grass. */
export const tentedCamp: Drawing = (stay) => {
  const { mood, random, wood, accent } = stay;
  const canvas = mix('#f2e2c4', mood.sky[2], 0.2);
  // Its origin is on the ground between the poles, so scaling leaves the tent standing at `x`,
  // `y`. At 1.1 the poles are 275 high, at 0.44 only 110.
  const tent = (x: number, y: number, scale: number) =>
    group(
      `translate(${x} ${y}) scale(${scale})`,
      ellipse(0, 12, 260, 18, mood.shade, 'opacity=".25"'),
      rect(-230, -8, 460, 20, wood),
      shaded('M-170-10V-130H170V-10Z', [mix(canvas, LAMPLIGHT, 0.4), mix(canvas, mood.shade, 0.16)]),
      path('M-70-10V-130H70V-10Z', mix(LAMPLIGHT, '#8a5a3c', 0.25)),
      path('M-70-10C-66-60-50-100-20-130H-70ZM70-10C66-60 50-100 20-130H70Z', canvas),
      shaded('M-240-110L-120-210Q0-262 120-210L240-110Q120-134 0-134T-240-110Z', [
        canvas,
        mix(canvas, mood.shade, 0.2),
      ]),
      stroke('M-232-112V0M232-112V0M0-250V-134', wood, 6),
      rect(-160, -40, 60, 10, accent),
    );
  // The small tent stands higher on the sheet and is painted first, which puts it in the distance.
  // The grass is rooted at y 806, below the ground's edge at 800, so its lower ends stay out of
  // sight.
  return (
    hills(random, 540, 170, 3, 800, atDistance(mood, 0.6, '#a8845f')) +
    mist(600, 160, 0.7) +
    trees(stay, 610, { count: 18, size: 20, distance: 0.3 }) +
    shaded('M0 616Q600 580 1200 620V800H0Z', [
      mix('#dda653', mood.shade, 0.06),
      mix('#a86a3c', mood.shade, 0.3),
    ]) +
    tent(940, 636, 0.44) +
    tent(480, 690, 1.1) +
    circle(840, 730, 120, 'url(#glow)') +
    path('M826 742C800 716 828 700 838 666C856 700 876 716 852 742Z', '#ffab3d') +
    path(
      many(60, (index) => leaf(index * 21, 806, random.between(30, 90), random.between(70, 112), 5)),
      mix('#8f7a3c', mood.shade, 0.35),
    )
  );
};

/** Glass under the northern lights. */
export const glassIgloos: Drawing = (stay) => {
  const { random } = stay;
  // `size` is a percentage: the dome is 220 wide at 100 and 154 at 70.
  const igloo = (x: number, y: number, size: number) =>
    group(
      `translate(${x} ${y}) scale(${size / 100})`,
      circle(0, -30, 190, 'url(#glow)', 'opacity=".35"'),
      shaded('M-110 0A110 104 0 0 1 110 0Z', ['#bfe9ee', LAMPLIGHT]),
      stroke(
        'M-110 0A110 104 0 0 1 110 0M-60 0Q-56-70 0-104Q56-70 60 0M0-104V0M-98-46H98M-70-80H70',
        '#2d4a63',
        4,
      ),
      path('M-150 20Q-110-14 0-6T150 20Z', '#f2f9ff'),
      rect(-44, -26, 88, 20, '#fffaf0'),
    );
  // The colours ignore the mood because this house is listed only for the aurora scenery, whose
  // one light is night. The stars follow the ribbons of light and so shine on top of them. The two
  // far igloos precede the snow in front, the near one follows it.
  return (
    shaded(
      'M-20 430C240 300 420 470 660 360S1060 300 1220 380V120C900 220 400 60 -20 200Z',
      ['#123a5e', '#4be3b4'],
      'opacity=".5"',
    ) +
    shaded(
      'M-20 330C300 230 520 360 760 250S1100 230 1220 280V60C900 140 400 20 -20 120Z',
      ['#123a5e', '#9a83ff'],
      'opacity=".4"',
    ) +
    path(
      many(90, () => dot(random.between(0, WIDTH), random.between(0, 430), random.between(0.8, 2.6))),
      '#ffffff',
      'opacity=".8"',
    ) +
    pines(stay, 610, 36, 170, '#0f3145') +
    hills(random, 640, 40, 3, 800, '#b4d3ea') +
    igloo(900, 640, 70) +
    igloo(640, 650, 82) +
    shaded('M0 690Q300 640 640 690T1200 680V800H0Z', ['#e9f5ff', '#a9c8e4']) +
    igloo(330, 720, 150) +
    polygon('980,800 1010,720 1030,720 1060,800', '#cfe3f4') +
    pines(stay, 800, 2, 330, '#0a2536', [-20, 120]) +
    pines(stay, 800, 3, 300, '#0a2536', [960, 1230])
  );
};
