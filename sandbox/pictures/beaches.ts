import { dot, leaf, many } from '../../src/ui/components/illustrations/forms';
import { atDistance } from './moods';
import { boat, HORIZON, mist, palm, parasol, type Scene, sea, trees } from './nature';
import { ellipse, group, hills, mix, path, polygon, rect, SHEET, shaded, stroke } from './svg';
import { houses, monument } from './town';

const { width } = SHEET;
const cloths = ['#f2604d', '#2aa7b8', '#ffb627', '#7a5cc7', '#f7f0e4'];

export function palmBeach(scene: Scene): string {
  const { mood, random } = scene;
  const left = random.chance(0.5);
  const side = (x: number) => (left ? x : width - x);
  const palms = Array.from({ length: random.whole(1, 3) }, (_, index) =>
    palm(
      mood,
      side(60 + index * 96 + random.between(0, 50)),
      790 + index * 12,
      480 - index * 110,
      (left ? 1 : -1) * random.between(0.1, 0.34),
    ),
  );
  const parasols = random
    .shuffled(cloths)
    .slice(0, random.whole(2, 4))
    .map((colour, index) => parasol(side(560 + index * 150), 756 + (index % 2) * 20, 72, colour));
  const village = random.chance(0.5)
    ? houses(scene, HORIZON, {
        distance: 0.3,
        scale: 0.36,
        from: side(left ? 640 : 1130),
        to: side(left ? 1130 : 640),
      })
    : '';
  const shore = random.between(640, 690);
  const bay = `M0 ${shore + 20}Q260 ${shore - 50} 560 ${shore + 6}T1200 ${shore - 8}V800H0Z`;
  const sand = mix('#f8dfae', mood.sky[2], 0.2);
  return (
    hills(
      random,
      HORIZON + 4,
      random.between(90, 210),
      random.whole(3, 5),
      HORIZON + 6,
      atDistance(mood, 0.6, '#6f9db0'),
    ) +
    mist(HORIZON + 4, 140, 0.6) +
    hills(
      random,
      HORIZON + 20,
      random.between(40, 120),
      random.whole(4, 7),
      HORIZON + 6,
      atDistance(mood, 0.34, '#6aa37c'),
    ) +
    monument(scene, side(700), HORIZON - 4, 0.76, 0.26) +
    village +
    sea(scene) +
    boat(mood, side(random.between(600, 1000)), random.between(580, 612), random.between(22, 36)) +
    path(bay, '#ffffff', 'opacity=".4" transform="translate(0 -16)"') +
    path(bay, '#ffffff', 'opacity=".85"') +
    shaded(`M0 ${shore + 34}Q260 ${shore - 36} 560 ${shore + 20}T1200 ${shore + 6}V800H0Z`, [
      mix(sand, mood.shade, 0.12),
      sand,
      mix(sand, '#e9b877', 0.35),
    ]) +
    parasols.join('') +
    palms.join('')
  );
}

/** Clear water between rocks, seen from above. */
export function cove(scene: Scene): string {
  const { mood, random } = scene;
  const rock = mix('#e6b98c', mood.shade, 0.1);
  const deep = mix(mix(rock, '#8a4f4a', 0.42), mood.shade, 0.12);
  const sand = mix('#fbe6bd', mood.sky[2], 0.2);
  const turquoise = mix('#49d3cf', mood.water[0], mood.dark ? 0.7 : 0.3);
  const isMirrored = random.chance(0.5);
  const pine = (x: number, y: number, size: number) =>
    path(
      `M${x - size * 0.04} ${y}Q${x + size * 0.02} ${y - size * 0.4} ${x + size * 0.1} ${y - size * 0.74}h${size * 0.05}Q${x + size * 0.08} ${y - size * 0.4} ${x + size * 0.05} ${y}Z`,
      mix('#6f4c3c', mood.shade, 0.3),
    ) +
    trees(scene, y - size * 0.82, {
      from: x - size * 0.32,
      to: x + size * 0.52,
      count: 9,
      size: size * 0.13,
    });
  const bay =
    hills(random, HORIZON - 50, 90, 3, HORIZON, atDistance(mood, 0.6, '#7b9fb4')) +
    mist(HORIZON - 40, 120, 0.5) +
    sea(scene, HORIZON - 60) +
    ellipse(640, 690, 520, 130, turquoise, 'opacity=".55"') +
    monument(scene, 300, 400, 0.5, 0.2) +
    shaded('M-10 800V380Q120 360 250 400L330 420L372 470L430 490L420 540L350 560L330 610L240 640L200 800Z', [
      rock,
      deep,
    ]) +
    path('M250 400L330 420L372 470L430 490L420 540L350 560L320 500L280 470Z', deep, 'opacity=".4"') +
    trees(scene, 392, { from: -10, to: 330, count: 15, size: 24, distance: 0.1 }) +
    shaded('M1210 800V430Q1100 400 1000 440L930 462L900 520L840 548L860 600L930 640L940 700L1010 800Z', [
      rock,
      deep,
    ]) +
    path(
      'M1000 440L930 462L900 520L840 548L860 600L930 640L960 560L990 500Z',
      mix(rock, mood.sun, 0.4),
      'opacity=".5"',
    ) +
    trees(scene, 428, { from: 1000, to: 1220, count: 11, size: 26, distance: 0.06 }) +
    path('M190 800Q290 640 480 676T800 752L840 800Z', '#ffffff', 'opacity=".8"') +
    shaded('M150 800Q290 656 470 694T770 772L790 800Z', [sand, mix(sand, '#e9b877', 0.4)]) +
    boat(mood, 620, 600, 40) +
    boat(mood, 780, 666, 30) +
    parasol(390, 738, 60, random.pick(cloths)) +
    parasol(510, 744, 60, random.pick(cloths)) +
    pine(1110, 436, 250) +
    pine(96, 392, 230);
  return isMirrored ? group(`translate(${width} 0) scale(-1 1)`, bay) : bay;
}

/** A path through the grass, and striped huts. */
export function dunes(scene: Scene): string {
  const { mood, random } = scene;
  const sand = mix('#f7e0b4', mood.sky[2], 0.2);
  const grass = mix('#7f9f5c', mood.shade, 0.2);
  const wood = mix('#c9a27c', mood.shade, 0.16);
  const hut = (x: number, colour: string) =>
    group(
      `translate(${x} 640)`,
      rect(0, -84, 74, 88, '#fff8ec'),
      path(
        [0, 21, 42, 63].map((stripe) => `M${stripe} -84h10.5v88h-10.5z`).join(''),
        mix(colour, mood.shade, 0.06),
      ),
      rect(26, -52, 24, 56, mix(colour, mood.shade, 0.34)),
      polygon('-8,-82 37,-118 82,-82', mix('#7c8b9c', mood.shade, 0.16)),
      rect(56, -84, 18, 88, mood.shade, 'opacity=".14"'),
    );
  const blades = (count: number, from: number, to: number, y: number) =>
    many(count, (index) =>
      leaf(
        from + ((index + random.next()) / count) * (to - from),
        y + random.between(-10, 26),
        random.between(40, 104),
        random.between(58, 122),
        4,
      ),
    );
  const first = random.whole(150, 640);
  return (
    hills(random, HORIZON, 60, 4, HORIZON + 6, atDistance(mood, 0.56, '#86a3b4')) +
    monument(scene, first < 400 ? 900 : 260, HORIZON, 0.72, 0.22) +
    houses(scene, HORIZON, { distance: 0.36, scale: 0.3, from: 980 }) +
    sea(scene) +
    boat(mood, random.between(300, 900), 590, 28) +
    path('M0 626Q300 600 620 624T1200 612V800H0Z', '#ffffff', 'opacity=".8"') +
    shaded('M0 636Q300 610 620 634T1200 622V800H0Z', [mix(sand, mood.shade, 0.1), sand]) +
    random
      .shuffled(cloths)
      .slice(0, 4)
      .map((colour, index) => hut(first + index * 92, colour))
      .join('') +
    shaded('M0 690Q180 620 420 700T560 800H0ZM1200 670Q980 640 800 720T700 800H1200Z', [
      mix(sand, mood.sun, 0.3),
      mix(sand, '#c9965c', 0.4),
    ]) +
    path('M560 800L606 664H660L720 800Z', wood) +
    stroke(
      many(9, (index) => `M${604 - index * 5.4} ${672 + index * 15}H${664 + index * 6.4}`),
      mix(wood, mood.shade, 0.4),
      2.5,
    ) +
    path(
      many(40, () =>
        dot(
          random.chance(0.5) ? random.between(0, 400) : random.between(820, 1200),
          random.between(720, 800),
          5,
        ),
      ),
      random.pick(['#f08bb0', '#f7d65a', '#ffffff']),
    ) +
    path(blades(70, -10, 470, 730) + blades(64, 790, 1210, 720), grass) +
    path(blades(44, -10, 440, 780) + blades(44, 800, 1210, 780), mix(grass, '#d8cf7a', 0.4))
  );
}
